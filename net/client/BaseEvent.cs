namespace Salon.Net;

public delegate void EventListenerDelegate(BaseEvent evt);

public class BaseEvent(string type, Dictionary<string, object>? parameters = null)
{
    public string Type { get; } = type;
    public Dictionary<string, object> Params { get; } = parameters ?? [];
    public NetClient? Target { get; internal set; }
}
