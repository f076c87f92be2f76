using System.Globalization;

namespace Salon.GameServer;

/// The commands that can be typed while the house runs.
sealed class Desk(House house, TextWriter output, Action close)
{
    const string Help = """
        who                            who is signed in, where, with how many chips
        topup NAME CHIPS               add chips to an account
        next ROOM RESULT               the room's next result
        delay NAME SECONDS [COMMAND]   delay the next answer to a player
        drop NAME [COMMAND]            ... or drop it
        repeat NAME [COMMAND]          ... or send it twice
        nobet NAME                     refuse a player's next bet
        nologin CODE                   refuse the next sign-in: 2 name, 3 password, 4 banned, 6 signed in, 28 old, 32
        nojoin CODE                    refuse the next player who wants to join a room
        bye NAME REASON                end a player's session
        cut NAME                       cut a player's connection
        quit                           shut the house down
        """;

    const int LongestDelay = 3600;

    public void Open(TextReader input) => new Thread(() => Listen(input)) { IsBackground = true, Name = "desk" }.Start();

    public void Obey(string line)
    {
        try
        {
            Obey(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        }
        catch (HouseException error)
        {
            output.WriteLine(error.Message);
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            output.WriteLine("That is not a number.");
        }
        // On this thread, it would end the house for everybody.
        catch (Exception error)
        {
            output.WriteLine($"That failed: {error.Message}");
        }
    }

    void Listen(TextReader input)
    {
        while (input.ReadLine() is { } line)
            Obey(line);
    }

    void Obey(string[] words)
    {
        switch (words)
        {
            case []:
                break;
            case ["who"]:
                foreach (var (name, room, balance) in house.WhoIsOn())
                    output.WriteLine($"{name}  {room ?? "lobby"}  {Chips.Text(balance)}");
                break;
            case ["topup", var name, var chips]:
                house.TopUp(name, decimal.Parse(chips, CultureInfo.InvariantCulture));
                break;
            case ["next", var room, _, ..]:
                house.NextResult(room, string.Join(' ', words[2..]));
                break;
            case ["delay", var name, var seconds, .. var command]:
                house.DelayNextAnswer(name, Seconds(seconds), command.FirstOrDefault());
                break;
            case ["drop", var name, .. var command]:
                house.DropNextAnswer(name, command.FirstOrDefault());
                break;
            case ["repeat", var name, .. var command]:
                house.RepeatNextAnswer(name, command.FirstOrDefault());
                break;
            case ["nobet", var name]:
                house.RefuseNextBet(name);
                break;
            case ["nologin", var code]:
                house.RefuseNextSignIn((SignInCode)short.Parse(code));
                break;
            case ["nojoin", var code]:
                house.RefuseNextJoin(short.Parse(code));
                break;
            case ["bye", var name, .. var reason]:
                house.SignOut(name, string.Join(' ', reason));
                break;
            case ["cut", var name]:
                house.CutLink(name);
                break;
            case ["quit"]:
                close();
                break;
            default:
                output.WriteLine(Help);
                break;
        }
    }

    static TimeSpan Seconds(string text) =>
        double.Parse(text, CultureInfo.InvariantCulture) is >= 0 and <= LongestDelay and var seconds
            ? TimeSpan.FromSeconds(seconds)
            : throw new HouseException($"An answer can be delayed by up to {LongestDelay} seconds.");
}
