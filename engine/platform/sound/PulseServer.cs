using System.Runtime.InteropServices;
using Salon.Engine.Audio;

namespace Salon.Platform;

/// PulseAudio, or PipeWire in its place.
sealed partial class PulseServer : ISoundDevice
{
    const int Playback = 1, FloatSamples = 5, Channels = 2;
    const uint Usual = uint.MaxValue;

    readonly nint stream;

    public PulseServer()
    {
        var format = new Format { Samples = FloatSamples, Rate = Mixer.Rate, Channels = Channels };
        var buffer = new Buffer
        {
            Most = Usual,
            Ahead = Mixer.Rate * Channels * sizeof(float) * 3 / 100,
            BeforeStart = Usual,
            MinRequest = Usual,
            Fragment = Usual,
        };
        var name = AppDomain.CurrentDomain.FriendlyName;
        stream = pa_simple_new(null, name, Playback, null, name, format, 0, buffer, out var error);
        if (stream == 0)
            throw Trouble(error);
    }

    /// Checks without connecting, because connecting might start a server.
    public static bool MayRun => Environment.GetEnvironmentVariable("PULSE_SERVER") is not null
        || File.Exists(Path.Combine(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/run", "pulse", "native"));

    public void Write(ReadOnlySpan<float> samples)
    {
        if (pa_simple_write(stream, samples, samples.Length * sizeof(float), out var error) < 0)
            throw Trouble(error);
    }

    public void Dispose() => pa_simple_free(stream);

    static IOException Trouble(int error) => new($"PulseAudio says \"{Marshal.PtrToStringUTF8(pa_strerror(error))}\"");

    struct Format
    {
        public int Samples;
        public uint Rate;
        public byte Channels;
    }

    /// In bytes.
    struct Buffer
    {
        public uint Most, Ahead, BeforeStart, MinRequest, Fragment;
    }

    [LibraryImport("libpulse-simple.so.0", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint pa_simple_new(string? server, string name, int direction, string? device, string streamName,
        in Format format, nint channelMap, in Buffer buffer, out int error);

    [LibraryImport("libpulse-simple.so.0")]
    private static partial int pa_simple_write(nint stream, ReadOnlySpan<float> samples, nint bytes, out int error);

    [LibraryImport("libpulse-simple.so.0")] private static partial void pa_simple_free(nint stream);
    [LibraryImport("libpulse.so.0")] private static partial nint pa_strerror(int error);
}
