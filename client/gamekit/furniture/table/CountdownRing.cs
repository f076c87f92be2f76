using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// The clock of a round. Its table colours and fills a ring, and writes how many seconds are left; neither is seen as such,
/// but as ticks that burn down round a number.
public sealed class CountdownRing : Component
{
    const float BeatSeconds = 0.25f, FadeSeconds = 0.25f, BeatScale = 0.04f;
    const int LastSeconds = 10;

    static readonly Color live = Palette.Live.ToColor(), warn = Palette.Warn.ToColor(), alarm = Palette.Alarm.ToColor();

    Picture halo = null!, shimmer = null!, lit = null!;
    Label number = null!, caption = null!;
    string seen = "";
    Color tint = live;
    float glow, beat = 1;

    /// What the table colours and fills.
    public Picture Ring { get; private set; } = null!;

    /// What the table writes, such as "Time Left: 7".
    public Label Left { get; private set; } = null!;

    internal static CountdownRing Add(Node parent, string ringName)
    {
        var node = Node.WithRect("Countdown", parent);
        const float radius = 57;
        node.Rect!.At(TablePlan.MainButtonX - radius, TablePlan.MainButtonY - radius, 2 * radius, 2 * radius);
        return node.Add<CountdownRing>(ring => ring.Build(ringName));
    }

    void Build(string ringName)
    {
        halo = AddLayer("Halo", ClockPainter.Halo);
        AddLayer("Body", ClockPainter.Body);
        shimmer = AddLayer("Shimmer", ClockPainter.Shimmer);
        lit = AddLayer("Lit", ClockPainter.Lit);
        (lit.Style, lit.FillKind) = (PictureStyle.Filled, FillKind.Radial);

        number = Node.AddWords("Number", new TextStyle(TextStyle.Display, 42), Color.White);
        number.Rect.AnchoredPosition = new(0, 9);
        caption = Node.AddWords("Caption", Words.Key, Words.QuietInk);
        caption.Rect.AnchoredPosition = new(0, -17);
        (number.Wraps, caption.Wraps) = (false, false);

        Ring = Node.WithRect(ringName, Node).Add<Picture>(picture => (picture.DrawnAlpha, picture.TakesPointer) = (0, false));
        Left = Node.WithRect("Timer", Node).AddUnseenText();
    }

    Picture AddLayer(string name, Func<float, Painting> paint)
    {
        var layer = Node.AddPainted(name, Painted.Get("clock " + name, paint));
        layer.Rect.Stretch();
        return layer;
    }

    protected override void OnLateFrame()
    {
        if (Left.Text != seen)
            Read();
        lit.FillAmount = Ring.FillAmount;
        var runs = Ring.Color.A > 0;
        if (runs)
            tint = RoleOf(Ring.Color);
        glow = Maths.MoveTowards(glow, runs ? 1 : 0, Time.Delta / FadeSeconds);
        foreach (var layer in (ReadOnlySpan<Picture>)[halo, shimmer, lit])
            layer.DrawnTint = tint.WithAlpha(glow);
        number.DrawnTint = Color.Lerp(tint, Color.White, 0.7f).WithAlpha(glow);
        Beat();
    }

    void Read()
    {
        seen = Left.Text;
        var (words, value) = LabelTexts.Split(seen);
        if (value.Length == 0)
        {
            caption.Text = "";
            return;
        }
        (caption.Text, number.Text) = (words, value);
        if (int.TryParse(value, out var left) && left <= LastSeconds)
            beat = 0;
    }

    void Beat()
    {
        if (beat == 1)
            return;
        beat = Math.Min(1, beat + Time.Delta / BeatSeconds);
        var scale = 1 + BeatScale * MathF.Sin(beat * MathF.PI);
        Node.LocalScale = new(scale, scale, 1);
    }

    /// Green, yellow or red: what the table says by it, in the house's own colours.
    static Color RoleOf(Color given) => given.G < 0.5f ? alarm : given.R < 0.5f ? live : warn;
}
