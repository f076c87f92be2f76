using SkiaSharp;

namespace Salon.Client.Roulette;

/// What a roulette's scene has of its own, beyond what its table's kind tells.
public sealed record RouletteLook(SKColor Felt, RouletteRules Rules)
{
    public SKPoint Alert { get; init; } = new(907, 146);

    /// An alert covers the table's name whole.
    public float AlertWidth { get; init; } = GameKit.AlertBox.UsualWidth;

    /// How much further right than usual the wheel stands.
    public float WheelShift { get; init; }

    /// How far above its marker the pawn is drawn, so that it stands on the chips.
    public float PawnRise { get; init; }

    /// The stake of a spot is told beside the pointer.
    public bool HasTip { get; init; } = true;
}
