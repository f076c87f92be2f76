using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using System.Xml.Linq;

namespace Salon.Engine.Text;

// Icons by names such as "menu_book", as SVG path data in a box of 24 × 24.
public static class IconFiles
{
    public const float Box = 24;

    static readonly ConcurrentDictionary<string, string> known = new();

    public static string PathData(string name) => known.GetOrAdd(name, Read);

    static string Read(string name)
    {
        var file = Path.Combine(AssetFolder.Package("@material-design-icons/svg"), "sharp", name + ".svg");
        if (!File.Exists(file))
            throw new FileNotFoundException($"The icon \"{name}\" is not installed in {AssetFolder.Root}.");

        var data = new StringBuilder();
        foreach (var shape in XDocument.Load(file).Descendants())
        {
            if ((string?)shape.Attribute("fill") == "none")
                continue;
            if (shape.Name.LocalName == "path")
                data.Append((string?)shape.Attribute("d"));
            else if (shape.Name.LocalName is "circle" or "ellipse")
                data.Append(Ellipse(shape));
        }
        return data.ToString();
    }

    static string Ellipse(XElement shape)
    {
        float Number(string attribute) => float.Parse((string?)shape.Attribute(attribute) ?? "0", CultureInfo.InvariantCulture);
        var (rx, ry) = shape.Name.LocalName == "circle" ? (Number("r"), Number("r")) : (Number("rx"), Number("ry"));
        return string.Create(CultureInfo.InvariantCulture,
            $"M{Number("cx") - rx} {Number("cy")}a{rx} {ry} 0 1 0 {2 * rx} 0a{rx} {ry} 0 1 0 {-2 * rx} 0z");
    }
}
