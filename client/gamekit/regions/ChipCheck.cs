using Salon.Engine;

namespace Salon.Client.GameKit;

/// A chip on its way to a region, and what speaks against it. IsPartial: a chip that doesn't fit is cut to what fits.
public readonly record struct ChipCheck(double Chip, SBetInfo Bet, double Balance, double Total, double TableMax, bool IsPartial)
{
    public bool IsTableMaxBetLimitReached => Total >= TableMax;

    /// What is laid if nothing speaks against it.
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
