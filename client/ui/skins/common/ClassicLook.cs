using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Takes the house's lacquer off the classic controls, so that a skin can dress them. What they do stays.
static class ClassicLook
{
    /// Answers the button's label, now a child of its own.
    public static Label? Undress(Button button)
    {
        var label = button.Node.GetInChildren<Label>(hidden: true);
        if (label is not null)
        {
            label.Node.SetParent(button.Node, keepPlace: false);
            label.Tracking = 0;
        }
        button.Clicked.Remove(HouseButton.Click);
        button.Node.Get<HouseButton>()?.Remove();
        button.Node.Get<FocusRing>()?.Remove();
        button.Node.Child("Face")?.Destroy();
        button.Node.Child("Focus")?.Destroy();
        return label;
    }

    public static void Undress(TextField field)
    {
        field.Node.Get<HouseField>()?.Remove();
        field.TextLabel?.Tracking = 0;
    }

    /// Answers the toggle's caption.
    public static Label? Undress(Toggle toggle)
    {
        toggle.Node.Get<HouseToggle>()?.Remove();
        toggle.Node.Child("Track")?.Destroy();
        return toggle.Node.Child("Label")?.Get<Label>();
    }

    /// Switches off what these children of a node show themselves, and answers what was on.
    public static List<Graphic> Hide(Node parent, params string[] paths)
    {
        var shown = paths.SelectMany(path => parent.Child(path)?.GetAll<Graphic>() ?? []).Where(graphic => graphic.Enabled).ToList();
        shown.ForEach(graphic => graphic.Enabled = false);
        return shown;
    }

    /// The classic sign-in card's own headings, which every skin writes anew.
    public static List<Graphic> HideCardWords(Node card) => Hide(card, "avatar", "Title", "Rule", "usernameCaption", "passwordCaption");
}
