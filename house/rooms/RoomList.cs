/*
 * Joins the rooms of the separate games into one list, of the kind HouseProgram.Run takes; a game
 * whose All isn't spread here is missing from it.
 */
namespace Salon.GameServer;

public static class RoomList
{
    /// <summary>
    /// Builds a new list on each call, with the rooms in the order written here. A Room holds its
    /// own seats and house, and OpenIn replaces that house, so one room can't serve two houses.
    /// </summary>
    public static IReadOnlyList<Room> All() =>
    [
        .. RouletteEuropean.EuropeanRouletteRooms.All(),
        .. RouletteNeighbours.NeighbourRouletteRooms.All(),
        .. RouletteSpecial.SpecialRouletteRooms.All(),
        .. WheelSingle.SingleWheelRooms.All(),
        .. WheelZodiac.ZodiacWheelRooms.All(),
        .. WheelCards.CardWheelRooms.All(),
        .. WheelCricket.CricketWheelRooms.All(),
        .. WheelTriple.TripleWheelRooms.All(),
        .. WheelDouble.DoubleWheelRooms.All(),
        .. WheelRiches.RichesWheelRooms.All(),
        .. DiceSicBo.SicBoRooms.All(),
        .. DiceTwister.TwisterRooms.All(),
        .. DiceColor.DiceColorRooms.All(),
        .. CardsBlackjack.BlackjackRooms.All(),
        .. CardsWar.WarRooms.All(),
        .. CardsAndarBahar.AndarBaharRooms.All(),
        .. CardsThree.ThreeCardRooms.All(),
        .. Bingo.BingoRooms.All(),
        .. Slot.SlotRooms.All(),
    ];
}
