using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelCricket;

/// The win panel with the round's multiplier in its seal. At 1X it only rises; a higher one pulses once for each run.
public sealed class KCWinScreen : WheelWinScreen
{
    const float PulseSeconds = 0.22f, PulseScale = 0.18f;

    string bonus = "";

    /// The animator's state for each multiplier is named "BonusAnim" and the value.
    public void AddStates(IEnumerable<int> multipliers)
    {
        foreach (var value in multipliers)
        {
            var pulses = value > 1 ? value : 0;
            var seconds = WinPanel.RiseSeconds + pulses * PulseSeconds;
            Node.Get<Animator>()!.State($"BonusAnim{value}", seconds, share => Pose(share * seconds));
        }
    }

    public override void SetWinAmount(double won, double staked, string bonus)
    {
        base.SetWinAmount(won, staked, bonus);
        this.bonus = bonus;
    }

    public override void Play(bool on)
    {
        base.Play(on);
        var animator = Node.Get<Animator>()!;
        if (on && "BonusAnim" + bonus.TrimEnd('X') is var state && animator.Has(state))
            animator.Play(state);
    }

    void Pose(float seconds)
    {
        Panel!.Rise(Math.Min(1, seconds / WinPanel.RiseSeconds));
        if (seconds > WinPanel.RiseSeconds)
            Panel.Seal.Node.Enlarge(1 + PulseScale * MathF.Abs(MathF.Sin((seconds - WinPanel.RiseSeconds) / PulseSeconds * MathF.PI)));
    }
}
