/*
 * From splits each category's rooms by whether their stringID is in playable, and fills the
 * categories and the two flat lists together, in menu order.
 */
namespace Salon.Client.Skins;

/// The classic lobby's menu, sorted into the rooms that get a large tile and those that get a cameo.
public sealed class MirelLobbyModel
{
    public sealed record Category(string Id, List<RoomInfo> Live, List<RoomInfo> Soon)
    {
        public int Count => Live.Count + Soon.Count;
    }

    public List<Category> Categories { get; } = [];
    public List<RoomInfo> Live { get; } = [];
    public List<RoomInfo> Soon { get; } = [];

    public int Total => Live.Count + Soon.Count;
    public bool IsEmpty => Total == 0;

    public static MirelLobbyModel From(IEnumerable<CategoryInfo?>? menu, IReadOnlyCollection<string>? playable)
    {
        var model = new MirelLobbyModel();
        foreach (var listed in menu ?? [])
        {
            // OfType drops null rooms. Without a playable list the comparison is false, so every
            // room counts as soon.
            var rooms = (listed?.rooms ?? []).OfType<RoomInfo>().ToLookup(room => playable?.Contains(room.stringID) == true);
            // Counts groups, not rooms; zero still means there are none.
            if (rooms.Count == 0)
                continue;
            // A null category has no rooms and was skipped above, so listed isn't null here.
            model.Categories.Add(new(listed!.stringID ?? "", [.. rooms[true]], [.. rooms[false]]));
            model.Live.AddRange(rooms[true]);
            model.Soon.AddRange(rooms[false]);
        }
        return model;
    }

    public Category? Find(string id) => Categories.Find(category => category.Id == id);

    public Category? FirstLive() => Categories.Find(category => category.Live.Count > 0);
}
