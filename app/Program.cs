using Salon.App;
using Salon.Engine;
using Salon.Platform;

Log.Written += line => Console.Error.WriteLine(line.Text);

if (Display.Trouble() is { } trouble)
{
    Console.Error.WriteLine(trouble);
    return 1;
}

return args switch
{
    ["shots", var folder, .. var names] => Shots.Take(folder, names),
    _ => Play(),
};

static int Play()
{
    UserFolder.Open();
    GalleryScene.Register();
    using var host = new DesktopHost("Salon") { Elapse = GalleryBar.Elapse };
    host.Run(GalleryScene.SceneName);
    return 0;
}
