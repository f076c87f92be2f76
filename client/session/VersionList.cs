using System.Globalization;
using System.Xml;
using Salon.Engine;

namespace Salon.Client.Session;

/// An XML document whose elements have a "name" and a "version". It is read without DTD and outside entities.
public static class VersionList
{
    /// The version of the first such element with that name, in any case. Trouble: why the list could not be read.
    /// seen: is told the name and the version of each element on the way.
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
