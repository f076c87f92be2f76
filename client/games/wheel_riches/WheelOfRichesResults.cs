using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelRiches;

namespace Salon.Client.WheelRiches;

/// Puts the pawn on the number that has come, and calls the pocket out.
public sealed class WheelOfRichesResults : WheelResults
{
    public Node resultsAnim = null!;

    /// Where the pawn stands on each number of the board.
    public Node[] allNumbers = [];

    /// A pocket as it is written in short.
    public static string SignOf(int pocket) => pocket switch
    {
        RichesBoard.Bonus => "B",
        RichesBoard.FreeSpins => "S",
        _ => $"{pocket}",
    };

    public void ShowNumber(int num)
    {
        if (num < RichesBoard.Numbers)
        {
            var marker = resultsAnim.Copy(allNumbers[num]);
            marker.LocalPosition = default;
            marker.Active = true;
            allResults.Add(marker);
        }
        if (Resources.Load<AudioClip>($"WheelofRichesAudio/{num}") is { } call)
            Node.Get<AudioSource>()?.PlayOnce(call);
    }
}
