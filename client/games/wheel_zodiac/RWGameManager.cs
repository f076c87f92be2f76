using Salon.Client.Wheel;
using Salon.Rules;
using Salon.Rules.WheelZodiac;

namespace Salon.Client.WheelZodiac;

/// The zodiac wheel, plain or timed.
public abstract class RWGameManager : SignWheelTable
{
    public override Board Board => ZodiacRules.Board;

    public override int[] chipsAmount { get; } = [2, 5, 10, 50, 100, 500];

    public string RW_Result => (Turning ?? Shown)?.Number.ToString() ?? "";

    public override string getResultName(int no) => ZodiacRules.Signs.ElementAtOrDefault(no) ?? "";

    public void AddChip2() => AddChip(2, 1);

    public void AddChip5() => AddChip(5, 2);

    public void AddChip10() => AddChip(10, 3);

    public void AddChip50() => AddChip(50, 4);

    public void AddChip100() => AddChip(100, 5);

    public void AddChip500() => AddChip(500, 6);
}
