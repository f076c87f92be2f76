/*
 * Turns mouse events into touches in InputFeed, so that code reading Input.Touches needs no mouse
 * handling. A drag drives finger 0 directly, while a turn of the wheel starts a routine that plays
 * a pinch with fingers 1 and 2 over three frames.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit.Cameras;

/// For trying pages without a touch screen: a drag acts as one finger, the mouse wheel as a pinch.
sealed class MouseFingers : Component, IBeginDrag, IDrag, IEndDrag, IScroll
{
    const float Apart = 100, PixelsPerStep = 2.5f;

    public void OnBeginDrag(PointerEvent pointer) => Follow(pointer, TouchPhase.Began);
    public void OnDrag(PointerEvent pointer) => Follow(pointer, TouchPhase.Moved);
    public void OnEndDrag(PointerEvent pointer) => Follow(pointer, TouchPhase.Ended);

    public void OnScroll(PointerEvent pointer)
    {
        // One pinch at a time, since a second would move the same two fingers; turns that arrive
        // meanwhile are dropped.
        if (!IsRunning(nameof(Spread)))
            StartRoutine(Spread(PixelsPerStep * pointer.Scroll.Y));
    }

    static void Follow(PointerEvent pointer, TouchPhase phase)
    {
        // A real finger is left out, or it would count twice.
        if (!pointer.IsTouch)
            InputFeed.Touch(0, phase, pointer.Position + new Vector2(Screen.Area.X, Screen.Area.Y));
    }

    /// <summary>
    /// Finger 1 stays at the centre and finger 2 moves: a scroll of 1 widens the gap from 100 to
    /// 102.5 pixels, which ZoomLatest takes as zooming in.
    /// </summary>
    IEnumerator<Wait> Spread(float by)
    {
        foreach (var phase in (TouchPhase[])[TouchPhase.Began, TouchPhase.Moved, TouchPhase.Ended])
        {
            InputFeed.Touch(1, phase, Screen.Area.Center);
            InputFeed.Touch(2, phase, Screen.Area.Center + new Vector2(Apart + (phase == TouchPhase.Began ? 0 : by), 0));
            yield return Wait.Frame;
        }
    }
}
