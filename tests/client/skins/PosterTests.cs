/*
 * Goes through the room catalogue in three skins, finds each room's tile by its name and checks
 * that one of its pictures reads as that room's poster.
 */
using Salon.Client.Tests.EveryTable;
using Salon.Engine;
using Skin = Salon.Client.Skins.ModernUiBootstrap.Skin;

namespace Salon.Client.Tests.Skins;

public class PosterTests
{
    /// Mirel's large tiles show a wheel instead of the poster.
    const string Large = "Live_", EndOfWheel = "35 3 26";

    /// <summary>
    /// The order matters: the first prefix that finds a node wins, and the bare id comes last.
    /// </summary>
    static readonly string[] kinds = [Large, "Soon_", "Tile_", ""];

    [Theory]
    [InlineData(Skin.Mirel, "Nav_")]
    [InlineData(Skin.Modern, null)]
    [InlineData(Skin.Classic, "")]
    public void Each_tile_shows_its_rooms_game(Skin skin, string? tab)
    {
        using var evening = Skinned.InLobby(Skinned.AllRooms, skin);
        foreach (var category in RoomCatalogue.All())
        {
            // Null means that no tab is clicked, while an empty prefix makes the bare category id
            // the tab's name.
            if (tab is not null)
                evening.Click(tab + category.stringID);
            evening.Seconds(1);
            foreach (var room in category.rooms.Select(room => room.stringID))
            {
                var tile = kinds.Select(kind => Find.ByName(kind + room)).First(tile => tile is not null)!;
                var game = tile.Name == Large + room ? EndOfWheel : PaintedTests.PosterOf(room);
                Assert.Contains(tile.GetAllInChildren<Picture>(), picture => Drawn.Read(picture.Sprite).EndsWith(game));
            }
        }
    }
}
