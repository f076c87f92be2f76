/*
 * Starts real house processes through HouseProcess and checks how games find, share, lose and
 * replace them. A test usually calls FindOrStart for an address, signs guests in over it, then
 * disturbs the process with a kill, a signal or an occupied port and looks at what players and
 * later callers get. Most tests run in real time. The one about a slow house drives a ManualClock
 * through Pass, so that the launcher's patience can be tested without waiting it out.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Salon.GameServer.Tests;

public class LauncherTests
{
    [Fact]
    public async Task Two_games_that_start_together_share_one_house()
    {
        using var process = new HouseProcess(isReal: true);
        var addresses = await Task.WhenAll(process.FindOrStart(), process.FindOrStart());

        Assert.Equal(addresses[0], addresses[1]);
        var rooms = Guest.Over(addresses[0], "ann").Ask("getrooms", "availRooms").GetUtfString("listrooms");
        // Tamber is listed after the rooms of RoomList, although it is not one of them.
        Assert.Equal(RoomList.All().Select(room => room.Id).Append("Tamber"), rooms!.Split('`'));
        // Both callers may have launched a process, so the count gets up to five seconds to come
        // down to one.
        Assert.True(SpinWait.SpinUntil(() => process.Processes == 1, 5_000));
    }

    [Fact]
    public async Task A_killed_house_returns_with_its_certificate_and_accounts()
    {
        using var process = new HouseProcess();
        var before = await process.FindOrStart();
        var ann = Guest.Over(before, "ann");
        ann.Join(CoinRooms.Untimed);
        ann.Bet(("heads", 100));
        // The result is left to chance, so the balance is remembered as told instead of being a
        // fixed number. The kill follows at once: what a player has been told must already be
        // stored.
        var balance = ann.Take("MR").GetUtfString("realchips");
        process.Kill();

        var after = await process.FindAgain();

        Assert.Equal(before, after);
        Assert.Equal(balance, $"{Guest.Over(after, "ann").Chips()}");
    }

    [Theory]
    [InlineData("", null)]
    [InlineData("no database", "The accounts are damaged.")]
    public async Task Two_games_wait_for_a_slow_house_and_give_its_own_reason_if_it_fails(string accounts, string? reason)
    {
        using var process = new HouseProcess();
        var clock = new ManualClock();
        // The house waits here, with its port open, until somebody reads what it writes.
        var file = Path.Combine(process.Folder, "accounts.db");
        Process.Start("mkfifo", file).WaitForExit();
        Task<HouseAddress>[] games = [process.FindOrStart(clock), process.FindOrStart(clock)];
        Pass(clock, 0.2, () => process.Processes == 1);
        // Six more seconds pass on the launcher's clock with nobody answering, and neither game
        // may have given up.
        Pass(clock, 6, () => true);
        Assert.All(games, game => Assert.False(game.IsCompleted));

        // The order matters. Renaming the pipe does not wake the house that is blocked on it, and
        // the ordinary file must be in place before the read below releases it, or the house would
        // find no accounts file or meet the pipe again.
        File.Move(file, file + "-waits");
        File.WriteAllText(file, accounts);
        File.OpenRead(file + "-waits").Dispose();

        Pass(clock, 0.2, () => games.All(game => game.IsCompleted));
        if (reason == null)
            Assert.Equal(await games[0], await games[1]);
        else
            Assert.All(games, game => Assert.StartsWith(reason, game.Exception!.InnerException!.Message));
    }

    [Fact]
    public async Task The_house_slows_down_who_guesses_passwords()
    {
        using var process = new HouseProcess();
        var house = await process.FindOrStart();
        Guest.Over(house, "ann").HangUp();
        var guessers = Guest.AllOver(house, 6);
        // A name has five free guesses, so after these four at most one more is free, and at least
        // one of the last two must wait a full second.
        guessers[..4].ForEach(guesser => guesser.SignIn("ann", "guess"));

        var lastTwo = Stopwatch.StartNew();
        guessers[4..].ForEach(guesser => Assert.Equal((short)SignInCode.WrongPassword, guesser.SignIn("ann", "guess").ErrorCode));

        Assert.True(lastTwo.Elapsed > TimeSpan.FromSeconds(1));
    }

    [Fact]
    public async Task The_house_says_goodbye_and_ends_on_request()
    {
        using var process = new HouseProcess();
        var ann = Guest.Over(await process.FindOrStart(), "ann");
        // Fetched before the signal, so that the test can still wait for this process and read its
        // exit code once it has ended.
        var house = process.Running;

        // This waits for the kill command only; the house may still be closing when it returns.
        Process.Start("kill", $"-TERM {house.Id}").WaitForExit();

        Assert.Equal("closing", ann.Take(message => message.Kind == MessageKind.ConnectionLost).Reason);
        Assert.True(house.WaitForExit(5_000));
        Assert.Equal(0, house.ExitCode);
    }

    [Fact]
    public async Task While_a_house_is_closing_another_can_be_started()
    {
        using var process = new HouseProcess();
        var ann = Guest.Over(await process.FindOrStart(), "ann");
        // A silent connection that the test keeps open, so the closing house still has a client
        // that does not hang up by itself.
        using var lingering = new TcpClient("127.0.0.1", process.Port);

        Process.Start("kill", $"-TERM {process.Running.Id}").WaitForExit();
        ann.Take(message => message.Kind == MessageKind.ConnectionLost);

        Guest.Over(await process.FindAgain(), "ann");
    }

    [Fact]
    public async Task Closing_a_games_terminal_does_not_end_the_house()
    {
        // The check reads /proc, so on other systems the test ends here without checking anything.
        if (!OperatingSystem.IsLinux())
            return;
        using var process = new HouseProcess();
        await process.FindOrStart();
        var house = process.Running.Id;

        // The program name stands in parentheses and may contain spaces, so the fields are counted
        // from behind it: state, parent, group, session, which makes the group index 2 and the
        // session index 3.
        var afterName = File.ReadAllText($"/proc/{house}/stat").Split(") ")[1].Split(' ');
        var (group, session) = (afterName[2], afterName[3]);

        // A house that leads its own group and session is not in the terminal's session, so the
        // hangup signal of a closing terminal does not reach it.
        Assert.Equal(($"{house}", $"{house}"), (group, session));
    }

    [Fact]
    public async Task If_another_program_uses_the_port_the_player_gets_one_clear_sentence()
    {
        using var process = new HouseProcess();
        using var stranger = new TcpListener(IPAddress.Loopback, process.Port);
        stranger.Start();
        // The stranger accepts the connection and answers, but not as a house would, so the
        // launcher has to judge by the reply and not by the open port.
        _ = stranger.AcceptTcpClientAsync().ContinueWith(caller => caller.Result.GetStream().Write("Hello?\n"u8));

        var error = await Assert.ThrowsAsync<HouseException>(() => process.FindOrStart());

        Assert.Equal(
            $"Another program, or another user's game, uses port {process.Port}. Close it and try again a minute later.", error.Message);
        Assert.Equal(0, process.Processes);
    }

    /// Moves the clock at least that far, and on until the condition holds.
    static void Pass(ManualClock clock, double seconds, Func<bool> until)
    {
        // The clock's timestamps count in TimeSpan ticks, so the two can be added.
        var end = clock.GetTimestamp() + TimeSpan.FromSeconds(seconds).Ticks;
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                var isOver = clock.GetTimestamp() > end;
                // Up to the end each 0.03 s step costs about 5 ms of real time; after it the clock
                // keeps roughly real pace, because real processes need real time to reach the
                // condition. Six seconds are 200 steps, or about one real second. The whole wait
                // fails after 20 real seconds.
                Thread.Sleep(isOver ? 30 : 5);
                clock.Advance(TimeSpan.FromSeconds(0.03));
                return isOver && until();
            },
            20_000));
    }
}
