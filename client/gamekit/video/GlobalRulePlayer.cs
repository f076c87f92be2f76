using System.Text.Json;
using Salon.Engine;

namespace Salon.Client.Video;

/// A table that treats an open video as one of its windows.
public interface IVideoTable
{
    bool isWindowopend { set; }
}

/// Plays the video that explains a game's rules. A click or Space pauses it, Escape closes it.
public sealed class GlobalRulePlayer : Component
{
    public static GlobalRulePlayer? instance;

    public VideoPlayer videoPlayer = null!;
    public TextureView videoRenderScreen = null!;
    public Picture backdrop = null!;
    public IVideoTable? spmLogic;
    public string videoURL = "";

    bool hasJustOpened;

    static GlobalRulePlayer() => Statics.OnReset(() => instance = null);

    /// Comes from the program's settings. If empty, there are no videos, and no icons that lead to them.
    public static string CatalogueAddress { get; set; } = "";

    public bool isVideoPlaying { get; private set; }

    public bool IsOpen => videoRenderScreen.Node.Active;

    public void playMenuRule(string sceneName) => StartRoutine(LookUp(sceneName, plays: true));

    public void prepareVideoPlayer()
    {
        videoPlayer.Url = videoURL;
        Shut();
    }

    public void startRuleVideo()
    {
        if (videoPlayer.Url == "")
        {
            Log.Warning("There is no rules video for this game");
            return;
        }
        videoPlayer.Stop();
        videoRenderScreen.Node.Active = backdrop.Node.Active = true;
        videoPlayer.Play();
        isVideoPlaying = hasJustOpened = true;
        spmLogic?.isWindowopend = true;
        // Otherwise Space would press the button that opened the video.
        Selection.Current = null;
    }

    public void stopRuleVideo()
    {
        Shut();
        Log.Info($"{IsOpen}");
    }

    protected override void OnStart()
    {
        instance = this;
        videoPlayer.Ended += OnEnded;
        StartRoutine(LookUp(Scenes.Active.Name, plays: false));
    }

    protected override void OnFrame()
    {
        if (!IsOpen)
        {
            // A table hides the screen when it closes its windows.
            if (backdrop.Node.Active)
                Shut();
        }
        else if (Input.WentDown(Key.Escape))
        {
            stopRuleVideo();
        }
        else if (!hasJustOpened && (Input.WentDown(MouseButton.Left) || Input.WentDown(Key.Space)))
        {
            PauseOrGoOn();
        }
        hasJustOpened = false;
    }

    void PauseOrGoOn()
    {
        if (isVideoPlaying)
            videoPlayer.Pause();
        else
            videoPlayer.Play();
        isVideoPlaying = !isVideoPlaying;
    }

    void OnEnded(bool hasFailed)
    {
        isVideoPlaying = false;
        if (hasFailed)
            Shut();
    }

    /// Closes the video completely: a paused one would keep its decoder's process running.
    void Shut()
    {
        videoPlayer.Stop();
        videoRenderScreen.Node.Active = backdrop.Node.Active = false;
        isVideoPlaying = false;
    }

    IEnumerator<Wait> LookUp(string gameName, bool plays)
    {
        using var answer = Download.FromWeb(CatalogueAddress);
        yield return answer.Done;
        if (Read(answer) is not { } games || IsOpen && !plays)
            yield break;
        Log.Info($"{games.Count}");
        videoURL = games.Find(game => game?.gameName == gameName)?.videoUrl ?? "";
        prepareVideoPlayer();
        if (plays)
            startRuleVideo();
    }

    static List<Game?>? Read(Download answer)
    {
        var trouble = answer.Error;
        try
        {
            if (trouble is null)
                return JsonSerializer.Deserialize<Root>(answer.Text)?.games ?? [];
        }
        catch (JsonException error)
        {
            trouble = error.Message;
        }
        Log.Error($"The catalogue of videos cannot be read: {trouble}");
        return null;
    }
}
