/*
 * Builds the plain and the timed table from one common layout. Lay creates the scene, wheel,
 * badge, spots, windows and buttons, and returns the scene. BuildPlain and BuildTimed then add
 * what is special to their table, above all the button looks, whose flags the table sets later.
 * The helpers below draw the shades, the result badge and the glows.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

static class OrvantaScene
{
    static readonly FanLook look = new();

    public static void BuildPlain()
    {
        var scene = Lay<SingleChanceLogic>(freeSeconds: 3);
        var table = scene.Table;
        // Lay assigns a new Greyscripts list, so the spin button can be added to it only after Lay
        // has returned.
        table.Greyscripts.Add(Grey(table.spinButton!));
        table.SpinTweenScripts = table.spinButton!.Add<SpinButtonTween>();
        table.BlockerForNoMiddleBet = scene.AddBlocker("BlockerForNoMiddleBet");
        (table.EffectForDouble, table.EffectForRebet) = AddLooks(table);
    }

    public static void BuildTimed()
    {
        var table = Lay<SingleChanceTimerLogic>(freeSeconds: 2).Table;
        (table.EffectForDouble1, table.EffectForRebet1) = AddLooks(table);
    }

    static WheelScene<TTable> Lay<TTable>(float freeSeconds) where TTable : SingleChanceGameManager, new()
    {
        var scene = new WheelScene<TTable>(look);
        var (frame, table) = (scene.Frame, scene.Table);
        var spin = scene.AddWheel<SingleChanceSpin, SingleChanceCursorDetection, SingleChanceResults>(freeSeconds);
        AddBadge(spin, scene.Stand, scene.AddSeal());
        scene.AddSpots<SingleChanceBetRegion>();
        // The shades are tied to the table's bet regions, so the spots have to be added first.
        AddShades(scene.OnBoard, table.betRegions);
        scene.AddStrip(10);
        scene.AddAppLink<AndroidAppLink>();
        scene.AddWinScreens<SingleChanceWinScreen>("NUMBER");
        scene.AddWindows("NUMBER", NumberRules.Text(table.Board, WheelRulesText.Rounds(table, "Repeat")), NumberRules.Lines(table.Board));
        table.FullBlocker = scene.AddBlocker("FullBlocker");
        table.Greyscripts = [Grey(scene.OddButton.Node), Grey(scene.EvenButton.Node)];
        frame.AddBetButtons(table, "Repeat", blinks: false);
        frame.Keys.ListNumbers();
        frame.AddCornerButtons(table);
        frame.AddLeaveButton(table.LevelSelect);
        scene.AddSpinOrClock();
        scene.AddWaitingBlocker();

        // The greeting needs no caption, and uses its space.
        table.playerIDLabel.Node.Parent!.Child("PlayerCaption")!.Active = false;
        table.playerIDLabel.Rect.At(876, 10, 162, 20);
        return scene;
    }

    static void AddShades(Node board, WheelSpot[] feathers)
    {
        // The pivot is the centre of the fan, so turning a shade around it moves the shade onto
        // its feather.
        var pivot = board.AddPoint("FanShade", new(FanBoard.X, FanBoard.Y));
        // One upright drawing serves all the feathers, because they differ only in their angle.
        var shade = Drawings.Get("feather shade", new SKRect(-46, -FanBoard.Outer - 2, 46, -FanBoard.Inner), canvas =>
        {
            using var feather = FanBoard.Feather();
            canvas.Fill(feather, look.Shade!.Value);
        });
        // The bet region at index n must be the one of number n, or a shade would cover the wrong
        // feather.
        for (var number = 0; number < look.Fields; number++)
            FieldShade.Add(pivot, feathers[number], shade).TurnClockwise(FanBoard.Angle(number));
    }

    /// The seal turns over sideways and becomes the number.
    static void AddBadge(SingleChanceSpin spin, WheelStand stand, BonusSeal seal)
    {
        var place = stand.Hub.AddPoint("Badge");
        spin.ResultText = place.AddPoint("ResultText");
        // The switch starts off, so the seal is seen until the table activates ResultText.
        spin.ResultText.Active = false;
        var face = place.AddDrawing("Face", Badge(0));
        place.Add<SoftSwitch>(flip =>
        {
            (flip.Switch, flip.Seen) = (spin.ResultText, face.Node);
            // With linear easing each half of the turn takes 0.12 of the 0.24 seconds.
            flip.SecondsIn = flip.SecondsOut = 0.24;
            flip.EaseIn = Ease.Linear;
            // The badge is drawn when the switch comes on, so NumberToStop must hold the result by
            // then.
            flip.Appeared.Add(() => face.Sprite = Badge(spin.NumberToStop));
            flip.Pose = share =>
            {
                // The seal narrows in the first half and the face widens in the second. At share
                // 0.25 the seal is half as wide and the face has no width, at 0.5 neither has any,
                // and at 0.75 the face is at half width.
                seal.Node.LocalScale = new(Math.Max(0, 1 - 2 * share), 1, 1);
                face.Node.LocalScale = new(Math.Max(0, 2 * share - 1), 1, 1);
            };
        });

        static Sprite Badge(int number) =>
            Drawings.Get($"fan badge {number}", Shapes.Around(0, 0, FanWheel.Hub + 16), canvas => FanWheel.DrawResult(canvas, number));
    }

    static GreyEffect Grey(Node button) => button.Add<GreyEffect>(grey => grey.ButtontoDisable = button.Get<Button>()!);

    static (Node ForDouble, Node ForRebet) AddLooks(SingleChanceGameManager table)
    {
        var forDouble = AddGlow(table.doubleButton!, "EffectForDouble", 0.45f);
        var forRebet = AddGlow(table.rebetButton!, "EffectForRebet", 1);
        // The clear button has no glow. ButtonLook skips an effect that is null, so only its
        // usability changes.
        table.EnableButtons = [WithBets(table.clearButton!, null), WithBets(table.doubleButton!, forDouble)];
        table.RebetScript = table.rebetButton!.Add<RebetSpriteChange>(repeat =>
        {
            repeat.ButtontoDisable = table.rebetButton.Get<Button>()!;
            repeat.Effect = forRebet;
        });
        ButtonFace.Of(table.rebetButton).Shine = ButtonState.Offer;
        return (forDouble, forRebet);

        static EnableButtons WithBets(Node button, Node? effect) =>
            button.Add<EnableButtons>(look => (look.ButtonToDisable, look.Effect) = (button.Get<Button>()!, effect));
    }

    /// Adds a glow behind a button of the rail.
    static Node AddGlow(Node button, string name, float strength)
    {
        // Takes the size of a rail place but starts at 0, 0, so that the same glow fits behind any
        // button of that size.
        var plate = SKRect.Create(TablePlan.RailPlace(0).Size);
        var glow = button.Parent!.AddDrawing("Glow", Drawings.Get("rail glow", plate.Inset(-20), canvas =>
        {
            using var shape = Shapes.Cut(plate, 10);
            canvas.Glow(shape, Inlay.Glow.Faded(0.7f), 5);
        }));
        // The strength is set on the picture and not in the drawing, because both glows share the
        // one stored as "rail glow".
        glow.DrawnAlpha = strength;
        glow.Node.ToBack();
        // The fading node is returned rather than the glow, so that switching the effect fades it.
        return button.Parent!.AddFading(name, glow.Node);
    }
}
