using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Shows a round's clock: the countdown that one sees, the label of its seconds and the ring in the colour of its phase.
sealed class RoundDial(CountdownRing countdown, Label label, Picture? ring, string caption)
{
    int labelled = int.MinValue;

    public void Show(RoundClock clock, RoundCycle cycle)
    {
        var isClosed = clock.Phase == RoundPhase.Closed;
        var fill = isClosed ? 0 : 1 - clock.Second / (float)cycle.CountdownEnd;
        countdown.Show(clock.SecondsLeft, fill, clock.Phase);
        ring?.Color = ColorOf(clock.Phase);
        ring?.FillAmount = fill;
        if (!isClosed && labelled != clock.Second)
            label.Text = caption + clock.SecondsLeft;
        else if (isClosed || clock.SecondsLeft == 0)
            label.Text = " ";
        labelled = clock.Second;
    }

    static Color ColorOf(RoundPhase phase) => phase switch
    {
        RoundPhase.Green => new(0, 1, 0),
        RoundPhase.Yellow => new(1, 0.92156863f, 0.015686275f),
        RoundPhase.Red => new(1, 0, 0),
        _ => Color.Clear,
    };
}
