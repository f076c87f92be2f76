using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Rules;

namespace Salon.Client.RouletteSpecial;

/// The rules of the special tables tell what a stake of ten wins.
static class PayoutPanel
{
    const int Stake = 10;

    static double payoutforstraight => WheelGamesPayoutDetails.straightBet;
    static double payoutforsplit => WheelGamesPayoutDetails.splitBet;
    static double payoutforstreet => WheelGamesPayoutDetails.streetBet;
    static double payoutforcorner => WheelGamesPayoutDetails.carnorBet;
    static double payoutfordozen => WheelGamesPayoutDetails.dozenBet;
    static double payoutforevenodd => WheelGamesPayoutDetails.evenoddBet;
    static double payoutforsix => WheelGamesPayoutDetails.sixBet;
    static double payoutforzerofivebets => WheelGamesPayoutDetails.doublezeroonerowBet;

    /// As the scene makes it, from the cloth.
    public static RouletteRules Of(RouletteRules rules) => rules with
    {
        Besides = ($"The list shows what a stake of {Stake} wins; the stake comes back besides. " + rules.Besides).Trim(),
        PaysCaption = $"{Stake} WINS",
        Pays = spot => Wins(spot.Returns - 1),
    };

    /// The house's message that has told it.
    public const string Message = "payoutdetails";

    /// Writes what the house has told last. Where it has told nothing, the cloth's own prices stay.
    public static void Fill(RouletteTable table)
    {
        var told = RouletteRules.OnDemand with { Pays = spot => Wins(Told(spot) is > 0 and var price ? price : spot.Returns - 1) };
        if (WheelGamesPayoutDetails.IsTold)
            table.RulesRows.Fill(told.Lines(table.Kind.Cloth));
    }

    static string Wins(double price) => AmountText.Of(Stake * price);

    /// The house names no price for a column: it pays as the other bet of its size.
    static double Told(ClothSpot spot) => spot.Kind switch
    {
        BetType.STRAIGHT => payoutforstraight,
        BetType.SPLIT => payoutforsplit,
        BetType.STREET => payoutforstreet,
        BetType.ZERO => payoutforzerofivebets,
        BetType.LINE => payoutforsix,
        BetType.OTHER => payoutforevenodd,
        _ => spot.Numbers.Length == 4 ? payoutforcorner : payoutfordozen,
    };
}
