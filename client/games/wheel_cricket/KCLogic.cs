using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelCricket;

/// The cricket wheel with rounds that the player starts. While the last bets wait to be repeated, its refusals tell the last win.
public sealed class KCLogic : KCGameManager
{
    static readonly WheelTexts usual = new() { Disconnected = null };

    /// Null if the last round didn't win more than its stake.
    string? winText;

    public override string loadLevelLabel => "KivoCricket";

    public override int[] chipsAmount { get; } = [2, 5, 10, 50, 75, 100, 200, 500];

    public override WheelTexts Texts
    {
        get
        {
            var hint = winText ?? "Please Click On Rebet Button!";
            return usual with
            {
                RepeatAtPlacing = hint,
                RepeatAtClear = hint,
                RepeatOffer = hint,
                RepeatAtDouble = hint,
                LastWin = winText,
            };
        }
    }

    public void AddChip75() => TakeChip(75);

    public void AddChip200() => TakeChip(200);

    public override void Rebet()
    {
        if (IsRebetOffered && !isRefreshChips)
            multipliers.Unmark();
        base.Rebet();
    }

    protected override void SetWinAmount(WheelResult result)
    {
        winText = result.Win > prevBetTotal ? "You Won " + NumberText.Of(result.Win) : null;
        base.SetWinAmount(result);
    }

    /// The tune rises with the multiplier, whatever the win.
    protected override void SoundResult(WheelResult result)
    {
        var figure = Array.IndexOf([1, 2, 3, 4, 6], result.Bonus) + 1;
        if (result.Win <= 0)
            Sound("Table/nothing");
        else if (figure > 0)
            Sound($"Table/win_{figure}");
    }
}
