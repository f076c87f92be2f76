using Salon.App;
using Salon.Engine;
using Salon.Platform;

Log.Written += line =>
{
    if (line.Level != LogLevel.Info || Environment.GetEnvironmentVariable("SALON_LOG") == "info")
        Console.Error.WriteLine(line.Text);
};

if (args is ["--help" or "-h"])
{
    Console.WriteLine(StartOptions.Usage);
    return 0;
}
if (Display.Trouble() is { } trouble)
{
    Console.Error.WriteLine(trouble);
    return 1;
}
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
