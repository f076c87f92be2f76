/*
 * Puts a small plate with an amount under a number of the track. Add creates it hidden, Show fills
 * and reveals it with a short pop, and Hide removes it from view; TrackCell watches whether the
 * node is active.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.RouletteNeighbours;

/// Shows a number's stake on the racetrack. Hidden if there is none.
public sealed class TrackPlaque : Component
{
    Picture plate = null!;

    public Label Amount { get; private set; } = null!;

    internal static TrackPlaque Add(Node cell)
    {
        var plate = cell.AddPainted("Plaque", PlateOf(ChipSet.Roulette.Values[0]));
        plate.Rect.SizeDelta = new(PlaquePainter.Size.Width, PlaquePainter.Size.Height);
        plate.Rect.AnchoredPosition = new(0, -8);
        plate.Node.Active = false;
        return plate.Node.Add<TrackPlaque>(plaque =>
        {
            plaque.plate = plate;
            plaque.Amount = plate.Node.AddWords("Amount", PlaquePainter.StyleOf(""), Color.White);
            plaque.Amount.Wraps = false;
            plaque.Amount.Rect.Stretch();
        });
    }

    /// <summary>
    /// The amount must split into at least one chip, because the first one decides the plate and
    /// the ink.
    /// </summary>
    public void Show(double amount)
    {
        var largest = (int)ChipSet.Roulette.Split(amount)[0];
        plate.Sprite = PlateOf(largest);
        // Amounts below 10,000 are written out. Above that, the cast drops any fraction before
        // shortening.
        Amount.Text = amount < 10_000 ? NumberText.Of(amount) : ChipLook.Short((int)amount);
        // The style depends on the text, so the text has to be set first.
        var style = PlaquePainter.StyleOf(Amount.Text);
        Amount.Font = Resources.Load<Font>(style.Font);
        Amount.Tracking = style.Tracking;
        Amount.Color = ChipLook.Of(largest).Ink.ToColor();
        Node.Active = true;
        Node.LocalScale = new(1.3f, 1.3f, 1);
        // Ends a pop that is still running, so that two tweens don't fight over the scale.
        Tweens.Kill(Node);
        Node.ScaleTo(1, 0.12);
    }

    public void Hide() => Node.Active = false;

    static Sprite PlateOf(int chip) => Painted.Get($"track plaque {chip}", density => PlaquePainter.Paint(ChipLook.Of(chip), density));
}
