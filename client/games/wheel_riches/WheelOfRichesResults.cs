using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelRiches;

namespace Salon.Client.WheelRiches;

/// Writes the pocket that has come, puts the pawn on its number, and calls it out.
public sealed class WheelOfRichesResults : WheelResults
{
    /// By a number's colour; 0 has none and is green.
    static readonly string[] inks = ["00FF00", "FF3535", "00FFFF", "FFFF00", "FF69B4"];

    public Node resultsAnim = null!;

    /// Where the pawn stands on each number of the board.
    public Node[] allNumbers = [];

    public Label resultsLabel = null!;

    /// A pocket as it is written in short.
    public static string SignOf(int pocket) => pocket switch
    {
        RichesBoard.Bonus => "B",
        RichesBoard.FreeSpins => "S",
        _ => $"{pocket}",
    };

    public void ShowNumber(int num)
    {
        var isNumber = num < RichesBoard.Numbers;
        resultsLabel.Text = $"<color=#{(isNumber ? inks[RichesBoard.ColorOf(num)] : "FFFFFF")}>{SignOf(num)}</color>\n";
        if (isNumber)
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
