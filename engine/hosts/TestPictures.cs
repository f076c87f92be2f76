namespace Salon.Engine;

public partial class TestHost
{
    /// Saves the current screen as a PNG file and returns its path. A plain file name is put in artifacts/pictures.
    public static string Picture(string file)
    {
        var path = Path.Combine(PictureFolder, file);
        Paint().Save(path);
        return path;
    }

    /// The same, but returned for checking single pixels.
    public static SoftwarePresenter Paint()
    {
        // The second pass draws everything as at rest, aligned to whole pixels.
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
