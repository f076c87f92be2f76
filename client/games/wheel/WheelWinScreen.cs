using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// What a win panel says. Without a label for the bonus it is the plain one.
public class WheelWinScreen : Component
{
    public const string PlayFlag = "Play";

    public Label? m_winAmountLabel, m_bonusLabel, m_gameWinAmountLabel, m_bonusWinLabel;

    /// What the player sees of it.
    public WinPanel? Panel;

    /// Stands before the amount.
    protected virtual string Heading => "Total Win: ";

    /// The plate tells what the game has brought, and what the bonus.
    bool HasShares => m_gameWinAmountLabel is not null;

    public void SetWinAmount(string winAmt, string bonus, int totBonus)
    {
        Money.TryRead(winAmt, out var won);
        var gameWin = Math.Round(won - totBonus, 2);
        m_winAmountLabel?.Text = Heading + winAmt;
        Panel?.Tell(Heading == "" ? "YOU WON" : "TOTAL WIN", won, m_bonusLabel is null ? "" : bonus);
        m_bonusLabel?.Text = bonus;
        m_gameWinAmountLabel?.Text = "Game Win: " + NumberText.Of(gameWin);
        m_bonusWinLabel?.Text = $"Bonus Win: {totBonus}";
        if (HasShares)
            Panel?.TellOnPlate(NumberText.Of(gameWin), NumberText.Of(totBonus));
    }

    /// For a plate that has no shares to tell.
    public void SetRound(string result, double stake)
    {
        if (!HasShares)
            Panel?.TellOnPlate(result.ToUpperInvariant(), NumberText.Of(stake));
    }

    public virtual void Play(bool on) => Node.Get<Animator>()?.SetFlag(PlayFlag, on);
}
