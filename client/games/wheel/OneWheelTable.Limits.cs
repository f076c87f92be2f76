/*
 * Decides whether a chip or a doubling fits the balance, the spot's limits and the table's limit.
 * AddNetBetObject calls checkValidness first, then ExceedsLimit, and both report through Fails.
 * WhyNotDouble only returns its text, so CanDouble can ask without raising an alert.
 */
using Salon.Client.GameKit;

namespace Salon.Client.Wheel;

/// Checks against the balance and the limits. A check that fails tells the player why.
public abstract partial class OneWheelTable
{
    const string OverSpotLimit = "Max Bet limit would be exceeded for one or more bets";

    /// Why the balance or the limits don't allow doubling the bets. Null if they do.
    string? WhyNotDouble =>
        dBalance < totalBet ? "Insufficient balance to Double"
        : maxTotalBetLimit < 2 * totalBet ? "Double Bet Can't be done, due to Max Bet Limit "
        : isAnyBetReachedMaxBet() ? OverSpotLimit
        : null;

    protected override bool CanDouble => WhyNotDouble is null;

    protected bool checkValidness(WheelSpot spot)
    {
        var lies = spot.getTotalBetAmount();
        const string tooLittle = "Insufficient Balance To Place Bet";
        // The single | runs each test even after one has failed, so one call can report several
        // reasons. The minimum counts the chips already there: with a minimum of 10, a chip of 5
        // fails on an empty spot but passes on top of another 5.
        return !(Fails(totalBet >= maxTotalBetLimit, "Total Max Bet Limit Reached!")
            | Fails(betAmt > dBalance, tooLittle)
            | Fails(lies + betAmt < spot.minBetLimit, spot.minBetLimit > dBalance ? tooLittle : LimitText("Minimum", spot.minBetLimit))
            | Fails(lies >= spot.maxBetLimit, LimitText("Maximum", spot.maxBetLimit)));
    }

    bool ExceedsLimit(WheelSpot spot)
    {
        var lies = spot.getTotalBetAmount();
        var overTable = lies > 0
            ? "Will Reach Total Max Bet Limit With This Chip, So Try With Another Chip!"
            : "Will Reach Max Total Bet Limit With This Chip, So Please Choose Another Chip";
        // Here || stops at the first failure, so the player gets one reason.
        return Fails(betAmt > spot.maxBetLimit, LimitText("Maximum", spot.maxBetLimit))
            || Fails(totalBet + betAmt > maxTotalBetLimit, overTable)
            || Fails(lies + betAmt > spot.maxBetLimit, "Will Reach Max Bet Limit With This Chip, So Try With Another Chip!");
    }

    bool Fails(bool reason, string why) => Refuses(reason, why, AlertKind.Refusal);

    static string LimitText(string which, int limit) => $"{which} play amount is {limit} Board Bet position";

    /// <summary>
    /// Tests the doubled stake: 60 on a spot with a maximum of 100 would become 120, so doubling is
    /// refused.
    /// </summary>
    bool isAnyBetReachedMaxBet() => bets.All.Any(bet => 2 * bet.betPlaced > bet.maxBet);

    bool isAnyOddEvenBetReachedMaxBet(WheelSpot[] spots) => !spots.All(checkValidness);
}
