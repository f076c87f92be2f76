/*
 * Names the ways in which sounds are played, for the sound tables to share: the bus, and rules
 * such as spacing, waiting or ducking.
 */
using Salon.Engine.Audio;

namespace Salon.Client.Art.Sounds;

static class Behaviors
{
    /// <summary>
    /// Fields are set in this order, so Touched must precede Chips and Sunk, and Said must precede
    /// Won.
    /// </summary>
    public static readonly AudioBehavior
        Touched = new(AudioBus.Effects) { Varies = true },
        Chips = Touched with { Spacing = 0.045 },
        Sunk = Touched with { WaitsItsTurn = true },
        Sung = new(AudioBus.Effects),
        Running = new(AudioBus.Loops),
        Said = new(AudioBus.Voice) { Ducking = new Ducking(Music: -5, Loops: -6) },
        Won = Said with { WaitsItsTurn = true },
        Entrance = new(AudioBus.Voice) { Ducking = new Ducking(Music: -6, Rise: 0.25), KeepsTime = true },
        Music = new(AudioBus.Music);
}
