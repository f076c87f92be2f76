/*
 * Builds a switch from a track, a knob and a caption, and keeps them in step with the Toggle on
 * the same node. Show runs every frame and sets the caption's colour each time, but calls Turn
 * only if the value differs from shown. Because the value is polled, a change made by code moves
 * the knob just as a click does. Show and Turn find the parts by the names that Add gives them, so
 * the names must match.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The look of the game's switches: a knob that slides along its track.
public sealed class SalonToggle : Component, IPointerClick
{
    const double SlideSeconds = 0.12;

    /// <summary>
    /// How far the knob's centre is from the track's middle at either end, which leaves half the
    /// track's height to the edge: a track of 40 by 20 would give 10.
    /// </summary>
    static readonly float reach = (TogglePainter.TrackSize.Width - TogglePainter.TrackSize.Height) / 2;

    /// <summary>
    /// Null until the first Turn, which then places the knob without a slide.
    /// </summary>
    [NotCopied] bool? shown;

    /// Adds a switch at the left of its node, with its caption beside it.
    public static Toggle Add(Node parent, string name, string caption) => Add<Toggle>(parent, name, caption);

    public static Toggle Add<TToggle>(Node parent, string name, string caption) where TToggle : Toggle, new()
    {
        var node = Node.WithRect(name, parent);
        node.Add<HitArea>();
        var toggle = node.Add<TToggle>();
        toggle.Transition = Transition.None;
        var track = Node.WithRect("Track", node);
        track.Rect!.Pivot = new(0, 0.5f);
        track.Rect.AnchorMin = track.Rect.AnchorMax = new(0, 0.5f);
        track.Rect.SizeDelta = new(TogglePainter.TrackSize.Width, TogglePainter.TrackSize.Height);
        track.Add<Picture>().TakesPointer = false;
        track.Add<FocusRing>(ring => ring.Control = toggle);
        var knob = Node.WithRect("Knob", track);
        knob.Rect!.SizeDelta = new(TogglePainter.KnobSize.Width, TogglePainter.KnobSize.Height);
        knob.Add<Picture>().TakesPointer = false;
        node.AddWords("Label", Words.Text, Words.QuietInk, caption, Anchor.MiddleLeft)
            .Rect.Stretch(left: TogglePainter.TrackSize.Width + 12);
        node.Add<SalonToggle>();
        return toggle;
    }

    protected override void OnCreate() => Show();

    protected override void OnFrame() => Show();

    /// <summary>
    /// Adds only the sound, and none while the switch can't be used; the value isn't touched here.
    /// </summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (Node.Get<Toggle>()!.CanInteract)
            SalonButton.Click();
    }

    void Show()
    {
        var toggle = Node.Get<Toggle>()!;
        if (Node.Child("Label")?.Get<Label>() is { } caption)
            caption.Color = toggle.State switch
            {
                ControlState.Disabled => Words.QuietInk.WithAlpha(0.45f),
                ControlState.Normal => Words.QuietInk,
                _ => Words.ButtonInk,
            };
        if (toggle.On != shown)
            Turn(toggle.On);
    }

    void Turn(bool on)
    {
        var track = Node.Child("Track")!;
        var place = new System.Numerics.Vector2(on ? reach : -reach, 0);
        track.Get<Picture>()!.ShowPainted(Painted.Get($"toggle track {on}", density => TogglePainter.Track(on, density)));
        var knob = track.Child("Knob")!;
        knob.Get<Picture>()!.ShowPainted(Painted.Get($"toggle knob {on}", density => TogglePainter.Knob(on, density)));
        if (shown is null)
            knob.Rect!.AnchoredPosition = place;
        else
            knob.Rect!.AnchoredTo(place, SlideSeconds);
        // Set last, because the choice above between jumping and sliding needs the former value.
        shown = on;
    }
}
