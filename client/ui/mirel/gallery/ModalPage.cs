/*
 * Builds a sample modal with a question and two buttons, and opens it only when its body is
 * complete.
 */
using Salon.Engine;

namespace Salon.Client.Mirel;

public sealed class ModalPage : KitPage
{
    public override double[] Moments => [0.1, 1];

    protected override void Build(NodeRect page)
    {
        var modal = MirelModal.Create(page, Size(520, 300), "Leave the salon?");
        var text = MirelWidgets.Label(
            "Question", modal.Body, "Your balance stays with the house.",
            MirelTheme.Body, MirelTheme.TextSecondary, Anchor.UpperCenter);
        MirelWidgets.Stretch(text.Rect, 0);
        var stay = MirelButton.Create(modal.Body, MirelButtonKind.Secondary, "STAY", Size(200, 56));
        // Anchor and pivot are the same corner, so the button lies inside the body without an
        // offset; the other one mirrors this with an x of 1.
        MirelWidgets.Place(stay.Rect, new(0, 0), new(0, 0), default, Size(200, 56));
        var leave = MirelButton.Create(modal.Body, MirelButtonKind.Danger, "LEAVE", Size(200, 56));
        MirelWidgets.Place(leave.Rect, new(1, 0), new(1, 0), default, Size(200, 56));
        modal.Open();
    }
}
