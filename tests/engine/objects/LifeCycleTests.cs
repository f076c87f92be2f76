using Salon.Engine;

namespace Salon.Engine.Tests;

public class LifeCycleTests
{
    static readonly List<string> said = [];

    class Speaker : Component
    {
        public string Friend = "";

        protected override void OnCreate() => Say("create" + (Friend == "" || Find.ByName(Friend) is not null ? "" : " alone"));
        protected override void OnEnable() => Say("enable");
        protected override void OnStart() => Say("start");
        protected override void OnFrame() => Say("frame");
        protected override void OnDisable() => Say("disable");
        protected override void OnDestroy() => Say("destroy");
        void Say(string what) => said.Add($"{Node.Name} {what}");
    }

    static TestHost Host(Action build)
    {
        said.Clear();
        Scenes.Register("Test", build);
        return new("Test");
    }

    static string[] Taken()
    {
        string[] all = [.. said];
        said.Clear();
        return all;
    }

    [Fact]
    public void The_whole_scene_is_built_before_the_first_hook_and_hooks_run_in_tree_order()
    {
        using var host = Host(() =>
        {
            var parent = new Node("a");
            parent.Add<Speaker>(s => s.Friend = "c");
            new Node("b", parent).Add<Speaker>();
            new Node("c").Add<Speaker>();
        });
        host.Step();
        Assert.Equal(
            ["a create", "b create", "c create", "a enable", "b enable", "c enable",
             "a start", "b start", "c start", "a frame", "b frame", "c frame"],
            Taken());
    }

    [Fact]
    public void A_scene_is_shown_only_after_it_has_started()
    {
        using var host = Host(() => new Node("a").Add<Speaker>());
        Assert.True(Scenes.HasNew);
        host.Step();
        Assert.False(Scenes.HasNew);
        Assert.Contains("a start", Taken());
    }

    [Fact]
    public void A_hidden_node_is_created_when_it_is_first_shown()
    {
        Node hidden = null!;
        using var host = Host(() =>
        {
            hidden = new Node("h") { Active = false };
            new Node("below", hidden).Add<Speaker>();
        });
        host.Step();
        Assert.Null(Find.ByName("h"));
        Assert.Empty(Taken());
        hidden.Active = true;
        Assert.Equal(["below create", "below enable"], Taken());
        host.Step();
        Assert.Equal(["below start", "below frame"], Taken());
        hidden.Active = false;
        hidden.Active = true;
        Assert.Equal(["below disable", "below enable"], Taken());
    }

    [Fact]
    public void A_destroyed_node_is_gone_for_callers_at_once_and_removed_at_the_end_of_the_frame()
    {
        Node node = null!;
        using var host = Host(() => (node = new("gone")).Add<Speaker>());
        host.Step();
        Taken();
        var speaker = node.Get<Speaker>()!;
        node.Destroy();
        Assert.Null(Find.ByName("gone"));
        Assert.Null(speaker.IfAlive());
        Assert.Empty(Taken());
        host.Step();
        Assert.Equal(["gone disable", "gone destroy"], Taken());
        Assert.Equal("", speaker.Friend);
    }

    [Fact]
    public void Fields_set_after_adding_a_component_are_visible_to_OnStart_but_not_to_OnCreate()
    {
        using var host = Host(() => { });
        var speaker = new Node("late").Add<Speaker>();
        Assert.Equal(["late create", "late enable"], Taken());
        speaker.Enabled = false;
        host.Step();
        Assert.Equal(["late disable"], Taken());
        speaker.Enabled = true;
        host.Step();
        Assert.Equal(["late enable", "late start", "late frame"], Taken());
    }

    class Faulty : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("broken");
    }

    [Fact]
    public void An_error_in_a_hook_is_logged_and_the_next_one_runs()
    {
        using var host = Host(() =>
        {
            new Node("a").Add<Faulty>();
            new Node("b").Add<Speaker>();
        });
        host.Step();
        Assert.Contains("b frame", Taken());
        Assert.Contains(
            Log.Recent, line => line.Level == LogLevel.Error && line.Text.Contains("Faulty on a") && line.Text.Contains("broken"));
    }

    [Fact]
    public void A_scene_change_destroys_everything_that_is_not_kept()
    {
        Scenes.Register("Next", () => new Node("new"));
        using var host = Host(() =>
        {
            new Node("old").Add<Speaker>();
            var kept = new Node("kept");
            kept.Add<Keeper>();
        });
        host.Step();
        Taken();
        Scenes.Load("Next");
        Assert.Equal("Test", Scenes.Active.Name);
        host.Step();
        Assert.Equal("Next", Scenes.Active.Name);
        Assert.Equal(["old frame", "old disable", "old destroy"], Taken());
        Assert.Null(Find.ByName("old"));
        Assert.NotNull(Find.ByName("kept"));
        Assert.NotNull(Find.ByName("new"));
        Assert.Throws<ArgumentException>(() => Scenes.Load("Nowhere"));
    }

    class Keeper : Component
    {
        protected override void OnCreate() => Node.KeepAcrossScenes();
    }

    class Chip : Component
    {
        public Node? Face;
        public List<Node> Parts = [];
        public readonly Signal Clicked = new();
        public int Pressed;
        public void Press() => Pressed++;
    }

    [Fact]
    public void A_copy_refers_to_its_own_parts()
    {
        using var host = Host(() => { });
        var template = new Node("chip");
        var chip = template.Add<Chip>();
        chip.Face = new("face", template);
        chip.Parts.Add(chip.Face);
        chip.Clicked.Wire(chip.Press);
        template.Get<Chip>()!.Enabled = false;
        var copy = template.Copy().Get<Chip>()!;
        Assert.False(copy.Enabled);
        Assert.NotSame(chip.Face, copy.Face);
        Assert.Same(copy.Node, copy.Face!.Parent);
        Assert.Same(copy.Face, copy.Parts[0]);
        copy.Clicked.Invoke();
        Assert.Equal((0, 1), (chip.Pressed, copy.Pressed));
    }
}
