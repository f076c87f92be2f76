using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The box in which a table shows messages to its player. It slides out from under the rail, and grows with its message.
public sealed class AlertBox : Component
{
    public const float UsualWidth = 372;
    const float Height = 88, Padding = 11, WordsLeft = 84, WordsRight = 24, Slide = 24, CaptionRoom = 20;

    /// A message that replaces another one gets only the time which that one had left. This is the minimum, so that it can
    /// be read.
    const double ReadingSeconds = 1.5;

    Node shown = null!, look = null!;
    Picture sign = null!;
    Label message = null!, caption = null!;
    string said = "";
    double readUntil;

    /// Active while there is a message; the visible box takes longer to disappear.
    public Node Switch { get; private set; } = null!;

    float Width => Rect.SizeDelta.X;

    internal static AlertBox Add(Node parent, float x, float y, float width = UsualWidth)
    {
        var node = Node.WithRect("Alert", parent);
        node.Rect!.At(x - width / 2, y - Height / 2, width, Height);
        return node.Add<AlertBox>(alert => alert.Build());
    }

    /// warns: whether to show the warning sign.
    public void Show(string heading, string text, bool warns)
    {
        Switch.Active = true;
        if (text == said && shown.Active)
            return;
        readUntil = shown.Active ? Time.Now + ReadingSeconds : 0;
        said = text;
        Write(heading, warns);
    }

    /// Hides the box. Its message stays on it while it slides away.
    public void Hide() => Switch.Active = false;

    void Build()
    {
        Switch = Node.WithRect("AlertBox", Node);
        shown = Node.WithRect("Shown", Node);
        Switch.Active = shown.Active = false;

        look = Node.WithRect("Look", Node);
        look.Rect!.Pivot = new(0.5f, 1);
        look.Rect.At(0, 0, Width, Height);
        var fade = look.Add<FadeGroup>(fade => fade.TakesPointer = false);
        var plate = Painted.Get("alert", density => AlertPainter.Paint(new(UsualWidth, Height), density));
        look.AddPainted("Plate", plate).Rect.Stretch();
        sign = look.AddPainted("Sign", Painted.Get("alert sign", AlertPainter.Sign));
        sign.Rect.AnchorMin = sign.Rect.AnchorMax = new(0, 0.5f);
        (sign.Rect.SizeDelta, sign.Rect.AnchoredPosition) = (new(44, 44), new(46, 0));
        caption = look.AddWords("Caption", Words.Caption with { Tracking = 2.5f }, Words.CaptionInk, "", Anchor.MiddleLeft);
        message = look.AddWords("AlertMsg", Words.Message, Words.ValueInk);
        (caption.Rect.Pivot, message.Rect.Pivot) = (new(0, 1), new(0, 1));
        (caption.Rich, message.Rich) = (false, false);

        Node.Add<SoftSwitch>(softSwitch =>
        {
            (softSwitch.Switch, softSwitch.Seen) = (shown, look);
            softSwitch.Pose = fraction => (fade.Alpha, look.Rect.AnchoredPosition) = (fraction, new(Width / 2, Slide * (1 - fraction)));
        });
    }

    protected override void OnLateFrame() => shown.Active = Switch.Active || Time.Now < readUntil;

    void Write(string heading, bool warns)
    {
        sign.Enabled = warns;
        caption.Text = heading;
        caption.Anchor = message.Anchor = warns ? Anchor.MiddleLeft : Anchor.MiddleCenter;
        message.Text = said.Trim().Replace("\n ", "\n").Replace(" :", "\u00A0:");
        var left = warns ? WordsLeft : WordsRight;
        var captionRoom = heading.Length > 0 ? CaptionRoom : 0;
        var width = Width - left - WordsRight;
        var height = message.HeightAt(width);
        var whole = Math.Max(Height, height + captionRoom + 2 * Padding);
        look.Rect!.SizeDelta = new(Width, whole);
        var top = (whole - height - captionRoom) / 2;
        caption.Rect.At(left, top, width, 16);
        message.Rect.At(left, top + captionRoom, width, height);
    }
}
