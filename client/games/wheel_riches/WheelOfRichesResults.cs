using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelRiches;

namespace Salon.Client.WheelRiches;

/// Puts the pawn on the winning number, and announces the pocket.
public sealed class WheelOfRichesResults : WheelResults
{
    public Node resultsAnim = null!;

    /// The pawn's position on each number of the board.
    public Node[] allNumbers = [];

    /// Returns the short form of a pocket's name.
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
