using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.Gallery;
using Salon.Client.GameKit;
using Salon.Client.GameKit.Pointers;
using Salon.Engine;
using Salon.Rules.Cards;
using SkiaSharp;

namespace Salon.Client.Trials;

public sealed class CardPiecesPage : BenchPage
{
    const float Width = 72, Y = 238;

    protected override string Title => "CARD PIECES";
    protected override string Hint =>
        "Click the single card to turn it, the deck to draw from it. The numbers deal the rows, round by round.";
    protected override SKColor Felt => Felts.Ruby;
    protected override CanvasMode Mode => CanvasMode.Camera;

    protected override void Print(SKCanvas canvas)
    {
        PrintField(canvas, SKRect.Create(40, 108, 260, 236), "CardFlipper", "Click it");
        PrintField(canvas, SKRect.Create(740, 108, 500, 236), "DrawCards", "Click the deck; the drawn card is in the middle");
        PrintField(canvas, SKRect.Create(40, 414, 1200, 188), "", "");
    }

    protected override void Lay(TableFrame frame, Node over)
    {
        AddFlipper(frame.Stage);
        AddDrawing(frame.Stage);
        var dealer = AddRows(frame.Stage);
        Action[] rounds = [dealer.FirstRound, dealer.SecondRound, dealer.ThirdRound, dealer.FourthRound, dealer.FifthRound];
        for (var i = 0; i < rounds.Length; i++)
            frame.AddRailButton(SKRect.Create(560 + 112 * i, 640, 104, 56), $"Round {i + 1}", $"{i + 1}", rounds[i]);
        dealer.After(0.1, dealer.Begin);
    }

    static void AddFlipper(Node stage)
    {
        var back = CardSprites.Back();
        var card = Put(stage, "Flipped", back, 170, Y - 10);
        var faces = stage.Add<Cards>(cards => cards.cardSprites = [.. PlayingCard.Deck.Select(face => CardSprites.Of(face))]);
        var flipper = card.Node.Add<CardFlipper>();
        card.Node.Add<PointerRelay>().Pressed.Wire(() =>
        {
            var name = faces.cardSprites[Random.Shared.Next(faces.cardSprites.Length)].Name;
            flipper.StopRoutines();
            flipper.FlipCard(card.Sprite, card.Sprite == back ? faces.GetSpriteOfName(name)! : back, name);
        });
    }

    static void AddDrawing(Node stage)
    {
        var deck = Put(stage, "Deck", CardSprites.Back(Width), 1170, Y - 10).Node;
        var draw = stage.AddThing("Drawn", CardSprites.Back(Width), new(1170, Y - 10)).Node.Add<DrawCards>();
        (draw.deckPosition, draw.playerArea) = (deck, stage.AddPlace("PlayerArea", new(810, Y - 10)));
        (draw.card1, draw.card2) = (Template("SA"), Template("HQ"));
        deck.Add<PointerRelay>().Pressed.Wire(draw.OnClick);

        Node Template(string code)
        {
            var card = stage.AddThing(code, CardSprites.Of(PlayingCard.Parse(code), Width), default).Node;
            card.Active = false;
            return card;
        }
    }

    static CardDistributionScript AddRows(Node stage)
    {
        const float small = 56;
        var rows = stage.AddPlace("Rows", new(110, 464));
        var dealer = stage.AddThing("Dealer", CardSprites.Back(small), new(1170, 508)).Node.Add<CardDistributionScript>();
        (dealer.upperTransform, dealer.lowerTransform) = (rows.AddPlace("Upper", default), rows.AddPlace("Lower", new(0, 88)));
        dealer.distributionSpeed = 36;
        dealer.Template = stage.AddThing("RowCard", CardSprites.Back(small), default).Node;
        dealer.Template.AddPainted("HIghLightSprite", CardSprites.Light(small)).Rect.Stretch();
        dealer.Template.Add<CardTweenScript>();
        dealer.Template.Active = false;
        return dealer;
    }
}
