using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// A close-up of the wheel. The camera turns to the winning pocket when the wheel has stopped.
public abstract class RouletteCamera : Component
{
    const float TurnsASecond = 10;

    /// The camera's position.
    public Node camPosition = null!;
    public Node targetPos = null!;

    /// The view that shows what the camera sees.
    public SolidView? view;

    /// Shown while the camera is on.
    public Node? screen;

    Vector3 gaze = -Vector3.UnitY;

    /// Whether the camera is turning to its target.
    public bool m_bGetBallPos { get; private set; }

    public void SwitchOn() => Switch(true);

    public void SwitchOff() => Switch(false);

    public void Follow(Node pocket) => targetPos = pocket;

    public void SetCamPosition() => m_bGetBallPos = true;

    public void LookAway() => m_bGetBallPos = false;

    protected override void OnStart()
    {
        gaze = Direction();
        SwitchOff();
    }

    protected override void OnFrame()
    {
        if (m_bGetBallPos)
            gaze = Vector3.Normalize(Vector3.Lerp(gaze, Direction(), Math.Clamp(TurnsASecond * Time.Delta, 0, 1)));
        if (view is null)
            return;
        view.Eye = camPosition.Position;
        view.LooksAt = camPosition.Position + gaze;
    }

    Vector3 Direction()
    {
        var way = targetPos.Position - camPosition.Position;
        return way.Length() <= 1e-5f ? gaze : Vector3.Normalize(way);
    }

    void Switch(bool on)
    {
        if (screen is not null)
            screen.Active = on;
    }
}
