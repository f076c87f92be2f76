/*
 * Offers single fields, even and odd on a ten-field wheel, as two boards that differ in their
 * limits alone.
 */
namespace Salon.Rules.WheelSingle;

/// The wheel of the numbers 0 to 9.
public static class SingleWheelRules
{
    public const int Other = 2, EvenField = 10, OddField = 11;

    public static readonly WheelPays Pays = new(Fields: 10, OneField: 9, Min: 5, Max: 1000);

    public static readonly Board Board = BoardOf(Pays, tableMax: 5000);

    public static readonly Board TargetBoard = BoardOf(Pays with { Min = 2, Max = 5000 }, tableMax: 20_000);

    /// <summary>
    /// Even leaves out 0, so it pays 9 / 4 = 2.25 and odd 9 / 5 = 1.8.
    /// </summary>
    static Board BoardOf(WheelPays pays, int tableMax) =>
        new([.. pays.Straights, pays.Even(Other, EvenField), pays.Odd(Other, OddField)], pays.Min, tableMax);
}
