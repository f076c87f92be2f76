using System.Globalization;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Trades decoration for frames on weak machines. Goes from full to lite, never back.
public static class MirelLiteTier
{
    const string Preference = "qel_mirel_lite";

    static bool decided;
    static bool active;
    static bool held;

    static MirelLiteTier() => Statics.OnReset(() =>
    {
        decided = active = held = false;
        Changed = null;
    });

    public static event Action? Changed;

    /// In megabytes, set by the program; 0 if unknown.
    public static int SystemMemory { get; set; }

    public static bool Active
    {
        get
        {
            if (!decided)
                Decide();
            return active;
        }
    }

    /// Fixes the tier, whatever the machine, for tests and pictures.
    public static void Hold(bool lite)
    {
        decided = held = true;
        active = lite;
    }

    public static void Demote(string reason)
    {
        if (Active || held)
            return;
        active = true;
        Log.Info("[Mirel] lite tier: " + reason);
        Changed?.Invoke();
    }

    /// Lets the screen settle for 2 s, then measures its frames for 3 s.
    public static IEnumerator<Wait> Probe()
    {
        if (Active)
            yield break;
        double start = Time.RealNow + 2;
        int frames = 0;
        while (Time.RealNow < start + 3)
        {
            yield return Wait.Frame;
            // Nobody sees them, so they are slow on purpose.
            if (Screen.IsUnseen)
                (start, frames) = (Time.RealNow + 2, 0);
            else if (Time.RealNow > start)
                frames++;
        }
        double average = (Time.RealNow - start) * 1000 / Math.Max(frames, 1);
        if (MirelRules.LiteFromFrames(average))
            Demote(string.Create(CultureInfo.InvariantCulture, $"average frame {average:0.0} ms"));
    }

    static void Decide()
    {
        decided = true;
        active = MirelRules.LiteAtStart(SystemMemory, Preferences.GetInt(Preference) == 1, MirelSession.DevFlag("lite"));
        if (active)
            Log.Info($"[Mirel] lite tier at start ({SystemMemory} MB)");
    }
}
