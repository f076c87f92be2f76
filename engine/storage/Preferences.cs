using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Salon.Engine;

/// The player's settings: a few named values in one file. Without a file they are only kept in memory, as in tests.
public static class Preferences
{
    static readonly HashSet<string> changed = [];
    static JsonObject values = [];
    static string? path;

    static Preferences() => Statics.OnReset(() => { if (path is null) values = []; });

    /// Loads the settings from a file and saves them there from now on. An unreadable file is renamed and kept.
    public static void OpenFile(string file)
    {
        (path, values) = (file, []);
        changed.Clear();
        try
        {
            values = Read(file);
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            var aside = file + ".broken";
            try
            {
                File.Move(file, aside, overwrite: true);
                Log.Warning($"The preferences could not be read ({e.Message}); they were set aside as {Path.GetFileName(aside)}");
            }
            catch (Exception second) when (second is IOException or UnauthorizedAccessException)
            {
                Log.Warning($"The preferences could not be read: {e.Message}");
            }
        }
    }

    static JsonObject Read(string file) =>
        !File.Exists(file) ? []
        : JsonNode.Parse(File.ReadAllText(file), documentOptions: new() { AllowDuplicateProperties = false }) as JsonObject
            ?? throw new JsonException("not an object");

    static JsonObject Latest(string file)
    {
        try
        {
            return Read(file);
        }
        catch (JsonException)
        {
            return values;
        }
    }

    /// Clears the settings and forgets the file.
    public static void UseMemory() => (path, values) = (null, []);

    public static bool Has(string name) => values.ContainsKey(name);

    public static string GetString(string name, string absent = "") => values[name]?.ToString() ?? absent;

    public static int GetInt(string name, int absent = 0) =>
        int.TryParse(values[name]?.ToString(), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : absent;

    public static void Set(string name, string value) => Change(name, value);
    public static void Set(string name, int value) => Change(name, value);
    public static void Delete(string name) => Change(name, null);

    static void Change(string name, JsonNode? value)
    {
        changed.Add(name);
        Put(values, name, value);
    }

    static void Put(JsonObject into, string name, JsonNode? value)
    {
        into.Remove(name);
        if (value is not null)
            into.Add(name, value);
    }

    /// Writes the file completely or not at all. Changes that another program has made to the file since it was read are kept,
    /// unless the same value was changed here too.
    public static void Save()
    {
        if (path is null)
            return;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            var latest = Latest(path);
            foreach (var name in changed)
                Put(latest, name, values[name]?.DeepClone());
            values = latest;
            var fresh = path + ".new";
            File.WriteAllText(fresh, values.ToJsonString(new() { WriteIndented = true }));
            File.Move(fresh, path, overwrite: true);
            changed.Clear();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The preferences could not be saved: {e.Message}");
        }
    }
}
