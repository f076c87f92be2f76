/*
 * Builds the flat wheel for the timed table and connects it to the table's logic, the results and
 * the ball carrier. Add lays the panel, the two places and the body, and AddParts then fills the
 * body and the fields of RotateCoroutine. Parts added later lie above earlier ones, so the order
 * of the calls is the order of the layers. What hangs on the ring turns with it, and the rest of
 * the body stays still. When the wheel reports its number, the medal takes that number's colour.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;

namespace Salon.Client.RouletteNeighbours;

/// The flat wheel, from the bottom up: bowl, turning ring, glass, veil, lit number, ball and medal.
static class FlatWheelStage
{
    /// <summary>
    /// Left of the panel's edge. The wheel starts here, at the same point as endPos.
    /// </summary>
    const float WaitingX = -260;

    static WheelPlan Wheel => WheelPlan.European;

    public static void Add(RouletteScene<NERGameLogicTimer> scene)
    {
        var table = scene.Table;
        table.NewWheelPanel = Node.WithRect("NewWheelPanel", scene.Frame.Stage);
        table.NewWheelPanel.Rect!.Stretch();
        table.startPos = AddPlace(table.NewWheelPanel, "StartPos", FlatRoulettePainter.Centre.X);
        table.endPos = AddPlace(table.NewWheelPanel, "EndPos", WaitingX);
        var body = table.WheelObj = AddPlace(table.NewWheelPanel, "FlatWheel", WaitingX);
        table.newWheelBallManager = body.Add<RotateCoroutine>(wheel =>
        {
            wheel.gameLogicTimer = table;
            wheel.result = scene.Results;
            AddParts(wheel, body);
        });
        ((NERBallSpeedManagerTimer)scene.Wheel.Rig.Carrier).newBallManager = table.newWheelBallManager;
        // RotateCoroutine plays the rolling and the frets through the table's own audio source, so
        // the other ball must stay silent.
        scene.Wheel.Rig.Flight.Node.Get<BallSounds>()!.Enabled = false;
        // A close-up of the covered wheel would give the number away.
        table.Node.Get<RouletteCamera>()!.screen = null;
        scene.Wheel.CloseScreen.Active = false;
    }

    public static void AddParts(RotateCoroutine wheel, Node body)
    {
        AddRing(wheel, body);
        AddBall(wheel, body);
        AddMedal(wheel, body);
    }

    /// <summary>
    /// Cone, veil and numbers are children of the ring and turn with it. Bowl and glass belong to
    /// the body. The veil comes before the numbers, or it would cover the lit one.
    /// </summary>
    static void AddRing(RotateCoroutine wheel, Node body)
    {
        AddRound(body, "Bowl", FlatRoulettePainter.PaintBowl);
        wheel.innerWheel = AddRound(body, "Ring", FlatRoulettePainter.Ring.Paint).Node;
        AddRound(wheel.innerWheel, "Cone", FlatRoulettePainter.PaintCone);
        wheel.innerWheelOverlay = AddRound(wheel.innerWheel, "Veil", FlatRoulettePainter.PaintVeil).Node;
        for (var number = 0; number < Wheel.Pockets.Count; number++)
            AddNumber(wheel, number);
        AddRound(body, "Glass", density =>
            WheelGlass.Paint(density, FlatRoulettePainter.Rim, FlatRoulettePainter.Sill, FlatRoulettePainter.Cone));
    }

    /// <summary>
    /// Must be called from 0 upwards, because RotateCoroutine finds both nodes by using the number
    /// as the index. The angle comes from the place in the wheel's order instead: 32 is next to 0,
    /// so its index is 1 and it is turned by -360/37, about -9.7 degrees.
    /// </summary>
    static void AddNumber(RotateCoroutine wheel, int number)
    {
        var index = Wheel.IndexOf(number);
        var turn = Maths.Turn(-index * Wheel.DegreesPerPocket, Vector3.UnitZ);
        // The sign flips because y grows downwards on the canvas and upwards for nodes.
        // RotateCoroutine.Ahead reads the number's angle from this position.
        var middle = Vector3.Transform(new(0, -FlatRoulettePainter.LitField.MidY, 0), turn);
        wheel.allNumbers.Add(new Node($"{number}", wheel.innerWheel) { LocalPosition = middle });

        var lit = AddRound(wheel.innerWheel, $"{number}h", density => FlatRoulettePainter.PaintLit(index, density)).Node;
        lit.Rect!.AnchoredPosition = new(middle.X, middle.Y);
        lit.LocalRotation = turn;
        lit.Active = false;
        wheel.allNumbersHighLight.Add(lit);
    }

    /// <summary>
    /// The ball hangs off a circle around the wheel's centre, so turning the circle carries it
    /// round and scaling the circle moves it in or out. At the circle's starting scale of 1.3 the
    /// ball is 1.3 times as far out and, with its own 1.1, drawn at 1.43 times its size.
    /// </summary>
    static void AddBall(RotateCoroutine wheel, Node body)
    {
        wheel.ballCircle = Node.WithRect("BallCircle", body);
        var ball = AddRound(wheel.ballCircle, "ActualBall", FlatRoulettePainter.PaintBall);
        ball.Rect.AnchoredPosition = new(0, FlatRoulettePainter.BallRing);
        ball.Node.LocalScale = new(1.1f, 1.1f, 1);
    }

    /// <summary>
    /// RotateCoroutine shows and hides the medal as the parent of HighLightBorder, so the border
    /// must stay its direct child.
    /// </summary>
    static void AddMedal(RotateCoroutine wheel, Node body)
    {
        var medal = Node.WithRect("Medal", body);
        wheel.HighLightBorder = AddRound(medal, "HighLightBorder", FlatRoulettePainter.PaintWreath).Node;
        var face = AddRound(medal, "Face", density => FlatRoulettePainter.PaintMedal(PocketColor.Green, density));
        wheel.HighLightText = medal.AddWords("HighLightText", new TextStyle(TextStyle.DisplayBlack, 76), Color.White);
        wheel.HighLightText.Rect.SizeDelta = new(140, 120);
        wheel.HighLightText.Wraps = false;
        // The wheel invokes Stopped before it shows the medal, so the new colour and the small
        // scale are set by the time it appears.
        wheel.Stopped.Add(number =>
        {
            var color = Wheel.ColorOf(number);
            face.Sprite = Painted.Get($"flat roulette medal {color}", density => FlatRoulettePainter.PaintMedal(color, density));
            medal.LocalScale = new(0.2f, 0.2f, 1);
            medal.ScaleTo(1, 0.3).Eased(Ease.OutBack);
        });
    }

    static Node AddPlace(Node panel, string name, float x)
    {
        var place = Node.WithRect(name, panel);
        place.Rect!.At(x, FlatRoulettePainter.Centre.Y, 0, 0);
        return place;
    }

    /// <summary>
    /// The name serves the node and, with a prefix, the sprite, so each picture needs a name of its
    /// own.
    /// </summary>
    static Picture AddRound(Node parent, string name, Func<float, Painting> paint)
    {
        var sprite = Painted.Get("flat roulette " + name, paint);
        var picture = parent.AddPainted(name, sprite);
        picture.Rect.FitTo(sprite);
        return picture;
    }
}
