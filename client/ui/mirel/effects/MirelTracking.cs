/*
 * Shifts the letter quads of a label to space them out, and measures the width that this adds.
 * Change goes through the label's lines, and Spread hands the index of the next quad on from one
 * line to the next. Spread and ExtraWidth both use LastLetter, so drawing and measuring ignore the
 * same trailing blanks.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Letter spacing of a label, in canvas units per letter.
public sealed class MirelTracking : MeshEffect
{
    float tracking;

    public float Tracking
    {
        get => tracking;
        set
        {
            if (MirelFx.Approximately(tracking, value))
                return;
            tracking = value;
            MeshChanged();
        }
    }

    /// The width that the spacing adds to a line, without trailing blanks.
    public static float ExtraWidth(string? line, float tracking)
    {
        // The index of the last letter is also the number of gaps before it: "AB C " gives 3.
        // Null, blank and one-letter lines add nothing.
        int last = line is null ? -1 : LastLetter(line, 0, line.Length);
        return last <= 0 ? 0 : last * tracking;
    }

    /// Preferred width with spacing.
    public static float Width(Label text)
    {
        float extra = text.Node.Get<MirelTracking>() is { Enabled: true } effect ? ExtraWidth(text.Text, effect.tracking) : 0;
        return text.PreferredWidth + extra;
    }

    public static float Horizontal(Anchor anchor) => anchor switch
    {
        Anchor.UpperLeft or Anchor.MiddleLeft or Anchor.LowerLeft => 0,
        Anchor.UpperRight or Anchor.MiddleRight or Anchor.LowerRight => 1,
        _ => 0.5f,
    };

    protected override void Change(MeshBuilder mesh)
    {
        if (tracking == 0 || Graphic is not Label label || mesh.VertexCount < 4)
            return;
        string text = label.Text;
        // Characters of a tag would be counted as letters and put the quads out of step with the
        // text.
        if (text.Length == 0 || label.Rich && text.Contains('<'))
            return;
        var lines = label.Lines;
        float anchor = Horizontal(label.Anchor);
        int quad = 0;
        for (int i = 0; i < lines.Count; i++)
        {
            int start = Math.Clamp(lines[i].FirstCharacter, 0, text.Length);
            int end = i + 1 < lines.Count ? Math.Min(lines[i + 1].FirstCharacter, text.Length) : text.Length;
            quad = Spread(mesh, quad, text, start, Math.Max(start, end), anchor);
        }
    }

    int Spread(MeshBuilder mesh, int quad, string text, int start, int end, float anchor)
    {
        int last = LastLetter(text, start, end);
        // Moves the line back by the anchor's share of the added width. Centred, with six letters
        // and a tracking of 4, the shifts run from -10 to 10.
        float first = anchor * tracking * (start - last);
        for (int i = start; i <= last && quad < mesh.VertexCount / 4; i++)
        {
            // A blank uses up no quad, but i still advances, so the gap around it widens as well.
            if (char.IsWhiteSpace(text[i]))
                continue;
            Move(mesh, quad, first + tracking * (i - start));
            quad++;
        }
        return quad;
    }

    static void Move(MeshBuilder mesh, int quad, float right)
    {
        for (int i = quad * 4; i < quad * 4 + 4; i++)
            mesh[i] = mesh[i] with { Place = mesh[i].Place + new Vector2(right, 0) };
    }

    static int LastLetter(string text, int start, int end)
    {
        int last = end - 1;
        while (last >= start && char.IsWhiteSpace(text[last]))
            last--;
        return last;
    }
}
