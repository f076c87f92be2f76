using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.WheelSingle;

/// A button's two looks. The table sets a flag, then applies it.
public abstract class ButtonLook : Component
{
    /// Visible with the changed look.
    public Node? Effect;

    protected void Apply(bool isChanged, Button button, bool isUsable)
    {
        button.Interactable = isUsable;
        Effect?.Active = isChanged;
    }
}

/// The Repeat button, while it is offered.
public sealed class RebetSpriteChange : ButtonLook
{
    public bool isActiveRebet;
    public Button ButtontoDisable = null!;

    public void ChangeInSprite()
    {
        Apply(isActiveRebet, ButtontoDisable, isActiveRebet);
        RailButton.Of(Node)?.Shines = isActiveRebet;
    }
}

/// A button that only works while bets are on the table.
public sealed class EnableButtons : ButtonLook
{
    public bool isActivebutton;
    public Button ButtonToDisable = null!;

    public void ActiveBetbutton() => Apply(isActivebutton, ButtonToDisable, isActivebutton);
}

/// A button that is grey during a round.
public sealed class GreyEffect : ButtonLook
{
    public bool isActiveSprite;
    public Button ButtontoDisable = null!;

    public void ChangeInSprite() => Apply(isActiveSprite, ButtontoDisable, !isActiveSprite);
}

/// Two punches that invite the player to spin.
public sealed class SpinButtonTween : Component
{
    public float Tweentime = 0.8f;
    public bool isSpinTween;

    public void StartCoForTween()
    {
        StopRoutine(nameof(popShow));
        if (isSpinTween)
            StartRoutine(popShow());
    }

    IEnumerator<Wait> popShow()
    {
        Punch();
        yield return Wait.Seconds(0.7);
        Punch();
    }

    void Punch()
    {
        Tweens.Kill(Node);
        Node.LocalScale = System.Numerics.Vector3.One;
        Node.PunchScale(Tweentime, vibrato: 2, elasticity: 0.5f);
    }
}
