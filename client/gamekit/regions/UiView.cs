using Salon.Engine;

namespace Salon.Client.GameKit;

/// The labels and buttons below a node, by name. An id is an enum value with the name of the element.
public class UiView : Component
{
    readonly Dictionary<string, UiElement> elements = [];
    RegionTable? gameLogic;

    public int ElementsCount => elements.Count;

    /// If two elements have the same name, the later one is used.
    public void RegisterElement(UiElement element) => elements[element.Name] = element;

    public bool Has<TId>(TId id) where TId : struct, Enum => elements.ContainsKey(NameOf(id));

    public UiElement GetUiElement<TId>(TId id) where TId : struct, Enum => elements[NameOf(id)];

    public void SetElementActive<TId>(TId id, bool active) where TId : struct, Enum => GetUiElement(id).SetActive(active);

    public void SetElementButtonEnabled<TId>(TId id, bool enabled) where TId : struct, Enum => GetUiElement(id).SetButtonEnabled(enabled);

    public bool IsElementButtonEnabled<TId>(TId id) where TId : struct, Enum => GetUiElement(id).IsButtonEnabled();

    public void SetElementSprite<TId>(TId id, Sprite? sprite) where TId : struct, Enum => GetUiElement(id).SetSprite(sprite);

    public void SetElementSpriteColor<TId>(TId id, Color color) where TId : struct, Enum => GetUiElement(id).SetSpriteColor(color);

    public void SetElementText<TId>(TId id, string text) where TId : struct, Enum => GetUiElement(id).SetText(text);

    public void SetElementTextColor<TId>(TId id, Color color) where TId : struct, Enum => GetUiElement(id).SetTextColor(color);

    public void OnClicked(string elementid) => gameLogic?.OnButtonClicked(elementid);

    protected override void OnStart() => gameLogic = RegionTable.OfScene();

    static string NameOf<TId>(TId id) where TId : struct, Enum => Enum.GetName(id)!;
}
