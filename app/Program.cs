using Salon.App;
using Salon.Client;
using Salon.Engine;
using Salon.Net;
using Salon.Platform;

Log.Written += line => Console.Error.WriteLine(line.Text);

if (Display.Trouble() is { } trouble)
{
    Console.Error.WriteLine(trouble);
    return 1;
}

CultureBootstrap.Apply();
return args switch
{
    ["gallery"] => Gallery(),
    ["shots", var folder, .. var names] => Shots.Take(folder, names),
    _ => Play(),
};

static int Play()
{
    UserFolder.Open();
    Casino.Register();
    if (Operator.IsKnown)
        StartUp.Before(Operator.Use);
    else
        LocalHouse.Use();
    using var host = new DesktopHost("Salon");
    host.Run();
    return 0;
}

static int Gallery()
{
    UserFolder.Open();
    GalleryScene.Register();
    using var host = new DesktopHost("Salon: gallery") { Elapse = GalleryBar.Elapse };
    host.Run(GalleryScene.SceneName);
    return 0;
}
