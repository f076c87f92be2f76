/*
 * Puts placards with the bet limits at the betting spots and one with the dealer's rule at the
 * dealer's cards. Add paints them into a single layer with one FadeGroup, so OnFrame fades them
 * together by following the table's IsGameInProgress.
 */
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using static Salon.Client.CardsBlackjack.BlackjackPlan;
using static Salon.Rules.CardsBlackjack.BlackjackRules;

namespace Salon.Client.CardsBlackjack;

/// Shows the limits and the dealer's rule between rounds, at the positions of the hands.
public sealed class Placards : Component
{
    const float FadeSeconds = 0.3f;

    BJGameLogic table = null!;
    FadeGroup fade = null!;

    public static void Add(Node stage, BJGameLogic table)
    {
        var layer = stage.AddLayer("Placards");
        var limits = Painted.Get("spot placard", density => PlacardPainter.Paint(("MIN", MinBet), ("MAX", MaxBet), density));
        foreach (var x in SpotsX)
            layer.AddThing("Limits", limits, new(x, CardsY));
        layer.AddThing("DealersRule", Painted.Get("dealer's placard",
            density => PlacardPainter.Paint(("DRAWS TO", DealerStands - 1), ("STANDS ON", DealerStands), density)), DealerCards);
        layer.Add<Placards>(placards =>
        {
            placards.table = table;
            placards.fade = layer.Add<FadeGroup>();
        });
    }

    /// <summary>
    /// A full fade takes 0.3 seconds: a frame of 0.03 seconds moves alpha by 0.1. If the round's
    /// state changes halfway, the fade turns back from the alpha it has reached.
    /// </summary>
    protected override void OnFrame() =>
        fade.Alpha = Maths.MoveTowards(fade.Alpha, table.IsGameInProgress ? 0 : 1, Time.Delta / FadeSeconds);
}
