using System.Globalization;
using System.Xml;
using Salon.Engine;

namespace Salon.Client.Session;

/// An XML document whose elements have a "name" and a "version". It is read without DTD and external entities.
public static class VersionList
{
    /// The version of the first element with that name, ignoring case. Trouble: why the list couldn't be read.
    /// seen: called with the name and version of each element read.
    public static int? Find(Download list, string element, string name, out string? trouble, Action<string?, string?>? seen = null)
    {
        trouble = list.Error;
        if (trouble is not null)
            return null;
        try
        {
            var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null };
            using var reader = XmlReader.Create(new MemoryStream(list.Bytes), settings);
            while (reader.ReadToFollowing(element))
            {
                seen?.Invoke(reader.GetAttribute("name"), reader.GetAttribute("version"));
                if (name.Equals(reader.GetAttribute("name"), StringComparison.OrdinalIgnoreCase))
                    return int.Parse(reader.GetAttribute("version") ?? "", CultureInfo.InvariantCulture);
            }
        }
        catch (Exception error) when (error is XmlException or FormatException or OverflowException)
        {
            trouble = error.Message;
        }
        return null;
    }
}
