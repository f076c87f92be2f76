/*
 * Tests the made sounds from three sides: the samples themselves, the names and clips under which
 * the game finds them, and the loudness meter. The sample checks run over every take of every
 * sound, split into left and right by Side, and treat looping takes differently, since their end
 * runs into their start.
 */
using Salon.Client.Art.Sounds;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Art.Tests.Sounds;

public class SoundTests
{
    public static TheoryData<string> Paths => new(SoundMakers.All.Select(sound => sound.Path));

    [Theory]
    [MemberData(nameof(Paths))]
    public void Every_sound_has_a_sane_level_and_no_clicks(string path)
    {
        var sound = SoundMakers.Find(path)!;
        for (int number = 1; number <= sound.Takes; number++)
        {
            var take = sound.Make(number);
            float[] left = Side(take, 0);
            float[] right = Side(take, 1);
            float peak = Math.Max(left.Max(Math.Abs), right.Max(Math.Abs));

            Assert.All([left, right], side => Assert.DoesNotContain(side, value => !float.IsFinite(value)));
            // The lower bound catches a silent take, the upper one leaves room below full scale.
            Assert.InRange(peak, 0.01, 0.9);
            // An average away from zero means the whole wave is shifted. The limit follows the
            // peak, so quiet sounds are judged as strictly as loud ones.
            Assert.All([left, right], side => Assert.InRange(side.Average(), -0.001 * peak, 0.001 * peak));
            if (take.Loops)
                Assert.All([left, right], HasNoJoint);
            else
            {
                // A sound that plays once must start and end near silence, or it clicks. With a
                // peak of 0.5, the first sample may reach 0.01 and the last only 0.00015.
                Assert.All([left, right], side => Assert.InRange(Math.Abs(side[0]), 0, 0.02 * peak));
                Assert.All([left, right], side => Assert.InRange(Math.Abs(side[^1]), 0, 0.0003 * peak));
            }
        }
    }

    [Fact]
    public void A_take_is_the_same_on_every_thread()
    {
        var sound = SoundMakers.Find("Table/fall")!;
        float[] first = sound.Make(2).Samples.ToArray();
        // The same take number must give identical samples even when eight calls overlap, so
        // makers can't share changing state such as one random generator. Take 3 then shows that
        // the number does matter.
        Parallel.For(0, 8, _ => Assert.Equal(first, sound.Make(2).Samples.ToArray()));
        Assert.NotEqual(first, sound.Make(3).Samples.ToArray());
    }

    [Theory]
    [InlineData("AudioClips", 0, 37)]
    [InlineData("Roulette12", 1, 12)]
    [InlineData("WheelofRichesAudio", 0, 38)]
    public void Each_result_has_a_call_out(string folder, int first, int last)
    {
        var names = SoundMakers.In(folder).Select(sound => sound.ToClip().Name);
        // The order counts too: 0 to 37 means 38 names, counted upwards.
        Assert.Equal(Enumerable.Range(first, last - first + 1).Select(number => number.ToString()), names);
    }

    [Fact]
    public void The_game_loads_a_clip_by_its_path()
    {
        SoundMakers.Register();
        var chip = Resources.Load<AudioClip>("Table/chip")!;
        Assert.Equal(("chip", false), (chip.Name, chip.IsReady));
        // Loading alone leaves the clip unready; preparing it fills the same object. The unknown
        // path must not make Prepare throw.
        SoundMakers.Prepare("Table/chip", "Table/unknown");
        Assert.True(chip.IsReady);
    }

    /// The standard's own example: a full-scale sine on one side measures 3.01 below zero.
    [Theory]
    [InlineData(1, -3.01)]
    [InlineData(0.1, -23.01)]
    public void Loudness_is_measured_as_in_the_standard(double level, double expected)
    {
        // Two seconds of a 997 Hz tone. A tenth of the level is 20 decibels less, hence -23.01
        // after -3.01.
        var wave = new Wave(2 * Wave.Rate);
        var sine = new float[wave.Length];
        for (int i = 0; i < sine.Length; i++)
            sine[i] = (float)(level * Math.Sin(2 * Math.PI * 997 * i / Wave.Rate));
        wave.Add(sine, 0, 1, 0);
        Assert.Equal(expected, Loudness.OfWhole(wave), 0.05);
    }

    /// Checks that the step and the bend from the end to the start are no larger than those inside.
    static void HasNoJoint(float[] side)
    {
        // The remainder wraps round, so the step at the last index leads from the last sample to
        // the first.
        double Step(int at) => side[(at + 1) % side.Length] - side[at % side.Length];
        double Bend(int at) => Step(at + 1) - Step(at);
        double largestStep = 0;
        double largestBend = 0;
        // Stops early so that no bend in here wraps: with 5 samples, i ends at 2 and Bend(2) reads
        // up to side[4].
        for (int i = 0; i < side.Length - 2; i++)
        {
            largestStep = Math.Max(largestStep, Math.Abs(Step(i)));
            largestBend = Math.Max(largestBend, Math.Abs(Bend(i)));
        }
        Assert.InRange(Math.Abs(Step(side.Length - 1)), 0, largestStep);
        // Two bends touch the joint: one arrives at the first sample, the other leaves it.
        Assert.InRange(Math.Abs(Bend(side.Length - 2)), 0, largestBend);
        Assert.InRange(Math.Abs(Bend(side.Length - 1)), 0, largestBend);
    }

    /// <summary>
    /// Samples alternate left and right: frame 3 of the right side is sample 7.
    /// </summary>
    static float[] Side(AudioTake take, int side) =>
        Enumerable.Range(0, take.Frames).Select(frame => take.Samples[2 * frame + side]).ToArray();
}
