using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A spot that can say what is staked on it.
public interface IBetRegion
{
    double getTotalBetAmount();
}

/// The scene's only tooltip: it shows what is staked on the spot under the pointer.
public sealed class GlobalToolTip : Component
{
    static GlobalToolTip? _instance;

    public Canvas? _canvas;

    PointerTip? gToolTip;
    IBetRegion? shown;

    static GlobalToolTip() => Statics.OnReset(() => _instance = null);

    public static GlobalToolTip? instance
    {
        get
        {
            _instance = _instance.IfAlive() ?? Find.ByType<GlobalToolTip>();
            if (_instance is null)
                Log.Error("Global Tool Tip Object is not loaded in the scene");
            return _instance;
        }
    }

    public void showToolTip(IBetRegion bet, int betType, string betPos, Vector3 position)
    {
        if (bet.getTotalBetAmount() <= 1 || gToolTip is null)
            return;
        shown = bet;
        gToolTip.Node.Active = true;
        Write(new(position.X, position.Y));
    }

    /// Keeps the tooltip on a stack, where it covers no other spot.
    public void PinTo(Vector3 inWorld) => gToolTip?.Pinned = inWorld;

    public void hideToolTip()
    {
        if (shown is null)
            return;
        gToolTip!.Node.Active = false;
        shown = null;
    }

    protected override void OnStart()
    {
        _canvas ??= Find.ByType<Canvas>();
        gToolTip = PointerTip.Add(_canvas!.Node, "tooltip");
        gToolTip.Node.Active = false;
    }

    /// The stake may change while the pointer stays.
    protected override void OnFrame()
    {
        if (shown is not null)
            Write(Input.Pointer);
    }

    void Write(Vector2 onScreen)
    {
        gToolTip!.Text = AmountText.Of(shown!.getTotalBetAmount());
        gToolTip.Node.MoveTo(_canvas!, onScreen);
    }
}
