/*
 * Adds up frame times in OnFrame and compares the sum with the engine's clock about once a second,
 * moving halfway towards it when they differ by more than Tolerance.
 */
using Salon.Engine;

namespace Salon.Client.Session;

/// A clock that counts frames and stays close to the engine's time.
public sealed class MyTime : Component
{
    const float Tolerance = 0.01f;

    float lastCheck;

    static MyTime() => Statics.OnReset(() => Instance = null);

    public static MyTime? Instance { get; private set; }

    public float Time { get; set; }

    protected override void OnCreate()
    {
        Instance = this;
        Time = lastCheck = (float)Engine.Time.Now;
    }

    protected override void OnFrame()
    {
        Time += Engine.Time.Delta;
        // The cast cuts off fractions, so checks wait for a full second.
        if ((int)(Time - lastCheck) < 1)
            return;
        var now = (float)Engine.Time.Now;
        if (MathF.Abs(Time - now) > Tolerance)
        {
            // A clock at 10.10 against 10.00 becomes 10.05.
            var mean = (Time + now) / 2;
            Log.Info($"correction: was {Time:F4} now {mean:F4}");
            Time = mean;
        }
        lastCheck = now;
    }
}
