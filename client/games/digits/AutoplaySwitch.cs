using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Digits;

/// The switch for automatic rounds, with the buttons that choose their number while it is off. During a series, isOn replaces it.
public sealed class AutoplaySwitch(Toggle toggle, Label isOn, Label count, Button fewer, Button more)
{
    int countShown;

    public Toggle Toggle => toggle;

    public void Show(AutoRounds rounds, bool isHidden)
    {
        toggle.Node.Active = !isHidden;
        isOn.Enabled = !rounds.IsEnding;
        fewer.Interactable = rounds.CanDecrease && !toggle.On;
        more.Interactable = rounds.CanIncrease && !toggle.On;
        if (countShown == rounds.Count)
            return;
        countShown = rounds.Count;
        count.Text = $"{countShown}";
    }
}
