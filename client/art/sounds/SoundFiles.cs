/*
 * Renders sounds to WAV files on disk. Write picks the sounds by path, makes each take and hands
 * it to Encode, which builds the whole file in memory: a header from WriteHeader, then the
 * samples.
 */
using System.Buffers.Binary;
using Salon.Engine.Audio;

namespace Salon.Client.Art.Sounds;

/// Writes the sounds as files, to listen to and analyse outside the game.
public static class SoundFiles
{
    const int HeaderLength = 44;

    /// part: selects the sounds whose path contains it.
    public static void Write(string folder, string part = "")
    {
        foreach (var sound in SoundMakers.All.Where(sound => sound.Path.Contains(part)))
            for (int take = 1; take <= sound.Takes; take++)
            {
                // The first take keeps the plain name, and later ones get a number: click.wav,
                // click.2.wav.
                string name = take == 1 ? sound.Path : $"{sound.Path}.{take}";
                string file = Path.Combine(folder, name + ".wav");
                // A sound's path contains folders of its own, so these are created too.
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                File.WriteAllBytes(file, Encode(sound.Make(take)));
            }
    }

    /// A 16-bit WAV file, dithered to avoid noise in quiet tails.
    public static byte[] Encode(AudioTake take)
    {
        var samples = take.Samples;
        var file = new byte[HeaderLength + 2 * samples.Length];
        WriteHeader(file, AudioTake.Rate);
        // The fixed seed makes the dither, and so the file, identical on every run.
        var chance = new Random(1);
        for (int i = 0; i < samples.Length; i++)
        {
            // The difference of two random numbers lies between -1 and 1 step and is most often
            // near 0.
            double value = samples[i] * short.MaxValue + chance.NextDouble() - chance.NextDouble();
            // Dither can push a full-scale sample past the range, and without the clamp the cast
            // could wrap it to the opposite sign.
            short bits = (short)Math.Clamp(Math.Round(value), short.MinValue, short.MaxValue);
            BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(HeaderLength + 2 * i), bits);
        }
        return file;
    }

    static void WriteHeader(Span<byte> file, int rate)
    {
        const short plainSamples = 1;
        const short channels = 2;
        const short frame = 2 * channels;
        "RIFF"u8.CopyTo(file);
        // Counts what follows this field. With 100 samples the file has 244 bytes, this says 236,
        // and the data length at 40 says 200.
        BinaryPrimitives.WriteInt32LittleEndian(file[4..], file.Length - 8);
        "WAVEfmt "u8.CopyTo(file[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(file[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(file[20..], plainSamples);
        BinaryPrimitives.WriteInt16LittleEndian(file[22..], channels);
        BinaryPrimitives.WriteInt32LittleEndian(file[24..], rate);
        BinaryPrimitives.WriteInt32LittleEndian(file[28..], rate * frame);
        BinaryPrimitives.WriteInt16LittleEndian(file[32..], frame);
        BinaryPrimitives.WriteInt16LittleEndian(file[34..], 16);
        "data"u8.CopyTo(file[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(file[40..], file.Length - HeaderLength);
    }
}
