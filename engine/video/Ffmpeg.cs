using System.ComponentModel;
using System.Diagnostics;
using System.IO.Pipelines;
using System.Runtime.InteropServices;

namespace Salon.Engine;

/// Fills a reel from a web address. We fetch the bytes ourselves: ffmpeg never sees the address and can't open anything
/// except its standard input.
static class Ffmpeg
{
    const int ReadAhead = 64 << 20, MaxBytes = 512 << 20;

    /// Completes when the reel is finished and everything has been freed; cancel it to stop. Errors are in the reel's Trouble.
    public static async Task Fill(VideoReel reel, string url, CancellationToken stop)
    {
        using var stopping = stop.Register(() => reel.Finish());
        try
        {
            using var answer = await Web.Ask(url, stop).ConfigureAwait(false);
            var source = await answer.Content.ReadAsStreamAsync(stop).ConfigureAwait(false);
            await Decode(source, reel, stop).ConfigureAwait(false);
        }
        catch (Exception e)
        {
            reel.Finish(e is Win32Exception ? "Videos need the package ffmpeg" : e.Message);
        }
    }

    static async Task Decode(Stream source, VideoReel reel, CancellationToken stop)
    {
        using var process = Process.Start(new ProcessStartInfo("ffmpeg", Arguments(reel))
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        using var killing = stop.Register(process.Kill);
        var complaint = FirstLine(process.StandardError);
        // Fetched ahead, because servers drop the connection while a player is paused.
        var ahead = new Pipe(new(pauseWriterThreshold: ReadAhead, resumeWriterThreshold: ReadAhead / 2, useSynchronizationContext: false));
        var fetching = Fetch(source, ahead.Writer, stop);
        _ = Feed(ahead.Reader, process.StandardInput.BaseStream, stop);
        try
        {
            var output = process.StandardOutput.BaseStream;
            await Task.Factory.StartNew(() => Split(output, reel), TaskCreationOptions.LongRunning).ConfigureAwait(false);
            await process.WaitForExitAsync(stop).ConfigureAwait(false);
            reel.Finish(fetching.Exception?.InnerException?.Message
                ?? (process.ExitCode == 0 ? null : await complaint.ConfigureAwait(false)));
        }
        finally
        {
            process.Kill();
            process.WaitForExit();
        }
    }

    /// `cache:` makes the input seekable, which an MP4 with its index at the end needs. Without `ignidx`, or without a limit on
    /// reading ahead, it would fetch every file completely before the first picture. Both filters start at 0 and keep a fixed
    /// rate, so frames only have to be counted to get their time.
    static string[] Arguments(VideoReel reel) =>
    [
        "-nostdin", "-loglevel", "error", "-max_alloc", "268435456",
        "-protocol_whitelist", "cache,pipe", "-format_whitelist", "mov,matroska",
        "-codec_whitelist", "h264,hevc,vp8,vp9,libdav1d,aac,mp3float,opus,vorbis", "-max_pixels", "8847360",
        "-threads", "2", "-read_ahead_limit", $"{MaxBytes}", "-fflags", "+ignidx", "-i", "cache:pipe:0",
        "-map", "0:v:0", "-map", "0:a:0?", "-filter_threads", "1",
        "-vf", $"fps={VideoReel.PicturesASecond}:start_time=0,scale={reel.Width}:{reel.Height}:force_original_aspect_ratio=decrease," +
            $"format=rgba,pad={reel.Width}:{reel.Height}:-1:-1",
        "-af", $"aresample={VideoReel.Rate}:async=1:first_pts=0", "-ac", "2",
        "-c:v", "rawvideo", "-c:a", "pcm_f32le", "-threads", "1", "-max_interleave_delta", "500000", "-f", "avi", "pipe:1",
    ];

    /// AVI is the simplest way to get both through one pipe: four letters, a length, the bytes. Two pipes could block each other.
    static void Split(Stream avi, VideoReel reel)
    {
        var (head, chunk) = (new byte[8], new byte[4 * VideoReel.Rate]);
        while (avi.ReadAtLeast(head, 8, throwOnEndOfStream: false) == 8)
        {
            var name = head.AsSpan(0, 4);
            var length = name.SequenceEqual("RIFF"u8) || name.SequenceEqual("LIST"u8) ? 4 : BitConverter.ToInt32(head, 4) + 1 & ~1;
            if (name.SequenceEqual("00dc"u8) && length == reel.Width * reel.Height * 4)
            {
                var picture = reel.Blank();
                avi.ReadExactly(picture);
                reel.Add(picture);
                continue;
            }
            for (; length > 0; length -= chunk.Length)
            {
                var part = chunk.AsSpan(0, Math.Min(length, chunk.Length));
                avi.ReadExactly(part);
                if (name.SequenceEqual("01wb"u8))
                    reel.Add(MemoryMarshal.Cast<byte, float>(part));
            }
        }
    }

    static async Task Fetch(Stream source, PipeWriter ahead, CancellationToken stop)
    {
        await using var sink = ahead.AsStream();
        var block = new byte[1 << 16];
        for (int total = 0, count; (count = await source.ReadAsync(block, stop).ConfigureAwait(false)) > 0;)
        {
            if ((total += count) > MaxBytes)
                throw new InvalidDataException("The video is too large");
            await sink.WriteAsync(block.AsMemory(0, count), stop).ConfigureAwait(false);
        }
    }

    static async Task Feed(PipeReader ahead, Stream input, CancellationToken stop)
    {
        await using var from = ahead.AsStream();
        await using (input)
            await from.CopyToAsync(input, stop).ConfigureAwait(false);
    }

    /// The rest has to be read too, or a process with a lot of output would block.
    static async Task<string> FirstLine(StreamReader complaints)
    {
        var first = await complaints.ReadLineAsync().ConfigureAwait(false);
        await complaints.BaseStream.CopyToAsync(Stream.Null).ConfigureAwait(false);
        return first ?? "The decoder has ended";
    }
}
