using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Digits;

/// The rings, from the outermost inwards. Lit: the enamel of the field on which a ring has stopped.
public sealed record RingsLook(string Name, Func<float, Painting> PaintFrame, EnamelRing[] Rings, Enamel Lit)
{
    public required float PointerTip { get; init; }

    public required float PointerLength { get; init; }

    public required string[] RingNames { get; init; }

    /// The size of the result in the hub.
    public required float FiguresSize { get; init; }

    /// If true, the lit fields pulse while a result is shown.
    public bool Pulses { get; init; }
}

/// A digit wheel: rings that turn below the frame, glass, hub and pointer. Each ring's field lights up when the ring stops.
public sealed class DigitRings : Component
{
    const float LightSeconds = 0.2f, PulseSeconds = 0.3f, PulseDepth = 0.18f;

    RingsLook look = null!;
    DigitTable table = null!;
    Picture[] fields = [];
    bool[] isLit = [];
    int rested;
    DelayedCall? start;

    public DigitSpin[] Spins { get; private set; } = [];

    public DigitHub Hub { get; private set; } = null!;

    /// addSpins: for each ring, adds its class of spin to a node.
    public static DigitRings Add(Node parent, SKPoint place, RingsLook look, DigitTable table, params Func<Node, DigitSpin>[] addSpins) =>
        parent.AddPoint("WheelPanel", place).Add<DigitRings>(rings =>
        {
            rings.look = look;
            rings.table = table;
            rings.Build(addSpins);
        });

    /// Sends the rings to their digits. They may have been turning without any until now.
    public void DestFinalWheelPosition(int[] digits)
    {
        foreach (var (spin, digit) in Spins.Zip(digits))
        {
            spin.NumberToStop = digit;
            spin.AwaitsNumber = false;
        }
    }

    /// Starts the rings, and the multipliers in the hub. If the house hasn't answered yet, they keep turning until it has.
    public void StartRotating()
    {
        rested = 0;
        stopBlinkResultFrame();
        foreach (var spin in Spins)
        {
            spin.AwaitsNumber = table.Turning is null;
            spin.Start();
        }
        Hub.StartBonusUpdating(table.bonusStrings);
    }

    public void StartRotatingAfter(double seconds)
    {
        start?.Cancel();
        start = After(seconds, StartRotating);
    }

    /// Ends a spin at once, or one that is about to start. No ring calls the table.
    public void Halt()
    {
        start?.Cancel();
        Array.ForEach(Spins, spin => spin.Stop());
        Hub.StopUpdatingBonus(null);
    }

    public void stopBlinkResultFrame() => Array.Clear(isLit);

    protected override void OnLateFrame()
    {
        var pulse = look.Pulses && table.Shown is not null ? PulseDepth * (float)Math.Abs(Time.Now / PulseSeconds % 2 - 1) : 0;
        for (var ring = 0; ring < fields.Length; ring++)
        {
            var alpha = Maths.MoveTowards(fields[ring].DrawnAlpha, isLit[ring] ? 1 : 0, Time.Delta / LightSeconds);
            fields[ring].DrawnTint = new Color(1 - pulse / 2, 1 - pulse * 0.7f, 1 - pulse, alpha);
            fields[ring].Enabled = alpha > 0;
        }
    }

    void OnRest(int ring)
    {
        isLit[ring] = table.Turning is not null || table.Shown is not null;
        fields[ring].Sprite = LitField(ring, Spins[ring].NumberToStop);
        table.OnRingRests(ring, rested++);
    }

    void Build(Func<Node, DigitSpin>[] addSpins)
    {
        var hub = look.Rings[^1].Inner;
        AddPart(Node, "Frame", look.PaintFrame);
        var pointer = new SKPoint(0, -look.PointerTip);
        var centre = Node.AddPoint("BasePosition");
        var mark = Node.AddPoint("StopPosition", pointer);
        Spins = [.. addSpins.Select((addSpin, ring) => AddRing(ring, addSpin, centre, mark))];
        AddPart(Node, "Glass", density => WheelGlass.Paint(density, [.. look.Rings.Select(ring => ring.Outer)]));
        var frame = Node.AddPoint("wheelResultHigh");
        fields = [.. look.Rings.Select((_, ring) => frame.AddDrawing("Field", LitField(ring, 0)))];
        Array.ForEach(fields, field => field.DrawnAlpha = 0);
        isLit = new bool[fields.Length];
        AddPart(Node, "Hub", density => WheelGlass.PaintHub(hub, density));
        Hub = DigitHub.Add(Node, hub, look.FiguresSize, table.bonusStrings);
        // The pointer swings around its head.
        var head = Node.AddPoint("Pointer", pointer - new SKPoint(0, look.PointerLength * 0.8f));
        var tip = head.AddPoint("Tip", new(0, look.PointerLength * 0.8f));
        AddPart(tip, "Dart", density => WheelGlass.PaintPointer(look.PointerLength, density));
        head.Add<WheelPointer>(flick =>
        {
            flick.Wheel = Spins[0];
            flick.Pegs = look.Rings[0].Count;
        });
    }

    DigitSpin AddRing(int ring, Func<Node, DigitSpin> addSpin, Node centre, Node mark)
    {
        var enamel = look.Rings[ring];
        var node = Node.AddPoint(look.RingNames[ring]);
        AddPart(node, $"Fields{ring + 1}", enamel.Paint);
        var spin = addSpin(node);
        spin.gameLogic = table;
        spin.BasePosition = centre;
        spin.StopPosition = mark;
        spin.childObjects =
        [
            .. Enumerable.Range(0, enamel.Count).Select(digit =>
                node.AddPoint($"{digit}", Round.Point(enamel.Outer, digit * enamel.Sweep))),
        ];
        spin.Rested = () => OnRest(ring);
        return spin;
    }

    void AddPart(Node parent, string name, Func<float, Painting> paint) =>
        parent.AddDrawing(name, Painted.Get($"{look.Name} {name}", paint));

    Sprite LitField(int ring, int digit) => Drawings.Get(
        $"{look.Name} ring {ring} lit {digit}", look.Rings[ring].TopField.Inset(-18),
        canvas => look.Rings[ring].DrawLit(canvas, digit, look.Lit));
}
