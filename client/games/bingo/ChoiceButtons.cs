using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Bingo;

/// What a player can do with a win. They blink while they are offered.
public sealed class ChoiceButtons
{
    /// Their plates shine in gold as the first, and rest as the others.
    static readonly Sprite pink = Named("Btn_Pink"), yellow = Named("Btn_Yellow"), green = Named("Btn_Green");

    public readonly Node smallButton, bigButton, takeButton, jackpotButton;

    public ChoiceButtons(Node small, Node big, Node take, Node jackpot)
    {
        smallButton = Blinking(small, yellow, 0.5);
        bigButton = Blinking(big, yellow, 0.5);
        takeButton = Blinking(take, yellow, 0.5);
        jackpotButton = Blinking(jackpot, green, 0.4);
    }

    public void setWinButtons(bool flag) => smallButton.Active = bigButton.Active = takeButton.Active = flag;

    public void setJackpotButton(bool flag) => jackpotButton.Active = flag;

    public void Withdraw()
    {
        setWinButtons(false);
        setJackpotButton(false);
    }

    static Node Blinking(Node button, Sprite resting, double seconds)
    {
        var (picture, rail) = (button.Get<Picture>()!, button.GetInParents<RailButton>()!);
        rail.Face.Shine = Art.ButtonState.Offer;
        rail.ShinesAs = pink;
        button.Add<Animator>(animator => animator.First = "Blink")
            .State("Blink", 2 * seconds, t => picture.Sprite = t < 0.5f ? pink : resting, loops: true);
        return button;
    }

    static Sprite Named(string name) => new(Texture.White, name: name);
}
