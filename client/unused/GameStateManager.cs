using System.Text.Json;
using Salon.Engine;

namespace Salon.Client.Session;

/// A table whose stakes can be saved between runs of the program.
public interface IKeptTable
{
    double totalBet { get; set; }
}

/// Saves the stakes of the open table in the preferences. The first instance is kept for the whole run.
public sealed class GameStateManager : Component
{
    const string PreferenceKey = "GameState";

    static GameStateManager() => Statics.OnReset(() => Instance = null);

    public static GameStateManager? Instance { get; private set; }

    protected override void OnCreate()
    {
        if (Instance.IfAlive() is not null)
        {
            Node.Destroy();
            return;
        }
        Instance = this;
        Node.KeepAcrossScenes();
    }

    public void SaveState()
    {
        var state = new GameState { totalBet = Find.ByType<IKeptTable>()?.totalBet ?? 0 };
        Preferences.Set(PreferenceKey, JsonSerializer.Serialize(state));
        Preferences.Save();
        Log.Info("[GameStateManager] State saved.");
    }

    public void LoadState()
    {
        if (!Preferences.Has(PreferenceKey))
        {
            Log.Info("[GameStateManager] No saved state found.");
            return;
        }
        var state = JsonSerializer.Deserialize<GameState>(Preferences.GetString(PreferenceKey));
        if (Find.ByType<IKeptTable>() is { } table)
            table.totalBet = state!.totalBet;
        Log.Info("[GameStateManager] State loaded.");
    }
}

public sealed class GameState
{
    public double totalBet { get; set; }
}
