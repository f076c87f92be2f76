using Salon.Client.Roulette;

namespace Salon.Client.RouletteSpecial;

/// At these tables the marker is placed among the chips.
public abstract class SpecialResults : RouletteResults
{
    protected override float MarkerLift => 0.16f;
}
