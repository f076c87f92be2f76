/*
 * Measures, over 24 rounds in each timed room, for how much of the ten seconds after the wheels
 * stop the sign shows the result, and writes the figures to a log instead of asserting them.
 */
using Salon.Client.Tests.Games.Digits;
using Salon.Client.WheelDouble;
using Salon.Engine;
using static Salon.Client.Tests.Games.Digits.DigitTrials;

namespace Salon.Client.Tests.Games.WheelDouble;

public class ScratchTests
{
    [Theory]
    [InlineData("DoubleChanceTimer", 45)]
    [InlineData("TripleWheelTimer", 75)]
    public void Rests(string room, int second)
    {
        var log = new System.Text.StringBuilder();
        using var evening = Evening.At(room, second: second);
        for (var i = 0; i < 24; i++)
        {
            var triple = room.StartsWith('T');
            // The triple wheel takes one digit more: round 4 is 4-2-8-0 there and 4-2-0 here.
            evening.TurnRingsTo(triple ? $"{i % 10}-{(i * 3) % 10}-{(i * 7) % 10}-0" : $"{i % 10}-{(i * 3) % 10}-0");
            var rest = evening.House.IntoRound(room)!.Value.TotalSeconds;
            var seen = 0.0;
            // A hundred steps of 0.1 make the ten seconds, and a step counts when the sign has a
            // result at its end.
            for (var t = 0; t < 100; t++) { evening.Seconds(0.1); if (evening.Drawn.Result != "") seen += 0.1; }
            log.AppendLine($"{rest:0.00} sign shows the result for {seen:0.0} s of 10: {evening.Drawn.Sign}");
        }
        // Replaces the log of an earlier run. The folder must exist already, or the write throws.
        File.WriteAllText($"/tmp/digits/rests-{room}.txt", log.ToString());
    }
}
