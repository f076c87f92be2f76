using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Digits;

/// A plate that the timed tables have in addition to the alert box. It shows a limit or a win for a moment. The two are
/// never up together: a refusal replaces what either shows, and any other message is dropped.
public sealed class MessagePlate : Component
{
    const double Seconds = 1.5;

    static readonly SKRect wide = Figures.Box(0, 0, 372, 88), narrow = Figures.Box(0, 0, 240, 76);

    Label words = null!, outcome = null!, figures = null!;
    Node WinScreen = null!;
    TableAlert alerts = null!;
    DelayedCall? hiding;

    public Label LblWinScreen { get; private set; } = null!;

    public bool IsUp => WinScreen.Active;

    public bool IsFree => !IsUp && !alerts.IsUp;

    /// The text on the plate while it is up.
    public string Message => IsUp ? LblWinScreen.Text : "";

    /// limits, win: the centres of the plate for the two kinds of message.
    public static MessagePlate Add(Node air, SKPoint limits, SKPoint win) =>
        air.AddPoint("MessagePlate").Add<MessagePlate>(plate => plate.Build(limits, win));

    public void TakeTurnsWith(TableAlert box)
    {
        alerts = box;
        alerts.IsSilenced = () => IsUp;
        alerts.Refusing += Hide;
    }

    /// Returns whether the refusal is shown: a message that has to stay isn't replaced.
    public bool ShowWords(string text)
    {
        if (!alerts.MakeWay())
            return false;
        Show(words, text);
        return true;
    }

    public void HideWords()
    {
        if (LblWinScreen == words)
            Hide();
    }

    /// staked: null if it isn't known.
    public void ShowWin(double won, double? staked)
    {
        outcome.Text = OutcomeWords.Of(won, staked);
        Show(figures, AmountText.Of(won));
    }

    void Show(Label label, string text)
    {
        LblWinScreen = label;
        label.Text = text;
        words.Node.Parent!.Active = label == words;
        figures.Node.Parent!.Active = label == figures;
        WinScreen.Active = true;
        hiding?.Cancel();
        hiding = After(Seconds, Hide);
    }

    void Hide() => WinScreen.Active = false;

    void Build(SKPoint limits, SKPoint win)
    {
        var faces = Node.AddPoint("Faces");
        words = LblWinScreen = AddWords(AddFace(faces, limits, wide));
        (outcome, figures) = AddWin(AddFace(faces, win, narrow));
        WinScreen = Node.AddFading("WinScreen", faces);
        WinScreen.Active = false;
    }

    /// Looks like the alert box, since it shows the same kind of message.
    static Label AddWords(Node face)
    {
        face.AddPainted("Sign", Painted.Get("alert sign", AlertPainter.Sign)).Rect.At(Shapes.Around(wide.Left + 46, 0, 22));
        var words = face.AddWords("Words", Words.Message, Words.ValueInk, "", Anchor.MiddleLeft);
        words.Rect.At(wide.Left + 84, wide.Top + 10, 268, wide.Height - 20);
        words.BestFit = true;
        words.BestFitMin = 15;
        words.BestFitMax = Words.Message.Size;
        return words;
    }

    static (Label Outcome, Label Figures) AddWin(Node face)
    {
        const float Line = -18;
        face.AddDrawing("Ornament", Drawings.Get("message plate ornament", narrow, canvas => canvas.Twice(0, () =>
        {
            canvas.GoldDiamond(58, Line, 3.4f);
            canvas.StrokeLine(66, Line, 98, Line, Palette.Gold700, 1);
        })));
        var outcome = face.AddWords("Outcome", Words.Caption with { Tracking = 3 }, Palette.Gold300.ToColor());
        outcome.Rect.At(narrow.Left, Line - 10, narrow.Width, 20);
        var figures = face.AddGoldText("Figures", new TextStyle(TextStyle.Display, 36, 1));
        figures.Rect.At(narrow.Left, -12, narrow.Width, 44);
        return (outcome, figures);
    }

    static Node AddFace(Node parent, SKPoint place, SKRect box)
    {
        var face = parent.AddPoint("Face", place);
        face.AddPainted("Plate", Painted.Get($"message plate {box.Width}", density => AlertPainter.Paint(box.Size, density))).Rect.At(box);
        return face;
    }
}
