using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Bingo;

/// What the player is offered. A Win can be doubled or taken.
public enum BingoOffer { None, Win, Jackpot }

/// The buttons for a win. They blink while they are offered.
public sealed class ChoiceButtons
{
    public readonly Node smallButton, bigButton, takeButton, jackpotButton;

    public ChoiceButtons(Node small, Node big, Node take, Node jackpot)
    {
        smallButton = Blinking(small, 0.5f);
        bigButton = Blinking(big, 0.5f);
        takeButton = Blinking(take, 0.5f);
        jackpotButton = Blinking(jackpot, 0.4f);
    }

    public void setWinButtons(bool flag) => smallButton.Active = bigButton.Active = takeButton.Active = flag;

    public void setJackpotButton(bool flag) => jackpotButton.Active = flag;

    static Node Blinking(Node button, float seconds)
    {
        ButtonFace.Of(button).Shine = Art.ButtonState.Offer;
        button.Add<BlinkEffect>(blink => (blink.m_autoBlink, blink.m_blinkTime) = (true, seconds));
        return button;
    }
}
