/*
 * Lists the sign-in, lobby and password pictures; the last two begin in the lobby, and each lets a
 * second pass before the picture is taken.
 */
namespace Salon.Tables.Pictures;

/// The screens before the tables.
static class SessionShots
{
    public static readonly Shot[] All =
    [
        new("Loading", new("sign-in", evening => evening.Seconds(1)), () => new Evening(Shot.Balance)),
        new("MainMenu", new("lobby", evening => evening.Seconds(1)), InLobby),
        new("MainMenu", new("password", OpenPassword), InLobby),
    ];

    static Evening InLobby() => Evening.InLobby(Shot.Balance);

    static void OpenPassword(Evening evening)
    {
        evening.Click("Password");
        evening.Seconds(1);
    }
}
