/*
 * Builds the menu by picking rooms out of the full catalogue. InitializeScenes and ParseJson fill
 * the two source lists and must run before CreateMenu, which adds each accepted room through
 * CreateCategory.
 */
using Salon.Engine;

namespace Salon.Client.Session;

/// The rooms to show: those that the house lists, in its order.
public sealed partial class LobbyScript
{
    List<string> SceneNames = [];
    readonly List<CategoryInfo> listJson = [];
    readonly List<CategoryInfo> menu = [];

    public IReadOnlyList<CategoryInfo> Menu => menu;

    void InitializeScenes() => SceneNames = [.. RoomCatalogue.BuiltIn];

    void ParseJson() => listJson.AddRange(RoomCatalogue.All());

    void CreateMenu()
    {
        Log.Info("CreateMenu :" + networkManager.games.Count);
        if (networkManager.games.Count > 0)
        {
            // The house's list replaces the built-in one entirely, and ids missing from the
            // catalogue add nothing. Categories appear in the order of their first room: "SicBo",
            // then "ERoulette", puts OTHERS before ROULETTE.
            foreach (var id in networkManager.games)
                createCat(id);
            return;
        }
        foreach (var category in listJson)
            foreach (var room in category.rooms)
                if (SceneNames.Contains(room.stringID))
                    CreateCategory(category, room);
    }

    void createCat(string sceneid)
    {
        foreach (var category in listJson)
            foreach (var room in category.rooms)
                if (room.stringID == sceneid)
                    CreateCategory(category, room);
    }

    void CreateCategory(CategoryInfo category, RoomInfo room)
    {
        var shown = menu.Find(known => known.stringID == category.stringID);
        // A new object, because adding to the catalogue's own category would mix the chosen rooms
        // with the full list.
        if (shown is null)
            menu.Add(shown = new() { stringID = category.stringID, imgPath = category.imgPath });
        shown.rooms.Add(room);
    }
}
