/*
 * Reads an icon's SVG file on first use, joins its filled shapes into one path and keeps that path
 * as text. PathData is the way in; Read does the work for names that aren't known yet, and Ellipse
 * turns round shapes into rectangles for Skia.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Salon.Engine.Text;

/// Icons by names such as "menu_book", as SVG path data in a box of 24 × 24.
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

        using var icon = new SKPathBuilder();
        // Shapes with the fill "none" are left out, as they would otherwise be filled like the
        // rest. A shape without the attribute gives null and is kept.
        foreach (var shape in XDocument.Load(file).Descendants().Where(shape => (string?)shape.Attribute("fill") != "none"))
        {
            if (shape.Name.LocalName == "path")
            {
                using var path = SKPath.ParseSvgPathData((string?)shape.Attribute("d"));
                icon.AddPath(path, SKPathAddMode.Append);
            }
            else if (shape.Name.LocalName is "circle" or "ellipse")
                icon.AddOval(Ellipse(shape), SKPathDirection.Clockwise);
        }
        using var whole = icon.Detach();
        return whole.ToSvgPathData();
    }

    static SKRect Ellipse(XElement shape)
    {
        // A missing attribute counts as 0, as in SVG. The invariant culture keeps "1.5" from being
        // misread where the decimal sign is a comma.
        float Number(string attribute) => float.Parse((string?)shape.Attribute(attribute) ?? "0", CultureInfo.InvariantCulture);
        var radii = shape.Name.LocalName == "circle" ? new SKSize(Number("r"), Number("r")) : new SKSize(Number("rx"), Number("ry"));
        return SKRect.Create(Number("cx") - radii.Width, Number("cy") - radii.Height, 2 * radii.Width, 2 * radii.Height);
    }
}
