using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// The last result, as long as it is shown: marked on the cloth, on the sign, and in the hand's field. Then only the strip has it.
public sealed class LastResult(RouletteResults results, TableSign sign, Label hand, ResultStrip strip, bool stripWaits)
{
    bool isDueInStrip;

    /// The number that settled the bets on the cloth.
    public int? Number { get; set; }

    /// The hand that was settled last.
    public string Hand { get; set => hand.Text = field = value; } = "";

    public void Forget()
    {
        CompleteStrip();
        Number = null;
        results.ClearBet();
        sign.ClearWin();
        Hand = "";
    }

    /// Adds the result to the strip, either now or when the player moves on to the next round.
    public void JoinStrip()
    {
        isDueInStrip = true;
        if (stripWaits)
            strip.FallBehind();
        else
            CompleteStrip();
    }

    public void CompleteStrip()
    {
        if (isDueInStrip)
            AddToStrip();
        isDueInStrip = false;
    }

    /// Adds a result that is only shown in the strip.
    public void Pass(int number)
    {
        results.ShowPastResult(number);
        AddToStrip();
    }

    void AddToStrip()
    {
        if (results.LastTablet is { } tablet)
            strip.Add(tablet);
    }
}
