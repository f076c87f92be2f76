using Salon.Engine;

namespace Salon.Client.Wheel;

/// What one cell of the results strip holds. The strip itself draws it.
public class HistoryCell : Component
{
    const string NoBonus = "N";

    public Label textResult = null!, textBonusResult = null!;
    public Picture background = null!;

    public virtual void SetResult(string result, string bonusResult, Color bgColor)
    {
        textResult.Text = result;
        background.Color = bgColor;
        textBonusResult.Text = bonusResult;
        textBonusResult.Node.Active = bonusResult != NoBonus;
    }

    public virtual void SetResult(HistoryCell prevResult)
    {
        textResult.Text = prevResult.textResult.Text;
        background.Color = prevResult.background.Color;
        background.Sprite = prevResult.background.Sprite;
        textBonusResult.Text = prevResult.textBonusResult.Text;
        textBonusResult.Node.Active = prevResult.textBonusResult.Node.Active;
    }
}
