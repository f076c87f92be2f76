using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A button with a place of its own in the lower rail. Code shows, hides and scales the button at once; the visible button
/// rises from its place and sinks back.
public sealed class RailButton : Component
{
    const float OfferSeconds = 0.4f, FadeSeconds = 0.1f;
    const float SunkScale = 0.97f;

    /// At its full scale a pulsing button would cover its neighbours.
    const float PulseShare = 1 / 6f;

    float risen = 1, blinking;

    /// If true, the button shines on and off while it is visible.
    public bool IsOffer { get; set; }

    /// For code that makes the button blink in another way.
    public bool Shines { get; set; }

    public Button Button { get; private set; } = null!;

    public ButtonFace Face { get; private set; } = null!;

    /// Returns the rail button, given the node that code shows and hides.
    public static RailButton? Of(Node button) => button.Parent?.Get<RailButton>();

    internal static RailButton Add(Node parent, string name, SkiaSharp.SKRect place, Func<ButtonState, Sprite> paint)
    {
        var seat = Node.WithRect(name + "RailPlace", parent);
        seat.Rect!.At(place.Left, place.Top, place.Width, place.Height);
        return seat.Add<RailButton>(button => button.Build(name, paint));
    }

    void Build(string name, Func<ButtonState, Sprite> paint)
    {
        var look = Node.WithRect("Look", Node);
        look.Rect!.Stretch();
        var fade = look.Add<FadeGroup>(fade => fade.TakesPointer = false);

        var button = Node.WithRect(name, Node);
        button.Rect!.Stretch();
        button.Add<HitArea>();
        Button = button.Add<Button>(button => button.Transition = Transition.None);
        Face = ButtonFace.Add(look, Button, paint);
        Node.Add<SoftSwitch>(softSwitch =>
        {
            (softSwitch.Switch, softSwitch.Seen, softSwitch.EaseIn) = (button, look, Ease.OutBack);
            softSwitch.Pose = fraction =>
            {
                fade.Alpha = Math.Clamp(fraction, 0, 1);
                risen = SunkScale + (1 - SunkScale) * fraction;
            };
        });
    }

    protected override void OnFrame()
    {
        blinking = IsOffer && Button.Node.Active ? (blinking + Time.Delta) % (2 * OfferSeconds) : 0;
        var shines = Button.Node.Active && (IsOffer ? blinking < OfferSeconds : Shines);
        Face.Shining = Maths.MoveTowards(Face.Shining, shines ? 1 : 0, Time.Delta / FadeSeconds);
        Face.Scale = risen * (1 + (Button.Node.LocalScale.X - 1) * PulseShare);
    }
}
