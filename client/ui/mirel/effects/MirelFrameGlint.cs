using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A spark that runs once round a frame with cut corners.
public sealed class MirelFrameGlint : LightSweep
{
    readonly Vector2[] points = new Vector2[8];
    readonly float[] distance = new float[9];
    bool dirty = true;

    public MirelFrameGlint()
    {
        Interval = 10;
        Duration = 1.8f;
        Delay = 2;
    }

    public float Inset { get; set; } = 10;
    public float Chamfer { get; set; } = 12;

    /// Length of the whole way.
    public float Perimeter
    {
        get
        {
            if (dirty)
                BuildPath();
            return distance[8];
        }
    }

    public static MirelFrameGlint Add(NodeRect frame, float inset, float chamfer, Color tint)
    {
        var streak = MirelWidgets.Img("Glint", frame, MirelArt.Glow, tint);
        MirelWidgets.Centre(streak.Rect, Vector2.Zero, new(64, 7));
        return frame.Node.Add<MirelFrameGlint>(glint =>
        {
            glint.Inset = inset;
            glint.Chamfer = chamfer;
            glint.Carry(streak);
        });
    }

    /// Clockwise from the left end of the top edge.
    public void BuildPath()
    {
        dirty = false;
        var frame = Rect.Area;
        float left = frame.Left + Inset;
        float right = frame.Right - Inset;
        float bottom = frame.Bottom + Inset;
        float top = frame.Top - Inset;
        points[0] = new(left + Chamfer, top);
        points[1] = new(right - Chamfer, top);
        points[2] = new(right, top - Chamfer);
        points[3] = new(right, bottom + Chamfer);
        points[4] = new(right - Chamfer, bottom);
        points[5] = new(left + Chamfer, bottom);
        points[6] = new(left, bottom + Chamfer);
        points[7] = new(left, top - Chamfer);
        for (int i = 0; i < 8; i++)
            distance[i + 1] = distance[i] + Vector2.Distance(points[i], points[(i + 1) % 8]);
    }

    protected override void OnRectChanged() => dirty = true;

    protected override void Move(Picture light, float t)
    {
        float at = MirelFx.InOutSine(t) * Perimeter;
        int side = 0;
        while (side < 7 && at > distance[side + 1])
            side++;
        var from = points[side];
        var way = points[(side + 1) % 8] - from;
        float length = distance[side + 1] - distance[side];
        float share = length > 0 ? Math.Clamp((at - distance[side]) / length, 0, 1) : 0;
        light.Node.LocalPosition = new Vector3(from + way * share, 0);
        light.Node.LocalRotation = MirelFx.Turned(MathF.Atan2(way.Y, way.X) / Maths.DegreesToRadians);
        light.DrawnAlpha = MathF.Sin(MathF.PI * t);
    }
}
