/*
 * Once per frame, after the other updates, compares the control that should be lit with the lit
 * one and, on a change, restores the old outline before saving and recolouring the new one.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Highlights the outline of the control with the keyboard focus.
sealed class ModernFocus : Component
{
    Node? lit;
    (Outline Stroke, Color Colour, Vector2 Distance)? before;

    protected override void OnLateFrame()
    {
        var selected = Selection.Current;
        var wanted = Selection.ByKeys || selected?.Get<TextField>() is { Editing: true } ? selected : null;
        if (wanted == lit)
            return;
        // Must come before the new outline is read: if both controls share a face, the highlight
        // would be saved as its normal look.
        if (before is var (old, colour, distance))
            (old.Color, old.Distance) = (colour, distance);
        (lit, before) = (wanted, null);
        if (lit?.Get<Control>()?.Target?.Node is not { } face)
            return;
        // An added outline starts clear, so restoring it later makes it invisible again.
        var stroke = face.Get<Outline>() ?? face.Add<Outline>(added => added.Color = Color.Clear);
        before = (stroke, stroke.Color, stroke.Distance);
        (stroke.Color, stroke.Distance) = (lit.Get<TextField>() is null ? ModernTheme.TextColor : ModernTheme.Gold, new(2, -2));
    }
}
