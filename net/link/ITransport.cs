using System.Diagnostics.CodeAnalysis;

namespace Salon.Net;

public interface ITransport
{
    void Open();
    void Send(TransportMessage message);
    bool TryReceive([NotNullWhen(true)] out TransportMessage? message);
    void Close();
}
