using Salon.Engine;

namespace Salon.Client.GameKit;

/// Chips that the house has added to the balance. They are offered by a blinking button and join the table's balance
/// when the player takes them.
public sealed class TopUpOffer
{
    const double BlinkSeconds = 0.4;

    readonly Component owner;
    readonly Node? button;
    readonly BingoAtlas? sprites;

    public TopUpOffer(Component owner, Node? button, BingoAtlas? sprites)
    {
        this.owner = owner;
        this.button = button;
        this.sprites = sprites;
        button?.Active = false;
    }

    public bool IsWaiting { get; private set; }

    public double Amount { get; private set; }

    /// Amounts that come before the player takes them add up.
    public void Add(double amount)
    {
        Amount += amount;
        if (IsWaiting)
            return;
        IsWaiting = true;
        strtBlinkRefresh();
    }

    /// Ends the offer and answers what it was worth.
    public double Take()
    {
        var amount = Amount;
        Amount = 0;
        IsWaiting = false;
        stopBlinkRefresh();
        return amount;
    }

    void strtBlinkRefresh()
    {
        button?.Active = true;
        owner.StartRoutine(blinkButton());
    }

    void stopBlinkRefresh()
    {
        owner.StopRoutine(nameof(blinkButton));
        button?.Active = false;
    }

    IEnumerator<Wait> blinkButton()
    {
        var picture = button?.Get<Picture>();
        while (true)
        {
            foreach (var name in (string[])["refresh", "refresh2"])
            {
                if (picture is not null)
                    picture.Sprite = sprites?.GetSpriteOfName(name);
                yield return Wait.Seconds(BlinkSeconds);
            }
        }
    }
}
