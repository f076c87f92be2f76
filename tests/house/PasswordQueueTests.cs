/*
 * Checks how PasswordQueue slows down repeated guesses at one name, limits how many may wait and
 * treats clients that leave. Most tests first use up the free guesses with GuessFreely, because
 * only then does the next guess wait for the clock. The clock stands still unless a test advances
 * it, so a waiting guess stays waiting. The field checks counts the password checks that were
 * really run.
 */
namespace Salon.GameServer.Tests;

public sealed class PasswordQueueTests
{
    const int FreeGuesses = 5;

    readonly ManualClock clock = new();
    readonly PasswordQueue queue;
    int checks;

    public PasswordQueueTests() => queue = new(clock);

    /// <summary>
    /// The counter never falls below zero, so the check itself says false: a wrong password. The
    /// result of Try means something else, namely whether the guess was checked at all, so it is
    /// true for a wrong guess and false for one refused by a full queue.
    /// </summary>
    Task<bool> Guess(CancellationToken gone = default) => queue.Try("ann", () => Interlocked.Increment(ref checks) < 0, gone);

    async Task GuessFreely()
    {
        for (var i = 0; i < FreeGuesses; i++)
            Assert.True(await Guess());
    }

    [Fact]
    public async Task Each_guess_at_a_name_waits_a_second_and_other_names_do_not()
    {
        await GuessFreely();
        var (next, last) = (Guess(), Guess());
        Assert.True(await queue.Try("bob", () => true, default));
        Assert.Equal(FreeGuesses, checks);

        clock.Advance(TimeSpan.FromSeconds(1));

        // One second lets one guess through, not both: the sixth check has run and the seventh
        // still waits.
        Assert.True(await next);
        Assert.False(last.IsCompleted);
        Assert.Equal(FreeGuesses + 1, checks);
    }

    [Fact]
    public async Task After_the_right_password_a_name_has_no_delay()
    {
        await GuessFreely();
        // This is the sixth guess, so even the right password has to wait its second. After it
        // five more pass while the clock stands still.
        var right = queue.Try("ann", () => true, default);
        clock.Advance(TimeSpan.FromSeconds(1));
        await right;

        await GuessFreely();
    }

    [Fact]
    public async Task Five_guesses_can_wait_for_a_name_and_the_next_is_refused_at_once()
    {
        await GuessFreely();
        // ToList makes the lazy query run, so that all five are waiting before the next guess
        // arrives.
        _ = Enumerable.Range(0, 5).Select(_ => Guess()).ToList();

        Assert.False(await Guess());
        Assert.True(await queue.Try("bob", () => true, default));
    }

    [Fact]
    public Task Two_thousand_guesses_can_wait_in_all() => Task.Run(async () =>
    {
        using var end = new CancellationTokenSource();
        // Each name is used once, so only the limit for all names together can be reached. The
        // checks block until the token is cancelled, which keeps the places taken.
        var waiting = Enumerable.Range(0, 2_000).Select(i => queue.Try($"guest{i}", end.Token.WaitHandle.WaitOne, end.Token)).ToList();

        Assert.False(await queue.Try("ann", () => true, default));
        Assert.DoesNotContain(waiting, guest => guest.IsCompleted);
        end.Cancel();
        // WhenAny waits until all have ended but does not throw when some of them were cancelled.
        await Task.WhenAny(Task.WhenAll(waiting));
        Assert.True(await queue.Try("ann", () => true, default));
    });

    [Fact]
    public async Task A_client_that_has_gone_gives_up_its_turn()
    {
        await GuessFreely();
        using var gone = new CancellationTokenSource();
        var waiting = Enumerable.Range(0, 5).Select(_ => Guess(gone.Token)).ToList();
        gone.Cancel();
        foreach (var guess in waiting)
            await Assert.ThrowsAnyAsync<OperationCanceledException>(() => guess);

        // The five cancelled guesses had filled the queue for this name. That this one is accepted
        // and runs as check number six shows that they gave back their places and were never
        // checked.
        var next = Guess();
        clock.Advance(TimeSpan.FromSeconds(1));

        Assert.True(await next);
        Assert.Equal(FreeGuesses + 1, checks);
    }

    [Fact]
    public async Task A_guess_that_was_checked_counts_although_its_client_has_gone()
    {
        for (var i = 0; i < FreeGuesses; i++)
        {
            using var gone = new CancellationTokenSource();
            // The client leaves while its password is being checked. Try still returns normally,
            // and the guess counts as one of the five.
            await queue.Try("ann", () => LeaveDuringCheck(gone), gone.Token);
        }

        var next = Guess();

        // These are 200 ms of real time. The clock does not move, so a delayed guess cannot end,
        // while a free one would.
        Assert.False(SpinWait.SpinUntil(() => next.IsCompleted, 200));

        static bool LeaveDuringCheck(CancellationTokenSource gone)
        {
            gone.Cancel();
            return false;
        }
    }
}
