using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Digits;

/// How the cells of one kind look. A stake never hides the number, which moves aside and shrinks to make room.
public sealed record CellLook(TextStyle Number, Enamel Ground, Enamel Lit, float StakedSize, bool HasPlaques)
{
    const float ChipRadius = 16;

    /// The length of each phase while a winning cell blinks; null for a steady light.
    public double? BlinkSeconds { get; init; }

    /// Relative to the centre of the cell; y points up.
    public Vector2 NumberAside => HasPlaques ? new(0, 7.5f) : new(-16, 0);

    public Vector2 StakePlace => HasPlaques ? new(0, -9) : new(12, 1.6f);

    /// Four figures fit inside a round chip's rim.
    public TextStyle AmountStyle(string amount) =>
        !HasPlaques && amount.Length > 3 ? new("Oswald-Medium", 12, -0.6f) : PlaquePainter.StyleOf(amount);

    public Sprite StakeOf(int chip) => HasPlaques
        ? Painted.Get($"plaque {chip}", density => PlaquePainter.Paint(ChipLook.Of(chip), density))
        : Painted.Get($"blank chip {chip} {ChipRadius}", density => ChipPainter.PaintBlank(chip, ChipRadius, density));
}
