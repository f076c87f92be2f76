using Salon.App;
using Salon.Engine;
using Salon.Platform;

Log.Written += line =>
{
    if (line.Level != LogLevel.Info || Environment.GetEnvironmentVariable("SALON_LOG") == "info")
        Say(line.Text);
};

if (args is ["--help" or "-h"])
{
    Console.WriteLine(StartOptions.Usage);
    return 0;
}
try
{
    // Before the house is started, which nobody could play in.
    Desktop.Connect();
    return Run();
}
catch (PlatformException trouble)
{
    Console.Error.WriteLine(trouble.Message);
    return 1;
}

int Run()
{
    switch (args)
    {
        case ["shots", var folder, .. var names]:
            return Shots.Take(folder, names);
        case ["gallery"]:
            GalleryScene.Register();
            using (var host = new DesktopHost("Salon") { Elapse = GalleryBar.Elapse })
                host.Run(GalleryScene.SceneName);
            return 0;
        default:
            return CasinoProgram.Run(args);
    }
}

static void Say(string line)
{
    try
    {
        Console.Error.WriteLine(line);
    }
    catch (IOException)
    {
        // The terminal has been closed; the game still saves its settings.
    }
}
