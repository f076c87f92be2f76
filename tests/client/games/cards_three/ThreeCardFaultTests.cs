/*
 * Spoils the messages of the three-card game one fault at a time and checks that the client
 * neither logs an error nor gets stuck. A first, undisturbed run of `Play` collects a sample of
 * each command; `Fault.Of` derives the faults from it, and `Try` plays a whole new evening for
 * each. What went wrong is gathered as text, so a single failure lists all the faults that cause
 * trouble.
 */
using System.Text.Json.Nodes;
using Salon.Client.Tests.EveryTable;
using Salon.Engine;
using Salon.Tests.Cards;
using Salon.Tests.CardsThree;

namespace Salon.Client.Tests.Games.CardsThree;

public class ThreeCardFaultTests
{
    /// Applies each fault to each key of each message.
    [Fact]
    public void No_faulty_message_causes_an_error_or_traps_the_player()
    {
        var said = new Dictionary<string, JsonObject>();
        Play((command, parameters) =>
        {
            // Keeps the first message of each command, as a copy that later changes to the frame
            // can't reach.
            said.TryAdd(command, parameters.DeepClone().AsObject());
            return parameters;
        });
        var complaints =
            from message in said
            from fault in Fault.Of(message.Key, message.Value)
            where fault.Key != ""
            let complaint = Try(fault)
            where complaint is not null
            select $"{fault}: {complaint}";
        // Guards against an empty sample, with which no fault would be tried and the test would
        // pass.
        Assert.Contains("TOP", said.Keys);
        Assert.Empty(complaints);
    }

    static string? Try(Fault fault)
    {
        try
        {
            return Play((command, parameters) =>
            {
                if (command == fault.Message)
                    fault.Spoil(parameters);
                return parameters;
            });
        }
        catch (Exception error)
        {
            // An exception counts as a complaint like a logged error, so the remaining faults are
            // still tried.
            return error.Message;
        }
    }

    /// Plays two hands, as far as possible, and leaves. Returns the first error that was logged.
    static string? Play(Func<string, JsonObject, JsonObject> relay)
    {
        using var evening = Evening.InLobby();
        // Coarse frames of 0.05 seconds keep the many evenings short.
        evening.Frame = TimeSpan.FromSeconds(1 / 20.0);
        var bob = new Neighbour(evening, "bob");
        evening.SitDown("ZuzuZeriz");
        evening.House.Relay = frame =>
        {
            var message = JsonNode.Parse(frame)!.AsObject();
            if ((string)message["t"]! == "ext" && (string)message["cmd"]! is not "chips")
                message["p"] = relay((string)message["cmd"]!, message["p"]!.AsObject());
            return message.ToJsonString();
        };
        evening.House.TopUp(50);
        for (var second = 0; second < 60 && Evening.Scene == "ZuzuZeriz"; second++)
        {
            // She lets her turns time out.
            if (second == 2)
                _ = new Neighbour(evening, "eve");
            // Pressed every second if present, since a fault may keep any of them from appearing.
            // This carries the player from the lobby to a seat and through her turns.
            foreach (var button in (string[])["BtnTop", "Join0", "Call"])
                Find.ByName(button)?.Get<Button>()!.Press();
            bob.Say("CL");
            evening.Seconds(1);
        }
        // Read before leaving. Without an error line the default value has no text, which gives
        // the null that `Try` passes on as no complaint.
        var error = Log.Recent.FirstOrDefault(line => line.Level == LogLevel.Error);
        if (Evening.Scene == "ZuzuZeriz")
            evening.Click("Leave");
        // The player may end in the menu or at the sign-in, but must get out within a minute.
        evening.Until(() => Evening.Scene is "MainMenu" or "Loading", 60, "the way out");
        return error.Text;
    }
}
