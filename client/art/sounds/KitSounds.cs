/*
 * Lists the interface sounds, each with its path, loudness, behaviour and recipe. SoundMakers
 * joins this list with the others into one dictionary, so a path used twice would throw there.
 */
namespace Salon.Client.Art.Sounds;

/// The sounds of the interface, also at tables.
static class KitSounds
{
    /// <summary>
    /// Make divides the samples by Volume: 0.5 doubles them, and playing at that volume brings them
    /// back to the loudness given.
    /// </summary>
    public static readonly SoundMaker[] All =
    [
        new(At("click"), -30, Behaviors.Touched, Buttons.Click) { Takes = 4, Volume = 0.35 },
        new(At("confirm"), -23, Behaviors.Said, _ => Signs.Welcome()) { Volume = 0.4 },
        new(At("error"), -25, Behaviors.Touched, Signs.Refusal) { Volume = 0.45 },
        new(At("reveal"), -27, Behaviors.Sung, Signs.Reveal) { Volume = 0.5 },
        new(At("intro"), -23, Behaviors.Entrance, Intro.Play) { Volume = 0.6 },
        new(At("lobby"), -23, Behaviors.Music, LobbyMusic.Play) { Volume = 0.5 },
        new(At("settle"), -25, Behaviors.Touched, Ball.Settle) { Takes = 3 },
        new(At("nomorebets"), -25, Behaviors.Said, Signs.NoMoreBets),
        new(At("collect"), -27, Behaviors.Touched, ChipSounds.Collect) { Takes = 3 },
        new(At("win"), -20, Behaviors.Won, chance => Wins.Win(chance, 2)),
    ];

    static string At(string name) => "ModernUI/Audio/mirel_" + name;
}
