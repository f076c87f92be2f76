/*
 * Shows the time left in a round as a burning ring with a number. Show stores the phase and the
 * lit part, and calls Count only when the second has changed; Count writes the number and, near
 * the end, starts a sound and a beat. OnLateFrame turns this state into colours and scale.
 * SecondsLeft links them: null lets the ring fade out, and makes the next Show in a coloured phase
 * count afresh.
 */
using Salon.Client.Art;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// The clock of a round: ticks that burn down around a number. The last ten seconds are audible, the last three slightly
/// louder.
public sealed class CountdownRing : Component
{
    const float BeatSeconds = 0.25f, FadeSeconds = 0.25f, BeatScale = 0.04f;
    const int LastSeconds = 10;

    static readonly Color live = Palette.Live.ToColor(), warn = Palette.Warn.ToColor(), alarm = Palette.Alarm.ToColor();

    Picture halo = null!, shimmer = null!, lit = null!;
    Label number = null!, caption = null!, closed = null!;
    Color tint = live;
    /// <summary>
    /// Both run from 0 to 1. glow is the ring's brightness; beat is the progress of the pulse, with
    /// 1 meaning at rest.
    /// </summary>
    float glow, beat = 1;

    /// Null while the ring is dark.
    public int? SecondsLeft { get; private set; }

    public RoundPhase Phase { get; private set; }

    /// If true, shows "00:14" instead of "14".
    public bool ShowsMinutes { get; set; }

    internal static CountdownRing Add(Node parent)
    {
        var node = Node.WithRect("Countdown", parent);
        const float radius = 57;
        node.Rect!.At(TablePlan.MainButtonX - radius, TablePlan.MainButtonY - radius, 2 * radius, 2 * radius);
        return node.Add<CountdownRing>(ring => ring.Build());
    }

    /// fraction: how much of the ring is still lit. In phases without a colour the ring is dark. Can be called every
    /// frame.
    public void Show(int secondsLeft, float fraction, RoundPhase phase)
    {
        Phase = phase;
        if (phase is RoundPhase.Unknown or RoundPhase.Closed)
        {
            // The number and tint stay as they were, so the ring fades out in its last colour with
            // its last number, while the caption and the lit part vanish at once.
            SecondsLeft = null;
            caption.Text = "";
            lit.FillAmount = 0;
            return;
        }
        // Phases other than green and yellow that get this far take the alarm colour.
        tint = phase switch { RoundPhase.Green => live, RoundPhase.Yellow => warn, _ => alarm };
        lit.FillAmount = fraction;
        // Show may run each frame, and without this test the sound and the beat would restart each
        // time.
        if (secondsLeft != SecondsLeft)
            Count(secondsLeft);
    }

    void Count(int left)
    {
        SecondsLeft = left;
        number.Size = ShowsMinutes ? 26 : 42;
        // 74 seconds read "01:14" with minutes and "74" without. ShowsMinutes is read only here,
        // so a change to it appears with the next new second.
        number.Text = ShowsMinutes ? $"{left / 60:00}:{left % 60:00}" : $"{left}";
        caption.Text = left > 0 ? "TIME LEFT" : "";
        // Zero is silent, as is everything above ten.
        if (left is <= 0 or > LastSeconds)
            return;
        beat = 0;
        // Even seconds tick and odd ones tock: 10 plays "Table/tick", 3 plays "Table/tock_late".
        SalonButton.Sound((left % 2 == 0 ? "Table/tick" : "Table/tock") + (left <= 3 ? "_late" : ""), 1);
    }

    void Build()
    {
        halo = AddLayer("Halo", ClockPainter.Halo);
        AddLayer("Body", ClockPainter.Body);
        shimmer = AddLayer("Shimmer", ClockPainter.Shimmer);
        lit = AddLayer("Lit", ClockPainter.Lit);
        (lit.Style, lit.FillKind) = (PictureStyle.Filled, FillKind.Radial);

        number = Node.AddWords("Number", new TextStyle(TextStyle.Display, 42), Color.White);
        number.Rect.AnchoredPosition = new(0, 9);
        caption = Node.AddWords("Caption", Words.Small, Words.QuietInk);
        caption.Rect.AnchoredPosition = new(0, -17);
        closed = Node.AddWords("Closed", Words.Small, Words.QuietInk, "BETS\nCLOSED");
        closed.Rect.Stretch();
        (number.Wraps, caption.Wraps) = (false, false);
    }

    Picture AddLayer(string name, Func<float, Painting> paint)
    {
        var layer = Node.AddPainted(name, Painted.Get("clock " + name, paint));
        layer.Rect.Stretch();
        return layer;
    }

    protected override void OnLateFrame()
    {
        // A full fade takes a quarter of a second; one that is reversed halfway goes on from its
        // present brightness.
        glow = Maths.MoveTowards(glow, SecondsLeft is null ? 0 : 1, Time.Delta / FadeSeconds);
        foreach (var layer in (ReadOnlySpan<Picture>)[halo, shimmer, lit])
            layer.DrawnTint = tint.WithAlpha(glow);
        number.DrawnTint = Color.Lerp(tint, Color.White, 0.7f).WithAlpha(glow);
        // The closing words appear as the ring fades, and only in the closed phase; an unknown
        // phase leaves both dark.
        closed.DrawnAlpha = Phase == RoundPhase.Closed ? 1 - glow : 0;
        Beat();
    }

    void Beat()
    {
        if (beat == 1)
            return;
        beat = Math.Min(1, beat + Time.Delta / BeatSeconds);
        // Half a sine wave swells the ring and lets it return: 1.04 at the middle of the beat,
        // back to 1 at its end.
        var scale = 1 + BeatScale * MathF.Sin(beat * MathF.PI);
        Node.LocalScale = new(scale, scale, 1);
    }
}
