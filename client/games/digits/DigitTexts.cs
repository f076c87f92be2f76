/*
 * Keeps the wording of the digit tables' refusals and notices: DigitTable hands Usual to its base
 * class through Texts, and passes some of the constants and MaximumOf to its own refusal checks.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Rules;

namespace Salon.Client.Digits;

/// What both digit wheels say.
public static class DigitTexts
{
    public const string
        PleaseWait = "Please wait",
        WaitForWheel = "Please wait for wheel to stop!",
        ServerProblem = "Internal server problem occured please try again",
        LimitReached = "Max Bet Limit Reached!",
        TooLittle = "Insufficient Balance To Place Bet",
        PassesTotal = "Will Reach Total Max Bet Limit With This Chip, So Try With Another Chip!",
        PassesSpot = "Will Reach Max Bet Limit With This Chip, So Try With Another Chip!";

    public static readonly WheelTexts Usual = new()
    {
        TopUpWaits = "Accept Refresh Amount",
        WaitAtButton = PleaseWait,
        WaitInSeries = PleaseWait,
        StopsAfterSpin = TableLogic.LastSpinAlert,
        TooLittleForSeries = "Insufficient Balance",
        BettingOver = null,
        SecondNotice = null,
        Disconnected = null,
    };

    /// <summary>
    /// AddNetBetObject builds this text before it compares the amount with the limit, so it has to
    /// work for a spot that isn't refused too.
    /// </summary>
    public static string MaximumOf(Spot spot) => $"Maximum play amount is {spot.Max} Board Bet position";
}
