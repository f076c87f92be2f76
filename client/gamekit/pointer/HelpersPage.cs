/*
 * Lays out a page of demonstrations from one table, in which each entry has a name, a line of
 * instructions and a method that fills the field. Print draws the captions on the felt, and Lay
 * creates a node for each entry and hands it to that method. Both take their places from Box, so
 * print and furniture line up. The Add methods put a chip or another control into the field and
 * wire its pointer events to the helper on show.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Gallery;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit.Pointers;

/// Shows every helper in a field of its own.
public sealed class HelpersPage : BenchPage
{
    /// <summary>
    /// Half the width and half the height of a field, so the point (X, Y) is its centre.
    /// </summary>
    const float X = 144, Y = 76;

    /// <summary>
    /// The order decides the place in the grid. Print draws the drop ring in field 4, so
    /// DragAndDrop must stay the fifth entry. The name also becomes the name of the field's node,
    /// by which Lay finds that field again.
    /// </summary>
    static readonly (string Name, string Line, Action<Node> Lay)[] fields =
    [
        ("OnMouseHover", "Point at it", AddIcon),
        ("MouseOver", "Point at it, then click", AddSwelling),
        ("RightClick", "Click with the right button", AddRightClick),
        ("ClickEventHandler", "Click twice, or with the right button", AddClicks),
        ("DragAndDrop", "Drag the chip into the ring", AddDragging),
        ("PingPongEffect", "It pulses and spins", AddPulse),
        ("ChipImageAlphaChange", "Click one, then point at the other", AddHalos),
        ("ChipsAnim", "Point at it, then hold it", AddAnimated),
        ("TweenTransform", "Click, and it crosses over", AddSlide),
        ("SetInputFieldTexture", "Type to see the caret", AddField),
        ("ButtonScript", "Only the diamond takes clicks", AddOutsideBet),
        ("WhoTurnedMeOFF", "Click, and it is gone for a second", AddSwitch),
    ];

    protected override string Title => "POINTER HELPERS";
    protected override string Hint => "Each field shows the helper it is named after.";

    /// <summary>
    /// Four fields to a row: index 5 is in column 1 of row 1, so it starts at 28 + 312 = 340 and
    /// 106 + 168 = 274, and is 288 × 152 units large.
    /// </summary>
    static SKRect Box(int index) => SKRect.Create(28 + 312 * (index % 4), 106 + 168 * (index / 4), 2 * X, 2 * Y);

    protected override void Print(SKCanvas canvas)
    {
        for (var i = 0; i < fields.Length; i++)
            PrintField(canvas, Box(i), fields[i].Name, fields[i].Line);
        // The ring that the chip is dragged into. Its centre must match the collider in
        // AddDragging, 70 units right of the middle of the field.
        canvas.BetRing(Box(4).MidX + 70, Box(4).MidY, 38);
    }

    protected override void Lay(TableFrame frame, Node over)
    {
        for (var i = 0; i < fields.Length; i++)
        {
            var field = Node.WithRect(fields[i].Name, frame.Stage);
            field.Rect!.At(Box(i));
            fields[i].Lay(field);
        }
        // Brings the field to the front, so that the chip isn't hidden by later fields while it is
        // dragged across them.
        frame.Stage.Child(nameof(DragAndDrop))!.ToFront();
    }

    static Node AddChip(Node field, string name, int value, float aside = 0) => Put(field, name, Chip(value, 28), X + aside, Y).Node;

    /// Adds a counter and returns the action that increments it.
    static Action AddCount(Node field, string name, float aside)
    {
        // The returned action keeps the count and the label, so each counter counts for itself:
        // "taken 0" becomes "taken 1" at its first call.
        var (label, count) = (field.AddWords(name, Words.Value, Words.ValueInk, $"{name} 0"), 0);
        label.Rect.At(X + aside - 45, Y - 12, 90, 24);
        return () => label.Text = $"{name} {++count}";
    }

    static void AddIcon(Node field)
    {
        var icon = Put(field, "Icon", SalonButton.Icon("casino", 52), X, Y);
        icon.Color = Words.IconInk;
        var hover = field.Add<OnMouseHover>(hover => hover.icon = icon);
        field.Add<PointerRelay>().OnHover(hover.PointerEnter, hover.PointerExit);
    }

    static void AddSwelling(Node field)
    {
        var over = AddChip(field, "Swelling", 5).Add<MouseOver>();
        over.Node.Add<PointerRelay>().OnHover(over.PointerEnter, over.PointerExit).Released.Wire(over.PointerClick);
    }

    static void AddRightClick(Node field) => AddChip(field, "Right", 10).Add<RightClick>().rightClick.Wire(AddCount(field, "taken", 85));

    static void AddClicks(Node field)
    {
        var clicks = AddChip(field, "Clicks", 25).Add<ClickEventHandler>();
        clicks.doubleClick.Wire(AddCount(field, "double", -85));
        clicks.rightClick.Wire(AddCount(field, "right", 85));
    }

    static void AddDragging(Node field)
    {
        // A dropped chip keeps its local position, so the zone has the same position as the field.
        var zone = Node.WithRect("Zone", field);
        zone.Rect!.Stretch();
        // The radius of 30 and the 8 of the chip's own collider add up to the 38 of the printed
        // ring, so the two touch when the chip's centre crosses the line.
        zone.Add<SphereCollider>(ring => (ring.Center, ring.Radius) = (new(70, 0, 0), 30));
        DragAndDrop.AddTo(AddChip(field, "Dragged", 50, -70));
    }

    static void AddPulse(Node field)
    {
        AddChip(field, "Pulsing", 100).Add<PingPongEffect>(pulse => (pulse.minScale, pulse.rotSpeed) = (0.7f, 40));
        field.Add<HingeForce>();
    }

    static void AddHalos(Node field)
    {
        foreach (var (value, aside) in (ReadOnlySpan<(int, float)>)[(200, -48), (500, 48)])
        {
            var halo =
                Put(field, $"Halo {value}", Painted.Get("helper halo", density => ChipPainter.PaintHalo(30, density)), X + aside, Y);
            var change = AddChip(field, $"Lit {value}", value, aside).Add<ChipImageAlphaChange>(change => change.imgAlpha = halo);
            var relay = change.Node.Add<PointerRelay>();
            // The flag must be raised before it is applied, or the pressed chip would stay dark
            // until the pointer next enters or leaves it. The other chip reads the flag only when
            // it is hovered itself, which shows that the flag is shared.
            relay.Pressed.Wire(change.ChangeAlphaValue);
            relay.Pressed.Wire(change.isClickedButton);
            relay.Hovered.Wire(_ => change.isClickedButton());
        }
    }

    static void AddAnimated(Node field)
    {
        var chip = AddChip(field, "Animated", 1000);
        // ChipsAnim passes names on as they are, so the flag must be called OnHover, and the
        // states must have the names used in the wiring below. Selected grows the chip from 1 to
        // 1.3, and Deselected starts at 1.3 and goes back to 1.
        chip.Add<Animator>()
            .State("Tilt", 0.2, fraction => Tilt(Ease.OutBack.At(fraction)))
            .State("Level", 0.2, fraction => Tilt(1 - fraction))
            .State("Selected", 0.15, fraction => chip.LocalScale = new Vector3(1 + 0.3f * fraction))
            .State("Deselected", 0.15, fraction => chip.LocalScale = new Vector3(1.3f - 0.3f * fraction))
            .Flag("OnHover", "Tilt", "Level");
        var anim = chip.Add<ChipsAnim>();
        var relay = chip.Add<PointerRelay>();
        relay.Hovered.Wire(anim.OnMouseHover);
        relay.Pressed.Wire(() => anim.OnMouseSelected("Selected"));
        relay.Released.Wire(() => anim.OnMouseDeSelected("Deselected"));

        // Also resets the scale, so that a size left by Selected doesn't remain when the chip
        // tilts or levels.
        void Tilt(float fraction) => (chip.LocalRotation, chip.LocalScale) = (Maths.Turn(20 * fraction, Vector3.UnitZ), Vector3.One);
    }

    static void AddSlide(Node field)
    {
        var slide = AddChip(field, "Sliding", 20, -90).Add<TweenTransform>();
        slide.Node.Add<PointerRelay>().Released.Wire(() =>
        {
            // Stops a crossing that is still under way, so that two don't move the chip at once.
            // The target is the far side of the centre: a click at -10 sends it to 90, and one at
            // 0 or beyond sends it to -90.
            slide.StopRoutines();
            slide.PlayTween(slide.Node.LocalPosition, new(slide.Node.LocalPosition.X < 0 ? 90 : -90, 0, 0), 6);
        });
    }

    static void AddField(Node field)
    {
        var text = SalonField.Add(field, "Name", "Your name");
        text.Rect.At(34, Y - 22, 220, 44);
        text.Node.Add<SetInputFieldTexture>();
    }

    static void AddOutsideBet(Node field)
    {
        var shape = Painted.Get("helper diamond", density => Easel.Paint(new SKSize(120, 64), density, canvas =>
        {
            using var diamond = Shapes.Diamond(60, 32, 57, 30);
            canvas.Fill(diamond, Pockets.Print(PocketColor.Red));
            canvas.Stroke(diamond, FeltPrint.Ink, FeltPrint.LineWidth);
        }));
        var bet = Put(field, "Red", shape, X - 30, Y).Node;
        // ButtonScript looks for this node name when it starts and checks only direct children, so
        // the light must be right below it. The light is ODD_RED, which a RED bet covers. It is
        // also the script's source picture, so it is turned off at the start.
        var light = Put(Node.WithRect("1-Straight-Bets_sprite", field), "Light", shape, 0, 0);
        light.Node.Add<HoverImageScript>().numType = HoverImageScript.NumType.ODD_RED;
        bet.Add<Button>().Clicked.Wire(AddCount(field, "clicks", 85));
        bet.Add<ButtonScript>(script => (script.btnType, script.sourceImage) = (ButtonScript.ButtonType.RED, light));
        bet.Add<OnHoverEvent>().numTypes = OnHoverEvent.NumType.RED;
    }

    static void AddSwitch(Node field)
    {
        var watched = AddChip(field, "Watched", 5000).Add<WhoTurnedMeOFF>();
        watched.Node.Add<PointerRelay>().Released.Wire(() =>
        {
            // Turning the node off makes the helper write its log line. The chip can't be clicked
            // while it is gone, so the delayed action brings it back.
            watched.Node.Active = false;
            watched.After(1, () => watched.Node.Active = true);
        });
    }
}
