/*
 * Draws a Tablet with parts that the constructor builds once: a plate, a picture, a text and a tag
 * at the right edge. The node stays inactive until Show fills the parts, and Show can be called
 * again for the next tablet. Its order matters: the plate decides the inset, Widen may then change
 * the node's width, and only after that does ShowSign fit the picture into the node.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// Shows a tablet in the size of its node.
public sealed class TabletView
{
    const float SignInset = 3, TagWidth = 26, TagHeight = 18;

    static readonly SKColor lacquer = Palette.Hex(0x1B1A1F);

    readonly Picture plate, sign, tag;
    readonly Label text, bonus;

    public TabletView(Node parent, string name, Vector2 size, bool isGilded = false)
    {
        IsGilded = isGilded;
        Node = Node.WithRect(name, parent);
        Node.Rect!.SizeDelta = size;
        plate = Node.Add<Picture>(picture => picture.TakesPointer = false);
        sign = Node.WithRect("Sign", Node).Add<Picture>(picture => picture.TakesPointer = false);
        // The text style is chosen here once, from the height and the gilding at creation. Setting
        // IsGilded later changes the plate and the ink but not the size of the text.
        var isLarge = size.Y >= 34;
        var style = isLarge ? new TextStyle(TextStyle.Display, isGilded ? 25 : 22) : new TextStyle(TextStyle.Strong, 14, 0, true);
        text = Node.AddWords("Text", style, Color.White);
        text.Rect.Stretch(left: 2, right: 2);
        (text.Wraps, text.Rich) = (false, false);
        (text.BestFit, text.BestFitMin, text.BestFitMax) = (true, 12, style.Size);

        tag = Node.AddPainted("Tag", Painted.Get("tablet tag", density => TabletPainter.PaintTag(new(TagWidth, TagHeight), density)));
        tag.Rect.AnchorMin = tag.Rect.AnchorMax = new(1, 0.5f);
        tag.Rect.SizeDelta = new(TagWidth, TagHeight);
        tag.Rect.AnchoredPosition = new(TagWidth / 2, 0);
        bonus = tag.Node.AddWords("Bonus", new TextStyle(TextStyle.Bold, 12), Words.GoldInk);
        bonus.Wraps = false;
        bonus.Rect.Stretch(left: 4);
        Node.Active = false;
    }

    public Node Node { get; }

    /// Whether it has the gold edge of the newest result. Applies from the next call of Show.
    public bool IsGilded { get; set; }

    /// How far its tag extends beyond it.
    public float Overhang => tag.Node.Active ? tag.Rect.SizeDelta.X : 0;

    /// <summary>
    /// The plate fades out completely but text and picture only to half: a value of 0 leaves them
    /// at 0.5. The tag isn't set here.
    /// </summary>
    public float Alpha
    {
        set
        {
            plate.DrawnAlpha = value;
            text.DrawnAlpha = sign.DrawnAlpha = 0.5f + 0.5f * value;
        }
    }

    /// Shows a tablet; null hides it. widens: whether it grows until its text or picture has the full height.
    public void Show(Tablet? tablet, bool widens = false)
    {
        Node.Active = tablet is not null;
        if (tablet is null)
            return;
        // A tablet without a colour gets a plate only when gilded, and then in lacquer. The ink
        // below is chosen as if on lacquer even when there is no plate.
        var hasPlate = tablet.Color.Alpha > 0 || IsGilded;
        var color = tablet.Color.Alpha > 0 ? tablet.Color : lacquer;
        plate.Enabled = hasPlate;
        if (hasPlate)
            plate.ShowPainted(Plate(color));
        text.Text = tablet.Text;
        text.Color = IsLight(color) ? Words.GoldInk : IsGilded ? Color.White : Words.ValueInk;
        var inset = hasPlate ? SignInset : 0;
        if (widens)
            Widen(tablet, inset);
        ShowSign(tablet.Sign, inset);
        tag.Node.Active = tablet.Bonus.Length > 0;
        bonus.Text = tablet.Bonus;
        // A bonus 30 units wide makes the tag 38 wide. The tag is anchored to the right edge, and
        // moving it by half its width keeps it outside the plate.
        var tagWidth = Math.Max(TagWidth, bonus.PreferredWidth + 8);
        tag.Rect.SizeDelta = new(tagWidth, TagHeight);
        tag.Rect.AnchoredPosition = new(tagWidth / 2, 0);
    }

    /// <summary>
    /// With height 40 and inset 3, a picture of 60 × 30 asks for 34 × 2 + 6 = 74 units. Three
    /// characters at size 22 ask for 22 × 0.68 × 3 + 8, rounded to 53. The larger wish wins, and a
    /// text never makes the tablet narrower than it is high.
    /// </summary>
    void Widen(Tablet tablet, float inset)
    {
        var height = Node.Rect!.SizeDelta.Y;
        var wanted = tablet.Sign is { } picture ? (height - 2 * inset) * OwnSize(picture).X / OwnSize(picture).Y + 2 * inset : 0;
        if (tablet.Text.Length > 0)
            wanted = Math.Max(wanted, Math.Max(height, text.BestFitMax * 0.68f * tablet.Text.Length + 8));
        Node.Rect.SizeDelta = new(MathF.Round(wanted), height);
    }

    void ShowSign(Sprite? picture, float inset)
    {
        sign.Enabled = picture is not null;
        sign.Sprite = picture;
        if (picture is null)
            return;
        // The smaller ratio keeps the picture's proportions: in a room of 34 × 34, one of 68 × 34
        // is shown as 34 × 17.
        var room = (Node.Rect!.SizeDelta - new Vector2(2 * inset)) / OwnSize(picture);
        sign.Rect.SizeDelta = OwnSize(picture) * Math.Min(room.X, room.Y);
    }

    /// <summary>
    /// The size without the overhang on each side, so that the fit goes by the picture proper.
    /// </summary>
    static Vector2 OwnSize(Sprite picture) =>
        picture.Size - new Vector2(picture.Overhang.Left + picture.Overhang.Right, picture.Overhang.Top + picture.Overhang.Bottom);

    /// <summary>
    /// The name holds both gilding and colour, so that each look has a name of its own.
    /// </summary>
    Sprite Plate(SKColor color) => Painted.Get($"{(IsGilded ? "gilded " : "")}tablet {color}", density => IsGilded
        ? TabletPainter.PaintGilded(TabletPainter.Sign, color, density)
        : TabletPainter.Paint(TabletPainter.Small, color, density));

    /// <summary>
    /// Weighted brightness from 0 to 255: pure yellow has about 226 and is light, pure red about 76
    /// and is not.
    /// </summary>
    static bool IsLight(SKColor color) => 0.299 * color.Red + 0.587 * color.Green + 0.114 * color.Blue > 140;
}
