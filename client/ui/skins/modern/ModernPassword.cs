/*
 * Restyles an existing password panel instead of building a new one. Adopt moves it onto the given
 * canvas, darkens everything behind it and frames its box, then walks its labels, text fields and
 * buttons, hidden ones included. The two Restyle overloads first have ClassicLook remove the old
 * look, then apply ModernTheme's.
 */
using Salon.Engine;

namespace Salon.Client.Skins;

/// The classic password panel in the Modern colours.
static class ModernPassword
{
    public static void Adopt(Node panel, NodeRect canvas)
    {
        panel.SetParent(canvas.Node, keepPlace: false);
        panel.Rect!.Stretch();
        ModernTheme.Skin(panel.GetOrAdd<Picture>(), Color.Black.WithAlpha(0.65f), 0);
        if (panel.Child("bg")?.Get<Picture>() is { } box)
            ModernTheme.AddStroke(ModernTheme.Skin(box, ModernTheme.Card, 24).Node, ModernTheme.Gold, 0.4f);
        // Labels inside a control are left to Restyle. Of the others, dark ones turn light by
        // their luminance: black gives 0 and changes, while the theme's gold gives about 0.72 and
        // stays.
        foreach (var label in panel.GetAllInChildren<Label>(hidden: true).Where(label => label.Node.GetInParents<Control>() is null))
        {
            label.Font = ModernTheme.Body;
            if (0.299 * label.Color.R + 0.587 * label.Color.G + 0.114 * label.Color.B < 0.5)
                label.Color = ModernTheme.TextColor;
        }
        panel.GetAllInChildren<TextField>(hidden: true).ForEach(Restyle);
        panel.GetAllInChildren<Button>(hidden: true).ForEach(Restyle);
    }

    static void Restyle(TextField field)
    {
        ClassicLook.RemoveLook(field);
        ModernTheme.Skin(field.Node.GetOrAdd<Picture>(), ModernTheme.Field, 12);
        ModernTheme.AddStroke(field.Node, ModernTheme.Gold, 0.3f);
        field.TextLabel?.Color = ModernTheme.TextColor;
        field.Placeholder?.Color = ModernTheme.Muted;
    }

    static void Restyle(Button button)
    {
        var label = ClassicLook.RemoveLook(button);
        ModernTheme.GoldButton(button, label, null);
        label?.Size = 20;
        if (button.Name != "cancelButton")
            return;
        // Comes after GoldButton, which makes the picture the button's target; Tint recolours that
        // target.
        ModernTheme.Tint(button, ModernTheme.CardRaised);
        label?.Color = ModernTheme.TextColor;
    }
}
