using Salon.Engine.Audio;

namespace Salon.Platform;

/// Plays the game's sound on a thread of its own, so that a slow device delays neither the picture nor the program's end.
/// While there is no device, the game is silent and looks for one every few seconds.
sealed class SoundCard : IDisposable
{
    static readonly TimeSpan betweenLooks = TimeSpan.FromSeconds(2);
    static readonly TimeSpan goodbye = TimeSpan.FromSeconds(0.1);

    readonly Func<ISoundDevice> open;
    readonly ManualResetEventSlim ending = new();
    readonly Thread thread;

    public SoundCard(Func<ISoundDevice>? open = null)
    {
        this.open = open ?? Find;
        thread = new(Play) { IsBackground = true, Name = "Sound" };
        thread.Start();
    }

    static ISoundDevice Find()
    {
        try
        {
            return PulseServer.MayRun ? new PulseServer() : new AlsaCard();
        }
        catch (DllNotFoundException) when (PulseServer.MayRun)
        {
            return new AlsaCard();
        }
    }

    void Play()
    {
        var samples = new float[2 * Mixer.Rate / 100];
        var told = false;
        do
        {
            try
            {
                using var device = open();
                while (!ending.IsSet)
                {
                    Speakers.Fill(samples);
                    device.Write(samples);
                    told = false;
                }
            }
            catch (Exception e) when (e is IOException or DllNotFoundException)
            {
                if (!told)
                    Engine.Log.Warning($"There is no sound: {(e is IOException ? e.Message : "libpulse-simple or libasound is missing")}");
                told = true;
            }
        }
        while (!ending.Wait(betweenLooks));
    }

    /// Doesn't wait long for a device that no longer responds.
    public void Dispose()
    {
        ending.Set();
        thread.Join(goodbye);
    }
}
