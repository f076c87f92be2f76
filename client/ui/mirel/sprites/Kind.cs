namespace Salon.Client.Mirel;

/// The kinds of sprite that the baker can paint. The value is part of a sprite's key.
public enum Kind
{
    Chamfer = 1,
    Ring,
    Deco,
    Bracket,
    FoilFace,
    FoilRule,
    Diamond,
    DiamondRing,
    FoilDiamond,
    Disc,
    CircleRing,
    Medallion,
    AgeRing,
    Spinner,
    Chip,
    Wheel,
    Fan,
    Glow,
    Halo,
    Shadow,
    Shine,
    Fade,
    Arch,
}
