using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Salon.Engine.Audio;

namespace Salon.Platform;

/// Uses the sound card directly, if no sound server is running.
sealed unsafe partial class AlsaCard : ISoundDevice
{
    const int Playback = 0, FloatSamples = 14, Interleaved = 3, Channels = 2;
    const uint Microseconds = 30_000;

    readonly nint card;

    public AlsaCard()
    {
        snd_lib_error_set_handler(&Ignore);
        Check(snd_pcm_open(out card, "default", Playback, 0));
        var error = snd_pcm_set_params(card, FloatSamples, Interleaved, Channels, Mixer.Rate, 1, Microseconds);
        if (error < 0)
            Dispose();
        Check(error);
    }

    public void Write(ReadOnlySpan<float> samples)
    {
        var written = snd_pcm_writei(card, samples, samples.Length / Channels);
        if (written < 0)
            Check(snd_pcm_recover(card, (int)written, 1));
    }

    public void Dispose() => snd_pcm_close(card);

    static void Check(int result)
    {
        if (result < 0)
            throw new IOException($"ALSA says \"{Marshal.PtrToStringUTF8(snd_strerror(result))}\"");
    }

    /// The library would otherwise print its errors to the console.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* format)
    {
    }

    [LibraryImport("libasound.so.2")]
    private static partial int snd_lib_error_set_handler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);

    [LibraryImport("libasound.so.2", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int snd_pcm_open(out nint card, string name, int direction, int mode);

    [LibraryImport("libasound.so.2")]
    private static partial int snd_pcm_set_params(nint card, int format, int access, uint channels, uint rate, int resample, uint latency);

    [LibraryImport("libasound.so.2")] private static partial nint snd_pcm_writei(nint card, ReadOnlySpan<float> samples, nint frames);
    [LibraryImport("libasound.so.2")] private static partial int snd_pcm_recover(nint card, int error, int silent);
    [LibraryImport("libasound.so.2")] private static partial int snd_pcm_close(nint card);
    [LibraryImport("libasound.so.2")] private static partial nint snd_strerror(int error);
}
