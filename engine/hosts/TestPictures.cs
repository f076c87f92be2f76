namespace Salon.Engine;

public partial class TestHost
{
    /// Paints what the screen shows now and saves it as a PNG file; answers its path. A plain name lands in artifacts/pictures.
    public static string Picture(string file)
    {
        var path = Path.Combine(PictureFolder, file);
        Paint().Save(path);
        return path;
    }

    /// The same, to look at single pixels.
    public static SoftwarePresenter Paint()
    {
        // The second time everything rests, as on a screen that stands still.
        InterfaceDrawing.Draw();
        var presenter = new SoftwarePresenter((int)Screen.Width, (int)Screen.Height);
        presenter.Paint(InterfaceDrawing.Draw(), Color.Black);
        return presenter;
    }

    static string PictureFolder
    {
        get
        {
            for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
                if (folder.Name == "artifacts")
                    return Path.Combine(folder.FullName, "pictures");
            return Path.Combine(AppContext.BaseDirectory, "pictures");
        }
    }
}
