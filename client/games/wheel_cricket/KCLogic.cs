using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelCricket;

/// The cricket wheel with rounds that the player starts. While the last bets wait to be repeated, its refusals show the last win.
public sealed class KCLogic : KCGameManager
{
    static readonly WheelTexts usual = new() { Disconnected = null };

    string m_winAmt = "0";

    public override string loadLevelLabel => "KivoCricket";

    public override int[] chipsAmount { get; } = [2, 5, 10, 50, 75, 100, 200, 500];

    public override WheelTexts Texts
    {
        get
        {
            var hasWon = m_winAmt != "0";
            var won = "You Won " + m_winAmt;
            var hint = hasWon ? won : "Please Click On Rebet Button!";
            return usual with
            {
                RepeatAtPlacing = hint,
                RepeatAtClear = hint,
                RepeatOffer = hint,
                RepeatAtDouble = won,
                LastWin = hasWon ? won : null,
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
        m_winAmt = NumberText.Of(result.Win);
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
