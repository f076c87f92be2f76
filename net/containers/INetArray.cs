using System.Collections;

namespace Salon.Net;

public interface INetArray : ICollection
{
    void AddNetObject(INetObject? value);
    INetObject? GetNetObject(int index);
    int Size();
    string GetDump();
}
