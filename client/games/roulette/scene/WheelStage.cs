using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// The wheel as the player sees it from the chair, and the close-up in a round brass frame.
public sealed class WheelStage
{
    /// The table's logic moves its panel here, on a screen as wide as the stage.
    static readonly Vector3 panelPlace = new(0.97f, -3.8f, 1.2f);

    static readonly Color candlelight = Color.Hex(0xEADFD0);

    public required Node Panel { get; init; }
    public required WheelRig Rig { get; init; }
    public required Node CloseEye { get; init; }
    public required Node NearPockets { get; init; }
    public required SolidView CloseView { get; init; }
    public required Node CloseScreen { get; init; }

    /// shift: how much further right than usual the wheel is placed.
    public static WheelStage Build<TWheel, TBall, TPocket>(Node stage, RouletteKind kind, float shift)
        where TWheel : WheelTurner, new()
        where TBall : RouletteBall, new()
        where TPocket : RoulettePocket, new()
    {
        var place = new Node("WheelPlace") { LocalPosition = -panelPlace };
        place.ToBack();
        var panel = new Node("WheelPanel", place) { LocalPosition = panelPlace };
        var wheel = new RouletteWheel(kind.Wheel, panel);
        var rig = WheelRig.Build<TWheel, TBall, TPocket>(wheel.Plan, wheel.Root, wheel.Rotor, wheel.Ball, kind.Spin);

        AddView(stage, "WheelView", wheel, view =>
        {
            view.Rect.At(80 + shift, 115, 462, 462);
            (view.Eye, view.LooksAt, view.FieldOfView) = (new(0, 3.32f, 1.98f), new(0, 0.03f, 0.03f), 32);
        });
        var (closeView, closeScreen) = CloseUp.Add(
            stage, "CloseUp", lens => AddView(lens, "CloseView", wheel, view => view.FieldOfView = 20));
        return new()
        {
            Panel = panel,
            Rig = rig,
            // Until there is a result, the pockets pass below the close camera.
            NearPockets = new Node("NearPockets", panel) { LocalPosition = new(0, 0, RouletteWheel.PocketRadius) },
            CloseEye = new Node("CloseCamera", panel) { LocalPosition = new(0, 1.05f, 0.4f) },
            CloseView = closeView,
            CloseScreen = closeScreen,
        };
    }

    static SolidView AddView(Node parent, string name, RouletteWheel wheel, Action<SolidView> look)
    {
        var node = Node.WithRect(name, parent);
        return node.Add<SolidView>(view =>
        {
            (view.Color, view.TakesPointer) = (candlelight, false);
            look(view);
            wheel.ShowIn(view);
        });
    }
}
