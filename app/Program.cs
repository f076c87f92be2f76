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

using var host = new DesktopHost("Salon");
Pages.Register();
host.Run(Pages.SceneOf(Pages.All[0]));
return 0;
