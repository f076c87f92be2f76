/*
 * Listens for scene loads and adapts what it finds to the screen. Install subscribes
 * OnSceneLoaded, and SkinFirstScene calls it directly for the active scene. Each call sets the
 * canvas scalers, stretches the scene's table canvases if the screen is wide enough, and tells
 * MirelSession unless the scene was loaded additively. Attach stands apart from this: SkinChoice
 * uses it to put a skin component into a scene.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Handles every scene load: fits the scene to the screen, and notifies the skins.
public static class ModernUiBootstrap
{
    public enum Skin { Classic, Modern, Mirel }

    /// <summary>
    /// StretchAbove is ReferenceAspect plus 0.01, so a screen that is barely wider is left alone.
    /// WorldWidth is ReferenceHeight times ReferenceAspect.
    /// </summary>
    const float ReferenceHeight = 720, ReferenceAspect = 1.2578616f, StretchAbove = 1.2678616f, WorldWidth = 905.66034f;
    const float ChipFill = 0.85f;

    public static bool Enabled => false;

    /// The bootstrap itself applies no skin; see SkinChoice.
    public static Skin Current => Skin.Classic;

    /// A start-up hook before the first scene.
    public static void Install()
    {
        // Removing first keeps a single subscription if Install runs twice.
        Scenes.Loaded -= OnSceneLoaded;
        Scenes.Loaded += OnSceneLoaded;
        Log.Info($"[ModernUI] installed, enabled={Enabled} skin={Current}");
    }

    /// A start-up hook after the first scene.
    public static void SkinFirstScene() => OnSceneLoaded(Scenes.Active, additive: false);

    public static void Attach<T>(string name, Scene scene) where T : Component, new()
    {
        if (Find.ByType<T>() is not null)
            return;
        var node = new Node(name);
        node.MoveToScene(scene);
        node.Add<T>();
        Log.Info($"[ModernUI] {typeof(T).Name} on {scene.Name}");
    }

    static void OnSceneLoaded(Scene scene, bool additive)
    {
        FitCanvasesToHeight();
        StretchTable(scene);
        if (!additive)
            MirelSession.SceneOpened(scene);
    }

    static void FitCanvasesToHeight()
    {
        foreach (var scaler in Find.AllByType<CanvasScaler>(hidden: true))
            if (scaler.Mode == ScaleMode.WithScreen)
                scaler.MatchWeight = 1;
    }

    /// Widens a table that was designed for a narrow screen. Tables on the fixed stage fit as they are.
    static void StretchTable(Scene scene)
    {
        if (scene.Name is "Loading" or "MainMenu" || Screen.OnStage || Screen.Aspect <= StretchAbove)
            return;
        foreach (var canvas in Find.AllByType<Canvas>(hidden: true))
        {
            // PlaceInFrontOf changes the mode to World, so a canvas already stretched isn't picked
            // again.
            if (canvas is not { IsRoot: true, Mode: CanvasMode.Camera, Camera: { } camera } || canvas.Node.Scene != scene)
                continue;
            PlaceInFrontOf(camera, canvas);
            // The camera keeps the narrow shape while the screen is wider, which widens the
            // picture, by about 1.41 on 16:9.
            camera.Aspect = ReferenceAspect;
            EvenChipRow(canvas);
            Log.Info($"[ModernUI] table stretch {scene.Name} canvas {canvas.Name}");
        }
    }

    static void PlaceInFrontOf(Camera camera, Canvas canvas)
    {
        canvas.Mode = CanvasMode.World;
        canvas.Rect.Pivot = new(0.5f, 0.5f);
        canvas.Rect.SizeDelta = new(WorldWidth, ReferenceHeight);
        // An orthographic camera sees twice its size in height. With size 5, a scale of 10 / 720
        // makes the canvas's 720 units fill that height.
        canvas.Node.LocalScale = new(2 * camera.OrthographicSize / ReferenceHeight);
        canvas.Node.Position = camera.Node.Position + canvas.PlaneDistance * Vector3.Transform(Vector3.UnitZ, camera.Node.Rotation);
        canvas.Node.Rotation = camera.Node.Rotation;
        canvas.Node.Get<CanvasScaler>()?.DynamicPixelsPerUnit = Screen.Height / ReferenceHeight;
    }

    static void EvenChipRow(Canvas canvas)
    {
        var chips = canvas.Node.GetAllInChildren<Button>(hidden: true)
            .FindAll(button => button.Name.EndsWith("-Chip", StringComparison.Ordinal));
        if (chips.Count < 2)
            return;
        var places = chips.ConvertAll(chip => canvas.Node.ToLocal(chip.Node.Position).X);
        // Five chips from -200 to 200 lie 100 apart and become 85 wide each. A single chip would
        // mean a division by zero, hence the check above.
        var spacing = (places.Max() - places.Min()) / (chips.Count - 1);
        foreach (var chip in chips)
        {
            // Back to 1 before measuring, so that an earlier scale doesn't distort the width.
            chip.Node.LocalScale = Vector3.One;
            var width = chip.Rect.Width * chip.Node.Scale.X / canvas.Node.Scale.X;
            if (width > 0)
                chip.Node.LocalScale = new(spacing * ChipFill / width);
        }
    }
}
