using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.GameKit;

/// Plays a sound when the player places a chip. Each chip added to a stack sounds a little higher than the one below.
public sealed class ChipVoice
{
    const string OnChips = "Table/chip", OnFelt = "Table/chip_felt";
    const float Step = 0.01f, SameStack = 24;
    const int HighestStep = 10;

    readonly AudioSource source;
    Vector2 stack;
    int height;

    public ChipVoice(Node table) => source = new Node("ChipVoice", table).Add<AudioSource>();

    public static bool Handles(AudioClip clip) => Is(clip, OnChips) || Is(clip, OnFelt);

    static bool Is(AudioClip clip, string path) => clip == Resources.Load<AudioClip>(path);

    public void Play(AudioClip clip)
    {
        var place = Input.Pointer * TablePlan.Width / Screen.Width;
        height = Is(clip, OnFelt) ? 0 : Vector2.Distance(place, stack) < SameStack ? Math.Min(HighestStep, height + 1) : 1;
        stack = place;
        (source.Clip, source.Rate) = (clip, 1 + Step * height);
        source.PanTo(place.X is >= 0 and <= TablePlan.Width ? place.X : TablePlan.Width / 2);
        source.Play();
    }
}
