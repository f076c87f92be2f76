using Salon.Engine;

namespace Salon.Client.GameKit;

/// A label, button or picture. The nearest view above it finds it by the name of its node. Setting something that it lacks does nothing.
public class UiElement : Component
{
    Button? button;
    Label? label;
    Picture? image;
    UiView? uiView;

    public void OnClick() => uiView?.OnClicked(Name);

    public void SetActive(bool active) => Node.Active = active;

    public void SetText(string text) => label?.Text = text;

    public void SetTextColor(Color color) => label?.Color = color;

    public void SetSprite(Sprite? sprite) => image?.Sprite = sprite;

    public void SetSpriteColor(Color color) => image?.Color = color;

    public void SetButtonEnabled(bool enabled) => button?.Interactable = enabled;

    /// Also true while the button is hidden.
    public bool IsButtonEnabled() => button is { Interactable: true };

    public UiView? GetUiView() => uiView;

    public Button? GetUiButton() => button;

    public Label? GetUiLabel() => label;

    public Sprite? GetUiSprite() => image?.Sprite;

    protected override void OnCreate()
    {
        button = Node.Get<Button>();
        label = Node.Get<Label>();
        image = Node.Get<Picture>();
        button?.Clicked.Add(OnClick);
        RegisterToView();
    }

    void RegisterToView()
    {
        uiView = Node.Parent?.GetInParents<UiView>();
        if (uiView is null)
            Log.Error($"There is no view above {Name}");
        uiView?.RegisterElement(this);
    }
}
