using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Removes the classic look from controls, so that a skin can restyle them. Their behaviour stays.
static class ClassicLook
{
    /// Returns the button's label, now its direct child.
    public static Label? RemoveLook(Button button)
    {
        var label = button.Node.GetInChildren<Label>(hidden: true);
        if (label is not null)
        {
            label.Node.SetParent(button.Node, keepPlace: false);
            label.Tracking = 0;
        }
        button.Clicked.Remove(SalonButton.Click);
        button.Node.Get<SalonButton>()?.Remove();
        button.Node.Get<FocusRing>()?.Remove();
        button.Node.Child("Face")?.Destroy();
        button.Node.Child("Focus")?.Destroy();
        return label;
    }

    public static void RemoveLook(TextField field)
    {
        field.Node.Get<SalonField>()?.Remove();
        field.TextLabel?.Tracking = 0;
    }

    /// Returns the toggle's caption.
    public static Label? RemoveLook(Toggle toggle)
    {
        toggle.Node.Get<SalonToggle>()?.Remove();
        toggle.Node.Child("Track")?.Destroy();
        return toggle.Node.Child("Label")?.Get<Label>();
    }

    /// Disables the graphics of these children of a node, and returns those that were enabled.
    public static List<Graphic> Hide(Node parent, params string[] paths)
    {
        var shown = paths.SelectMany(path => parent.Child(path)?.GetAll<Graphic>() ?? []).Where(graphic => graphic.Enabled).ToList();
        shown.ForEach(graphic => graphic.Enabled = false);
        return shown;
    }

    /// Hides the classic sign-in card's headings, which every skin replaces.
    public static List<Graphic> HideCardWords(Node card) => Hide(card, "avatar", "Title", "Rule", "usernameCaption", "passwordCaption");
}
