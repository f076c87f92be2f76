using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.CardsThree;

namespace Salon.Client.CardsThree;

/// The five buttons and the sign's text. Moves that the house allows while cards are still flying are shown after they land.
public sealed class TurnControls(TableSign sign, Dictionary<ThreeCardAction, Node> buttons)
{
    int[] allowed = [];
    string words = "";

    public bool IsDealing
    {
        get;
        set
        {
            field = value;
            Offer(allowed, words);
        }
    }

    public void Offer(int[] actions, string saying)
    {
        allowed = actions;
        words = saying;
        sign.Asks = () => IsDealing ? "DEALING" : words;
        foreach (var (action, button) in buttons)
            button.Active = !IsDealing && allowed.Contains((int)action);
    }
}
