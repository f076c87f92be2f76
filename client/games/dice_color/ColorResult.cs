using System.Globalization;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.DiceColor;

/// A round's result, in the house's own texts.
public sealed record ColorResult(string[] Dice, string WinText, string[] WinningFaces, string Hand)
{
    /// 0 for what is no number.
    public int[] Faces => [.. Dice.Select(die => int.TryParse(die, CultureInfo.InvariantCulture, out var face) ? face : 0)];

    public double Win => Money.TryRead(WinText, out var win) ? win : 0;

    /// What is no face stays as it came.
    public IEnumerable<string> Colors => Faces.Select((face, die) => ThreeDice.IsFace(face) ? DiceColorRules.Colors[face - 1] : Dice[die]);

    public static ColorResult Read(NetObject told) => new(
        [Text(told, "dice1result"), Text(told, "dice2result"), Text(told, "dice3result")],
        Text(told, "winamount"),
        FacesFlag(told).Split(','),
        Text(told, "handid") is { Length: > 0 } hand ? hand : "-----");

    static string Text(NetObject told, string key) => told.GetUtfString(key) ?? "";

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
