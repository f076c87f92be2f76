/*
 * Plays rules videos in the lobby and at a table, with a real ffmpeg making the clip and a
 * LoopbackSite serving it beside a catalogue of games. The catalogue's address has to be set
 * before the evening signs in, as OpenLobby does. Tests judge by what comes out: a red pixel,
 * audible samples, logged errors, and the ffmpeg processes left under this test process. Decoding
 * runs in real time, so such results are awaited and not expected after a fixed number of frames.
 */
using System.Diagnostics;
using Salon.Client.Video;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Tests.WebThings;

public sealed class RulesVideoTests : IDisposable
{
    /// Twenty seconds of red, with a tone.
    static readonly Lazy<byte[]> clip = new(() =>
    {
        var arguments = "-nostdin -v error -f lavfi -i color=red:s=64x36:r=5:d=20 -f lavfi -i sine=d=20 -c:v libvpx -threads 1 -f webm -";
        using var ffmpeg = Process.Start(new ProcessStartInfo("ffmpeg", arguments) { RedirectStandardOutput = true })!;
        var bytes = new MemoryStream();
        // Copying lasts until ffmpeg closes its output, so the clip is complete without a separate
        // wait for the process.
        ffmpeg.StandardOutput.BaseStream.CopyTo(bytes);
        return bytes.ToArray();
    });

    readonly Evening evening = new();
    readonly LoopbackSite site = new();

    static GlobalRulePlayer Player => GlobalRulePlayer.instance!;

    /// <summary>
    /// Looks at row 360, column 640 of a picture 1280 pixels wide with four bytes a pixel, which is
    /// byte 1845760. The ranges leave room for colours shifted by video compression.
    /// </summary>
    static bool ShowsRed => Player.videoPlayer.Picture.Pixels.AsSpan((360 * 1280 + 640) * 4, 3) is [> 200, < 50, < 50];

    /// <summary>
    /// Process folders in /proc are named by number. One that has exited but not been collected
    /// still counts.
    /// </summary>
    static int Decoders => Directory.GetDirectories("/proc").Where(folder => char.IsDigit(folder[^1])).Count(IsOwnDecoder);

    static bool IsOwnDecoder(string process)
    {
        try
        {
            // The line reads like "812 (ffmpeg) S 700 ...": number, name, state, parent. Checking
            // the parent leaves out ffmpeg processes of other programs.
            return File.ReadAllText(process + "/stat").Split(' ') is [_, "(ffmpeg)", _, var parent, ..]
                && parent == $"{Environment.ProcessId}";
        }
        catch (IOException)
        {
            // The process ended between listing and reading.
            return false;
        }
    }

    /// <summary>
    /// The second game has no videoUrl and is written in lower case, while its tile is called
    /// ERouletteTimer.
    /// </summary>
    void OpenLobby(string videoUrl)
    {
        var catalogue = $$"""{"games":[{"gameName":"ERoulette","videoUrl":"{{videoUrl}}"},{"gameName":"eroulettetimer"}]}""";
        GlobalRulePlayer.CatalogueAddress = site.Put("videos.json", catalogue);
        evening.SignIn();
        evening.Seconds(1);
    }

    void ClickIcon(string room) => evening.Click(Find.ByName(room)!.Child("RulesVideoKey")!);

    [Fact]
    public void The_icon_on_a_tile_plays_a_video_that_can_be_paused_and_closed()
    {
        OpenLobby(site.Put("clip.webm", clip.Value));
        ClickIcon("ERoulette");
        evening.Await(() => Player.IsOpen && ShowsRed);
        var reel = (VideoReel)Speakers.Mixer.Stream!;
        var heard = new float[960];
        evening.Await(() =>
        {
            // The test pulls the sound itself, as a sound card would: 480 stereo frames at a time,
            // until the tone comes through.
            reel.Mix(heard, heard.Length / 2);
            return heard.Max() > 0.05;
        });

        evening.Press(Key.Space);
        var pausedAt = reel.Time;
        evening.Seconds(1);
        Assert.Equal(pausedAt, reel.Time);
        evening.Click("GlobalRawImage");
        evening.Await(() => reel.Time > pausedAt);
        evening.Press(Key.Escape);

        // Escape must close only the video and leave the lobby open.
        Assert.Equal((false, false, "MainMenu"), (Player.IsOpen, Player.backdrop.Node.Active, Evening.Scene));
        evening.Await(() => Decoders == 0);
        Assert.Empty(RealWaiting.Errors);
    }

    [Fact]
    public void Leaving_the_scene_stops_the_decoder_and_a_game_without_a_video_plays_nothing()
    {
        OpenLobby(site.Put("clip.webm", clip.Value));
        ClickIcon("ERoulette");
        evening.Await(() => Player.IsOpen && ShowsRed);
        evening.Press(Key.Escape);
        ClickIcon("ERouletteTimer");
        // The empty address shows that the click was handled, so the next check does not pass
        // merely because it came too early.
        evening.Await(() => Player.videoURL == "");
        Assert.False(Player.IsOpen);

        ClickIcon("ERoulette");
        evening.Await(() => Player.IsOpen && ShowsRed);
        // The decoder of the first viewing must be gone by now.
        Assert.Equal(1, Decoders);
        evening.SitDown("ERoulette");

        evening.Await(() => Decoders == 0);
    }

    [Fact]
    public void At_the_table_the_video_plays_on_top_of_the_rules_until_betting_closes()
    {
        var video = site.Put("clip.webm", clip.Value);
        GlobalRulePlayer.CatalogueAddress =
            site.Put("videos.json", $$"""{"games":[{"gameName":"SpecialAmRouletteTimer","videoUrl":"{{video}}"}]}""");
        evening.ComeTo("SpecialAmRouletteTimer");
        // Waiting for the download and the decoder costs many frames. At 2 ms each they use up
        // little of the betting time.
        evening.Frame = TimeSpan.FromMilliseconds(2);
        evening.Await(() => Player.videoURL == video);
        evening.Click("Rules");
        evening.Seconds(0.5);
        evening.Click("RulesVideoKey");
        evening.Await(() => ShowsRed);
        // Paused, the clip of twenty seconds cannot close by reaching its end, so the closing must
        // come from the table.
        evening.Press(Key.Space);

        evening.Frame = TimeSpan.FromSeconds(0.05);
        evening.Until(() => !Player.backdrop.Node.Active, within: 45);

        Assert.InRange(evening.House.Seconds, 39, 42);
        evening.Await(() => Decoders == 0);
    }

    /// <summary>
    /// In turn: a 404, a playlist that points to a local file, a clip that breaks off after 300
    /// bytes, an address that is not HTTP, and a port where no server is expected.
    /// </summary>
    [Theory]
    [InlineData("missing")]
    [InlineData("text")]
    [InlineData("cut")]
    [InlineData("file:///etc/passwd")]
    [InlineData("http://127.0.0.1:1/nobody")]
    public void A_file_that_is_no_video_is_reported_in_one_line_and_closes(string what)
    {
        site.Put("text", "#EXTM3U\nfile:///etc/passwd");
        site.Put("cut", clip.Value, missing: clip.Value.Length - 300);
        // A colon marks a complete address; the other names are files on the site.
        OpenLobby(what.Contains(':') ? what : site.AddressOf(what));

        ClickIcon("ERoulette");
        evening.Await(() => RealWaiting.Errors.Length > 0);

        Assert.StartsWith("The video cannot be played", Assert.Single(RealWaiting.Errors));
        Assert.False(Player.IsOpen);
    }

    [Fact]
    public void Without_a_catalogue_no_tile_has_an_icon()
    {
        evening.SignIn();
        Assert.False(TestHost.Sees("RulesVideoKey"));
    }

    public void Dispose()
    {
        // The address is static and would carry over into the next test, such as the one that
        // expects no icons.
        GlobalRulePlayer.CatalogueAddress = "";
        evening.Dispose();
        site.Dispose();
    }
}
