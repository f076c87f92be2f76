using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.GameKit.Cameras;
using Salon.Engine;

namespace Salon.Client.Trials;

/// The predecessor of ZoomLatest for pinch and pan, with a readout on the screen.
public sealed class ZoomOld : Component
{
    static Vector3 initialCamPos;

    public Camera cam = null!;
    public Canvas? myCanvas;
    public float orthoZoomSpeed = 0.1f, moveSpeed = 0.5f;

    Label[] readout = [];
    float pitch, yaw;

    public bool m_bZoom { get; private set; }
    public float pitchlimit { get; private set; }
    public float yawlimit { get; private set; }

    public void CameraPosition()
    {
        if (Input.Touches is not [{ Phase: TouchPhase.Moved } touch, ..])
            return;
        var by = touch.Movement * moveSpeed * Time.Delta;
        pitch = Within(pitch + by.X, pitchlimit + initialCamPos.X);
        yaw = Within(yaw + by.Y, yawlimit + initialCamPos.Y);
        cam.Node.Position = new(-pitch, -yaw, cam.Node.Position.Z);

        static float Within(float value, float limit) => Math.Clamp(value, -Math.Abs(limit), Math.Abs(limit));
    }

    protected override void OnStart()
    {
        myCanvas?.Mode = CanvasMode.World;
        initialCamPos = cam.Node.Position;
        var sheet = Node.WithRect("Readout");
        sheet.Add<Canvas>();
        readout = [Line(20), Line(120), Line(240)];

        Label Line(float x)
        {
            var label = sheet.AddWords("Line", new TextStyle(TextStyle.Body, 12), Words.ValueInk, anchor: Anchor.UpperLeft);
            label.Rect.At(x, 40, 100, 50);
            return label;
        }
    }

    protected override void OnFrame()
    {
        if (Input.Touches.Count == 1 && m_bZoom)
            CameraPosition();
        else if (Input.Touches.Count == 2 && Pinch.Closing != 0)
            Zoom(Math.Max(0.5f, cam.OrthographicSize + Pinch.Closing * orthoZoomSpeed));
        var place = cam.Node.Position;
        readout[0].Text = $"m_bZoom:{m_bZoom}";
        readout[1].Text = $"cam position:({place.X:F1}, {place.Y:F1}, {place.Z:F1})";
        readout[2].Text = $"yaw: {yaw:F2} , and pitch:{pitch:F2}";
    }

    void Zoom(float size)
    {
        m_bZoom = size <= 0.8f;
        cam.OrthographicSize = m_bZoom ? size : 1;
        (pitchlimit, yawlimit) = m_bZoom ? ((1 - size) * cam.Aspect, 1.2f - size) : (0, 0);
        if (!m_bZoom)
            (cam.Node.Position, pitch, yaw) = (initialCamPos, 0, 0);
    }
}

public sealed class OldZoomPage : ZoomingPage
{
    protected override string Title => "THE OLDER ZOOM";

    protected override void Lay(TableFrame frame, Node over)
    {
        frame.Camera.Node.Add<ZoomOld>(zoom => (zoom.cam, zoom.myCanvas) = (frame.Camera, frame.Canvas));
        AddFingers(over);
    }
}
