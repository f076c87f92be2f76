using System.Numerics;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.Slot;

/// Spins the three reels and shows what has won when they stop.
public sealed class ReelAnimationController : Component
{
    const double EffectSeconds = 1.25, LightAfter = 1.26;

    static readonly double[] stopsAfter = [1.75, 2.25, 2.75];
    static readonly Vector2 softness = new(150, 264);

    public ThreeReelSlotManager manager = null!;
    public ValidatorInput inputField = null!;
    public Reel ReelScrollOne = null!, ReelScrollTwo = null!, ReelScrollThree = null!;
    public ClipArea ShadowEffect = null!;
    public ChaseLights lights = null!;

    /// The reels show a result, and the stake hasn't changed since.
    public bool reelRotationComplete;

    Reel[] reels = [];
    DelayedCall? highlightWait;
    bool isTurning;

    AudioSource Whirr => Node.Get<AudioSource>()!;

    public void Initialize()
    {
        reels = [ReelScrollOne, ReelScrollTwo, ReelScrollThree];
        foreach (var reel in reels)
            reel.Fill();
        After(0.5, Reel.PaintDeck);
    }

    public void SpinTheReels()
    {
        if (!manager.MayBet || manager.totalBetAmt == 0)
            return;
        manager.PlayFurther();
        if (!manager.isRoll && !manager.isChanged)
        {
            manager.ShowAlertBox("Having Low Balance,Please Change Bet Amount!!");
            return;
        }
        ResetToNoEffect();
        for (var i = 0; i < reels.Length; i++)
            reels[i].Turn(stopsAfter[i]);
        SetTurning(true);
        manager.SendBetDetails();
    }

    public void SetResult(PlayingCard[] cards)
    {
        for (var i = 0; i < reels.Length; i++)
            reels[i].StopOn(cards[i]);
    }

    /// Turns the reels back to the cards from which they started.
    public void TurnBack()
    {
        foreach (var reel in reels)
            reel.TurnBack();
    }

    public void ResetToNoEffect()
    {
        highlightWait?.Cancel();
        foreach (var reel in reels)
            reel.Lower();
        EffectDisplay(false);
        Tweens.Kill(ShadowEffect);
        ShadowEffect.Softness = default;
        lights.Show(ChaseLights.Mood.Still);
    }

    public void EffectDisplay(bool show)
    {
        for (var i = 0; i < reels.Length; i++)
            reels[i].ShadowForCard.Active = show && IsHighlighted(i) && manager.highlightCardNo is "0-1-2" or "0-1" or "1-2" or "0-2";
    }

    protected override void OnLateFrame()
    {
        if (!isTurning || ReelScrollOne.IsTurning || ReelScrollTwo.IsTurning || ReelScrollThree.IsTurning)
            return;
        SetTurning(false);
        manager.WinProcess();
        if (manager.isWon)
            Highlight();
        else
            Shake();
    }

    void SetTurning(bool turning)
    {
        isTurning = inputField.Field.ReadOnly = turning;
        reelRotationComplete = !turning;
        lights.Show(turning ? ChaseLights.Mood.Running : ChaseLights.Mood.Still);
        Whirr.Stop();
        Whirr.Clip = Resources.Load<AudioClip>("Table/reel");
        Whirr.Loop = true;
        if (turning)
            Whirr.Play();
    }

    bool IsHighlighted(int reel) => manager.highlightCardNo switch
    {
        "0-1-2" => true,
        "0-1" => reel != 2,
        "1-2" => reel != 0,
        _ => reel != 1,
    };

    void Highlight()
    {
        Tweens.To(ShadowEffect, () => ShadowEffect.Softness, soft => ShadowEffect.Softness = soft, softness, 0.5);
        for (var i = 0; i < reels.Length; i++)
            if (IsHighlighted(i))
                reels[i].Raise(EffectSeconds);
        lights.Show(ChaseLights.Mood.Cheering);
        highlightWait = After(LightAfter, () =>
        {
            EffectDisplay(true);
            manager.ButtonEnableOrDisable();
        });
    }

    void Shake()
    {
        foreach (var reel in reels)
            reel.Shake(EffectSeconds);
        manager.ButtonEnableOrDisable();
    }
}

/// Marks a button that stops the reels. This slot doesn't have one.
public sealed class SpinGameModule : Component
{
    public bool isStopButton;
}
