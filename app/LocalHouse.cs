/*
 * Gives the game a transport to a server on this machine that may not have answered yet. Use
 * starts a search at once and makes the dialer return a Link around a search task. The link is
 * driven by polling: TryReceive notices that the task has finished, opens the real transport and
 * from then on passes messages through.
 */
using System.Diagnostics.CodeAnalysis;
using Salon.Engine;
using Salon.GameServer;
using Salon.Net;

namespace Salon.App;

/// The game server of this machine, for playing without an operator. It starts while the player looks at the sign-in; who
/// signs in before it answers waits for it.
static class LocalHouse
{
    public static void Use()
    {
        (NetLog.Info, NetLog.Warn, NetLog.Error) = (Log.Info, Log.Warning, Log.Error);
        _ = Find();
        NetTransportFactory.Dial = (_, _) => new Link(Find());
    }

    static Task<HouseAddress> Find() => Task.Run(new HouseLauncher(TimeProvider.System).FindOrStart);

    sealed class Link(Task<HouseAddress> finding) : ITransport
    {
        NetworkTransport? found;
        bool closed, failed;

        public void Open() { }

        /// <summary>
        /// Messages sent before the transport exists are dropped, not queued.
        /// </summary>
        public void Send(TransportMessage message) => found?.Send(message);

        public bool TryReceive([NotNullWhen(true)] out TransportMessage? message)
        {
            message = null;
            if (found is null && !closed && finding.IsCompleted)
                Dial(out message);
            return message is not null || found?.TryReceive(out message) == true;
        }

        void Dial(out TransportMessage? refusal)
        {
            refusal = null;
            // One failed search yields one refusal; without this flag each later poll would report
            // it again.
            if (failed)
                return;
            // Unwraps the task's AggregateException. A HouseException is logged by its message,
            // another error with its stack trace.
            if (finding.Exception?.GetBaseException() is { } error)
            {
                failed = true;
                Log.Error(error is HouseException ? error.Message : $"{error}");
                refusal = new() { Kind = MessageKind.ConnectResult, Reason = "connect" };
                return;
            }
            var (host, port, pin) = finding.Result;
            found = new(host, port, pin, Log.Info, TimeProvider.System);
            found.Open();
        }

        public void Close()
        {
            closed = true;
            found?.Close();
        }
    }
}
