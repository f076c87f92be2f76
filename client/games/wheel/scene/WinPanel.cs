/*
 * Builds and animates the panel that announces a win. Add creates the node and runs Build, which
 * makes the pictures, the labels and the animator. Tell and TellOnPlate then fill in the content,
 * while the animator's flag runs Rise or Fade. Both of these work on the node Seen, whose Active
 * state is also what IsUp reports. The animator sits on the panel's own node, so hiding Seen does
 * not switch it off.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Wheel;

/// Shows a win as a sun that rises over a plate. Its animator's flag "Play" shows and hides it.
public sealed class WinPanel : Component
{
    public const float RiseSeconds = 0.6f;

    /// <summary>
    /// The amount counts for 0.8 s and the rise takes 0.6 s, so if both start together the number
    /// still runs for 0.2 s on the open panel.
    /// </summary>
    const float FadeSeconds = 0.2f, CountSeconds = 0.8f;

    static readonly TextStyle caption = new(TextStyle.Strong, 14, 3), onPlate = new(TextStyle.Display, 30, 1);

    /// <summary>
    /// seen holds everything and carries the fade. body leaves out the shade, so that the shade
    /// doesn't grow with the plate.
    /// </summary>
    Node seen = null!, body = null!;
    FadeGroup fade = null!;
    Picture rays = null!;
    Label heading = null!, amount = null!;
    Label left = null!, right = null!;

    public Picture Seal { get; private set; } = null!;

    /// <summary>
    /// Stays true during the fade, until its share reaches 1.
    /// </summary>
    public bool IsUp => seen.Active;

    /// left and right are the captions on the plate. shade is how much the board behind it darkens.
    public static WinPanel Add(Node stage, string name, SKPoint place, string left, string right, float shade) =>
        stage.AddPoint(name, place).Add<WinPanel>(panel => panel.Build(left, right, shade));

    /// Without a multiplier the seal is a gem.
    public void Tell(string words, double won, string multiplier)
    {
        seen.Active = true;
        heading.Text = words;
        amount.Node.Get<RollingNumber>()!.CountUp(won);
        Seal.Sprite = BonusSeal.SpriteOf(multiplier, WinPanelPainter.SealRadius);
        // The fiery rays are for real multipliers; an empty one or "1X" gets the plain rays.
        rays.Sprite = Rays(multiplier is not ("" or "1X"));
    }

    public void TellOnPlate(string left, string right)
    {
        this.left.Text = left;
        this.right.Text = right;
    }

    /// share goes from 0 to 1 in RiseSeconds.
    public void Rise(float share)
    {
        // Working in seconds lets each part below have its own start and length. All of them end
        // by 0.55 s, within RiseSeconds; a longer part would be cut off.
        var seconds = share * RiseSeconds;
        seen.Active = true;
        fade.Alpha = Part(0, 0.15f);
        body.Enlarge(0.94f + 0.06f * Ease.OutCubic.At(Part(0, 0.2f)));
        var opened = Ease.OutCubic.At(Part(0.05f, 0.35f));
        rays.Node.LocalScale = new(0.45f + 0.55f * opened, 0.7f + 0.3f * opened, 1);
        // The seal shrinks from 1.6 to its own size. OutBack overshoots, so it gets slightly
        // smaller than that before it settles.
        Seal.Node.Enlarge(1.6f - 0.6f * Ease.OutBack.At(Part(0.25f, 0.3f)));
        Seal.DrawnAlpha = Part(0.25f, 0.1f);

        // Progress of one part, held between 0 and 1. At share 0.5, seconds is 0.3: the seal's
        // alpha is (0.3 - 0.25) / 0.1 = 0.5, while the panel's alpha is already 1.
        float Part(float from, float length) => Math.Clamp((seconds - from) / length, 0, 1);
    }

    public void Fade(float share)
    {
        fade.Alpha = 1 - share;
        seen.Active = share < 1;
    }

    /// <summary>
    /// Runs once, from Add, and sets the fields that start as null. Later additions to body cover
    /// earlier ones: rays, dome, plate, words, seal.
    /// </summary>
    void Build(string leftCaption, string rightCaption, float shade)
    {
        seen = Node.AddPoint("Seen");
        fade = seen.Add<FadeGroup>(fade => fade.TakesPointer = false);
        if (shade > 0)
            AddShade(shade);
        body = seen.AddPoint("Body");
        rays = body.AddDrawing("Rays", Rays(isFiery: false));
        body.AddDrawing("Dome", Drawings.Get("win dome", new SKRect(-160, -160, 160, 12), WinPanelPainter.DrawDome));
        body.AddDrawing("Plate", Drawings.Get("win plate", WinPanelPainter.Plate.Inset(-32), WinPanelPainter.DrawPlate));
        heading = body.AddWords("Heading", caption with { Size = 16 }, Words.ButtonInk);
        heading.Rect.At(-100, -108, 200, 24);
        amount = AddAmount("Amount", new TextStyle(TextStyle.Display, 60, 2), SKRect.Create(-118, -88, 236, 76));
        amount.Node.Add<RollingNumber>(number => number.Seconds = CountSeconds);
        left = AddOnPlate("Left", leftCaption, -166);
        right = AddOnPlate("Right", rightCaption, 166);
        Seal = body.AddPoint("SealPlace", new(0, 41)).AddDrawing("Seal", BonusSeal.SpriteOf("", WinPanelPainter.SealRadius));
        // Hidden until Tell or the first step of Rise.
        seen.Active = false;
        Node.Add<Animator>(animator => animator
            .State("Rise", RiseSeconds, Rise)
            .State("Fade", FadeSeconds, Fade)
            .Flag(WheelWinScreen.PlayFlag, "Rise", "Fade"));
    }

    /// Painted small and stretched, since it is only a blur.
    void AddShade(float shade)
    {
        var cloud = seen.AddDrawing("Shade", Drawings.Get("win shade", new SKRect(-52, -37, 52, 37), canvas =>
            canvas.Fill(new SKRect(-44, -28, 44, 28), ((Ink)SKColors.Black).Blurred(2.5f))));
        // The box of 104 by 74 becomes 832 by 592. The drawing is plain black and shade is applied
        // as its alpha, so one picture serves for each strength.
        cloud.Node.Enlarge(8);
        cloud.Rect.AnchoredPosition = new(0, 55);
        cloud.DrawnAlpha = shade;
    }

    /// <summary>
    /// x is the middle of a column 200 wide: -166 gives -266 to -66. Only the value's label is
    /// returned, since the caption stays as built.
    /// </summary>
    Label AddOnPlate(string name, string words, float x)
    {
        body.AddWords(name + "Caption", caption, Words.CaptionInk, words).Rect.At(x - 100, 15, 200, 20);
        return AddAmount(name, onPlate, SKRect.Create(x - 100, 35, 200, 38));
    }

    Label AddAmount(string name, TextStyle style, SKRect place)
    {
        // Long amounts shrink to fit the box, from the style's size down to 20.
        var label = body.AddGoldText(name, style);
        label.Rect.At(place.Left, place.Top, place.Width, place.Height);
        (label.BestFit, label.BestFitMin, label.BestFitMax) = (true, 20, style.Size);
        return label;
    }

    /// <summary>
    /// The flag is part of the name, which keeps the two versions apart.
    /// </summary>
    static Sprite Rays(bool isFiery) =>
        Drawings.Get($"win rays {isFiery}", new SKRect(-236, -236, 236, 40), canvas => WinPanelPainter.DrawRays(canvas, isFiery));
}
