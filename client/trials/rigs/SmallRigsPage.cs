using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.Gallery;
using Salon.Client.GameKit;
using Salon.Client.GameKit.Pointers;
using Salon.Engine;
using Salon.Rules.Cards;
using SkiaSharp;

namespace Salon.Client.Trials;

public sealed class SmallRigsPage : BenchPage
{
    const float Y = 350;

    protected override string Title => "SMALL RIGS";
    protected override string Hint => "Each field shows the rig it is named after.";
    protected override SKColor Felt => Felts.Sapphire;

    protected override void Print(SKCanvas canvas)
    {
        PrintField(canvas, SKRect.Create(40, 150, 380, 400), "CalculateBets", "Drag a chip into the ring, and it disappears");
        PrintField(canvas, SKRect.Create(450, 150, 380, 400), "StartTriggering", "A ticket is lifted while the light is on it");
        PrintField(canvas, SKRect.Create(860, 150, 380, 400), "TestCode", "Y on or off  ·  U next suit  ·  I the back again");
        canvas.BetRing(230, 410, 64);
    }

    protected override void Lay(TableFrame frame, Node over)
    {
        AddTicket(frame.Stage);
        AddAnimated(frame.Stage);
        var bin = frame.Stage.AddPlace("Bin", new(230, 410));
        bin.Add<SphereCollider>().Radius = 50;
        bin.Add<CalculateBets>();
        foreach (var (value, x) in (ReadOnlySpan<(int, float)>)[(10, 130), (50, 230), (100, 330)])
        {
            var chip = Put(frame.Stage, $"Chip {value}", Chip(value), x, 260).Node;
            chip.Tag = "Chip";
            DragAndDrop.AddTo(chip);
        }
    }

    static void AddTicket(Node stage)
    {
        var beam = stage.AddThing("Beam", Painted.Get("trial beam", PaintBeam), new(500, Y)).Node;
        beam.Add<BoxCollider>().Size = new(80, 300, 400);
        beam.Add<StartTriggering>();
        beam.Rect!.AnchoredTo(new(780, -Y), 2.5).Eased(Ease.InOutSine).Loop();
        var face = CardSprites.Of(PlayingCard.Parse("DA"));
        var ticket = stage.AddPlace("Holder", new(640, Y - 40)).AddThing("Ticket", face, new(0, 90), degrees: 18).Node;
        ticket.Tag = "Ticket";
        ticket.Add<Body>().Kinematic = true;
        ticket.Add<SphereCollider>().Radius = 30;

        static Painting PaintBeam(float density) => Easel.Paint(new SKSize(80, 300), density, canvas =>
        {
            using var shape = Shapes.Cut(SKRect.Create(1, 1, 78, 298), 10);
            canvas.Fill(shape, Palette.LampLight.Faded(0.22f));
            canvas.Stroke(shape, Palette.Gold300, 1.2f);
        });
    }

    static void AddAnimated(Node stage)
    {
        const float width = 150;
        var shown = stage.AddThing("Animated", CardSprites.Back(width), new(1050, Y)).Node;
        var drawn = shown.AddPainted("Drawn", CardSprites.Back(width));
        drawn.Enabled = false;
        var (animator, code) = (shown.Add<Animator>(), shown.Add<TestCode>());
        code.ren = drawn;
        foreach (var suit in PlayingCard.Deck.GroupBy(card => card.Suit))
        {
            Sprite[] faces = [.. suit.Select(card => CardSprites.Of(card, width))];
            animator.State($"{suit.Key}", 4, share => drawn.Sprite = faces[(int)(share * faces.Length) % faces.Length], loops: true);
            code.animControllerArray.Add($"{suit.Key}");
        }
        animator.First = code.animControllerArray[^1];
    }
}
