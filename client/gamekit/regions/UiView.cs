using Salon.Engine;

namespace Salon.Client.GameKit;

/// The labels and buttons below a node, by their names. An id is a member of an enumeration that has the element's name.
public class UiView : Component
{
    readonly Dictionary<string, UiElement> elements = [];
    RegionTable? gameLogic;

    public int ElementsCount => elements.Count;

    /// Of two with one name, the later one counts.
    public void RegisterElement(UiElement element) => elements[element.Name] = element;

    public bool Has(Enum id) => elements.ContainsKey(id.ToString());

    public UiElement GetUiElement(Enum id) => elements[id.ToString()];

    public void SetElementActive(Enum id, bool active) => GetUiElement(id).SetActive(active);

    public void SetElementButtonEnabled(Enum id, bool enabled) => GetUiElement(id).SetButtonEnabled(enabled);

    public bool IsElementButtonEnabled(Enum id) => GetUiElement(id).IsButtonEnabled();

    public void SetElementSprite(Enum id, Sprite? sprite) => GetUiElement(id).SetSprite(sprite);

    public void SetElementSpriteColor(Enum id, Color color) => GetUiElement(id).SetSpriteColor(color);

    public void SetElementText(Enum id, string text) => GetUiElement(id).SetText(text);

    public void SetElementTextColor(Enum id, Color color) => GetUiElement(id).SetTextColor(color);

    public void OnClicked(string elementid) => gameLogic?.OnButtonClicked(elementid);

    protected override void OnStart() => gameLogic = RegionTable.OfScene();
}
