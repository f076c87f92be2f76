namespace Salon.Client.Wheel;

/// How far the wheel is with a result.
public enum WheelStage
{
    AtRest,
    Turning,
    ShowingWin,
}
