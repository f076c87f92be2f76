/*
 * Gives both zodiac tables their board, chip values and sign names.
 */
using Salon.Client.Wheel;
using Salon.Rules;
using Salon.Rules.WheelZodiac;

namespace Salon.Client.WheelZodiac;

/// The zodiac wheel, plain or timed.
public abstract class RWGameManager : SignWheelTable
{
    public override Board Board => ZodiacRules.Board;

    public override int[] chipsAmount { get; } = [2, 5, 10, 50, 100, 500];

    /// <summary>
    /// A result still turning goes before the one already shown; with neither, the text is empty.
    /// </summary>
    public string RW_Result => (Turning ?? Shown)?.Number.ToString() ?? "";

    /// <summary>
    /// A number outside the list of signs gives an empty name.
    /// </summary>
    public override string getResultName(int no) => ZodiacRules.Signs.ElementAtOrDefault(no) ?? "";
}
