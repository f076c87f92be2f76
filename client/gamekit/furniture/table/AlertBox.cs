using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The box in which a table speaks to its player. It slides out from under the rail, and grows with its message.
public sealed class AlertBox : Component
{
    public const float UsualWidth = 372;
    const float Height = 88, Padding = 11, WordsLeft = 84, WordsRight = 24, Slide = 24;

    /// A message that came while another was up gets only the time which that one had left. It can be read all the same.
    const double ReadingSeconds = 1.5;

    Node box = null!, shown = null!, look = null!;
    Label message = null!, caption = null!;
    string seen = "";
    double readUntil;

    /// The table's own labels, which are not seen.
    public Label Title { get; private set; } = null!;
    public Label Message { get; private set; } = null!;

    float Width => Rect.SizeDelta.X;

    float WordsWidth => Width - WordsLeft - WordsRight;

    /// The table finds the box as "AlertBox" and its words as "AlertMsg".
    internal static AlertBox Add(Node parent, float x, float y, float width = UsualWidth)
    {
        var node = Node.WithRect("Alert", parent);
        node.Rect!.At(x - width / 2, y - Height / 2, width, Height);
        return node.Add<AlertBox>(alert => alert.Build());
    }

    void Build()
    {
        box = Node.WithRect("AlertBox", Node);
        shown = Node.WithRect("Shown", Node);
        shown.Active = false;
        Title = Node.WithRect("Title", box).AddUnseenText();
        Message = Node.WithRect("AlertMsg", box).AddUnseenText();

        look = Node.WithRect("Look", Node);
        look.Rect!.Pivot = new(0.5f, 1);
        look.Rect.At(0, 0, Width, Height);
        var fade = look.Add<FadeGroup>(fade => fade.TakesPointer = false);
        var plate = Painted.Get("alert", density => AlertPainter.Paint(new(UsualWidth, Height), density));
        look.AddPainted("Plate", plate).Rect.Stretch();
        var sign = look.AddPainted("Sign", Painted.Get("alert sign", AlertPainter.Sign));
        sign.Rect.AnchorMin = sign.Rect.AnchorMax = new(0, 0.5f);
        (sign.Rect.SizeDelta, sign.Rect.AnchoredPosition) = (new(44, 44), new(46, 0));
        caption = look.AddWords("Caption", Words.Caption with { Tracking = 2.5f }, Words.CaptionInk, "", Anchor.MiddleLeft);
        message = look.AddWords("Words", Words.Message, Words.ValueInk, "", Anchor.MiddleLeft);
        (caption.Rect.Pivot, message.Rect.Pivot) = (new(0, 1), new(0, 1));

        Node.Add<SoftSwitch>(softSwitch =>
        {
            (softSwitch.Switch, softSwitch.Seen) = (shown, look);
            softSwitch.Pose = share => (fade.Alpha, look.Rect.AnchoredPosition) = (share, new(Width / 2, Slide * (1 - share)));
        });
    }

    protected override void OnLateFrame()
    {
        // What it said stays on it while it leaves.
        if (Message.Text != seen && Message.Text.Length > 0)
        {
            readUntil = shown.Active ? Time.Now + ReadingSeconds : 0;
            Write();
        }
        shown.Active = box.Active || Time.Now < readUntil;
    }

    void Write()
    {
        seen = Message.Text;
        caption.Text = Title.Text.ToUpperInvariant();
        message.Rich = Message.Rich;
        message.Text = seen.Trim().Replace("\n ", "\n").Replace(" :", "\u00A0:");
        var height = message.HeightAt(WordsWidth);
        var whole = Math.Max(Height, height + 20 + 2 * Padding);
        look.Rect!.SizeDelta = new(Width, whole);
        var top = (whole - (height + 20)) / 2;
        caption.Rect.At(WordsLeft, top, WordsWidth, 16);
        message.Rect.At(WordsLeft, top + 20, WordsWidth, height);
    }
}
