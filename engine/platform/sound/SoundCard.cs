using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Salon.Engine.Audio;

namespace Salon.Platform;

/// Lets the game be heard. Without a sound card it plays silently, and looks for one again when sound is switched on.
sealed unsafe class SoundCard : IDisposable
{
    const int Channels = 2, BitsPerSample = 32;

    Task<bool> opening;
    bool wanted;

    // Sound systems take their time to answer, which the first picture need not wait for.
    public SoundCard() => opening = Task.Run(Open);

    public void Follow()
    {
        var wants = Speakers.Mixer is { Listening: true, Volume: > 0 };
        if (wants && !wanted && opening is { IsCompleted: true, Result: false })
            opening = Task.Run(Open);
        wanted = wants;
    }

    static bool Open()
    {
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Engine.Log.Info("No sound card was found: playing silently");
            return false;
        }
        var stream = Raylib.LoadAudioStream(Mixer.Rate, BitsPerSample, Channels);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        return true;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* samples, uint frames) => Speakers.Fill(new((float*)samples, (int)frames * Channels));

    public void Dispose()
    {
        if (opening.Result)
            Raylib.CloseAudioDevice();
    }
}
