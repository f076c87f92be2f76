namespace Salon.Engine;

public sealed class PicturePage : ElementPage
{
    public override void Build(Node canvas)
    {
        var frame = Frame();
        void Show(string caption, int column, int row, float width, float height, Action<Picture> style)
        {
            var picture = Box(
                Cell(canvas, caption, 40 + column * 200, 40 + row * 160, 170, 110), caption, 0, 0, width, height, Color.White);
            picture.Sprite = frame;
            style(picture);
        }

        Show("simple", 0, 0, 110, 110, _ => { });
        Show("simple, stretched", 1, 0, 170, 110, _ => { });
        Show("keeps its aspect", 2, 0, 170, 110, picture => picture.KeepsAspect = true);
        Show("covers", 3, 0, 170, 110, picture => picture.Covers = true);
        Show("turned", 4, 0, 110, 110, picture => picture.Node.LocalRotation = Maths.Turn(10, System.Numerics.Vector3.UnitZ));
        Show("without a sprite", 5, 0, 170, 110, picture => (picture.Sprite, picture.Color) = (null, Gold));
        Show("sliced", 0, 1, 170, 110, picture => picture.Style = PictureStyle.Sliced);
        Show("sliced, borders half as wide", 1, 1, 170, 110,
            picture => (picture.Style, picture.PixelsPerUnitMultiplier) = (PictureStyle.Sliced, 2));
        Show("sliced, hollow", 2, 1, 170, 110, picture => (picture.Style, picture.FillsCenter) = (PictureStyle.Sliced, false));
        Show("tiled", 3, 1, 170, 110, picture => picture.Style = PictureStyle.Tiled);
        Show("tiled, half as large", 4, 1, 170, 110, picture => (picture.Style, picture.PixelsPerUnitMultiplier) = (PictureStyle.Tiled, 2));
        Show("tinted, half transparent", 5, 1, 170, 110,
            picture => (picture.Style, picture.DrawnTint) = (PictureStyle.Sliced, new(1, 0.6f, 0.6f, 0.5f)));
        foreach (var (kind, column) in new[] { (FillKind.Horizontal, 0), (FillKind.Vertical, 1), (FillKind.Radial, 2) })
            Show($"filled by 0.6: {kind}", column, 2, 110, 110,
                picture => (picture.Style, picture.FillKind, picture.FillAmount) = (PictureStyle.Filled, kind, 0.6f));

        ShowClip("clipped, soft edges", 3, clip => clip.Softness = new(30, 0));
        ShowClip("clipped, cut corners", 4, clip => clip.Corner = 24);
        ShowClip("clipped, round corners", 5, clip => (clip.Corner, clip.RoundCorners) = (24, true));

        void ShowClip(string caption, int column, Action<ClipArea> cut)
        {
            var cell = Cell(canvas, caption, 40 + column * 200, 360, 170, 110);
            cell.Add<ClipArea>(cut);
            Box(cell, "Inside", -20, -20, 210, 150, Gold);
        }
    }
}
