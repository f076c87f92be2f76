using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Cards;

/// Places things on a card table by their centres, in the units of the prints, from the upper left of their parent. The
/// parent is a layer as large as the stage, or a node without a size on such a layer. Degrees run clockwise.
public static class TablePlaces
{
    extension(Node node)
    {
        public Vector2 Place
        {
            get => node.Rect!.AnchoredPosition * new Vector2(1, -1);
            set => node.Rect!.AnchoredPosition = value * new Vector2(1, -1);
        }

        public float Degrees
        {
            get => -2 * float.RadiansToDegrees(MathF.Atan2(node.LocalRotation.Z, node.LocalRotation.W));
            set => node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -float.DegreesToRadians(value));
        }

        public Node AddPlace(string name, Vector2 place)
        {
            var child = Node.WithRect(name, node);
            child.Rect!.At(place.X, place.Y, 0, 0);
            return child;
        }

        public Picture AddThing(string name, Sprite thing, Vector2 place, float degrees = 0)
        {
            var picture = node.AddPainted(name, thing);
            picture.Rect.At(place.X, place.Y, 0, 0);
            picture.Rect.FitTo(thing);
            picture.Node.Degrees = degrees;
            return picture;
        }

        /// Adds a button for a printed spot.
        public Button AddSpotButton(string name, SKRect box, bool isRound = true)
        {
            var spot = Node.WithRect(name, node);
            spot.Rect!.At(box.Left, box.Top, box.Width, box.Height);
            spot.Add<HitArea>();
            var button = spot.Add<Button>(button => button.Transition = Transition.None);
            spot.Add<FocusRing>(ring => ring.Round = isRound);
            button.ReleasesEnter();
            return button;
        }

        /// Adds a cover that takes the clicks meant for what is below it.
        public Node AddCover(string name, SKRect box, Action? clicked = null)
        {
            var cover = Node.WithRect(name, node);
            cover.Rect!.At(box.Left, box.Top, box.Width, box.Height);
            cover.Add<HitArea>();
            if (clicked is not null)
                cover.Add<Button>(button => button.Navigation.Automatic = false).Clicked.Wire(clicked);
            return cover;
        }

        /// Draws the middle of the upper rail again, so that everything added before comes out from under it.
        public void AddRailOver()
        {
            var rail = new SKRect(280, 0, 1040, 96);
            node.AddThing("Rail", Painted.Get("dealer's rail", density => TablePainter.PaintUpperRail(rail, density)),
                new(rail.MidX, rail.MidY));
        }

        /// Moves a node to another layer without changing its position on the screen.
        public void MoveInto(Node layer)
        {
            var place = node.Parent!.Place + node.Place;
            node.SetParent(layer, keepPlace: false);
            node.Place = place;
        }
    }
}
