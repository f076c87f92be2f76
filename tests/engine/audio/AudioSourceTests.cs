/*
 * Checks how an AudioSource follows its clip, its node and the listener. The constructor opens a
 * scene with one AudioListener and adds a source on a node of its own. Frames played by the host
 * move time on, while Speakers.Fill takes the place of a sound card asking for samples. Tones are
 * constant at 1, so the expected loudness is exactly 1 or 0.
 */
using Salon.Engine.Audio;

namespace Salon.Engine.Tests.Audio;

public sealed class AudioSourceTests : IDisposable
{
    readonly TestHost host;
    readonly AudioSource source;

    public AudioSourceTests()
    {
        Scenes.Register("Sounds", () => new Node("Ears").Add<AudioListener>());
        host = new TestHost("Sounds");
        source = new Node("Table").Add<AudioSource>();
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_clip_takes_its_full_length_even_if_it_is_inaudible()
    {
        source.Clip = Tone(1);
        source.Play();
        // Thirty frames make half a second; the 0.6 seconds after them pass the end of the clip.
        host.Frames(30);
        Assert.Equal(0.5, source.Time, 0.001);
        host.Seconds(0.6);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_clip_ends_on_time_even_if_the_sound_card_stops()
    {
        source.Clip = Tone(1);
        source.Play();
        host.Step();
        // A single request makes the sound card look alive, and then none follows. Frames alone
        // must bring the clip to its end.
        Speakers.Fill(new float[2 * 480]);
        host.Seconds(2);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_new_clip_ends_the_old_one()
    {
        source.Clip = Tone(5);
        source.Loop = true;
        source.Play();
        host.Seconds(0.1);
        source.Clip = Tone(1);
        // Assigning a clip stops even a looping one, and the new clip waits for Play.
        Assert.False(source.IsPlaying);
        source.Loop = false;
        source.Play();
        host.Seconds(1.1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Nothing_plays_on_a_hidden_node()
    {
        source.Clip = Tone(5);
        source.PlayWhenShown = true;
        source.Play();
        source.Node.Active = false;
        Assert.False(source.IsPlaying);
        // Play on a hidden node does nothing; the start after showing it comes from PlayWhenShown.
        source.Play();
        Assert.False(source.IsPlaying);
        source.Node.Active = true;
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void Nothing_is_heard_without_a_listener()
    {
        source.Clip = Tone(60);
        source.Play();
        var ears = Find.ByType<AudioListener>()!;

        Assert.Equal(1, Loudest());
        ears.Enabled = false;
        Assert.Equal(0, Loudest());
        ears.Enabled = true;
        Assert.Equal(1, Loudest());
        AudioListener.Volume = 0;
        Assert.Equal(0, Loudest());
        // Muting does not stop the source.
        Assert.True(source.IsPlaying);
    }

    /// <summary>
    /// The step lets a changed listener take effect. Only the last 500 of 2000 stereo frames count,
    /// so a fade at the beginning is ignored.
    /// </summary>
    float Loudest()
    {
        host.Step();
        var output = new float[2 * 2000];
        Speakers.Fill(output);
        return output[^1000..].Max();
    }

    static AudioClip Tone(double seconds)
    {
        var samples = new float[(int)(seconds * Mixer.Rate)];
        Array.Fill(samples, 1);
        return new AudioClip("tone", () => [new AudioTake(samples, samples)]);
    }
}
