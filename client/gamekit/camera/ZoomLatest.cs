/*
 * Zooms by changing the camera's orthographic size and pans by moving its node. Touches are
 * handled in OnFrame, whereas FollowDesktop has to be called by the scene in each frame. Both
 * change currentCamSize through Resize and take their pan limits from SetLimits, which widens them
 * as the zoom gets stronger. Until OnStart has found a camera, nothing happens.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit.Cameras;

/// Lets two fingers zoom the camera on its node; while it is zoomed in, one finger pans.
public sealed class ZoomLatest : Component
{
    static readonly HashSet<string> plainLimits =
    [
        "WheelOfRiches", "Bingo", "DiceTwister", "DiceColor", "DoubleChance", "DoubleChanceTimer",
        "TripleChance", "TripleChanceTimer", "SicBo", "SicBoTimer", "JokerPoker",
    ];

    /// Change in camera size per pixel of pinch.
    public float orthoZoomSpeed = 0.05f;

    /// The smallest size is the strongest zoom.
    public float max_orthoZoomValue = 0.5f, min_orthoZoomValue = 1;

    /// <summary>
    /// While this is false, OnFrame ignores touches; FollowDesktop doesn't look at it.
    /// </summary>
    public bool iswheelstopped = true;

    Camera? cam;
    Vector3 initialCamPosition;
    float currentCamSize, touchX, touchY;

    public bool m_bZoom { get; private set; }
    public float limitX { get; private set; }
    public float limitY { get; private set; }
    public string ActiveSceneName => Scenes.Active.Name;

    /// <summary>
    /// The margin keeps a tiny pinch from counting as zoom: with a largest size of 1, the size must
    /// fall below 0.9.
    /// </summary>
    bool IsClose => currentCamSize < min_orthoZoomValue - 0.1f;

    /// <summary>
    /// Sets the size at once, without the glide of FollowDesktop.
    /// </summary>
    public void ResetZoom()
    {
        if (cam is null)
            return;
        LeaveZoom();
        cam.OrthographicSize = min_orthoZoomValue;
    }

    /// Handles one frame of zooming with the mouse wheel and panning with the keyboard, for scenes that want it.
    public void FollowDesktop()
    {
        if (cam is null)
            return;
        // The share of the remaining way covered in this frame, about 0.17 at 60 frames a second.
        // The clamp stops a long frame from overshooting.
        var glide = Math.Clamp(10 * Time.Delta, 0, 1);
        // Unless zoomed in, the camera glides back to where it started.
        var target = initialCamPosition;
        if (IsClose)
        {
            SetLimits();
            Node.Position += new Vector3(Axis(Key.Left, Key.A, Key.Right, Key.D), Axis(Key.Down, Key.S, Key.Up, Key.W), 0) * Time.Delta;
            var place = Node.Position;
            // The keys have already moved the node, so a place beyond the limits is pulled back
            // gradually.
            target = new(Math.Clamp(place.X, -limitX, limitX), Math.Clamp(place.Y, -limitY, limitY), place.Z);
        }
        Node.Position = Vector3.Lerp(Node.Position, target, glide);
        // Turning by 1 makes the size 0.1 smaller, which zooms in; the camera then glides towards
        // it.
        Resize(-0.1f * Input.Turned.Y);
        cam.OrthographicSize = Maths.Lerp(cam.OrthographicSize, currentCamSize, glide);

        static float Axis(Key less, Key orLess, Key more, Key orMore) =>
            (Input.Held(more) || Input.Held(orMore) ? 1 : 0) - (Input.Held(less) || Input.Held(orLess) ? 1 : 0);
    }

    protected override void OnStart()
    {
        cam = Node.Get<Camera>();
        if (cam is null)
            return;
        initialCamPosition = Node.Position;
        currentCamSize = cam.OrthographicSize;
        iswheelstopped = true;
    }

    protected override void OnFrame()
    {
        if (cam is null || !iswheelstopped)
            return;
        if (Input.Touches.Count == 2)
            Zoom();
        else if (Input.Touches.Count == 1 && m_bZoom)
            Pan(Input.Touches[0].Movement * orthoZoomSpeed * Time.Delta);
    }

    void Zoom()
    {
        // Fingers that move apart give a negative value, and so a smaller size.
        Resize(Pinch.Closing * orthoZoomSpeed);
        cam!.OrthographicSize = currentCamSize;
        if (IsClose)
            m_bZoom = true;
        else
            LeaveZoom();
    }

    /// <summary>
    /// The field named max is the lower bound, because a smaller size is a stronger zoom.
    /// </summary>
    void Resize(float by) => currentCamSize = Math.Clamp(currentCamSize + by, max_orthoZoomValue, min_orthoZoomValue);

    void LeaveZoom()
    {
        m_bZoom = false;
        currentCamSize = min_orthoZoomValue;
        Node.Position = initialCamPosition;
    }

    void SetLimits()
    {
        // The limit is what the zoom has cut off: at size 0.6 of 1 it is 0.4, and with an aspect
        // of 1.5 limitX is 0.6. Scenes outside plainLimits then get a limitY of 0.52, but the same
        // limitX.
        limitY = min_orthoZoomValue - currentCamSize;
        limitX = limitY * cam!.Aspect;
        if (plainLimits.Contains(ActiveSceneName))
            return;
        Log.Info("Special LimitY");
        limitY *= 1.3f;
    }

    void Pan(Vector2 by)
    {
        SetLimits();
        touchX = Math.Clamp(touchX + by.X, -limitX, limitX);
        touchY = Math.Clamp(touchY + by.Y, -limitY, limitY);
        // The camera moves against the finger, so that the cloth follows it, covering a tenth of
        // the way per call at the default speed.
        Node.Position = Vector3.Lerp(Node.Position, new(-touchX, -touchY, initialCamPosition.Z), Math.Clamp(2 * orthoZoomSpeed, 0, 1));
    }
}
