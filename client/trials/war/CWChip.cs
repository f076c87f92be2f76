/*
 * Hands its ChipValue to the scene's CasinoWarLogic when clicked, which adds that amount to the
 * selected spot.
 */
using Salon.Engine;

namespace Salon.Client.Trials;

public sealed class CWChip : Component
{
    public double ChipValue;

    CasinoWarLogic gameLogic = null!;

    public void OnClicked() => gameLogic.OnChipClicked(ChipValue);
    public void OnMouseHover(bool hover) => Node.Get<Animator>()?.SetFlag("MouseHover", hover);

    protected override void OnStart() => gameLogic = CasinoWarLogic.OfScene;
}
