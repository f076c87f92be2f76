using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Digits;

/// Automatic rounds: a switch arms them, Spin or the next result starts them, and Stop ends them between two rounds.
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

    public void StopAutoSpin() => stopAutoSpin();

    /// Called by the Stop button.
    public void stopAutoSpin()
    {
        if (Refuses(bIsWheelRotating, DigitTexts.WaitForWheel))
            return;
        SkipWin();
        Auto.Stop();
    }

    /// Keeps the remaining count.
    protected override void OnSeriesEnded()
    {
        m_Toggle!.On = false;
        ActivateRebet();
    }

    protected override void ShowSeriesButtons()
    {
        Autoplay?.Show(Auto, HidesSwitch);
        stopAutoSpinButton?.Active = Auto.IsOn;
    }
}
