using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.Cards;

/// A card on a table: it flies, turns over and lights up, with its sounds. Positions are as in TablePlaces.
public sealed class CardFlight : Component
{
    public const double TurnSeconds = 0.24;

    const float Lift = 0.1f;

    Picture paper = null!, light = null!;
    FadeGroup fade = null!;
    AudioSource sound = null!;
    Tween? flight, turn;
    float scale;

    public CardPack Pack { get; set; } = null!;

    /// The face that the card shows or is turning to; null while it is face down.
    public PlayingCard? Face { get; private set; }

    public bool IsLit => light.Node.Active;

    /// Adds a card, face down. width: only if it differs from the pack's.
    public static CardFlight Add(Node parent, CardPack pack, Vector2 place, float degrees = 0, float? width = null)
    {
        var node = parent.AddPlace("Card", place);
        node.Degrees = degrees;
        node.Rect!.SizeDelta = new Vector2(pack.Width, pack.Width * CardSprites.HeightPerWidth);
        return node.Add<CardFlight>(card =>
        {
            card.Pack = pack;
            card.scale = width / pack.Width ?? 1;
            node.LocalScale = new Vector3(card.scale);
            card.fade = node.Add<FadeGroup>();
            card.sound = node.Add<AudioSource>();
            card.light = node.AddPainted("Light", CardSprites.Light(pack.Width));
            card.light.Rect.Stretch();
            card.light.Node.Active = false;
            card.paper = node.AddPainted("Paper", pack.SpriteOf(null)!);
            card.paper.Rect.Stretch();
        });
    }

    public void Show(PlayingCard? face)
    {
        turn?.Kill(complete: true);
        Face = face;
        paper.Sprite = Pack.SpriteOf(face);
    }

    /// Deals the card: it leaves the dealer's hand, rises a little and slides to its position.
    public Tween FlyTo(Vector2 place, double seconds, float degrees = 0)
    {
        Play("Table/deal", place.X);
        return Move(place, seconds, degrees, Lift).Eased(Ease.OutCubic);
    }

    /// Slides the card aside to make room, without a sound.
    public Tween SlideTo(Vector2 place, double seconds, float degrees = 0) => Move(place, seconds, degrees, 0).Eased(Ease.InOutSine);

    public Tween TurnUp(PlayingCard face, double seconds = TurnSeconds)
    {
        Play("Table/turn", Node.Place.X);
        return Turn(face, seconds);
    }

    public Tween TurnDown(double seconds = TurnSeconds) => Turn(null, seconds);

    /// Deals the card and turns it over on the way.
    public Tween DealTo(Vector2 place, PlayingCard face, double seconds, float degrees = 0)
    {
        Turn(face, seconds * 0.7);
        return FlyTo(place, seconds, degrees);
    }

    public void LightUp()
    {
        light.Node.Active = true;
        Tweens.To(light, () => 0, alpha => light.DrawnAlpha = alpha, 1, 0.2);
    }

    /// Sweeps the card away. It fades out at the end and is removed.
    public Tween LeaveTo(Vector2 place, double seconds, float degrees = 0)
    {
        light.Node.Active = false;
        Tweens.To(this, () => 1, alpha => fade.Alpha = alpha, 0, seconds).Eased(Ease.InCubic);
        return SlideTo(place, seconds, degrees).Then(Node.Destroy);
    }

    Tween Turn(PlayingCard? face, double seconds)
    {
        turn?.Kill(complete: true);
        Face = face;
        var shown = Pack.SpriteOf(face);
        return turn = Tweens.To(this, () => 0, share =>
        {
            if (share >= 0.5f)
                paper.Sprite = shown;
            paper.Node.LocalScale = new Vector3(MathF.Abs(MathF.Cos(share * MathF.PI)), 1 + 0.08f * MathF.Sin(share * MathF.PI), 1);
        }, 1, seconds).Eased(Ease.Linear);
    }

    Tween Move(Vector2 place, double seconds, float degrees, float lift)
    {
        flight?.Kill();
        var from = Node.Place;
        var turned = Node.Degrees;
        return flight = Tweens.To(this, () => 0, share =>
        {
            Node.Place = Vector2.Lerp(from, place, share);
            Node.Degrees = float.Lerp(turned, degrees, share);
            Node.LocalScale = new Vector3(scale * (1 + lift * 4 * share * (1 - share)));
        }, 1, seconds);
    }

    void Play(string path, float x)
    {
        sound.PanTo(Node.Parent!.Place.X + x);
        if (Resources.Load<AudioClip>(path) is { } clip)
            sound.PlayOnce(clip);
    }
}
