using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Digits;

/// The timed tables' second voice beside the alert box: a plate that tells a limit or a win for a moment.
public sealed class MessagePlate : Component
{
    const double Seconds = 1.5;

    static readonly SKRect wide = Figures.Box(0, 0, 388, 96), narrow = Figures.Box(0, 0, 240, 76);

    Label words = null!, figures = null!;
    Node WinScreen = null!;

    public Label LblWinScreen { get; private set; } = null!;

    public bool IsUp => WinScreen.Active;

    /// What it says while it is up.
    public string Message => IsUp ? LblWinScreen.Text : "";

    /// limits, win: the middles of the plate for those two.
    public static MessagePlate Add(Node air, SKPoint limits, SKPoint win) =>
        air.AddPoint("MessagePlate").Add<MessagePlate>(plate => plate.Build(limits, win));

    public void ShowWords(string text) => Show(words, text);

    public void ShowWin(double won) => Show(figures, NumberText.Of(won));

    void Show(Label label, string text)
    {
        LblWinScreen = label;
        label.Text = text;
        words.Node.Parent!.Active = label == words;
        figures.Node.Parent!.Active = label == figures;
        WinScreen.Active = true;
        After(Seconds, () => WinScreen.Active = false);
    }

    void Build(SKPoint limits, SKPoint win)
    {
        var faces = Node.AddPoint("Faces");
        words = LblWinScreen = AddFace(faces, limits, wide, caption: "")
            .AddWords("Words", new(TextStyle.Strong, 19), Palette.Gold50.ToColor());
        words.Wraps = true;
        words.Rect.SizeDelta = new(wide.Width - 40, wide.Height - 12);
        figures = AddFace(faces, win, narrow, "YOU WON").AddGoldText("Figures", new TextStyle(TextStyle.Display, 38, 1));
        figures.Rect.At(narrow.Left, -12, narrow.Width, 44);
        WinScreen = Node.AddFading("WinScreen", faces);
        WinScreen.Active = false;
    }

    static Node AddFace(Node parent, SKPoint place, SKRect box, string caption)
    {
        var face = parent.AddPoint("Face", place);
        face.AddDrawing("Plate", Drawings.Get($"message plate {caption}", box.Inset(-24), canvas =>
        {
            new Panel(14, 8) { Edge = 1, EdgeWidth = 2, Glow = 0.6f, Gloss = 0.5f }.Draw(canvas, box);
            if (caption != "")
                canvas.Text(caption, 0, -22, Words.Caption with { Tracking = 3 }, Palette.Gold300);
        }));
        return face;
    }
}
