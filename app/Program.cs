using Salon.App;
using Salon.Engine;
using Salon.Platform;

Log.Written += line => Console.Error.WriteLine(line.Text);

if (Display.Trouble() is { } trouble)
{
    Console.Error.WriteLine(trouble);
    return 1;
}
if (args is ["shots", var folder, .. var names])
    return Shots.Take(folder, names);

GalleryScene.Register();
using var host = new DesktopHost("Salon") { Elapse = GalleryBar.Elapse };
host.Run(GalleryScene.SceneName);
return 0;
