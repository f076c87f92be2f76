namespace Salon.Client.Tests.EveryTable;

public class WholeSalonTests
{
    [Fact]
    public void Every_room_has_a_scene_habits_and_a_poster_and_the_catalogue_lists_no_others()
    {
        const string crashGame = "Tamber";
        var rooms = Salon.GameServer.RoomList.All().Select(room => room.Id).Order().ToList();
        var catalogue = Salon.Client.Session.RoomCatalogue.Rooms.Select(room => room.stringID).ToList();
        var withoutHabits = Salon.Client.CardsThree.ThreeCardTables.Tables.Select(table => table.Room);

        Assert.Equal(rooms, AllTables.Entries.Select(table => table.Room).Order());
        Assert.Equal(rooms, AllHabits.All.Select(habits => habits.Room).Union(withoutHabits).Order());
        Assert.Equal([crashGame], catalogue.Except(rooms));
        Assert.Equal(
            AllTables.Entries.Where(table => table.Poster != null).Select(table => table.Room).Append(crashGame).Order(),
            catalogue.Order());
        Assert.All(catalogue, id => Assert.True(Salon.Client.Skins.ModernTheme.HasName(id), id));
    }
}
