/*
 * Turns the house's result message into typed values for the table to settle and show; the balance
 * and the interval can also be read on their own.
 */
using Salon.Client.GameKit;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Client.CardsAndarBahar;

/// The house's "MR" message. Balance is null if the house doesn't send it.
sealed record AndarBaharOutcome(BetPos Winner, string HouseCard, string WinText, double Win, string Hand, double? Balance)
{
    public static AndarBaharOutcome Read(NetObject message)
    {
        var winText = message.GetUtfString("winamount") ?? "";
        // The text for no win counts as 0 and isn't parsed as an amount.
        var win = winText == AndarBaharRules.NoWin ? 0 : message.AmountInText("winamount");
        // "0" is Andhar and another whole number is Bahar; a missing result makes Parse throw.
        var winner = int.Parse(message.GetUtfString("result") ?? "") == 0 ? BetPos.Andhar : BetPos.Bahar;
        return new(
            winner, message.GetUtfString("dealerCard") ?? "", winText, win, message.GetUtfString("handid") ?? "0", BalanceOf(message));
    }

    /// Returns the milliseconds until the next hand.
    public static int IntervalOf(NetObject message) => int.Parse(message.GetUtfString("nextHandStart") ?? "");

    /// <summary>
    /// Null also if "realchips" isn't text.
    /// </summary>
    public static double? BalanceOf(NetObject message) =>
        Money.TryRead(message.GetClass("realchips") as string, out var balance) ? balance : null;
}
