/*
 * Turns the menu into category buttons and room tiles. MakeCategories creates the buttons and
 * clicks one of them; a click reaches Choose, which lights the button, resets the scroll position
 * and calls ShowRooms. The tiles of all categories visited so far share gameGrid and are switched
 * on and off, with DictRoom recording which belong to which category. Pictures arrive later
 * through ShowPicture.
 */
using System.Numerics;
using Salon.Client.GameKit;
using Salon.Client.Video;
using Salon.Engine;

namespace Salon.Client.Session;

/// Buttons of the categories, and tiles of the rooms in the chosen one.
public sealed partial class LobbyScript
{
    const float PanelStart = 350;
    const double SlideSeconds = 0.75;
    const string NoPicture = "Some error occur while loading image";

    static readonly ControlColors glowWhenPointedAt = new(Color.Clear, Color.White, Color.White.WithAlpha(0.7f), Color.White, Color.Clear);

    public Node pfCategory = null!;
    public Node pfGame = null!;
    public Node catLayout = null!;
    public Node gameGrid = null!;
    public ScrollBar _ScrollBar = null!;

    readonly Dictionary<string, List<Node>> DictRoom = [];
    bool isItFirstTime = true;
    Tween? myTween;

    /// Sets the number of columns to what fits the list now.
    public void SetGamelistGridlayout()
    {
        var grid = gameGrid.Get<GridLayout>()!;
        // The cast rounds down. With a width of 1190, cells of 180 and a spacing of 20, 1190 / 200
        // gives 5 columns.
        grid.Columns = (int)(Find.ByName("GameList")!.Rect!.Width / (grid.CellSize.X + grid.Spacing.X));
        grid.Padding = grid.Padding with { Left = grid.Spacing.X };
    }

    void MakeCategories()
    {
        foreach (var category in menu)
        {
            var button = pfCategory.Copy(catLayout, category.stringID);
            button.LocalScale = Vector3.One;
            button.Active = true;
            button.GetInChildren<Label>()!.Text = category.stringID;
            if (Resources.Load<Sprite>(category.imgPath) is { } icon)
                button.Child("catIcon")!.Get<Picture>()!.Sprite = icon;
            else
                Log.Info(NoPicture);
            var script = button.Get<CategoryBtnScript>()!;
            // Must come before the click below, which already uses the lobby and the category.
            script.SetLobby(this, category);
            button.GetOrAdd<Button>().Clicked.Add(script.CategoryBtnClicked);

            var last = Preferences.GetString("cat");
            // The button of the saved category is clicked, or the first one made if the saved name
            // is empty. Choosing it saves its own name, and the flag keeps later buttons from
            // being clicked for the same reason.
            if (last == button.Name || last == "" && isItFirstTime)
            {
                isItFirstTime = false;
                script.CategoryBtnClicked();
            }
        }
    }

    internal void Choose(CategoryBtnScript chosen)
    {
        var panel = gameGrid.Parent!;
        panel.LocalPosition = panel.LocalPosition with { Y = PanelStart, Z = 0 };
        // The chosen button is among these children, so it can be lit only after all have been
        // turned off.
        foreach (var other in catLayout.Children)
            Light(other, false);
        _ScrollBar.Value = 1;
        Light(chosen.Node, true);
        networkManager.lastcat = chosen.category;
        ShowRooms(chosen.category);
    }

    static void Light(Node categoryButton, bool lit)
    {
        if (categoryButton.Get<Picture>() is { } highlight)
            highlight.Enabled = lit;
    }

    void ShowRooms(CategoryInfo category)
    {
        // A slide still running from the previous choice would move the same panel as the new one.
        myTween?.Kill();
        myTween = gameGrid.Parent!.MoveLocalYTo(0, SlideSeconds).Eased(Ease.Linear);
        foreach (var tile in gameGrid.Children)
            tile.Active = false;
        // Tiles are made at a category's first showing and reused afterwards, so rooms added to it
        // later wouldn't appear.
        if (!DictRoom.TryGetValue(category.stringID, out var tiles))
            DictRoom[category.stringID] = tiles = [.. category.rooms.Select(MakeTile)];
        foreach (var tile in tiles)
            tile.Active = true;
        Preferences.Set("cat", category.stringID);
    }

    Node MakeTile(RoomInfo room)
    {
        var tile = pfGame.Copy(gameGrid, room.stringID);
        tile.LocalScale = Vector3.One;
        tile.Active = true;
        tile.GetInChildren<Label>()!.Text = room.name ?? "";
        // The callback may run after the player has changed category or the tile is gone, so
        // ShowPicture checks for both.
        Resources.LoadLater<Sprite>(room.imgPath, picture => ShowPicture(tile, room, picture));
        // Relies on the prefab's child order: the second child has to be the area that takes
        // clicks.
        var clickArea = tile.Children[1];
        var join = clickArea.Add<JoinRoom>(join => (join.roomName, join.testRoomName) = (room.stringID, room.testRoom));
        clickArea.Add<Button>(button =>
        {
            button.Colors = glowWhenPointedAt;
            button.Clicked.Add(SalonButton.Click);
            button.Clicked.Add(join.OnClick);
        });
        if (GlobalRulePlayer.CatalogueAddress != "")
            AddRulesIcon(tile, room);
        return tile;
    }

    static void AddRulesIcon(Node tile, RoomInfo room)
    {
        var icon = VideoScreen.AddButton(tile, 206, 10);
        // The icon gets a JoinRoom of its own with isRuleIcon set, so its click plays the rules
        // while the tile's click area still joins.
        icon.Clicked.Add(icon.Node.Add<JoinRoom>(join => (join.roomName, join.isRuleIcon) = (room.stringID, true)).OnClick);
    }

    /// A room without a picture shows its id.
    static void ShowPicture(Node tile, RoomInfo room, Sprite? picture)
    {
        if (!tile.Alive)
            return;
        // Hidden labels are included because the tile is inactive while another category is shown.
        var name = tile.GetInChildren<Label>(hidden: true)!;
        if (picture is null)
        {
            Log.Info(NoPicture);
            name.Text = room.stringID;
            return;
        }
        tile.Get<Picture>()!.Sprite = picture;
        // A poster already includes its title.
        name.DrawnAlpha = 0;
    }
}
