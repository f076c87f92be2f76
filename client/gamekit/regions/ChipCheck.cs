using Salon.Engine;

namespace Salon.Client.GameKit;

/// Checks a chip before it is placed on a region. IsPartial: a chip that doesn't fit is reduced to the amount that does.
public readonly record struct ChipCheck(double Chip, SBetInfo Bet, double Balance, double Total, double TableMax, bool IsPartial)
{
    public bool IsTableMaxBetLimitReached => Total >= TableMax;

    /// The amount to place if there is no objection.
    public double Amount => IsPartial ? Math.Min(Math.Min(Chip, Balance), Bet.maxRegionLimit - Bet.totalBetPlaced) : Chip;

    public string? TooLittle =>
        Chip < Bet.minRegionLimit ? $"The minimum allowed bet for {Bet.betName} is {NumberText.Of(Bet.minRegionLimit)}." : null;

    public string? TooMuch =>
        (IsPartial ? Balance <= 0 : Chip > Balance) ? RegionTexts.NoBalance
        : IsTableMaxBetLimitReached || Total + Amount > TableMax ? $"The maximum allowed bet is {NumberText.Of(TableMax)}."
        : Bet.IsBetRegionMaxLimitReached || Bet.totalBetPlaced + Amount > Bet.maxRegionLimit
            ? $"The maximum allowed bet for {Bet.betName} is {NumberText.Of(Bet.maxRegionLimit)}."
        : null;
}
