/*
 * Hands three single-number rooms to the shared WheelSweeps routines, which do the playing and
 * checking; only the room, the fields and the way to bet are given here. Fields(10) and PlaceOne
 * fit wheels with the numbers 0 to 9. The stopping tests run at each frame rate that WheelSweeps
 * lists.
 */
using Salon.Client.Tests.Games.Wheel;
using static Salon.Client.Tests.Games.Wheel.WheelWords;

namespace Salon.Client.Tests.Games.WheelSingle;

public class SweepTests
{
    [Theory]
    [MemberData(nameof(WheelSweeps.FrameRates), MemberType = typeof(WheelSweeps))]
    public void Orvanta_stops_on_every_number_once(int framesPerSecond) =>
        WheelSweeps.EveryField("SingleChance", framesPerSecond, Fields(10), PlaceOne);

    [Theory]
    [MemberData(nameof(WheelSweeps.FrameRates), MemberType = typeof(WheelSweeps))]
    public void The_target_stops_on_every_number_once(int framesPerSecond) =>
        WheelSweeps.EveryField("JoloTargetTimer", framesPerSecond, Fields(10), PlaceOne);

    [Theory]
    [MemberData(nameof(WheelSweeps.FrameRates), MemberType = typeof(WheelSweeps))]
    public void The_timed_Orvanta_stops_on_every_number_once(int framesPerSecond) =>
        WheelSweeps.EveryField("SingleChanceTimer", framesPerSecond, Fields(10), PlaceOne);

    /// <summary>
    /// Only the rooms with a clock are listed: their draw comes without the player, whereas
    /// SingleChance waits for Spin.
    /// </summary>
    [Theory]
    [InlineData("SingleChanceTimer")]
    [InlineData("JoloTargetTimer")]
    public void Who_comes_back_around_the_draw_gets_his_win(string room) => WheelSweeps.ComingBackAroundTheDraw(room, "7-0", PlaceOne);

    [Theory]
    [InlineData("SingleChanceTimer")]
    [InlineData("JoloTargetTimer")]
    public void Who_sits_down_at_any_second_has_his_bet_played(string room) => WheelSweeps.SittingDownAtEverySecond(room, 49, PlaceOne);

    [Theory]
    [InlineData("SingleChanceTimer")]
    [InlineData("JoloTargetTimer")]
    public void No_stall_loses_a_bet(string room) => WheelSweeps.StallingAtEverySecond(room, 49, PlaceOne);
}
