/*
 * Copies a label's text into an overlay with a shining material, and moves the light across it
 * whenever the number on the same node arrives. OnStart needs both a Label and a RollingNumber on
 * that node. It copies the style once, while Run copies the text anew for each sweep.
 */
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A band of light that runs once across a label's letters when its number has finished rolling.
sealed class Sheen : Component
{
    const double Seconds = 0.7;
    const float Width = 26, Strength = 0.85f;

    readonly Material light = new(Shader.TextShine) { ["_Width"] = Width, ["_Slant"] = 0.45f, ["_Gain"] = 0 };
    Label shown = null!;

    protected override void OnStart()
    {
        var own = Node.Get<Label>()!;
        shown = Node.WithRect("Sheen", Node).Add<Label>();
        (shown.Font, shown.Size, shown.Tracking, shown.Anchor, shown.Wraps) = (own.Font, own.Size, own.Tracking, own.Anchor, own.Wraps);
        (shown.TabularDigits, shown.Material, shown.TakesPointer) = (own.TabularDigits, light, false);
        shown.Node.Add<PlaceUv>();
        shown.Rect.Stretch();
        shown.Node.Active = false;
        Node.Get<RollingNumber>()!.Arrived.Add(Run);
    }

    void Run()
    {
        shown.Text = Node.Get<Label>()!.Text;
        shown.Node.Active = true;
        light["_Gain"] = Strength;
        // The light starts and ends two band widths beyond the label's edges: a width of 100 gives
        // -102 to 102.
        var reach = shown.Rect.Width / 2 + Width * 2;
        light["_Pos"] = -reach;
        Tweens.To(this, () => light["_Pos"], at => light["_Pos"] = at, reach, Seconds)
            .Eased(Ease.InOutSine)
            .Then(() => shown.Node.Active = false);
    }
}
