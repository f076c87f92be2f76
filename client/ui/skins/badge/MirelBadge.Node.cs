using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

public sealed partial class MirelBadge
{
    /// One moving piece, with its graphic if it has one. It is posed in every frame, as the engine skips unchanged values.
    internal new sealed class Node(NodeRect rect, Graphic? g = null)
    {
        public Node(Graphic graphic) : this(graphic.Rect, graphic) { }

        public NodeRect Rt => rect;

        /// Shows or hides it, and returns whether it is shown.
        public bool Active(bool on) => rect.Node.Active = on;

        public void Pos(Vector2 place) => rect.AnchoredPosition = place;

        public void Scale(double kx, double ky) => rect.Node.LocalScale = new((float)kx, (float)ky, 1);

        public void Scale(double both) => Scale(both, both);

        public void Rot(double deg) => rect.Node.LocalRotation = MirelFx.Turned((float)deg);

        public void Alpha(double a) => g!.DrawnAlpha = (float)a;

        public void Write(bool on, Vector2 place, double s)
        {
            if (!Active(on))
                return;
            Pos(place);
            Scale(s);
        }
    }
}
