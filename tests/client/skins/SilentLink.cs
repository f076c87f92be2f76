using System.Diagnostics.CodeAnalysis;
using Salon.Net;

namespace Salon.Client.Tests.Skins;

/// A server that sends nothing after the link is up, or never completes the link.
sealed class SilentLink(bool links) : ITransport
{
    bool told = !links;

    public void Open() { }
    public void Send(TransportMessage message) { }
    public void Close() { }

    public bool TryReceive([NotNullWhen(true)] out TransportMessage? message)
    {
        (message, told) = (told ? null : new() { Kind = MessageKind.ConnectResult, Success = true }, true);
        return message is not null;
    }
}
