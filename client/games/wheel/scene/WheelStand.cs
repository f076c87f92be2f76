/*
 * Builds a wheel from layers under Panel and animates its lamps and rays. The constructor adds the
 * layers from back to front, so a change in the order of its statements changes what covers what.
 * Disc and lamps are placed on Turning. AddSpin later puts the spin on Turning and the pointer's
 * component on Pointer, and links the two. ResultLights and SlowTurn take their state from the
 * clock in each frame.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Wheel;

/// A flat wheel in layers. The disc and lamps turn; the frame, sheen, lit field, hub and pointer don't.
public sealed class WheelStand
{
    readonly WheelLook look;

    public WheelStand(Node stage, WheelLook look)
    {
        this.look = look;
        var (name, radius) = (look.Name, look.Radius);
        Panel = stage.AddPoint("wheelPanel", look.Center);
        // The rays get a box of 1.24 times the radius, so they can show outside the disc. The
        // radius is in the picture's name because the drawing depends on it.
        var glory =
            Panel.AddDrawing("Glory", Drawings.Get($"glory {radius}", Around(1.24f * radius), canvas => WheelTrim.Glory(canvas, radius)));
        glory.Node.Add<SlowTurn>();
        BonusLights = Panel.AddFading("BonusLightAnimation", glory.Node, 0.4);
        Frame = Panel.AddDrawing("Frame", Painted.Get($"{name} frame", look.PaintFrame));
        Turning = Panel.AddPoint("Wheel");
        Disc = Turning.AddDrawing("Disc", DiscOf(look));
        Panel.AddDrawing("Sheen", Painted.Get($"{name} sheen", look.PaintSheen));
        Lights = AddLamps();
        LitField = Panel.AddDrawing("Lit", Drawings.Get($"{name} lit", Around(radius), look.DrawLit));
        Lit = Panel.AddFading("highlightBG", LitField.Node);
        Hub = Panel.AddPoint("Hub");
        Hub.AddDrawing("Plate", Painted.Get($"{name} hub", look.PaintHub));
        // The node sits on the hinge, so that turning it swings the pointer there. The child moves
        // back by the same distance, which lets PaintPointer draw from the wheel's centre.
        Pointer = Panel.AddPoint("Pointer", new(0, -look.PointerHinge));
        Pointer.AddPoint("Hinge", new(0, look.PointerHinge)).AddDrawing("Look", Painted.Get($"{name} pointer", look.PaintPointer));
    }

    /// Points for the wheel's centre, the turning part, things on top of the hub, and the pointer's hinge.
    public Node Panel { get; }

    public Node Turning { get; }

    public Node Hub { get; }

    public Node Pointer { get; }

    public Picture Frame { get; }

    public Picture Disc { get; }

    public Picture LitField { get; }

    /// Shown and hidden by the table with a result.
    public Node Lit { get; }

    public Node Lights { get; }

    public Node BonusLights { get; }

    /// <summary>
    /// Static, so that the disc can be had without a stand. Only the glass of the lamps belongs to
    /// it; their light comes from AddLamps.
    /// </summary>
    public static Sprite DiscOf(WheelLook look) => Drawings.Get($"{look.Name} disc", Around(look.Radius), canvas =>
    {
        look.DrawDisc(canvas);
        if (look.HasLampGlass)
            WheelTrim.Lamps(canvas, look.Lamps, look.LampRadius, null);
    });

    public TSpin AddSpin<TSpin, TPointer>(float freeSeconds) where TSpin : WheelSpin, new() where TPointer : WheelPointer, new()
    {
        var spin = Turning.Add<TSpin>(spin =>
        {
            spin.m_stopDuration = freeSeconds;
            // The index is a place on the wheel, and the name is the number there. With 13 fields,
            // place 1 lies at 360 / 13, about 27.7 degrees. As children of Turning, the points
            // turn with the disc.
            spin.childObjects =
                [.. Enumerable.Range(0, look.Fields).Select(n =>
                    Turning.AddPoint($"{look.NumberAt(n)}", Curves.Polar(look.Radius, n * 360f / look.Fields)))];
            spin.BasePosition = Panel;
            spin.StopPosition = Pointer;
        });
        Pointer.Add<TPointer>(pointer => (pointer.Wheel, pointer.Pegs) = (spin, look.Lamps));
        return spin;
    }

    Node AddLamps()
    {
        var burning = Turning.AddPoint("Burning");
        var glow = Drawings.Get("lamp glow", Around(22), canvas =>
        {
            canvas.FillCircle(0, 0, 9, ((Ink)Palette.White(0.85f)).Blurred(5));
            canvas.FillCircle(0, 0, 5, SKColors.White);
        });
        var core = Drawings.Get("lamp core", Around(6), canvas =>
            canvas.FillCircle(0, 0, 5, Ink.Round(0, 0, 5, new Gradient((0.3f, SKColors.White), (1, Palette.White(0))))));
        // The half step puts lamps between the multiples of the step: with 12 lamps they are at
        // 15, 45, 75 degrees and so on.
        var lamps = Enumerable.Range(0, look.Lamps)
            .Select(i => burning.AddPoint("Lamp", Curves.Polar(look.LampRadius, (i + 0.5f) * 360 / look.Lamps)))
            .ToList();
        // Only the glows go to ResultLights, so the cores keep their white. The cores are added
        // afterwards to lie on top.
        burning.Add<ResultLights>(lights => lights.Lamps = [.. lamps.Select(lamp => lamp.AddDrawing("Glow", glow))]);
        lamps.ForEach(lamp => lamp.AddDrawing("Core", core));
        return Panel.AddFading("LightAnimation", burning);
    }

    /// <summary>
    /// A square box with at least 2 units to spare beyond the radius: 22 gives 24.
    /// </summary>
    static SKRect Around(float radius) => Shapes.Around(0, 0, MathF.Ceiling(radius) + 2);
}

/// Lamps that change colour while they are lit.
sealed class ResultLights : Component
{
    const double Seconds = 0.4;

    static readonly Color[] colors = [Palette.Live.ToColor(), Palette.Alarm.ToColor(), Palette.Hex(0xFFC94A).ToColor()];

    double since;

    public Picture[] Lamps = [];

    /// <summary>
    /// Each time the lamps light up, the colours start again from the first.
    /// </summary>
    protected override void OnEnable() => since = Time.Now;

    protected override void OnLateFrame()
    {
        // After 0.5 s the quotient is 1.25, which picks colour 1; after 1.3 s it is 3.25, and 3 %
        // 3 returns to colour 0.
        foreach (var lamp in Lamps)
            lamp.DrawnTint = colors[(int)((Time.Now - since) / Seconds) % colors.Length];
    }
}

sealed class SlowTurn : Component
{
    const double DegreesASecond = 6;

    /// <summary>
    /// The angle comes from the time itself, so uneven frames add no error. A turn takes 60 s; at
    /// 75 s the angle is 90 degrees.
    /// </summary>
    protected override void OnLateFrame() => Node.TurnClockwise((float)(Time.Now * DegreesASecond % 360));
}
