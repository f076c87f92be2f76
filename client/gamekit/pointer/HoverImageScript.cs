using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

/// Keeps the light of a number off, whether the pointer is over it or not.
public sealed class HoverImageScript : Component
{
    public enum NumType { NONE, EVEN_BLACK, EVEN_RED, ODD_BLACK, ODD_RED }

    public NumType numType;

    Picture? thisimage => Node.Get<Picture>();

    public void HoverEnter() { }
    public void HoverExit() { }

    protected override void OnCreate() => thisimage?.TurnOff();
    protected override void OnEnable() => thisimage?.TurnOff();
    protected override void OnStart() => thisimage?.TurnOff();
}
