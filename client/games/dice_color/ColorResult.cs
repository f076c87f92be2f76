using System.Globalization;
using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.DiceColor;

/// What the house sends about a round. WinningFaces: "face1" to "face6".
public sealed record ColorResult(int[] Faces, double Win, double Balance, string[] WinningFaces, string Hand)
{
    public static ColorResult Read(NetObject message) => new(
        [Face(message, "dice1result"), Face(message, "dice2result"), Face(message, "dice3result")],
        message.AmountInText("winamount"),
        message.AmountInText("realchips"),
        FacesFlag(message).Split(','),
        message.GetUtfString("handid") is { Length: > 0 } hand ? hand : "-----");

    /// Returns 0 if the value is no number.
    static int Face(NetObject message, string key) =>
        int.TryParse(message.GetUtfString(key), CultureInfo.InvariantCulture, out var face) ? face : 0;

    /// <summary>
    /// A null text and a failed cast both give "none", which Split turns into one entry that equals
    /// no face's name.
    /// </summary>
    static string FacesFlag(NetObject message)
    {
        try
        {
            return message.GetUtfString("facesflag") ?? "none";
        }
        catch (InvalidCastException)
        {
            return "none";
        }
    }
}
