/*
 * Builds the Take Win button and runs its pulse of light. Add returns an empty node that serves as
 * a switch: the logic sets it active or inactive, and a SoftSwitch on the clipping window lowers
 * or raises the hung plate to match. A click calls the logic's take action, and chips fly only if
 * that action withdrew the offer. The component itself sits on the button and does nothing but
 * change the shine in each frame.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.RouletteSpecial;

/// Take Win hangs on two chains from the sign, right below the amount to take. It drops from behind the rail and pulses
/// with light. When the player takes the win, it rises while chips fly to the balance.
sealed class TakeWinPlate : Component
{
    /// <summary>
    /// Drop must be enough to hide the plate. Its lower edge is 71 below the rail's edge when it
    /// hangs, so raising it by 92 puts it 21 above the clipped area.
    /// </summary>
    const float RailEdge = 89, Drop = 92, ShineSeconds = 0.8f;

    static readonly SKRect plate = SKRect.Create(556, 104, 168, 56);
    static readonly TextStyle word = new(TextStyle.DisplayBlack, 23, 1.5f);
    static readonly int[] flying = [10, 50, 100, 500, 100, 50, 10];

    ButtonFace face = null!;
    float shone;

    /// Returns the node that the logic shows and hides.
    public static Node Add(TableFrame frame, Action take, Node balance, Func<bool> isDimmed)
    {
        var window = Node.WithRect("TakeWinPlace", frame.Stage);
        window.Rect!.At(plate.Left - 24, RailEdge, plate.Width + 48, Drop + 8);
        window.Add<ClipArea>();
        var hung = Node.WithRect("Hung", window);
        hung.Rect!.Stretch();
        hung.AddPainted("Chains", Painted.Get("take win chains", PaintChains)).Rect.At(24, 0, plate.Width, plate.Top - RailEdge);

        var button = SalonButton.Add(hung, "TakeWin", "Take Win", style: ButtonStyle.Gold);
        button.Rect.At(24, plate.Top - RailEdge, plate.Width, plate.Height);
        var text = button.Node.GetInChildren<Label>(hidden: true)!;
        text.Font = Resources.Load<Font>(word.Font);
        text.Size = word.Size;
        button.Node.Add<TakeWinPlate>(shine =>
        {
            shine.face = button.Node.GetInChildren<ButtonFace>(hidden: true)!;
            shine.face.IsDimmed = isDimmed;
        });

        var isOffered = Node.WithRect("TakeWinOffered", window);
        button.Clicked.Wire(() =>
        {
            // The offer is read before and after take, since the logic may leave it standing. A
            // click while the plate is still rising finds the offer gone and sends no chips.
            var wasOffered = isOffered.Active;
            take();
            if (wasOffered && !isOffered.Active)
                LetChipsFly(frame.Air, button.Node, balance);
        });
        window.Add<SoftSwitch>(motion =>
        {
            motion.Switch = isOffered;
            motion.Seen = hung;
            (motion.SecondsIn, motion.EaseIn) = (0.55, Ease.OutBounce);
            (motion.SecondsOut, motion.EaseOut) = (0.3, Ease.InCubic);
            // A share of 1 is the hanging place and 0 the hidden one; halfway, the plate is 46 too
            // high.
            motion.Pose = share => hung.Rect.AnchoredPosition = new(0, Drop * (1 - share));
        });
        return isOffered;
    }

    protected override void OnFrame()
    {
        shone = (shone + Time.Delta / ShineSeconds) % 1;
        // The cosine runs from 0 to 1 and back within one round, so the light has no jump where
        // shone wraps from 1 to 0.
        face.Shining = 0.5f - 0.5f * MathF.Cos(shone * MathF.Tau);
    }

    static void LetChipsFly(Node air, Node from, Node to)
    {
        // The seven chips start side by side, from 60 left to 60 right of the button, each 0.04
        // seconds after the one before. The last leaves after 0.24 seconds, lands after 0.69 and,
        // like the others, is destroyed on landing.
        foreach (var (index, value) in flying.Index())
        {
            var chip = PlacedChip.AddFace(air);
            chip.Sprite = PlacedChip.Paint(value);
            chip.Node.Position = from.Position;
            chip.Rect.AnchoredPosition += new System.Numerics.Vector2(20 * (index - flying.Length / 2), 0);
            chip.Node.ScaleTo(0.5f, 0.45).Eased(Ease.InCubic).After(0.04 * index);
            chip.Node.MoveTo(to.Position, 0.45).Eased(Ease.InCubic).After(0.04 * index).Then(chip.Node.Destroy);
        }
    }

    static Painting PaintChains(float density) => Easel.Paint(new(plate.Width, plate.Top - RailEdge), new Edges(4), density, canvas =>
    {
        foreach (var x in (ReadOnlySpan<float>)[24, plate.Width - 24])
        {
            // The lines run past the top and bottom of the picture, into its margin of 4, so that
            // no chain ends short of the plate.
            canvas.StrokeLine(x, -4, x, plate.Top - RailEdge + 2, Palette.Gold300, 2);
            canvas.GoldDiamond(x, 7, 5);
        }
    });
}
