using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.Gallery;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Trials;

public sealed class CardGamePage : BenchPage
{
    const float CardWidth = 120, HandsY = 370;
    const int Rounds = 5;

    static readonly (string Name, string Seat, float X)[] hands =
        [("Player", "NORTH", 520), ("Player1", "EAST", 770), ("Player2", "BANK", 1020)];
    static readonly Vector2 deck = new(220, HandsY);

    protected override string Title => "HIGH CARD";
    protected override string Hint =>
        "The highest card takes the round; the ace is low, and the bank takes ties. Five rounds make a game.";

    protected override void Print(SKCanvas canvas)
    {
        foreach (var x in hands.Select(hand => hand.X).Append(deck.X))
            canvas.Frame(SKRect.Create(x - 72, HandsY - 96, 144, 192), 10);
    }

    protected override void Lay(TableFrame frame, Node over)
    {
        var table = frame.Air.AddLayer("CardGame");
        table.Add<CardGame>().Deck = AddDeck(table);
        foreach (var (name, seat, x) in hands)
        {
            table.AddPlace("DealPosition_" + name, new(x, HandsY));
            AddScore(table, "Score_" + name, seat, x);
            AddBanner(table, "Text_" + name.ToLowerInvariant(), $"{seat} WINS");
        }
        AddBanner(table, "Text_Tie", "A TIE");
        AddScore(table, "Round_Counter", "ROUND", deck.X).UpperLimit = Rounds;
        var deal = TableFrame.AddRoundButton(table, new(TablePlan.MainButtonX, TablePlan.MainButtonY), "Button_Deal", "Deal", () => { });
        var reset = SalonButton.Add(table, "Button_Reset", "Reset", "replay");
        reset.Rect.At(TablePlan.RailPlace(3));
        frame.AddRailPlace("ResetPlace", TablePlan.RailPlace(3));
        deal.Add<GameButton>().Message = "ClickedButtonDeal";
        reset.Node.Add<GameButton>().Message = "ClickedButtonReset";
        var game = table.Get<CardGame>()!;
        game.Every(0, 0, () => reset.Interactable = game.canReset);
    }

    static CardDeck AddDeck(Node table)
    {
        var back = CardSprites.Back(CardWidth);
        table.AddThing("PlayingCard_Revers", back, deck);
        var pile = table.AddPlace("Deck", deck);
        foreach (var (card, face) in DeckStandard.All)
        {
            var node = pile.AddPlace(card.NodeName, default);
            node.Add<CardDefinition>().Data = card;
            var mesh = node.AddThing("Mesh", back, default).Node;
            mesh.Add<CardMesh>(sides => (sides.Face, sides.Back) = (CardSprites.Of(face, CardWidth), back));
            mesh.Active = false;
        }
        return pile.Add<DeckStandard>();
    }

    static Score AddScore(Node table, string name, string caption, float x)
    {
        var label = table.AddGoldText(name, Words.Title with { Tracking = 2 });
        label.Rect.At(x - 110, 492, 220, 40);
        return label.Node.Add<Score>(score => score.Name = caption);
    }

    static void AddBanner(Node table, string name, string text)
    {
        var plate =
            table.AddThing(name, Painted.Get("sample banner", density => new Panel(16, 8).Paint(new(520, 84), density)), new(770, 180));
        plate.Node.AddGoldText("Words", Words.Title with { Size = 40, Tracking = 6 }, text).Rect.Stretch();
    }
}
