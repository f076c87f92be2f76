/*
 * Builds a playable casino war table out of CWGameLogic, its spots, decks and chips. Print draws
 * the fixed felt, while Lay creates the live nodes and wires their clicks to the components. These
 * find each other by tags and names: the logic looks for the tags BetRegion and Chips, a deck
 * reads its position from its node's name, and chip faces are matched by sprite name. The logic is
 * added first, because spots and decks look it up as soon as they are created.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.Gallery;
using Salon.Client.GameKit;
using Salon.Client.GameKit.Pointers;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Trials;

public sealed class OlderWarPage : BenchPage
{
    const float Radius = 58, ChipRadius = 26;

    static readonly int[] values = [10, 50, 100, 500, 1000];
    static readonly Vector2 testSpot = new(1160, 190);

    /// <summary>
    /// Each position serves as the spot's BetPos and as its deck's name, so it must be unique and
    /// below CWGameLogic's 16. Position 9 has to exist for a spot to be selected at the start.
    /// </summary>
    static readonly (int Position, string Word, Vector2 Place)[] spots =
    [
        (6, "TIE", new(340, 270)), (7, "BET", new(340, 450)), (8, "TIE", new(640, 300)),
        (9, "BET", new(640, 480)), (10, "TIE", new(940, 270)), (11, "BET", new(940, 450)),
    ];

    protected override string Title => "THE OLDER WAR";
    protected override string Hint => "";

    protected override void Print(SKCanvas canvas)
    {
        canvas.TableName("CASINO WAR", 640, 140);
        canvas.Text("Choose a spot, then click chips. The right button takes the last one back.", 640, 186, Words.Value, FeltPrint.Ink);
        // The test spot is added only for printing; it has no entry in spots and so gets no deck.
        foreach (var (word, place) in spots.Select(spot => (spot.Word, spot.Place)).Append(("TEST", testSpot)))
        {
            canvas.BetRing(place.X, place.Y, Radius);
            canvas.Text(word, place.X, place.Y, Words.Button, FeltPrint.Ink);
        }
    }

    protected override void Lay(TableFrame frame, Node over)
    {
        var logic = TableFrame.AddLogic<CWGameLogic>();
        logic.MultipleChipsOnBetRegion = true;
        logic.SpriteChips = [.. values.Select(Named)];
        logic.pfChipPlaced = frame.Stage.AddThing("Chip", logic.SpriteChips[0], default).Node;
        // The template itself stays hidden; CWDeckRegion switches its copies on.
        logic.pfChipPlaced.Active = false;
        var felt = frame.Stage.AddLayer("BetRegion");
        felt.Tag = "BetRegion";
        foreach (var (position, word, place) in spots)
        {
            AddSpot(felt, position, word, place);
            AddStack(frame.Stage, position, place);
        }
        AddTestSpot(felt, logic);
        // The row's own callback does nothing, since each button gets a CWChip below that reports
        // its value.
        var buttons = frame.AddChips(values, _ => { });
        // The tag goes on the buttons' common parent, where CasinoWarLogic.Init searches for the
        // chips.
        buttons[0].Node.Parent!.Tag = "Chips";
        // Zip pairs by order, so the buttons must come in the order of values.
        foreach (var (button, value) in buttons.Zip(values))
            button.Clicked.Wire(button.Node.Add<CWChip>(chip => chip.ChipValue = value).OnClicked);
        var total = frame.AddTotalBet();
        // The total is polled, as the logic raises no event when it changes.
        logic.Every(0, 0, () => total.Show(logic.totalBetPlaced));

        static Sprite Named(int value)
        {
            var sprite = Painted.Get($"older war chip {value}", density => ChipPainter.PaintPlaced(value, density, ChipRadius));
            // Must read the same as NumberText.Of gives for the value, or the placed chip keeps
            // the template's face, here that of 10.
            sprite.Name = $"{value}";
            return sprite;
        }
    }

    static void AddSpot(Node felt, int position, string word, Vector2 place)
    {
        var button = felt.AddSpotButton($"{word} {position}", Shapes.Around(place.X, place.Y, Radius));
        // Cached by word, so the spots with the same word share one picture. It repeats the word
        // because the lit ground covers the printed one.
        var lit = Painted.Get($"older war light {word}", density => Round.Paint(Radius, density, canvas =>
        {
            using var ring = Shapes.Circle(0, 0, Radius);
            canvas.LitGround(ring);
            canvas.Text(word, 0, 0, Words.Button, SKColors.White);
        }, 20));
        // Starts switched off; SelectBetRegion turns this picture on through
        // CWBetRegion.Highlight.
        button.Node.AddThing("Highlight", lit, new(Radius, Radius)).Enabled = false;
        var spot = button.Node.Add<CWBetRegion>(spot => spot.BetPos = position);
        button.Clicked.Wire(spot.OnClicked);
        button.Node.Add<RightClick>().rightClick.Wire(spot.OnRightClicked);
    }

    static void AddStack(Node stage, int position, Vector2 place)
    {
        // The node is named after the position because CWDeckRegion parses that name when it is
        // created.
        var deck = stage.AddPlace($"{position}", place).Add<CWDeckRegion>();
        deck.chipsPlacement = deck.Node.AddPlace("Chips", new(0, 4));
        var plate = Painted.Get("older war total", density => new Panel(6, 2).Paint(new(72, 26), density));
        // Sits 64 below or above the centre, 6 beyond the ring's radius of 58, and stays hidden
        // until the deck has a total to show.
        deck.panelChipsTotal = deck.Node.AddThing("Total", plate, new(0, Radius + 6)).Node;
        deck.panelChipsTotal.AddWords("Amount", Words.Value, Words.ValueInk).Rect.Stretch();
        deck.panelChipsTotal.Active = false;
    }

    static void AddTestSpot(Node felt, CasinoWarLogic logic)
    {
        var blank = Painted.Get("older war marker", density => ChipPainter.PaintBlank(100, 20, density));
        logic.MarkerTemplate = felt.AddThing("Marker", blank, default).Node;
        logic.MarkerTemplate.AddWords("Amount", Words.Value, ChipLook.Of(100).Ink.ToColor()).Rect.Stretch();
        logic.MarkerTemplate.Active = false;
        // This button gets no CWBetRegion, so Init does not collect it and clicked chips cannot
        // land on it.
        var button = felt.AddSpotButton("Test", Shapes.Around(testSpot.X, testSpot.Y, Radius));
        button.Node.Add<SphereCollider>().Radius = Radius;
        button.Clicked.Wire(button.Node.Add<MakeBets>(spot => spot.betType = MakeBets.BetType.Bet).OnClick);
    }
}
