/*
 * Guards the layering by searching source text, not by inspecting compiled types. Strangers lists
 * the client namespaces that a folder's files mention beyond those allowed, and the tests compare
 * that list with the tolerated exceptions or with nothing.
 */
using System.Text.RegularExpressions;
using Salon.Engine.Text;

namespace Salon.Client.Tests;

/// Checks the client's layers, as CONTRIBUTING.md describes them, by the namespaces that the sources mention.
public partial class LayerTests
{
    static readonly string[]
        kit = ["Art", "Gallery", "GameKit", "Session", "Video"],
        cores = ["Cards", "Dice", "Digits", "Roulette", "Wheel"];

    static readonly string root = Path.GetFullPath("../client", AssetFolder.Root);

    /// <summary>
    /// The list must match exactly, so a removed dependency fails the test as well as a new one.
    /// Ordinal order puts "session/N" before "session/l".
    /// </summary>
    [Fact]
    public void Session_and_game_kit_depend_on_no_skin_and_no_table() => Assert.Equal(
        [
            "session/NetworkManager.cs knows Mirel",
            "session/lobby/JoinRoom.cs knows Crash",
            "session/lobby/LobbyScript.cs knows Mirel",
        ],
        Strangers("session", kit).Concat(Strangers("gamekit", kit)).Order(StringComparer.Ordinal));

    /// <summary>
    /// A folder such as "andar_bahar" would allow the namespace AndarBahar, as underscores are
    /// dropped and case is ignored.
    /// </summary>
    [Fact]
    public void A_family_of_tables_depends_on_its_core_and_on_no_other_family() => Assert.Empty(
        Directory.GetDirectories(Path.Combine(root, "games")).Select(Path.GetFileName).SelectMany(
            family => Strangers($"games/{family}", [.. kit, .. cores, family!.Replace("_", "")])));

    static IEnumerable<string> Strangers(string folder, string[] known) =>
        from file in Directory.EnumerateFiles(Path.Combine(root, folder), "*.cs", SearchOption.AllDirectories)
        from name in NamespaceOfTheClient().Matches(File.ReadAllText(file)).Select(match => match.Groups[1].Value).Distinct()
        where !known.Contains(name, StringComparer.OrdinalIgnoreCase)
        select $"{Path.GetRelativePath(root, file)} knows {name}";

    /// <summary>
    /// Captures only the first segment after Salon.Client, and the lookbehind skips a file's own
    /// namespace declaration.
    /// </summary>
    [GeneratedRegex(@"(?<!namespace )Salon\.Client\.(\w+)")]
    private static partial Regex NamespaceOfTheClient();
}
