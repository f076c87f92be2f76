using Salon.Engine.Audio;

namespace Salon.Engine;

/// Plays a video from the web on a texture, and its sound through the mixer.
public sealed class VideoPlayer : Component
{
    const int Width = 1280, Height = 720;

    VideoReel? reel;
    CancellationTokenSource? stop;

    public string Url { get; set; } = "";
    public Texture Picture { get; } = new(Width, Height, new Lazy<byte[]>(() => new byte[Width * Height * 4]), "video");

    /// Raised at the end, with whether there was an error, which has already been logged.
    public event Action<bool>? Ended;

    /// Continues after a pause, otherwise starts from the beginning.
    public void Play()
    {
        if (reel is not null)
            reel.Paused = false;
        else if (Url != "")
        {
            Array.Clear(Picture.Pixels);
            Picture.Touch(0, 0, Width, Height);
            Speakers.Mixer.Stream = reel = new(Width, Height);
            _ = Ffmpeg.Fill(reel, Url, (stop = new()).Token);
        }
    }

    public void Pause() => reel?.Paused = true;

    public void Stop()
    {
        stop?.Cancel();
        if (Speakers.Mixer.Stream == reel)
            Speakers.Mixer.Stream = null;
        (reel, stop) = (null, null);
    }

    protected override void OnFrame()
    {
        if (reel is null)
            return;
        if (reel.TakePicture(Picture.Pixels))
            Picture.Touch(0, 0, Width, Height);
        if (!reel.HasEnded)
            return;
        var trouble = reel.Trouble;
        if (trouble is not null)
            Log.Error($"The video cannot be played: {trouble}");
        Stop();
        Ended?.Invoke(trouble is not null);
    }

    protected override void OnDisable() => Stop();

    protected override void OnDestroy() => Picture.Destroy();
}
