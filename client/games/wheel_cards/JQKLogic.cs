/*
 * Fits the shared card wheel to rounds started by the player, and locks the menu's button while
 * auto spin is on.
 */
using Salon.Client.Wheel;

namespace Salon.Client.WheelCards;

/// The card wheel with rounds that the player starts.
public sealed class JQKLogic : JQKGameManager
{
    static readonly ResultFormat format = ResultFormat.Plain with { DistrustsGarbledNumbers = true };

    public override string loadLevelLabel => "RavoZedaviro";

    protected override ResultFormat Format => format;

    protected override void ShowButtons()
    {
        base.ShowButtons();
        menu.Button.Interactable = !isAutoSpinOn;
    }
}
