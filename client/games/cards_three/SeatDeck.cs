using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.CardsThree;
using static Salon.Client.CardsThree.ThreeCardsPrint;

namespace Salon.Client.CardsThree;

/// A taken seat: the player's name at the foot of a shell, and the positions of the player's cards.
public sealed class SeatDeck : Component
{
    public const string DealersName = "delear", Face = "CT", Back = "--";

    /// The width of the cards at the red shell.
    public const float WidestCard = 82;

    const float PlateWidth = 124, PlateHeight = 34, FanDegrees = 14, FuseLength = 100, SweepSeconds = 0.4f;
    const int LongestName = 11;

    Picture plate = null!, fuse = null!;
    Label label = null!;
    float scale = 1;

    public bool IsDealers => Name == DealersName;

    public float CardWidth => IsDealers ? DealerCardWidth : MathF.Round(72 * scale);

    public string PlayerName { get; private set; } = "";

    /// True from the boot until the player is known to have packed.
    public bool IsInHand { get; set; }

    public List<CardFlight> Cards { get; } = [];

    public static SeatDeck Add(Node stage, string name, Vector2 place)
    {
        var node = stage.AddPlace(name, place);
        node.Tag = "PlayerDeck";
        var deck = node.Add<SeatDeck>();
        deck.plate = node.AddThing("Plate", Plate(false), default);
        deck.label = deck.plate.Node.AddWords("Name", Words.Value, Words.ValueInk);
        deck.label.Rich = deck.label.Wraps = false;
        deck.label.Rect.Stretch();
        deck.fuse = Node.WithRect("TimeLeft", deck.plate.Node).Add<Picture>(fuse => fuse.TakesPointer = false);
        deck.fuse.Rect.At((PlateWidth - FuseLength) / 2, PlateHeight - 7, FuseLength, 3);
        deck.fuse.Color = Figures.Red.ToColor();
        deck.fuse.Enabled = false;
        return deck;
    }

    public void PlaceAt(int shell)
    {
        Node.Place = Seats[shell].Foot;
        scale = Seats[shell].Scale;
    }

    public void ShowName(string name)
    {
        PlayerName = name;
        label.Text = name.Length > LongestName ? name[..(LongestName - 1)] + "…" : name;
    }

    /// Shows whose turn it is: a line under the name burns down with the time left.
    public void ShowTurn(bool isHis)
    {
        plate.ShowPainted(Plate(isHis));
        label.Color = isHis ? Words.GoldInk : Words.ValueInk;
        fuse.Enabled = isHis;
        Tweens.Kill(fuse);
        if (isHis)
            Tweens.To(fuse, () => 1, left => fuse.Node.LocalScale = new(left, 1, 1), 0, ThreeCardRules.TurnSeconds).Eased(Ease.Linear);
    }

    /// Returns the player's cards to the dealer.
    public void Fold()
    {
        IsInHand = false;
        foreach (var card in Cards)
        {
            card.TurnDown();
            card.LeaveTo(DealerDeck, SweepSeconds);
        }
        Cards.Clear();
    }

    /// Returns the position of the seat's first, second or third card.
    public (Vector2 Place, float Degrees) PlaceOf(int index)
    {
        if (IsDealers)
            return (Node.Place + new Vector2((index - 1) * DealerCardStep, 0), 0);
        var degrees = (index - 1) * FanDegrees;
        return (Figures.Polar(Node.Place.X, Node.Place.Y + 40, 40 + 80 * scale, degrees - 90), degrees);
    }

    static Sprite Plate(bool isLit) => Painted.Get($"seat plate {isLit}",
        density => TabletPainter.PaintGilded(new(PlateWidth, PlateHeight), isLit ? Palette.Gold300 : Figures.Night, density));
}
