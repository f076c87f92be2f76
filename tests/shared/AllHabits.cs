/*
 * Gathers the habits of every listed family into one sequence, so that shared tests can run over
 * all tables or a selection. The other members filter the same list and keep its order. A family
 * that is missing from it is skipped without any error.
 */
namespace Salon.Tests;

public static class AllHabits
{
    /// Keyed by the name of the family's folders.
    static readonly (string Family, Habits[] Tables)[] families =
    [
        ("roulette_european", RouletteEuropean.EuropeanRouletteHabits.All),
        ("roulette_neighbours", RouletteNeighbours.NeighbourRouletteHabits.All),
        ("roulette_special", RouletteSpecial.SpecialRouletteHabits.All),
        ("wheel_single", WheelSingle.SingleWheelHabits.All),
        ("wheel_zodiac", WheelZodiac.ZodiacWheelHabits.All),
        ("wheel_cards", WheelCards.CardWheelHabits.All),
        ("wheel_cricket", WheelCricket.CricketWheelHabits.All),
        ("wheel_triple", WheelTriple.TripleWheelHabits.All),
        ("wheel_double", WheelDouble.DoubleWheelHabits.All),
        ("wheel_riches", WheelRiches.RichesWheelHabits.All),
        ("dice_sicbo", DiceSicBo.SicBoHabits.All),
        ("dice_twister", DiceTwister.TwisterHabits.All),
        ("dice_color", DiceColor.DiceColorHabits.All),
        ("cards_blackjack", CardsBlackjack.BlackjackHabits.All),
        ("cards_war", CardsWar.WarHabits.All),
        ("cards_andarbahar", CardsAndarBahar.AndarBaharHabits.All),
        ("cards_three", CardsThree.ThreeCardHabits.All),
        ("bingo", Bingo.BingoHabits.All),
        ("slot", Slot.SlotHabits.All),
    ];

    public static IEnumerable<Habits> All => families.SelectMany(family => family.Tables);

    /// The habits of the families and rooms that SALON_TABLES names, or all if it names none.
    public static IEnumerable<Habits> Chosen =>
        Named(Environment.GetEnvironmentVariable("SALON_TABLES")?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? []);

    /// <summary>
    /// Throws if no table or more than one has this room, so room names must be unique across
    /// families.
    /// </summary>
    public static Habits Of(string room) => All.Single(habits => habits.Room == room);

    /// <summary>
    /// A name may be a family or a single room, in exact case: "slot" selects that whole family. An
    /// empty array selects everything, but an unknown name just matches nothing.
    /// </summary>
    public static IEnumerable<Habits> Named(string[] names) =>
        from family in families
        from habits in family.Tables
        where names.Length == 0 || names.Contains(family.Family) || names.Contains(habits.Room)
        select habits;
}
