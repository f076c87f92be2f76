using Salon.Client.Art;
using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.DiceColor;

sealed class DiceColorScene
{
    const int ResultRows = 12;

    static readonly DishPlan dishPlan = new(ColorFanPainter.HubX, ColorFanPainter.HubY, ColorFanPainter.DishRadius, DieEdge: 50);

    /// Example throws for a bet on red, for the rules.
    static readonly (string Bet, int[] Dice)[] samples =
        [("On one die", [4, 2, 6]), ("On two dice", [4, 4, 1]), ("On three dice", [4, 4, 4]), ("On none", [5, 2, 3])];

    readonly TableFrame frame = new(Felts.Onyx, ColorFanPainter.Print);
    readonly DiceColorLogic table = TableFrame.AddLogic<DiceColorLogic>();
    readonly DiceColorDisplay display;

    DiceColorScene()
    {
        display = table.Display = table.Node.Add<DiceColorDisplay>();
        table.clipSound = Resources.Load<AudioClip>("Table/chip");
        table.SpinSounds = Resources.Load<AudioClip>("Table/tumble");
    }

    public static void Build()
    {
        var scene = new DiceColorScene();
        scene.AddNumbers();
        scene.AddFan();
        scene.AddButtons();
        scene.AddResults();
        scene.AddWindows();
    }

    void AddNumbers()
    {
        table.balanceLabel = frame.AddBalance();
        table.totalBetLabel = frame.AddTotalBet();
        table.paidAmt = frame.AddPaid();
        table.playerIDLabel = frame.AddPlayer();
        table.handIDText = frame.AddHand();
        table.handIDText.Rich = false;
    }

    void AddFan()
    {
        var place = ColorFanPainter.Place;
        frame.Stage.AddPainted("Fan", Painted.Get("color fan", ColorFanPainter.Paint))
            .Rect.At(place.Left, place.Top, place.Width, place.Height);
        var (lights, spots) = (frame.Stage.AddLayer("Lights"), frame.Stage.AddLayer("BetRegion"));
        display.youWinSprite = DiceDish.AddGlow(frame.Stage, dishPlan);
        var dish = DiceDish.Add(frame.Stage, dishPlan, Painted.Get("color dish", ColorFanPainter.PaintDish));
        var dice = dish.AddDice<ColorDie>(4, 1, 6);
        (table.Dice11, table.Dice22, table.Dice33) = (dice[0], dice[1], dice[2]);
        foreach (var (blade, spot) in DiceColorRules.Board.Spots.Index())
            AddBlade(blade, spot, spots, lights, dish);

        table.Stacks = new(Node.WithRect("Templates", frame.Stage));
        spots.Add<ChipMotion>(motion => (motion.Air, motion.Home) = (frame.Air, table.balanceLabel.Node)).StackAt = table.Stacks.StackAt;
    }

    void AddBlade(int blade, Spot spot, Node spots, Node lights, DiceDish dish)
    {
        var bounds = ColorFanPainter.BoundsOf(blade);
        var bets = spots.AddSpot(DiceColorRules.Colors[blade], bounds, ColorFanPainter.Seat(blade), ColorFanPainter.Blade(blade))
            .Add<DiceColorAllBets>(bets => (bets.betPos, bets.maxBetLimit) = (spot.Position, spot.Max));
        var light =
            SpotLight.Add(lights, "Light", bounds, Painted.Get($"color lit {blade}", density => ColorFanPainter.PaintLit(blade, density)));
        var face = "face" + spot.Position;
        light.HasWon = () => display.HasWon(face);
        light.IsPointedAt = () => bets.IsPointedAt && !table.bIsDiceRotating && !display.Sign.HasNews;
        light.Passing = () => SpotLight.Chase(dish.Progress, laps: 3, blade, DiceColorRules.Colors.Length);
        var gilt = Painted.Get($"color name {blade}", density => ColorFanPainter.PaintLitName(blade, density));
        var name = SpotLight.Add(lights, "Name", ColorFanPainter.NamePlate(blade), gilt);
        name.HasWon = light.HasWon;
        name.BreathDepth = 0;
    }

    void AddButtons()
    {
        var tray = table.Tray;
        tray.betChips = frame.AddChips(
            (1, tray.AddChip1), (5, tray.AddChip5), (10, tray.AddChip10), (25, tray.AddChip25),
            (100, tray.AddChip100), (500, tray.AddChip500), (1000, tray.AddChip1k), (3000, tray.AddChip3k));
        table.clearButton = frame.AddRailButton(0, "Clear", "Clear", table.ClearAllBet, icon: "close");
        table.doubleButton = frame.AddRailButton(1, "Double", "Double", table.DoubleBet, sign: "×2");
        table.spinButton = frame.AddMainButton("Spin", "Spin", table.StartDiceRotation);
        ButtonFace.Of(table.doubleButton).IsDimmed = ButtonFace.Of(table.spinButton).IsDimmed = () => !table.CoversBets;
        frame.Keys.List(SharedKey.Enter, "Spin");
        frame.Keys.ListClearAndDouble();
        table.RefreshButton = frame.AddTopUp("Refresh", table.RefreshChips);
        foreach (var button in (Button[])[frame.AddHistoryButton(table.ShowHistory), frame.AddRulesButton(table.ShowRules)])
            ButtonFace.Of(button.Node).IsDimmed = () => table.bIsDiceRotating;
        table.LeaveButton = frame.AddLeaveButton(table.LevelSelect);
    }

    void AddResults()
    {
        display.Sign = frame.AddSign();
        display.Sign.Asks = () =>
            table.bIsDiceRotating ? null
            : !table.BetsStand ? TableSign.PlaceBets
            : table.CoversBets ? "PRESS SPIN"
            : "PRESS CLEAR";
        display.diceColorResults = frame.AddStrip(new StripPlan(ResultRows) { Place = SKRect.Create(16, 88, 112, 504) });
    }

    void AddWindows()
    {
        display.History =
            frame.AddHistory(table.HideHistory, RowColumn.No, RowColumn.Hand, RowColumn.Result("DICE", 110), RowColumn.Play, RowColumn.Won);
        AddRules();
        table.alert = frame.AddAlert(ColorFanPainter.HubX, 146);
    }

    void AddRules()
    {
        var text = "Choose a chip, then click a color. Spin throws three dice with a color on each side.\n\n" +
            $"Your bets stay for the next spin, and are charged again when you spin or change them. {RulesText.TakingBack}\n\n" +
            $"You get a winning bet back, too. You can bet up to {DiceColorRules.SpotMax:N0} on a color " +
            $"and {DiceColorRules.TableMax:N0} in total.";
        RowColumn[] columns =
            [new("A BET ON RED", 140) { Ink = Words.ButtonInk }, RowColumn.Result("DICE", 110), new("PAYS", 100, Anchor.MiddleRight)];
        frame.AddRules(table.HideRules, text, columns, [.. samples.Select(Line)]);

        static RowCell[] Line((string Bet, int[] Dice) sample) =>
        [
            sample.Bet, DiceColorDisplay.TabletOf(sample.Dice),
            DiceColorRules.Returns(sample.Dice.Showing(4)) is > 0 and var times ? $"{times - 1} : 1" : "nothing",
        ];
    }
}
