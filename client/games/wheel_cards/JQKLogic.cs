namespace Salon.Client.WheelCards;

/// The card wheel that the player spins.
public sealed class JQKLogic : JQKGameManager
{
    public override string loadLevelLabel => "RavoZedaviro";

    /// A series can be stopped only while a result is on show.
    public override void StopAutoSpin()
    {
        if (!Refuses(Shown is null && !isRefreshChips, "Please wait for wheel to stop!"))
            base.StopAutoSpin();
    }

    protected override void ShowButtons()
    {
        base.ShowButtons();
        menu.Key.Interactable = !isAutoSpinOn;
    }
}
