namespace Salon.Engine.Tests;

public class PreferencesTests
{
    [Fact]
    public void Two_programs_do_not_overwrite_each_others_changes()
    {
        var file = Path.GetTempFileName();
        try
        {
            File.WriteAllText(file, """{ "name": "Ann", "window": "small", "muted": 1 }""");
            Preferences.OpenFile(file);
            Preferences.Set("window", "large");
            Preferences.Delete("muted");
            File.WriteAllText(file, """{ "name": "Zoe", "window": "tiny", "muted": 1 }""");
            Preferences.Save();

            Preferences.OpenFile(file);
            Assert.Equal(
                ("Zoe", "large", false),
                (Preferences.GetString("name"), Preferences.GetString("window"), Preferences.Has("muted")));
        }
        finally
        {
            Preferences.UseMemory();
            File.Delete(file);
        }
    }
}
