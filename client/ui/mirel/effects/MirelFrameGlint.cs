/*
 * Moves a streak along an eight-sided path inside a frame and bends its mesh around the corners.
 * BuildPath stores the corners and the running length up to them; a rect change only marks these
 * as stale, and reading Perimeter rebuilds them. During a pass, Move reads Perimeter first, then
 * Along turns the distance into a point and a direction for the node. Bend receives the same
 * distance, so that its mesh fits the node's new place.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A spark that runs once around a frame with cut corners.
public sealed class MirelFrameGlint : LightSweep
{
    readonly Vector2[] points = new Vector2[8];
    /// <summary>
    /// Entry i is the path's length up to points[i]. Entry 0 stays 0, and entry 8 closes the loop
    /// and so holds the perimeter.
    /// </summary>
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

    /// Length of the whole path.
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
        var bend = streak.Node.Add<Bend>();
        return frame.Node.Add<MirelFrameGlint>(glint =>
        {
            bend.Owner = glint;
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
        // The modulo joins points[7] to points[0]. A frame of 200 by 100 with inset 10 and chamfer
        // 12 has sides of 156 and 56 and cuts of about 17, about 492 in all.
        for (int i = 0; i < 8; i++)
            distance[i + 1] = distance[i] + Vector2.Distance(points[i], points[(i + 1) % 8]);
    }

    protected override void OnRectChanged() => dirty = true;

    protected override void Move(Picture light, float t)
    {
        float at = MirelFx.InOutSine(t) * Perimeter;
        var (place, way) = Along(at);
        light.Node.LocalPosition = new Vector3(place, 0);
        light.Node.LocalRotation = MirelFx.Turned(MathF.Atan2(way.Y, way.X) / Maths.DegreesToRadians);
        // Zero at both ends of the pass and 1 in the middle, so the streak fades in and out.
        light.DrawnAlpha = MathF.Sin(MathF.PI * t);
        light.Node.Get<Bend>()!.To(at);
    }

    /// The point at this distance along the path, and the path's direction there.
    (Vector2 Place, Vector2 Way) Along(float at)
    {
        int side = 0;
        // Stopping at side 7 keeps a distance beyond the end on the last side, where the clamp
        // below holds it at the end point.
        while (side < 7 && at > distance[side + 1])
            side++;
        var from = points[side];
        var way = points[(side + 1) % 8] - from;
        float length = distance[side + 1] - distance[side];
        // Avoids dividing by zero on a side without length; the direction returned is then zero
        // too.
        if (length <= 0)
            return (from, way);
        float share = Math.Clamp((at - distance[side]) / length, 0, 1);
        return (from + way * share, way / length);
    }

    /// Bends the streak around the frame's corners.
    sealed class Bend : MeshEffect
    {
        const int Pieces = 16;

        float at;

        public MirelFrameGlint Owner { get; set; } = null!;

        public void To(float at)
        {
            this.at = at;
            MeshChanged();
        }

        protected override void Change(MeshBuilder mesh)
        {
            // Only a single quad can be bent, as vertices 0 and 2 are read as its opposite
            // corners.
            if (mesh.VertexCount != 4)
                return;
            var (low, high) = (mesh[0], mesh[2]);
            var (centre, ahead) = Owner.Along(at);
            mesh.Clear();
            for (int i = 0; i <= Pieces; i++)
            {
                float share = (float)i / Pieces;
                float u = low.Uv.X + share * (high.Uv.X - low.Uv.X);
                float run = at + low.Place.X + share * (high.Place.X - low.Place.X);
                // Adding the perimeter before the modulo brings the tail round past the start:
                // with a perimeter of 500, a run of -22 becomes 478.
                var (place, way) = Owner.Along((run + Owner.Perimeter) % Owner.Perimeter);
                var across = new Vector2(-way.Y, way.X);
                AddPoint(place + low.Place.Y * across, new(u, low.Uv.Y));
                AddPoint(place + high.Place.Y * across, new(u, high.Uv.Y));
                if (i == 0)
                    continue;
                // Step i has added vertices 2i and 2i + 1, so these two triangles join them to the
                // pair before.
                mesh.AddTriangle(2 * i - 2, 2 * i - 1, 2 * i + 1);
                mesh.AddTriangle(2 * i + 1, 2 * i, 2 * i - 2);
            }

            void AddPoint(Vector2 place, Vector2 uv)
            {
                // The node already stands at centre and is turned to ahead, so both are taken out
                // again here. The dot product gives the part along the streak, the cross product
                // the part across it.
                var moved = place - centre;
                var turned = new Vector2(Vector2.Dot(moved, ahead), ahead.X * moved.Y - ahead.Y * moved.X);
                mesh.Add(turned, low.Color, uv);
            }
        }
    }
}
