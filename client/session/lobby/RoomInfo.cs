using Salon.Engine;

namespace Salon.Client.Session;

/// A room as the lobby shows it. Its id is the name of the house's room and of the table's scene.
public sealed class RoomInfo
{
    public string stringID = "";
    public string? name;
    public string testRoom = "";
    public string imgPath = "";
    public string hoverImgPath = "";
    public Node? goRoom;
}

public sealed class CategoryInfo
{
    public string stringID = "";
    public string? testRoom;
    public string? name;
    public string imgPath = "";
    public string hoverImgPath = "";
    public List<RoomInfo> rooms = [];
    public Node? goCat;
}
