/*
 * Wraps an Evening for play across several rooms and counts the hands whose results arrive. ComeTo
 * retries until the scene is the wanted room, signing in again if needed, and then hooks the
 * counter to the session's present connection.
 */
using Salon.Engine;
using Salon.GameServer;
using Salon.Net;

namespace Salon.Client.Tests.EveryTable;

/// An evening whose player always finds the way back to his table.
sealed class CasinoEvening : IDisposable
{
    NetClient? counted;

    public Evening Host { get; } = new() { Frame = TimeSpan.FromSeconds(1 / 30.0) };
    public House House => Host.House.All;
    public int HandsPlayed { get; private set; }

    public void ComeTo(string room)
    {
        for (var tries = 0; Evening.Scene != room; tries++)
        {
            Assert.True(tries < 10, $"The way to {room} is barred.");
            Host.Step();
            if (Evening.Scene == "Loading")
                Host.SignIn();
            Host.Session.JoinGameRoom(room);
            Host.Seconds(1.5);
        }
        Count(Host.Session.netServer);
    }

    public void Dispose() => Host.Dispose();

    void Count(NetClient client)
    {
        // A second listener on the same client would count each hand twice, while a new client
        // needs a listener of its own.
        if (client == counted)
            return;
        counted = client;
        client.AddEventListener(NetEvent.EXTENSION_RESPONSE, CountHand);
    }

    void CountHand(BaseEvent evt)
    {
        // Results whose handid is "0" don't add to the count.
        if (evt.Params["cmd"] is "MR" && ((NetObject)evt.Params["params"]).GetUtfString("handid") != "0")
            HandsPlayed++;
    }
}
