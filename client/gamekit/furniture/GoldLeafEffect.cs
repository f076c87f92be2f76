/*
 * Recolours a label's vertices by their height within their own line, multiplying the colour they
 * had, so that each line of text runs through the gradient.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Colours letters like gold leaf, with a gradient from the top of the capitals to the baseline.
public sealed class GoldLeafEffect : MeshEffect
{
    const float HalfCapitals = 0.35f;

    static readonly (float At, Color Color)[] stops =
        [.. Gradient.Gilt.Stops.Zip(Gradient.Gilt.Colors, (at, color) => (at, color.ToColor()))];

    protected override void Change(MeshBuilder mesh)
    {
        if (Graphic is not Label label)
            return;
        var lines = label.Lines;
        var line = 0;
        for (var i = 0; i < mesh.VertexCount; i++)
        {
            var vertex = mesh[i];
            // The line index only moves forward, so this relies on vertices that come in line
            // order, from top to bottom.
            while (line + 1 < lines.Count && vertex.Place.Y < lines[line].Top - lines[line].Height)
                line++;
            var middle = lines[line].Top - lines[line].Height / 2;
            // At a fitted size of 20, half is 7: a vertex 7 above the middle gets the fraction 0,
            // one 7 below it gets 1.
            var half = label.FittedSize * HalfCapitals;
            mesh[i] = vertex with { Color = At((middle + half - vertex.Place.Y) / (2 * half)) * (Color)vertex.Color };
        }
    }

    static Color At(float fraction)
    {
        for (var i = 1; i < stops.Length; i++)
            if (fraction < stops[i].At)
                return Color.Lerp(stops[i - 1].Color, stops[i].Color, (fraction - stops[i - 1].At) / (stops[i].At - stops[i - 1].At));
        return stops[^1].Color;
    }
}
