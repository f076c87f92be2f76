/*
 * Builds a window from three nodes: a place that fills the layer, a Switch that other code turns
 * on and off, and a Panel that a SoftSwitch fades and scales to match. Each pose also sets
 * Darkness, and WindowScrim takes the highest of these values to draw one scrim behind its
 * windows. The close button, a click beside the panel and Escape only call the close action that
 * was handed in, so hiding the Switch is up to the caller.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A window on top of the felt. Code shows and hides it as one node; the player closes it with its button, with Escape, or
/// by clicking outside it.
public sealed class TableWindow : Component
{
    const float ScrimAlpha = 0.62f, SmallScale = 0.94f, LeavingScale = 0.96f;
    const float TitleDrop = 48, RuleDrop = 70;

    SoftSwitch softSwitch = null!;
    Action close = null!;

    /// The node that code shows and hides.
    public Node Switch { get; private set; } = null!;

    /// The area for the content, below the title.
    public Node Panel { get; private set; } = null!;

    /// <summary>
    /// Follows the fade, from 0 when the window is gone to 0.62 when it is fully shown.
    /// </summary>
    internal float Darkness { get; private set; }

    internal static TableWindow Add(Node layer, string name, string title, float width, float height, Action close)
    {
        var node = Node.WithRect(name + "Place", layer);
        node.Rect!.Stretch();
        return node.Add<TableWindow>(window => window.Build(name, title, width, height, close));
    }

    void Build(string name, string title, float width, float height, Action close)
    {
        this.close = close;
        Switch = Node.WithRect(name, Node);
        Switch.Rect!.At(0, TablePlan.UpperRail, TablePlan.Width, TablePlan.LowerRail - TablePlan.UpperRail);
        Switch.Add<HitArea>();
        var beside = Switch.Add<Button>();
        beside.Navigation.Automatic = false;
        beside.Clicked.Wire(close);

        // The panel is a sibling of Switch and not its child, so that it can still fade out after
        // Switch has been turned off.
        Panel = Node.WithRect("Panel", Node);
        Panel.Rect!.At(640 - width / 2, 356 - height / 2, width, height);
        var fade = Panel.Add<FadeGroup>();
        Panel.Add<Picture>().ShowPainted(
            Painted.Get($"window {width} × {height}", density => WindowPainter.Paint(new(width, height), density)));
        var keystone = Panel.AddPainted("Keystone", Painted.Get("keystone", KeystonePainter.Paint));
        keystone.Rect.At(width / 2 - 32, -32, 64, 64);
        Panel.AddGoldText("Title", Words.Title, title.ToUpperInvariant()).Rect.At(0, TitleDrop - 18, width, 36);
        Panel.AddPainted("Rule", Painted.Get("rule 280", density => OrnamentPainter.Rule(280, density)))
            .Rect.At(width / 2 - 140, RuleDrop - 1, 280, 2);
        var button = SalonButton.Add(Panel, "Close", "", "close", ButtonStyle.Small);
        button.Rect.At(width - 58, 30, 34, 34);
        button.Clicked.Wire(close);

        softSwitch = Node.Add<SoftSwitch>(softSwitch =>
        {
            (softSwitch.Switch, softSwitch.Seen, softSwitch.SecondsIn, softSwitch.SecondsOut) = (Switch, Panel, 0.26, 0.18);
            softSwitch.Pose = fraction =>
            {
                Darkness = ScrimAlpha * fraction;
                fade.Alpha = fraction;
                // Opening grows the panel from 0.94, so halfway it is at 0.97. Closing shrinks it
                // to 0.96, so halfway it is at 0.98. Both give 1 at fraction 1, so a fully open
                // window doesn't jump when it starts to close.
                var small = Switch.Active ? SmallScale : LeavingScale;
                var scale = small + (1 - small) * fraction;
                Panel.LocalScale = new(scale, scale, 1);
            };
            softSwitch.Appeared.Add(() => SalonButton.Sound("Table/turn", 1));
        });
    }

    protected override void OnFrame()
    {
        if (softSwitch.IsWanted && Input.WentDown(Key.Escape))
            close();
    }
}

/// As dark as the darkest open window requires, so that the felt stays dark while one window replaces another.
sealed class WindowScrim : Component
{
    readonly List<TableWindow> windows = [];

    /// <summary>
    /// Turns false as soon as the Switch is off, even while the panel is still fading, so the
    /// table's shared keys work again from then on.
    /// </summary>
    public bool IsAnyOpen => windows.Exists(window => window.Switch.Active);

    public void Add(TableWindow window) => windows.Add(window);

    protected override void OnLateFrame()
    {
        // The maximum and not the sum: with one window leaving at 0.2 and another arriving at 0.4,
        // the scrim is at 0.4. Without windows it is 0.
        var darkness = 0f;
        foreach (var window in windows)
            darkness = Math.Max(darkness, window.Darkness);
        Node.Get<Scrim>()!.DrawnAlpha = darkness;
    }
}
