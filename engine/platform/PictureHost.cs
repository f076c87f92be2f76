using Salon.Engine;
using SDL;
using SkiaSharp;

namespace Salon.Platform;

/// Runs the game by a clock of its own and saves pictures as the graphics card draws them. Every run gives the same pictures.
public sealed class PictureHost : TestHost
{
    public PictureHost(int width, int height) => Screen.Window = new(width, height);

    public void Save(string file) => GpuPicture.Save(file);
}

/// Takes a picture of any running game, as the graphics card draws it.
public static class GpuPicture
{
    static readonly Lazy<Presenter> presenter = new(() =>
    {
        _ = new SystemWindow("Pictures", 64, 64, SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        return new();
    });

    public static void Save(string file)
    {
        var (width, height) = ((int)Screen.Window.X, (int)Screen.Window.Y);
        var pixels = presenter.Value.Picture(InterfaceDrawing.Draw());
        PngFile.Save(file, width, height, pixels, SKAlphaType.Opaque);
    }
}
