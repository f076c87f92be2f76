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

    [Theory]
    [InlineData("""{ "name": "Ann", "name": "Zoe" }""")]
    [InlineData("""{ "name": "Ann" """)]
    [InlineData("""[ "Ann" ]""")]
    public void A_damaged_file_is_set_aside_and_the_settings_can_be_saved_again(string damaged)
    {
        var folder = Directory.CreateTempSubdirectory("salon").FullName;
        var file = Path.Combine(folder, "preferences.json");
        try
        {
            File.WriteAllText(file, damaged);
            Preferences.OpenFile(file);
            Assert.Equal("", Preferences.GetString("name"));
            Assert.Equal(damaged, File.ReadAllText(file + ".broken"));

            File.WriteAllText(file, damaged);
            Preferences.Set("window", "large");
            Preferences.Save();
            Preferences.OpenFile(file);
            Assert.Equal("large", Preferences.GetString("window"));
        }
        finally
        {
            Preferences.UseMemory();
            Directory.Delete(folder, recursive: true);
        }
    }
}
