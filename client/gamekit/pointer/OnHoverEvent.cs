/*
 * Passes a hover state to the static event that matches the component's numTypes. Because the
 * events are static, a subscriber hears all components of that kind and stays referenced until it
 * unsubscribes.
 */
using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

/// Global events, one for each kind of number. Nothing raises them.
public sealed class OnHoverEvent : Component
{
    public enum NumType { EVEN, ODD, BLACK, RED, ZERO }

    public NumType numTypes;

    public static event Action<bool>? evenMouseHover, oddMouseHover, redNumMouseHover, blackMouseHover, zeroMouseHover;

    /// <summary>
    /// ZERO and undefined values both reach the last arm; an event without subscribers is null and
    /// is skipped.
    /// </summary>
    void OnHover(bool isOver) => (numTypes switch
    {
        NumType.EVEN => evenMouseHover,
        NumType.ODD => oddMouseHover,
        NumType.BLACK => blackMouseHover,
        NumType.RED => redNumMouseHover,
        _ => zeroMouseHover,
    })?.Invoke(isOver);
}
