/*
 * Renders sound through a Mixer without a sound card and examines the samples. Play starts
 * artificial clips, Handle pulls a stretch of time through Fill and returns the left side, and
 * Peak and Starts measure it. Mixer time moves only with Fill or Skip, so consecutive Handle calls
 * continue one timeline and results can be compared by the sample. Clips are sines, constants or
 * single clicks, whose exact output is easy to predict.
 */
using Salon.Engine.Audio;

namespace Salon.Engine.Tests.Audio;

public class MixerTests
{
    const double Block = 0.003;   // levels move in small steps

    static readonly Ducking ducking = new(Music: -5, Loops: -6);

    /// <summary>
    /// The work of making a clip runs at once, so a sound is ready when Play returns.
    /// </summary>
    readonly Mixer mixer = new(work => work());

    [Theory]
    [InlineData(1)]
    [InlineData(0.73f)]
    [InlineData(1.02f)]
    public void A_loop_has_no_audible_seam_at_any_rate(float rate)
    {
        mixer.Play(Sine(100, seconds: 0.5), rate: rate, loop: true);
        float[] heard = Handle(2);
        // Neighbouring samples of a sine differ by at most this much. A jump where the loop closes
        // would exceed it, and 2 percent is left for rounding. The clip holds 50 whole periods, so
        // its end meets its beginning.
        double steepest = 2 * Math.PI * 100 * rate / Mixer.Rate;
        for (int i = 1; i < heard.Length; i++)
            Assert.InRange(Math.Abs(heard[i] - heard[i - 1]), 0, 1.02 * steepest);
        Assert.InRange(heard[^4800..].Max(), 0.99, 1.01);
    }

    [Fact]
    public void When_looping_is_switched_off_the_current_pass_plays_to_its_end()
    {
        var voice = mixer.Play(Sine(100, seconds: 1), loop: true)!;
        // 1.4 seconds are 0.4 into the second pass, which leaves 0.6 to play.
        Handle(1.4);
        voice.Loop = false;
        float[] rest = Handle(1);

        Assert.Equal(1, Peak(rest, 0, 0.34), 0.01);
        // About half the level at 0.475, midway between 0.35 and 0.6, fits a fade over the last
        // quarter second.
        Assert.InRange(Peak(rest, 0.47, 0.48), 0.4, 0.6);
        Assert.Equal(0, Peak(rest, 0.6 + Block, 1));
        Assert.False(voice.IsPlaying);
    }

    /// <summary>
    /// The voice has volume 0, so only the music is heard. It falls by 5 decibels within 0.06
    /// seconds, stays there until the last note at 1, and needs 0.7 seconds to return: at 1.35 half
    /// of the 5 decibels are left.
    /// </summary>
    [Fact]
    public void Music_gets_quieter_until_the_last_note_and_then_slowly_returns()
    {
        mixer.Play(Constant(10, AudioBus.Music, loops: true), loop: true);
        Handle(0.5);
        mixer.Play(Constant(2, AudioBus.Voice, lastNote: 1, ducking: ducking), volume: 0);
        float[] heard = Handle(2);

        // The music is a constant 1, which is 0 decibels; a sample of about 0.562 gives -5.
        double Decibels(double at) => 20 * Math.Log10(heard[(int)(at * Mixer.Rate)]);
        Assert.Equal(-2.5, Decibels(0.03), 0.5);
        Assert.Equal(-5, Decibels(0.06 + Block), 0.1);
        Assert.Equal(-5, Decibels(1), 0.1);
        Assert.Equal(-2.5, Decibels(1.35), 0.1);
        Assert.Equal(0, Decibels(1.7 + Block), 0.1);
    }

    [Fact]
    public void Many_simultaneous_chips_sound_one_after_another()
    {
        var chip = Click(spacing: 0.045);
        Voice? last = null;
        for (int i = 0; i < 12; i++)
            last = mixer.Play(chip, replaces: last);
        // Twelve requests give four clicks, 0.045 seconds apart. Replacing the previous voice
        // keeps the rest from queueing up.
        Assert.Equal([0, 0.045, 0.09, 0.135], Starts(Handle(1)));
    }

    /// <summary>
    /// The spacing starts the copies at 0, 0.05, 0.1 and 0.15. The fourth pushes out the first, so
    /// the sum is 3 just before 0.15 and again at 0.2.
    /// </summary>
    [Fact]
    public void At_most_three_copies_of_a_clip_play_and_the_oldest_fades_out()
    {
        var clip = Constant(1, AudioBus.Effects, spacing: 0.05);
        for (int i = 0; i < 4; i++)
            mixer.Play(clip);
        float[] heard = Handle(0.3);
        Assert.Equal(3, heard[(int)(0.149 * Mixer.Rate)], 0.01);
        Assert.Equal(3, heard[(int)(0.2 * Mixer.Rate)], 0.01);
        // Begins just after the fourth copy has come in, because that start is itself a jump. From
        // there the sum may change only in tiny steps, as in a fade.
        var leaving = heard[(int)(0.151 * Mixer.Rate)..];
        Assert.InRange(leaving.Zip(leaving.Skip(1), (a, b) => Math.Abs(a - b)).Max(), 0, 0.01);
    }

    [Fact]
    public void The_sound_of_a_win_waits_until_the_number_has_been_called()
    {
        mixer.Play(Constant(1.5, AudioBus.Voice, lastNote: 0.5));
        Handle(0.1);
        var win = mixer.Play(Click(waits: true))!;
        // The last note is at 0.5 and 0.1 has been played, so a start in 0.7 means at 0.8, which
        // is 0.3 after the note.
        Assert.Equal(0.7, win.StartsIn, 0.001);
        Handle(0.69);
        Assert.Equal(0, win.Time);
        Handle(0.02);
        Assert.InRange(win.Time, 0.005, 0.015);
    }

    [Fact]
    public void Music_continues_from_one_source_to_another_without_a_break()
    {
        var music = Sine(50, seconds: 4);
        var first = mixer.Play(music, loop: true)!;
        float[] before = Handle(1.234);
        first.Stop();
        // The second voice takes over at the first one's position before more is rendered. Both
        // parts together must equal one unbroken sine, so neither a dip nor a doubling is allowed
        // at 1.234 seconds.
        mixer.Play(music, loop: true, from: first.Time);
        float[] heard = [.. before, .. Handle(1)];
        for (int i = 0; i < heard.Length; i++)
            Assert.Equal(Math.Sin(2 * Math.PI * 50 * i / Mixer.Rate), heard[i], 0.001);
    }

    [Fact]
    public void A_sound_that_is_ready_too_late_is_skipped_but_a_loop_joins_in_sync()
    {
        var work = new Queue<Action>();
        // This mixer only queues the work, so its clips stay unready until the test runs them.
        var slow = new Mixer(work.Enqueue);
        var click = slow.Play(Click())!;
        var music = slow.Play(Sine(50, seconds: 4), loop: true)!;
        Assert.Equal(0, Peak(Handle(0.5, slow), 0, 0.5));
        while (work.TryDequeue(out var make))
            make();
        float[] heard = Handle(0.5, slow);
        Assert.False(click.IsPlaying);
        Assert.Equal(1, music.Time, 0.001);
        // The loop joins where it would have been: 0.403 seconds into the second half is 0.903
        // from the start.
        Assert.Equal(Math.Sin(2 * Math.PI * 50 * 0.903), heard[(int)(0.403 * Mixer.Rate)], 0.001);
    }

    [Fact]
    public void Without_a_listener_or_a_sound_card_sounds_continue_silently()
    {
        var voice = mixer.Play(Sine(100, seconds: 1))!;
        mixer.Listening = false;
        // The first 0.02 seconds are left out, as the level needs a moment to fall.
        Assert.Equal(0, Peak(Handle(0.5), 0.02, 0.5));
        Assert.Equal(0.5, voice.Time, 0.001);
        // Moves one second on without output, to 1.5 seconds in total, past the end of the clip.
        mixer.Skip(Mixer.Rate);
        Assert.False(voice.IsPlaying);
    }

    [Fact]
    public void Sound_is_quieter_while_the_window_is_in_the_background()
    {
        mixer.Play(Constant(10, AudioBus.Music, loops: true), loop: true);
        Handle(0.1);
        mixer.Focused = false;
        float[] heard = Handle(5);
        // 0.625 is halfway between 1 and 0.25, so the slow fade should be complete after about
        // four seconds. The way back takes only 0.4.
        Assert.Equal(0.625, heard[2 * Mixer.Rate], 0.01);
        Assert.Equal(0.25, heard[^1], 0.001);
        mixer.Focused = true;
        Assert.Equal(1, Handle(0.4 + Block)[^1], 0.001);
    }

    /// <summary>
    /// Twenty loops at different rates keep the mixer busy. One of ten runs, each of 100 fills, has
    /// to allocate nothing.
    /// </summary>
    [Fact]
    public void A_steady_mix_allocates_nothing()
    {
        for (int i = 0; i < 20; i++)
            mixer.Play(Sine(100 + i, seconds: 1), rate: 1 + 0.01f * i, loop: true);
        var output = new float[2048];
        // The runtime may allocate while it optimises the code.
        Assert.Contains(0, Enumerable.Range(0, 10).Select(_ => AllocatedBy(() => mixer.Fill(output))));
    }

    static long AllocatedBy(Action repeated)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
            repeated();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>
    /// One task reads without pause while this thread starts, replaces and stops 20,000 voices. An
    /// exception in the reader would surface at the await.
    /// </summary>
    [Fact]
    public async Task Sounds_can_start_while_the_sound_card_reads()
    {
        var clip = Sine(440, seconds: 0.05);
        using var done = new CancellationTokenSource();
        var card = Task.Run(() =>
        {
            float highest = 0;
            while (!done.IsCancellationRequested)
                highest = Math.Max(highest, Handle(0.01).Max());
            return highest;
        });
        Voice? voice = null;
        for (int i = 0; i < 20_000; i++)
        {
            voice = mixer.Play(clip, loop: i % 3 == 0, replaces: voice);
            if (i % 5 == 0)
                voice?.Stop();
        }
        done.Cancel();
        // A copy peaks at 1, so the bound allows about four at once and would reveal voices piling
        // up.
        Assert.InRange(await card, 0, 4.1);
    }

    /// <summary>
    /// For a seamless loop, hz times seconds must be a whole number, as in 440 * 0.05 = 22.
    /// </summary>
    static AudioClip Sine(double hz, double seconds) =>
        Clip(seconds, AudioBehavior.Plain, frame => Math.Sin(2 * Math.PI * hz * frame / Mixer.Rate), loops: true);

    static AudioClip Constant(
        double seconds, AudioBus bus, bool loops = false, double lastNote = 0, double spacing = 0, Ducking? ducking = null) =>
        Clip(seconds, new AudioBehavior(bus) { Spacing = spacing, Ducking = ducking }, _ => 1, loops, lastNote);

    /// <summary>
    /// One frame of 1 followed by silence, so that Starts finds exactly one frame for a click that
    /// is heard.
    /// </summary>
    static AudioClip Click(double spacing = 0, bool waits = false) =>
        Clip(0.02, new AudioBehavior(AudioBus.Effects) { Spacing = spacing, WaitsItsTurn = waits }, frame => frame == 0 ? 1 : 0);

    static AudioClip Clip(double seconds, AudioBehavior behavior, Func<int, double> sample, bool loops = false, double lastNote = 0)
    {
        float[] samples = [.. Enumerable.Range(0, (int)(seconds * Mixer.Rate)).Select(frame => (float)sample(frame))];
        return new AudioClip("test", () => [new AudioTake(samples, samples, loops, lastNote)], behavior);
    }

    float[] Handle(double seconds) => Handle(seconds, mixer);

    /// Returns the left side. A sound card asks for portions of uneven size.
    static float[] Handle(double seconds, Mixer mixer)
    {
        var output = new float[2 * (int)Math.Round(seconds * Mixer.Rate)];
        // Asks for at most 1000 stereo frames at a time, with a shorter last portion where the
        // length requires it.
        for (int at = 0; at < output.Length; at += 2 * 1000)
            mixer.Fill(output.AsSpan(at, Math.Min(2 * 1000, output.Length - at)));
        return [.. output.Where((_, i) => i % 2 == 0)];
    }

    static double Peak(float[] heard, double from, double to) =>
        heard[(int)(from * Mixer.Rate)..(int)(to * Mixer.Rate)].Max(Math.Abs);

    static double[] Starts(float[] heard) =>
        [.. Enumerable.Range(0, heard.Length).Where(i => heard[i] > 0.5).Select(i => Math.Round((double)i / Mixer.Rate, 4))];
}
