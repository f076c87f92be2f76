using System.Globalization;
using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.DiceColor;

/// What the house tells of a round. WinningFaces: "face1" to "face6".
public sealed record ColorResult(int[] Faces, double Win, double Balance, string[] WinningFaces, string Hand)
{
    public static ColorResult Read(NetObject told) => new(
        [Face(told, "dice1result"), Face(told, "dice2result"), Face(told, "dice3result")],
        told.AmountInText("winamount"),
        told.AmountInText("realchips"),
        FacesFlag(told).Split(','),
        told.GetUtfString("handid") is { Length: > 0 } hand ? hand : "-----");

    /// 0 for what is no number.
    static int Face(NetObject told, string key) =>
        int.TryParse(told.GetUtfString(key), CultureInfo.InvariantCulture, out var face) ? face : 0;

    static string FacesFlag(NetObject told)
    {
        try
        {
            return told.GetUtfString("facesflag") ?? "none";
        }
        catch (InvalidCastException)
        {
            return "none";
        }
    }
}
