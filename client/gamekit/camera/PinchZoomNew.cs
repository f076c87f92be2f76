using Salon.Engine;

namespace Salon.Client.GameKit.Cameras;

/// Lets one finger pan the interface camera of a special roulette, within fixed limits.
public sealed class PinchZoomNew : Component
{
    public Node m_gUICam = null!;
    public float zoomSpeed = 0.5f;

    float pitch, yaw;

    static (float Low, float High)? Heights => Scenes.Active.Name switch
    {
        "SpecialAmRoulette18" or "SpecialAmRoulette18Timer" or "SpecialAmRoulette18MiniTimer" => (2, 2.75f),
        "SpecialAmRoulette" or "SpecialAmRouletteTimer" or "SpecialAmRouletteMiniTimer" => (-0.5f, 0.5f),
        "SpecialRoulette12" or "SpecialRoulette12Timer" => (-0.5f, 0.5f),
        _ => null,
    };

    /// Moves the camera by one step; the scene binds this to an event.
    public void CameraPostion()
    {
        if (Heights is not { } heights || Input.Touches.Count == 0)
            return;
        var by = Input.Touches[0].Movement * zoomSpeed * Time.Delta;
        pitch = Math.Clamp(pitch + by.X, -0.65f, 0.65f);
        yaw = Math.Clamp(yaw + by.Y, heights.Low, heights.High);
        m_gUICam.Position = new(-pitch, -yaw, 0);
    }
}
