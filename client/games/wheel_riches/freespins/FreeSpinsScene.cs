/*
 * Builds the free-spin wheel and wires three components together: the panel with the button, the
 * turning wheel and the pointer's detector. The disc and its segments hang under one turning node,
 * while the frame, glass, hub and pointer stay still around it. Pressing the button calls the
 * panel's Spin, which starts the wheel. The wheel needs its cursor set before that, as it reports
 * the chosen segment there when it stops.
 */
using Salon.Client.Art;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelRiches;
using SkiaSharp;
using static Salon.Client.WheelRiches.FreeSpinsPainter;

namespace Salon.Client.WheelRiches;

/// The free-spin wheel in front of a peacock's tail that opens.
static class FreeSpinsScene
{
    const int Bulbs = 36;
    const float OpeningSeconds = 0.6f;

    public static WheelOfRichesFreeSpinsLogic Add(Node layer, WheelOfRichesLogic table)
    {
        var stage = FeatureStage.Add(layer, "FreeSpinsLogic", table.lastWin!, Centre, Palette.Hex(0x39D0D8));
        var middle = stage.Middle;
        var panel = stage.Node.Add<WheelOfRichesFreeSpinsLogic>(panel => panel.gameLogic = table);
        panel.audioSrc = stage.AddSound("Table/turning");
        var tail = middle.AddPoint("Foot", new(0, TailFoot)).AddDrawing("Tail", Painted.Get("peacock tail", PaintTail)).Node;
        stage.Entrance = seconds =>
        {
            // OutBack runs past its end value before settling, so the tail opens a little too wide
            // and falls back to full size.
            var opened = Ease.OutBack.At(Math.Min(1, seconds / OpeningSeconds), overshoot: 1.1f);
            tail.LocalScale = new(0.1f + 0.9f * opened, 0.8f + 0.2f * opened, 1);
        };
        var frame = middle.AddDrawing("Frame",
            Painted.Get("free spins frame", density => RichesWheel.PaintFrame(Radius, Bulbs, 0, density)));
        // Radius and count must be the same as in the frame's painting, so that the running bulbs
        // cover the painted ones. The condition is a function because activeFreeSpins changes
        // after the scene is built.
        RunningBulbs.Add(frame, Radius, Bulbs, () => !panel.activeFreeSpins);
        panel.freeSpins = AddWheel(middle, panel);
        middle.AddDrawing("Glass", Painted.Get("free spins glass", density => WheelGlass.Paint(density, Rim)));
        middle.AddDrawing("Hub", Painted.Get("free spins hub", density => WheelGlass.PaintHub(Hub + 2, density)));
        panel.btnFreeSpin = stage.AddSpinButton("btnFreeSpin", "FREE SPINS", default, panel.Spin);
        var pointer = middle.AddPoint("Tip", new(0, -PointerTip))
            .AddDrawing("Pointer", Painted.Get("free spins pointer", density => WheelGlass.PaintPointer(46, density)));
        panel.freeSpins.cursor = pointer.Node.Add<WheelofRichesFSCursorDetection>(cursor => cursor.freeSpins = panel.freeSpins);
        middle.AddPoint("TitlePlace", new(0, 211)).AddDrawing("Title", Painted.Get("free spins title", PaintTitle));
        return panel;
    }

    static WheelOfRichesFreeSpins AddWheel(Node middle, WheelOfRichesFreeSpinsLogic panel)
    {
        var turning = middle.AddPoint("FreeSpinsWheel");
        turning.AddDrawing("Disc",
            Drawings.Get("free spins disc", Shapes.Around(0, 0, Rim + 6), canvas => RichesWheel.DrawDisc(canvas, Ring)));
        // Holds the segments and nothing else: the wheel works out where to stop from a segment's
        // index and the number of children here, so any other child would shift the result.
        var segments = turning.AddPoint("NumberPositions");
        foreach (var (index, count) in RichesBoard.FreeSpinCounts.Index())
        {
            // The painting is keyed by index but the node is named after its count, so several
            // segments may share a name. The wheel groups them by it and picks one at random.
            var flame = segments.AddDrawing($"{count}", Painted.Get($"free spins flame {index}", density => PaintFlame(index, density)));
            // Segment 2 lies two sweeps clockwise from the top. The wheel subtracts the same angle
            // from its turn, which brings that segment up to the pointer.
            flame.Node.TurnClockwise(index * Ring.Sweep);
            flame.Enabled = false;
        }
        // The segments are added before this component, whose OnCreate groups them by name.
        return turning.Add<WheelOfRichesFreeSpins>(wheel => (wheel.NumberPositions, wheel.freespinsLogic) = (segments, panel));
    }
}
