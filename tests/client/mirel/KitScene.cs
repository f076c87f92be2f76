using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

/// A game that shows only what a test puts on its one canvas. The tier is full unless the test chooses another.
sealed class KitScene : TestHost
{
    public KitScene(int width = 1280, int height = 720, double framesPerSecond = 60)
        : base(framesPerSecond: framesPerSecond)
    {
        MirelResources.Register();
        SilentSounds.Register();
        Screen.Window = new Vector2(width, height);
        MirelLiteTier.SystemMemory = 0;
        MirelTheme.IsMobile = false;
        Game.InDevelopment = true;
        Scenes.Register("Kit", () => MirelTheme.NewCanvas("Canvas", 0, null), onStage: false);
        Open("Kit");
        Step();
        Root = Find.ByName("Canvas")!.Rect!;
    }

    public NodeRect Root { get; }

    public static MeshBuilder MeshOf(Graphic graphic)
    {
        var mesh = new MeshBuilder();
        graphic.Build(mesh);
        return mesh;
    }

    public static IEnumerable<string> Logged => Log.Recent.Select(line => line.Text);

    /// Runs a routine as a component of the scene does.
    public Routine Run(IEnumerator<Wait> routine) => Root.Node.Get<Canvas>()!.StartRoutine(routine);

    public override void Dispose()
    {
        base.Dispose();
        Screen.Window = new Vector2(1280, 720);
        MirelTheme.IsMobile = false;
        MirelLiteTier.SystemMemory = 0;
    }
}
