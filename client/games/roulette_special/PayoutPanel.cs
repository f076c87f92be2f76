using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Rules;

namespace Salon.Client.RouletteSpecial;

/// The rules of the special tables show what a stake of ten wins.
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

    /// The rules as the scene first shows them, with the cloth's own payouts.
    public static RouletteRules Of(RouletteRules rules) => rules with
    {
        Besides = ($"The list shows what a bet of {Stake} wins; you also get the bet back. " + rules.Besides).Trim(),
        PaysCaption = $"{Stake} WINS",
        Pays = spot => Wins(spot.Returns - 1),
    };

    /// The house's message with the payouts.
    public const string Message = "payoutdetails";

    /// Shows the payouts that the house sent last. If it has sent none, the cloth's own payouts stay.
    public static void Fill(RouletteTable table)
    {
        var told = RouletteRules.OnDemand with { Pays = spot => Wins(Told(spot) is > 0 and var price ? price : spot.Returns - 1) };
        if (WheelGamesPayoutDetails.IsKnown)
            table.RulesRows.Fill(told.Lines(table.Kind.Cloth));
    }

    static string Wins(double price) => AmountText.Of(Stake * price);

    /// The house sends no payout for a column, which pays the same as the other bet of its size.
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
