using Salon.Engine;

namespace Salon.Client.Session;

/// A category's button. Its picture is lit while the category is shown.
public sealed class CategoryBtnScript : Component
{
    public LobbyScript lobby = null!;
    public CategoryInfo category = null!;

    public void SetLobby(LobbyScript lobby, CategoryInfo category) => (this.lobby, this.category) = (lobby, category);

    public void CategoryBtnClicked() => lobby.Choose(this);
}
