/*
 * Runs the bonus reel from the offer to the payout. SetBonusValue must come before
 * ActivateBonus(true), which builds a strip with that multiplier in its last slot. BonusSpin
 * starts the movement, OnFrame lowers the strip until it reaches its goal, and StopReel shows the
 * result before it calls the table's SetWinAmount. The outcome is thus fixed before the reel
 * moves.
 */
using Salon.Engine;

namespace Salon.Client.WheelRiches;

/// The bonus reel: a strip of symbols runs down through a window and stops on the multiplier that the house has decided.
public sealed class WheelOfRichesBonusLogic : Component
{
    const int Slots = 20, Fillers = 7;
    const double ShowSeconds = 2, SwellSeconds = 0.2;
    const float Swell = 1.12f;

    float previousPos;

    public Node btnBonus = null!, slotMachine = null!, reel = null!, pfSlot = null!;

    /// Each is named after its multiplier.
    public Sprite[] multiplierSprites = [];

    public float offset = 100, spinSpeed = 1000, curSpinSpeed = 500, reboundAmount = 5;
    public WheelOfRichesLogic gameLogic = null!;
    public AudioSource audioSrc = null!;

    /// Whether the button can start the reel.
    bool IsOffered
    {
        get;
        set => btnBonus.Active = field = value;
    }

    public bool spinning { get; private set; }

    public string bonusValue { get; private set; } = "";

    /// <summary>
    /// The height at which the last slot is centred: 100 * (1 - 20) = -1900. OnFrame stops 5 short
    /// of it, at -1895.
    /// </summary>
    float targetPosition => offset * (1 - Slots);

    float Height
    {
        get => reel.LocalPosition.Y;
        set => reel.LocalPosition = reel.LocalPosition with { Y = value };
    }

    public void SetBonusValue(string text) => bonusValue = text;

    /// <summary>
    /// Returns the strip to its starting height in both cases, but builds new symbols just when the
    /// bonus is offered.
    /// </summary>
    public void ActivateBonus(bool enabled)
    {
        IsOffered = slotMachine.Active = enabled;
        Height = previousPos;
        if (enabled)
            GenerateNewReel();
    }

    public void BonusSpin()
    {
        if (!IsOffered)
            return;
        // Withdraws the offer first, so a second press during the spin does nothing.
        IsOffered = false;
        spinning = true;
        audioSrc.Loop = true;
        audioSrc.Play();
    }

    /// <summary>
    /// Remembers the starting height for later rounds. The reel must be assigned before this runs.
    /// </summary>
    protected override void OnCreate() => previousPos = Height;

    protected override void OnFrame()
    {
        if (!spinning)
            return;
        // Moves the speed towards spinSpeed by a share equal to the frame's time, so the reel
        // gathers pace gradually.
        curSpinSpeed = Maths.Lerp(curSpinSpeed, spinSpeed, Time.Delta);
        var goal = targetPosition + reboundAmount;
        var height = Height = Maths.MoveTowards(Height, goal, curSpinSpeed * Time.Delta);
        if (height <= goal)
            StartRoutine(StopReel());
    }

    void GenerateNewReel()
    {
        RemovePreviousReel();
        for (var i = 0; i < Slots - 1; i++)
            AddSlot($"Slot {i}", i, GetRandomSlotIcon());
        // If no sprite bears the name in bonusValue, symbol is null and the slot keeps the
        // template's own picture.
        AddSlot($"Slot {Slots - 1}", Slots - 1, multiplierSprites.FirstOrDefault(sprite => sprite.Name == bonusValue));
        // The window shows three symbols, even at both ends of the strip.
        AddSlot("Below", -1, GetRandomSlotIcon());
        AddSlot("Above", Slots, GetRandomSlotIcon());
    }

    void AddSlot(string name, int place, Sprite? symbol)
    {
        var slot = pfSlot.Copy(reel, name);
        slot.Active = true;
        slot.LocalPosition = new(0, offset * place, 0);
        if (symbol is not null)
            slot.GetInChildren<Picture>()!.Sprite = symbol;
    }

    void RemovePreviousReel()
    {
        // Loops over a copy, because destroying slots can change the list of children.
        foreach (var slot in reel.Children.ToArray())
            slot.Destroy();
    }

    /// <summary>
    /// Next excludes its upper bound, so this picks index 0 to 6.
    /// </summary>
    Sprite GetRandomSlotIcon() => multiplierSprites[Random.Shared.Next(Fillers)];

    IEnumerator<Wait> StopReel()
    {
        spinning = false;
        audioSrc.Stop();
        curSpinSpeed = 0;
        GameKit.SalonButton.Sound("Table/heart", 1);
        reel.Child($"Slot {Slots - 1}")!.ScaleTo(Swell, SwellSeconds).Loop(2);
        yield return Wait.Seconds(ShowSeconds);
        gameLogic.SetWinAmount();
    }
}

/// Marks the strip of the reel.
public sealed class WheeoOfRichesBonus : Component;
