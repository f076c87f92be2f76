using Salon.Rules;
using static Salon.Rules.WheelRiches.RichesBoard;

namespace Salon.GameServer.WheelRiches;

/// A result is a number ("17"), the bonus with its multiplier ("37-5"), or the free spins with the number of each ("38-4-31").
public sealed class RichesGame() : BoardGame(Rules.WheelRiches.RichesBoard.Board)
{
    public override string Draw(Random chance) => ResultNumbers.Write(chance.Next(Pockets) switch
    {
        Bonus => [Bonus, BonusTimes.Draw(chance)],
        FreeSpins => [FreeSpins, .. DrawFreeSpins(chance)],
        var number => [number],
    });

    public override bool CanCome(string result) => ResultNumbers.TryRead(result) switch
    {
        [< Numbers] => true,
        [Bonus, var times] => BonusTimes.Values.Contains(times),
        [FreeSpins, .. var spins] => FreeSpinCounts.Contains(spins.Length) && spins.All(number => number < Numbers),
        _ => false,
    };

    static IEnumerable<int> DrawFreeSpins(Random chance) =>
        Enumerable.Range(0, FreeSpinCounts[chance.Next(FreeSpinCounts.Length)]).Select(_ => chance.Next(Numbers));
}
