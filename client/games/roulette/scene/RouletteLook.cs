using SkiaSharp;

namespace Salon.Client.Roulette;

/// How a roulette's scene differs from the others, apart from what its table's kind says.
public sealed record RouletteLook(SKColor Felt, RouletteRules Rules)
{
    public SKPoint Alert { get; init; } = new(907, 146);

    /// Wide enough for an alert to cover the table's whole name.
    public float AlertWidth { get; init; } = GameKit.AlertBox.UsualWidth;

    /// How much further right than usual the wheel is placed.
    public float WheelShift { get; init; }

    /// How far above its marker the pawn is drawn, so that it appears on top of the chips.
    public float PawnRise { get; init; }

    /// Whether the stake of a spot is shown beside the pointer.
    public bool HasTip { get; init; } = true;
}
