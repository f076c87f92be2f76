using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Digits;

/// The gold frame around the area that a click would bet on. A table has hundreds, so each is built when it is first shown.
/// box: relative to the pad's upper left corner.
public sealed class HoverFrame(Node pad, SKRect box)
{
    const double Seconds = 0.1;

    Animator? animator;
    bool isShown;

    public void Show(bool shown)
    {
        if (shown == isShown)
            return;
        isShown = shown;
        animator ??= Build();
        animator.Play(shown ? "NumberAnim" : "ExitNumber");
    }

    Animator Build()
    {
        var frame = pad.AddPainted("Highlight", Painted.Get("cell hover", Paint));
        frame.Rect.At(box);
        Fade(0);
        return frame.Node.Add<Animator>(states => states
            .State("NumberAnim", Seconds, share => Fade(Math.Max(share, frame.DrawnAlpha)))
            .State("ExitNumber", Seconds, share => Fade(Math.Min(1 - share, frame.DrawnAlpha))));

        void Fade(float alpha)
        {
            frame.DrawnAlpha = alpha;
            frame.Enabled = alpha > 0;
        }
    }

    static Painting Paint(float density) => Easel.PaintSliced(new(32, 32), new Edges(6), new Edges(10), density, canvas =>
    {
        using var shape = Shapes.Cut(SKRect.Create(32, 32).Inset(1), 4);
        canvas.Fill(shape, Palette.LampLight.Faded(0.14f));
        canvas.Stroke(shape, ((Ink)Palette.Gold300.Faded(0.7f)).Blurred(2), 3);
        canvas.Stroke(shape, Palette.Gold50, 1.4f);
    });
}
