using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Video;

/// The player's part of a scene: a screen on top of everything else.
public static class VideoScreen
{
    const float Width = 1120, Height = 630;

    /// Returns null if no catalogue is set.
    public static GlobalRulePlayer? Add()
    {
        if (GlobalRulePlayer.CatalogueAddress == "")
            return null;
        var canvas = Node.WithRect("RulesVideo");
        canvas.Add<CanvasScaler>(scaler => scaler.Match = ScreenMatch.Expand);
        canvas.Add<Canvas>().SortingOrder = 50;
        var player = canvas.Add<GlobalRulePlayer>();
        player.videoPlayer = canvas.Add<VideoPlayer>();

        var backdrop = Node.WithRect("Backdrop", canvas);
        backdrop.Rect!.Stretch();
        player.backdrop = backdrop.Add<Picture>(picture => picture.Color = Color.Black.WithAlpha(0.94f));

        var screen = Node.WithRect("GlobalRawImage", canvas);
        screen.Rect!.SizeDelta = new(Width, Height);
        screen.Rect.AnchoredPosition = new(0, 12);
        player.videoRenderScreen = screen.Add<TextureView>(view => view.Shown = player.videoPlayer.Picture);
        screen.AddWords("Hint", Words.Caption, Words.CaptionInk, "CLICK OR PRESS SPACE TO PAUSE  ·  ESCAPE TO CLOSE")
            .Rect.At(0, Height + 16, Width, 24);
        var close = SalonButton.Add(screen, "CloseVideo", "", "close", ButtonStyle.Small);
        // Below the upper rail: otherwise a double click would also hit the button that leaves the table.
        close.Rect.At(Width + 20, 48, 34, 34);
        close.Clicked.Wire(player.stopRuleVideo);
        backdrop.Active = screen.Active = false;
        return player;
    }

    /// Adds a small button that opens a video.
    public static Button AddButton(Node parent, float x, float y)
    {
        var button = SalonButton.Add(parent, "RulesVideoKey", "", "play_arrow", ButtonStyle.Small);
        button.Rect.At(x, y, 34, 34);
        return button;
    }
}
