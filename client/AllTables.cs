/*
 * Gathers the tables of the separate game families into one list. Casino walks it twice: to
 * register a poster for each entry that has one, and to register the scene that builds each
 * table's room.
 */
using Salon.Client.GameKit;

namespace Salon.Client;

public static class AllTables
{
    /// <summary>
    /// Built once, on first use. A family missing here gets no scene from Casino.
    /// </summary>
    public static IReadOnlyList<TableEntry> Entries { get; } =
    [
        .. RouletteEuropean.EuropeanRoulettes.Tables,
        .. RouletteNeighbours.NeighbourRoulettes.Tables,
        .. RouletteSpecial.SpecialRoulettes.Tables,
        .. WheelSingle.SingleWheels.Tables,
        .. WheelZodiac.ZodiacWheels.Tables,
        .. WheelCards.CardWheels.Tables,
        .. WheelCricket.CricketWheels.Tables,
        .. WheelTriple.TripleWheels.Tables,
        .. WheelDouble.DoubleWheels.Tables,
        .. WheelRiches.RichesWheels.Tables,
        .. DiceSicBo.SicBoTables.Tables,
        .. DiceTwister.TwisterTables.Tables,
        .. DiceColor.DiceColorTables.Tables,
        .. CardsBlackjack.BlackjackTables.Tables,
        .. CardsWar.WarTables.Tables,
        .. CardsAndarBahar.AndarBaharTables.Tables,
        .. CardsThree.ThreeCardTables.Tables,
        .. Bingo.BingoTables.Tables,
        .. Slot.SlotTables.Tables,
    ];
}
