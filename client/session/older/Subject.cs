namespace Salon.Client.Session.Older;

public sealed record ResponseEvent(string response);

/// Notifies listeners of each response, on the thread that read it.
public sealed class Subject
{
    public string response = "";

    public event EventHandler<ResponseEvent>? eventHandler;

    public void setResponse(string res) => response = res;

    public void NotifyObservers() => eventHandler?.Invoke(this, new(response));
}
