/*
 * Checks how a series of automatic rounds counts, pauses and ends, on simulated time. The host
 * steps the series before a frame, and after the pause of one second the series calls PlayNext,
 * which here counts the round and reports it as sent. The tests end the rounds themselves through
 * RoundEnded.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Tests.GameKit;

public sealed class AutoRoundsTests : IDisposable
{
    readonly TestHost host = new();
    readonly AutoRounds series = new([3, 10, 25], pause: 1);
    int sent, ended;

    public AutoRoundsTests()
    {
        host.BeforeFrame = series.Step;
        series.PlayNext = Send;
        series.Ended += () => ended++;
    }

    public void Dispose() => host.Dispose();

    bool Send()
    {
        sent++;
        series.RoundSent();
        return true;
    }

    /// <summary>
    /// The player sends the first round, not the series. Afterwards the series is in its pause.
    /// </summary>
    void PlayTheFirst()
    {
        series.Start();
        Send();
        series.RoundEnded();
    }

    [Fact]
    public void A_series_plays_the_chosen_number_of_rounds_and_then_offers_the_lowest_number()
    {
        PlayTheFirst();
        // 1.1 s outlast the pause, so each pass sends one round, until RoundEnded returns false
        // after the third.
        do
            host.Seconds(1.1);
        while (series.RoundEnded());
        Assert.Equal((3, 1, 3, false), (sent, ended, series.Count, series.IsOn));
    }

    [Fact]
    public void After_stop_between_rounds_nothing_is_sent_and_the_count_continues_from_the_rounds_left()
    {
        series.Increase();
        PlayTheFirst();
        // Has no effect during a series: 10 chosen less 1 sent leaves 9.
        series.Increase();
        host.Seconds(0.9);
        series.Stop();
        host.Seconds(5);
        Assert.Equal((1, 1, 9), (sent, ended, series.Count));

        // From 9 the steps lead to 10 and 25, and the third stays there.
        series.Increase();
        series.Increase();
        series.Increase();
        Assert.Equal(25, series.Count);
        series.Increase(wraps: true);
        series.Decrease();
        Assert.Equal(3, series.Count);
    }

    [Fact]
    public void A_stop_during_a_round_ends_the_series_with_that_round()
    {
        series.Increase();
        PlayTheFirst();
        host.Seconds(1.1);
        series.StopAfterRound();
        Assert.Equal((2, 0, true), (sent, ended, series.IsOn));

        Assert.False(series.RoundEnded());
        host.Seconds(5);
        Assert.Equal((2, 1, false), (sent, ended, series.IsOn));

        // The earlier request to stop must not carry over into a new series.
        PlayTheFirst();
        Assert.True(series.IsPausing);
    }

    [Fact]
    public void A_held_up_series_continues_afterwards_and_a_refused_round_ends_it()
    {
        series.IsHeldUp = () => Time.Now < 5;
        PlayTheFirst();
        host.Seconds(4);
        Assert.Equal(1, sent);
        host.Seconds(2);
        Assert.Equal(2, sent);

        series.PlayNext = () => false;
        series.RoundEnded();
        host.Seconds(2);
        Assert.Equal((1, false), (ended, series.IsOn));
    }
}
