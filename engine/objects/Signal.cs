namespace Salon.Engine;

/// An event's listeners: those wired by the scene run first, then those added later. An exception in one doesn't stop the others.
public sealed class Signal<T>
{
    readonly List<Action<T>> wired = [], added = [];

    /// Adds a listener that is part of the scene, such as a button's action.
    public void Wire(Action<T> listener) => wired.Add(listener);
    public void Add(Action<T> listener) => added.Add(listener);
    public void Remove(Action<T> listener) { if (!added.Remove(listener)) wired.Remove(listener); }

    public void Invoke(T value)
    {
        foreach (var listener in (Action<T>[])[.. wired, .. added])
        {
            try
            {
                listener(value);
            }
            catch (Exception e)
            {
                Log.Error($"Listener: {e}");
            }
        }
    }

    internal void CopyFrom(Signal<T> other, Func<object?, object?> map)
    {
        wired.AddRange(other.wired.Select(Mapped));
        added.AddRange(other.added.Select(Mapped));

        Action<T> Mapped(Action<T> listener) =>
            map(listener.Target) is { } target && target != listener.Target ? listener.Method.CreateDelegate<Action<T>>(target) : listener;
    }
}

public sealed class Signal
{
    readonly List<Action> wired = [], added = [];

    public void Wire(Action listener) => wired.Add(listener);
    public void Add(Action listener) => added.Add(listener);
    public void Remove(Action listener) { if (!added.Remove(listener)) wired.Remove(listener); }
    public IReadOnlyList<Action> Wired => wired;

    public void Invoke()
    {
        foreach (var listener in (Action[])[.. wired, .. added])
        {
            try
            {
                listener();
            }
            catch (Exception e)
            {
                Log.Error($"Listener: {e}");
            }
        }
    }

    internal void CopyFrom(Signal other, Func<object?, object?> map)
    {
        wired.AddRange(other.wired.Select(Mapped));
        added.AddRange(other.added.Select(Mapped));

        Action Mapped(Action listener) =>
            map(listener.Target) is { } target && target != listener.Target ? listener.Method.CreateDelegate<Action>(target) : listener;
    }
}
