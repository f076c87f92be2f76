using Salon.Client.Art;
using Salon.Engine;
using Salon.Engine.Audio;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// The table that all games share: felt between two rails, with the furniture in its usual places. A scene creates one,
/// fills its stage and adds furniture, one line each. The table's logic works with what these methods return.
public sealed partial class TableFrame
{
    readonly List<RailPlace> seats = [];
    readonly List<int> usedRailPlaces = [];
    readonly Tabletop top;
    readonly Node menu, upper, lower, windows, messages;
    int chips;
    float? chipsRight;

    /// print: draws the print on the felt, in the units of the stage.
    public TableFrame(SKColor felt, Action<SKCanvas> print)
    {
        var camera = new Node("TableCamera") { Tag = "MainCamera" };
        Camera = camera.Add<Camera>();
        camera.Add<AudioListener>();

        var root = Node.WithRect("Table");
        root.Add<CanvasScaler>();
        Keys = root.Add<TableKeys>(keys => keys.IsWindowOpen = () => scrim is { IsAnyOpen: true });
        // The camera makes a canvas unit small in the world: chips rise by hundredths.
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

    /// The game's own part of the table, 1280 × 720 units: position things in it with Rect.At.
    public Node Stage { get; }

    /// The layer for things that fly above the table, rails included.
    public Node Air { get; }

    /// Adds the table's logic, with the source of its sounds. It comes before everything else, so that it can hide things
    /// before they are first visible, and other code finds it at once.
    public static T AddLogic<T>() where T : Component, new()
    {
        var node = new Node("GameLogic") { Tag = "GameController" };
        node.ToBack();
        node.Add<AudioSource>();
        return node.Add<T>();
    }
}
