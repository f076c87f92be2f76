using Salon.Engine;

namespace Salon.Client.GameKit;

/// Shows two pictures of its owner's atlas by turns. A button blinks only where the atlas has them.
sealed class ButtonBlink(Component owner, Action<Sprite?> show, string first, string second)
{
    const double Seconds = 0.4;

    Routine? blinking;

    public bool IsOn
    {
        get => blinking is not null;
        set
        {
            if (value == IsOn)
                return;
            owner.StopRoutine(blinking);
            blinking = value ? owner.StartRoutine(Blink()) : null;
        }
    }

    IEnumerator<Wait> Blink()
    {
        var atlas = owner.Node.Get<SpriteAtlas>()!;
        for (var isFirst = true; ; isFirst = !isFirst)
        {
            show(atlas.GetSpriteOfName(isFirst ? first : second));
            yield return Wait.Seconds(Seconds);
        }
    }
}
