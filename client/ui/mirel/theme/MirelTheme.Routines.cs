using Salon.Engine;

namespace Salon.Client.Mirel;

public static partial class MirelTheme
{
    /// Ends when the screen has kept its size for two frames, or after 3 s.
    public static IEnumerator<Wait> WaitForStableScreen()
    {
        double deadline = Time.RealNow + 3;
        var size = (Screen.Width, Screen.Height);
        int steady = 0;
        while (Time.RealNow < deadline)
        {
            yield return Wait.Frame;
            if (size == (Screen.Width, Screen.Height))
            {
                steady++;
                if (steady == 2)
                    yield break;
                continue;
            }
            size = (Screen.Width, Screen.Height);
            steady = 0;
        }
    }

    /// Runs a routine. An exception ends it and is passed to `failed` instead of being thrown.
    public static IEnumerator<Wait> Guard(IEnumerator<Wait> routine, Action<Exception>? failed)
    {
        using (routine)
        {
            while (Next(routine, failed) is { } wait)
                yield return wait;
        }
    }

    static Wait? Next(IEnumerator<Wait> routine, Action<Exception>? failed)
    {
        try
        {
            return routine.MoveNext() ? routine.Current : default(Wait?);
        }
        catch (Exception e)
        {
            failed?.Invoke(e);
            return null;
        }
    }
}
