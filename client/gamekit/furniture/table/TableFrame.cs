using Salon.Client.Art;
using Salon.Engine;
using Salon.Engine.Audio;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// A table as all games know it: felt between two rails, and the furniture at its places. A scene makes one, fills its
/// stage and adds furniture, a line each. What a method answers is what the table's logic works with.
public sealed partial class TableFrame
{
    readonly List<RailPlace> seats = [];
    readonly List<int> usedRailPlaces = [];
    readonly Tabletop top;
    readonly Node menu, upper, lower, windows, messages;
    int chips;
    float? chipsRight;

    /// print: what is printed on the felt, in the units of the stage.
    public TableFrame(SKColor felt, Action<SKCanvas> print)
    {
        var camera = new Node("TableCamera") { Tag = "MainCamera" };
        Camera = camera.Add<Camera>();
        camera.Add<AudioListener>();

        var root = Node.WithRect("Table");
        root.Add<CanvasScaler>();
        Keys = root.Add<TableKeys>(keys => keys.IsWindowOpen = () => scrim is { IsAnyOpen: true });
        // Seen by a camera, a unit of the canvas is small in the world: chips rise by hundredths.
        Canvas = root.Add<Canvas>(canvas => (canvas.Mode, canvas.Camera) = (CanvasMode.Camera, Camera));

        top = root.AddLayer("Tabletop").Add<Tabletop>(top => top.Look = () => new TableLook(felt, print)
        {
            RailPlaces = seats,
            UnusedRailPlaces = [.. Enumerable.Range(0, 4).Except(usedRailPlaces)],
            Chips = chips,
            ChipsRight = chipsRight,
        });
        Stage = root.AddLayer("Stage");
        menu = root.AddLayer("MenuLayer");
        lower = root.AddLayer("LowerRail");
        lower.Tag = "Disable";
        upper = root.AddLayer("UpperRail");
        Air = root.AddLayer("Air");
        windows = root.AddLayer("Windows");
        messages = root.AddLayer("Messages");
    }

    public Camera Camera { get; }

    public Canvas Canvas { get; }

    public TableKeys Keys { get; }

    /// The game's own part of the table, 1280 × 720 units: place things in it with Rect.At.
    public Node Stage { get; }

    /// What flies over the table, rails and all, is seen here.
    public Node Air { get; }

    /// The table's logic, with the source of its sounds. It stands before all else: it hides what isn't wanted yet before
    /// that is seen, and what looks for it finds it at once.
    public static T AddLogic<T>() where T : Component, new()
    {
        var node = new Node("GameLogic") { Tag = "GameController" };
        node.ToBack();
        node.Add<AudioSource>();
        return node.Add<T>();
    }
}
