/*
 * Points the preferences and the secrets at two files in one folder of the user's application
 * data.
 */
using Salon.Engine;

namespace Salon.App;

/// Where the player's own settings live.
static class UserFolder
{
    /// <summary>
    /// DoNotVerify returns the path even if the folder doesn't exist.
    /// </summary>
    static string Root => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify), "salon");

    public static void Open()
    {
        Preferences.OpenFile(Path.Combine(Root, "preferences.json"));
        Secrets.UseKeyFile(Path.Combine(Root, "key"));
    }
}
