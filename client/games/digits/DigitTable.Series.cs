using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Digits;

/// Automatic rounds: a switch arms them, and Spin or the next result starts them.
public abstract partial class DigitTable
{
    /// Null if the table is timed.
    public AutoplaySwitch? Autoplay;

    public Toggle? m_Toggle => Autoplay?.Toggle;

    public int noofautospins => Auto.Count;

    /// Whether the table is pausing between two automatic rounds.
    public bool autowaittime => Auto.IsOn && !bIsWheelRotating;

    protected override bool WantsSeries => m_Toggle?.On == true;

    protected virtual bool HidesSwitch => Auto.IsOn;

    public bool getIsAutoPlay() => Auto.IsOn;

    public void IncreaseAutoSpin()
    {
        if (!WantsSeries)
            Auto.Increase();
    }

    public void DecreaseAutoSpin()
    {
        if (!WantsSeries)
            Auto.Decrease();
    }

    /// If the switch is turned on while the rings turn, the automatic rounds start with this result.
    public override void CheckIfWheelHasStop()
    {
        if (Turning is not null && WantsSeries)
            Auto.Start();
        base.CheckIfWheelHasStop();
    }

    public override void StopAutoSpin()
    {
        if (!bIsWheelRotating)
            SkipWin();
        base.StopAutoSpin();
    }

    /// Same as StopAutoSpin; the Stop button calls it by this name.
    public void stopAutoSpin() => StopAutoSpin();

    /// Keeps the remaining count.
    protected override void OnSeriesEnded()
    {
        m_Toggle!.On = false;
        ActivateRebet();
    }

    protected override void ShowSeriesButtons()
    {
        Autoplay?.Show(Auto, HidesSwitch);
        stopAutoSpinButton?.Active = Auto is { IsOn: true, IsEnding: false };
    }
}
