/*
 * Places 17 lamps along the plinth and lets an Animator with one state per Mood set their opacity;
 * Show picks the state.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using static Salon.Client.Slot.SlotCabinetPainter;

namespace Salon.Client.Slot;

/// Lights in the plinth's diamonds. They run along while the reels turn, and outwards from the middle after a win.
public sealed class ChaseLights : Component
{
    public enum Mood { Still, Running, Cheering }

    const int EachSide = 8;

    public static ChaseLights Add(Node stage)
    {
        var node = Node.WithRect("Lights", stage);
        node.Rect!.Stretch();
        var lamps = new Picture[2 * EachSide + 1];
        for (var i = 0; i < lamps.Length; i++)
        {
            lamps[i] = node.AddPainted("Lamp", Painted.Get("slot lamp", PaintLamp));
            lamps[i].Rect.At(MiddleX + (i - EachSide) * 48 - 7, PlinthY - 7, 14, 14);
        }
        node.Add<Animator>(animator => animator.First = nameof(Mood.Still))
            .State(nameof(Mood.Still), 0, _ => Array.ForEach(lamps, lamp => lamp.DrawnAlpha = 0))
            .State(nameof(Mood.Running), 0.45, t => Light(t, fromMiddle: false), loops: true)
            .State(nameof(Mood.Cheering), 0.9, t => Light(t, fromMiddle: true), loops: true);
        return node.Add<ChaseLights>();

        void Light(float t, bool fromMiddle)
        {
            for (var i = 0; i < lamps.Length; i++)
            {
                // Every fourth lamp is in step. Adding 8 keeps the sum positive, as the last lamp
                // subtracts 4 and % would keep a minus sign. At t = 0.25, when running, lamp 1 has
                // age 0 and is full, while lamp 0 has age 0.25 and has faded to 0.56.
                var age = (t + 8 - (fromMiddle ? Math.Abs(i - EachSide) : i) / 4f) % 1;
                lamps[i].DrawnAlpha = (1 - age) * (1 - age);
            }
        }
    }

    /// <summary>
    /// The states are named after the enum's members, so a new Mood needs a state in Add.
    /// </summary>
    public void Show(Mood mood) => Node.Get<Animator>()!.Play(mood.ToString());
}
