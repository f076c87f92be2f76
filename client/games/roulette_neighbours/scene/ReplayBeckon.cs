using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.RouletteNeighbours;

/// Replay pulses and blinks fast for as long as it is there.
sealed class ReplayBeckon : Component
{
    const float PulseSeconds = 0.5f, BlinkSeconds = 0.2f, Swell = 0.24f;

    static readonly Sprite lit = new(Texture.White, name: "replaybtn1"), unlit = new(Texture.White, name: "replaybtn2");

    float shown;

    public static void Add(Node button)
    {
        var rail = button.Parent!.Get<RailButton>()!;
        (rail.IsOffer, rail.ShinesAs) = (false, lit);
        button.Add<ReplayBeckon>();
    }

    protected override void OnFrame()
    {
        shown += Time.Delta;
        var scale = 1 + Swell * (1 - MathF.Abs(shown / PulseSeconds % 2 - 1));
        Node.LocalScale = new(scale, scale, 1);
        Node.Get<Picture>()!.Sprite = shown / BlinkSeconds % 2 < 1 ? lit : unlit;
    }

    protected override void OnDisable()
    {
        shown = 0;
        Node.LocalScale = Vector3.One;
        Node.Get<Picture>()?.Sprite = unlit;
    }
}
