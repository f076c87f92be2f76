/*
 * Checks when MemorySweep collects garbage, by feeding it made-up frames of 1/60 second and
 * watching a dropped array through a weak reference. No real time passes; only the number of
 * frames and the two flags given to Follow matter.
 */
using System.Runtime.CompilerServices;
using Salon.Engine;

namespace Salon.Platform.Tests;

public class MemorySweepTests
{
    /// <summary>
    /// Beyond the 200 frames of the test, so the remainder is never 0 and the event never happens.
    /// </summary>
    const int Never = 1000;

    static readonly TimeSpan frameTime = TimeSpan.FromSeconds(1 / 60.0);

    readonly MemorySweep sweep = new();

    /// <summary>
    /// Every 15 frames is every quarter of a second: too short a rest, so the garbage stays for all
    /// of the 200 frames.
    /// </summary>
    [Theory]
    [InlineData(Never, 15, true)]
    [InlineData(15, Never, true)]
    [InlineData(Never, Never, false)]
    public void What_a_scene_has_left_behind_is_freed_while_nothing_moves_and_the_player_rests(int touchedEvery, int movesEvery, bool stays)
    {
        var garbage = LeaveGarbage();
        for (var frame = 1; frame <= 200; frame++)
            sweep.Follow(frameTime, isUntouched: frame % touchedEvery != 0, isStill: frame % movesEvery != 0);
        Assert.Equal(stays, garbage.IsAlive);
    }

    [Fact]
    public void Ornaments_that_never_stop_moving_only_delay_it()
    {
        var garbage = LeaveGarbage();
        // About 33 seconds of play, against 3.3 in the test above.
        for (var frame = 0; frame < 2000; frame++)
            sweep.Follow(frameTime, isUntouched: true, isStill: false);
        Assert.False(garbage.IsAlive);
    }

    [Fact]
    public void What_has_ended_without_a_change_of_scene_is_freed_immediately_in_a_single_pause()
    {
        var (garbage, pauses) = (LeaveGarbage(), 0);
        void Count(LogLine line) => pauses += line.Text.StartsWith("Collected garbage", StringComparison.Ordinal) ? 1 : 0;
        Log.Written += Count;
        Game.HasLeftMuchBehind = true;
        for (var frame = 0; frame < 10; frame++)
            sweep.Follow(frameTime, isUntouched: false, isStill: false);
        Log.Written -= Count;
        Assert.Equal((1, false), (pauses, garbage.IsAlive));
    }

    /// <summary>
    /// Kept out of line so that no reference to the array lingers in the caller's frame, which
    /// could keep it alive.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference LeaveGarbage() => new(new byte[40_000_000]);
}
