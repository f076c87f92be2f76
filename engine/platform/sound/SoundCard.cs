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
    bool wanted, told;

    /// Sound systems take their time to answer, which the first picture need not wait for.
    public SoundCard() => opening = Task.Run(Open);

    public void Follow()
    {
        var wants = Speakers.Mixer is { Listening: true, Volume: > 0 };
        if (wants && !wanted && opening is { IsCompleted: true, Result: false })
            opening = Task.Run(Open);
        wanted = wants;
        if (told || opening is not { IsCompleted: true, Result: false })
            return;
        told = true;
        Engine.Log.Info("No sound card was found: playing silently");
    }

    static bool Open()
    {
        if (!MayExist())
            return false;
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
            return false;
        var stream = Raylib.LoadAudioStream(Mixer.Rate, BitsPerSample, Channels);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        return true;
    }

    /// Asking Linux's sound libraries for a card that isn't there fills the console with their complaints.
    static bool MayExist()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("PULSE_SERVER") is not null)
            return true;
        var server = Path.Combine(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/run", "pulse", "native");
        return File.Exists(server) || Directory.Exists("/dev/snd") && Directory.EnumerateFiles("/dev/snd", "pcm*p").Any();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* samples, uint frames) => Speakers.Fill(new((float*)samples, (int)frames * Channels));

    public void Dispose()
    {
        if (opening.Result)
            Raylib.CloseAudioDevice();
    }
}
