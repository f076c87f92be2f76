using Salon.Client.GameKit;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Client.CardsAndarBahar;

/// The house's "MR" message. Balance is null if the house doesn't send it.
sealed record AndarBaharOutcome(BetPos Winner, string HouseCard, string WinText, double Win, string Hand, double? Balance)
{
    public static AndarBaharOutcome Read(NetObject told)
    {
        var winText = told.GetUtfString("winamount") ?? "";
        var win = winText == AndarBaharRules.NoWin ? 0 : told.AmountInText("winamount");
        var winner = int.Parse(told.GetUtfString("result") ?? "") == 0 ? BetPos.Andhar : BetPos.Bahar;
        return new(winner, told.GetUtfString("dealerCard") ?? "", winText, win, told.GetUtfString("handid") ?? "0", BalanceOf(told));
    }

    /// Returns the milliseconds until the next hand.
    public static int IntervalOf(NetObject told) => int.Parse(told.GetUtfString("nextHandStart") ?? "");

    public static double? BalanceOf(NetObject told) =>
        Money.TryRead(told.GetClass("realchips") as string, out var balance) ? balance : null;
}
