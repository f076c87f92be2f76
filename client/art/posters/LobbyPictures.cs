using Salon.Engine;

namespace Salon.Client.Art;

/// The lobby's pictures by the paths of its catalogue.
public static class LobbyPictures
{
    const string Folder = "LobbyImages/";

    static readonly Dictionary<string, Poster> posters = [];

    public static void RegisterPoster(string path, Poster poster)
    {
        posters[path] = poster;
        Resources.Register(path, () => Painted.Get(path, density => PosterPainter.Paint(poster, density)));
    }

    /// Only the game's picture from a poster, for tiles with their own frame and name. Null if there is no such poster.
    public static Sprite? Game(string path, float width, float height) => posters.TryGetValue(path, out var poster)
        ? Painted.Get($"{path} {width} × {height}", density => PosterPainter.Game(poster, new(width, height), density))
        : null;

    public static void RegisterEmblems()
    {
        Add("Roultte", density => CategoryEmblem.Roulette(false, density));
        Add("RoultteHL", density => CategoryEmblem.Roulette(true, density));
        Add("Draw", density => CategoryEmblem.Draws(false, density));
        Add("DrawHL", density => CategoryEmblem.Draws(true, density));
        Add("Other", density => CategoryEmblem.Others(false, density));
        Add("OtherHL", density => CategoryEmblem.Others(true, density));
    }

    static void Add(string name, Func<float, Painting> paint) =>
        Resources.Register(Folder + name, () => Painted.Get(name, paint));
}
