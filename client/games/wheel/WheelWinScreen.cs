using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// What a win panel says. Without a label for the bonus it is the plain one, which only has the amount.
public class WheelWinScreen : Component
{
    public const string PlayFlag = "Play";

    public Label? m_winAmountLabel, m_bonusLabel, m_gameWinAmountLabel, m_bonusWinLabel;

    /// What the player sees of it.
    public WinPanel? Panel;

    /// Stands before the amount.
    protected virtual string Heading => "Total Win: ";

    public void SetWinAmount(string winAmt, string bonus, int totBonus)
    {
        Money.TryRead(winAmt, out var won);
        var gameWin = Math.Round(won - totBonus, 2);
        m_winAmountLabel?.Text = Heading + winAmt;
        Panel?.Tell(Heading == "" ? "YOU WON" : "TOTAL WIN", won, m_bonusLabel is null ? "" : bonus, gameWin, totBonus);
        if (m_bonusLabel is null)
            return;
        m_bonusLabel.Text = bonus;
        m_gameWinAmountLabel?.Text = "Game Win: " + NumberText.Of(gameWin);
        m_bonusWinLabel?.Text = $"Bonus Win: {totBonus}";
    }

    public virtual void Play(bool on) => Node.Get<Animator>()?.SetFlag(PlayFlag, on);
}
