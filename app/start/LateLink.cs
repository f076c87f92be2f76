using System.Diagnostics.CodeAnalysis;
using Salon.Client.Session;
using Salon.Engine;
using Salon.Net;

namespace Salon.App;

/// A link to a server that has yet to be found.
sealed class LateLink(Func<Task<ITransport>> find) : ITransport
{
    ITransport? link;
    TransportMessage? failure;
    bool closed;

    /// Continues on the game's thread after each await.
    public async void Open()
    {
        try
        {
            var found = await find();
            if (closed)
                return;
            Tell(SessionScenes.ShownNotices);
            link = found;
            link.Open();
        }
        catch (Exception e)
        {
            Log.Error(e.Message);
            failure = new() { Kind = MessageKind.ConnectResult, Reason = "connect" };
            // If the house has crashed, its stack trace follows.
            Tell(e.Message.Split('\n')[0].Replace(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile) + '/', "~/"));
        }
    }

    static void Tell(string notice)
    {
        if (Find.ByName("textbg")?.GetInChildren<Label>() is { } label)
            label.Text = notice;
    }

    public void Send(TransportMessage message) => link?.Send(message);

    public bool TryReceive([NotNullWhen(true)] out TransportMessage? message)
    {
        if (link is not null)
            return link.TryReceive(out message);
        (message, failure) = (failure, null);
        return message is not null;
    }

    public void Close()
    {
        closed = true;
        link?.Close();
    }
}
