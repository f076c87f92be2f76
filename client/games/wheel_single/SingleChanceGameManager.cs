/*
 * Holds what the plain and the timed table share: chips, texts, and the refresh of the button
 * looks. ShowButtons copies the table's state into the flags of each look and then applies them,
 * so the looks hold no rules of their own. Derived tables supply IsGrey and may extend
 * ShowButtons. The looks and FullBlocker must be set before ShowButtons runs.
 */
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.WheelSingle;

namespace Salon.Client.WheelSingle;

/// Orvanta, plain or timed. Its buttons are always visible, and change their looks.
public abstract class SingleChanceGameManager : OneWheelTable
{
    const string Repeat = "Please click on Repeat button";

    protected static readonly WheelTexts RepeatTexts = new()
    {
        RepeatAtRemoval = Repeat,
        RepeatAtDouble = Repeat,
        RepeatAtClear = Repeat,
        RepeatHint = Repeat,
        TooLittleForOddEven = "Insufficient balance to Bet on multiple Numbers at a Time!",
    };

    public List<GreyEffect> Greyscripts = [];
    public List<EnableButtons> EnableButtons = [];
    public RebetSpriteChange RebetScript = null!;

    /// Covers the board while no chip can be placed.
    public Node FullBlocker = null!;

    public float Tweentime = 0.4f;

    public override Board Board => SingleWheelRules.Board;

    public override int[] chipsAmount { get; } = [5, 10, 50, 100, 500];

    /// Whether keys and held buttons place chips.
    public bool isAbleToBet => IsTimed ? Turning is null : !Auto.IsPausing;

    public override bool TakesSpotKeys => isAbleToBet && !IsWindowOpened;

    /// <summary>
    /// The number of the running round comes first, then the one last shown. Without either the
    /// text is empty.
    /// </summary>
    public string SC_Result => (Turning ?? Shown)?.Number.ToString() ?? "";

    /// Whether the buttons of Greyscripts are disabled.
    protected abstract bool IsGrey { get; }

    /// <summary>
    /// The second argument is the chip's place counted from one: 100 is the fourth entry of
    /// chipsAmount, so AddChip100 passes 4.
    /// </summary>
    public void AddChip5() => AddChip(5, 1);

    public void AddChip10() => AddChip(10, 2);

    public void AddChip50() => AddChip(50, 3);

    public void AddChip100() => AddChip(100, 4);

    public void AddChip500() => AddChip(500, 5);

    protected override void OnStart()
    {
        base.OnStart();
        playerIDLabel.Text = "Welcome, " + networkManager.userID.ToUpperInvariant();
    }

    protected override void Aftertween()
    {
        base.Aftertween();
        // lastBetChip counts from one and the array from zero, so chip 1 is betChips[0].
        betChips[lastBetChip - 1].Node.PunchScale(Tweentime, vibrato: 10, elasticity: 1);
    }

    protected override void ShowButtons()
    {
        foreach (var look in EnableButtons)
        {
            // The flag has to be set before the look is applied, because applying it reads the
            // flag.
            look.isActivebutton = CanArrangeBets;
            look.ActiveBetbutton();
        }
        foreach (var look in Greyscripts)
        {
            look.isActiveSprite = IsGrey;
            look.ChangeInSprite();
        }
        // An offer to repeat isn't enough: the button also stays off while the table accepts no
        // bets.
        RebetScript.isActiveRebet = IsRebetOffered && BetAcceptFlag;
        RebetScript.ChangeInSprite();
        // An open window blocks the board too, so that chips can't be placed behind it.
        FullBlocker.Active = !BetAcceptFlag || IsWindowOpened;
        ShowSeriesButtons();
        ShowWindowKeys();
    }

    protected override void blinkBetRegion(SpotLight? light) => light?.Blink(1, 0);

    protected override void Settle(WheelResult result)
    {
        base.Settle(result);
        // Clears the bonus text after the base class has settled the round, so nothing written
        // there during settling remains.
        txtBonus!.Show("");
    }
}
