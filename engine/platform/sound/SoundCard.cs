using Salon.Engine.Audio;

namespace Salon.Platform;

/// Lets the game be heard. Only a thread of its own waits for the device, so neither a picture nor the program's end does.
/// While there is no device, the game plays silently and looks for one every few seconds.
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

    /// A device that doesn't answer is left behind.
    public void Dispose()
    {
        ending.Set();
        thread.Join(goodbye);
    }
}
