using Salon.Engine;

namespace Salon.Client.Art;

/// The lobby's pictures by the paths of its catalogue.
public static class LobbyPictures
{
    const string Folder = "LobbyImages/";

    /// Lets the game load them.
    public static void Register()
    {
        Add("Kivo36qel1", density => PosterPainter.Paint(RoulettePosters.Classic, density));
        Add("Lobby/Kivo 36 Timer", density => PosterPainter.Paint(RoulettePosters.Timer, density));
        Add("Kivo36miniTimerqel1", density => PosterPainter.Paint(RoulettePosters.MiniTimer, density));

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
