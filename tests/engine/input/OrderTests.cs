/*
 * Plays the same input to a running window and to a frozen one, and expects the same outcome.
 * Small components write down what they see: Keys the pressed keys, Ticker whether time passed in
 * a run, Timekeeper the times of steps, frames and pointer events. InterfaceScene builds the
 * nodes, WhileFrozen and Stall hold back the frames while input piles up, and the tests then
 * compare the notes. The order of entries matters as much as their content.
 */
using System.Numerics;

namespace Salon.Engine.Tests;

/// Whatever the player does while the window is frozen ends as if it hadn't been.
public class OrderTests
{
    class Keys : Component
    {
        public Action<string> Seen = null!;
        protected override void OnFrame()
        {
            // Keys that go down in the same frame are told in the order of the enum, not of the
            // presses. Shift is left out, so holding it adds no entry.
            foreach (var key in Enum.GetValues<Key>())
                if (key != Key.Shift && Input.WentDown(key))
                    Seen($"{key}");
        }
    }

    class Ticker : Component
    {
        /// <summary>
        /// One entry for each OnFrame, true if game time advanced in it.
        /// </summary>
        public readonly List<bool> Runs = [];
        protected override void OnFrame() => Runs.Add(Time.Delta > 0);
    }

    class Timekeeper : Component, IPointerDown, IPointerClick
    {
        /// <summary>
        /// All holds each moment noted, Actions only those at which input arrived.
        /// </summary>
        public readonly List<(double Game, double Clock)> Actions = [], All = [];
        public void OnPointerDown(PointerEvent pointer) => Actions.Add(Note());
        public void OnPointerClick(PointerEvent pointer) => Actions.Add(Note());
        protected override void OnStep() => Note();
        protected override void OnFrame()
        {
            Note();
            if (Input.WentDown(Key.A))
                Actions.Add(Note());
        }

        (double, double) Note()
        {
            // The moment is returned as well, so that a caller can put the very same pair into
            // Actions.
            All.Add((Time.Now, Time.ClockSeconds));
            return All[^1];
        }
    }

    /// Two fields, a button that reads them, and a list of all that happens.
    static (InterfaceScene Host, List<string> Told) Form()
    {
        var told = new List<string>();
        var host = new InterfaceScene(root =>
        {
            // The fields have to exist before Tell is handed out below, because it reads them at
            // each call.
            TextField[] fields = [AddField("name", 20), AddField("word", 80)];
            root.Box("send", 20, 140, 100, 40, Color.White).Node.Add<Button>().Clicked.Add(() => Tell("sent"));
            root.Add<Keys>().Seen = Tell;

            TextField AddField(string name, float y) => root.Box(name, 20, y, 300, 40, Color.White).Node.Add<TextField>();
            // The texts are recorded as they are at that moment. If a click overtook the last
            // letter of "ann", the entry would be "sent: an " instead of "sent: ann ".
            void Tell(string what) => told.Add($"{what}: {string.Join(' ', fields.Select(field => field.Text))}");
        });
        return (host, told);
    }

    /// <summary>
    /// Each play has a name, the final texts of both fields with a space between them, and the
    /// input. An untouched second field therefore leaves a trailing space, as in "ann ".
    /// </summary>
    public static TheoryData<string, string, Action<TestHost>> Plays => new()
    {
        { "sign-in", "ann secret", host => { host.Click("name"); host.Type("ann\tsecret"); host.Press(Key.Enter); } },
        { "last letter and click", "ann ", host => { host.Click("name"); host.Type("ann"); host.Click("send"); } },
        { "click between letters", "an se", host => { host.Click("name"); host.Type("an"); host.Click("word"); host.Type("se"); } },
        { "back with Shift", "ANN x", host => { host.Click("word"); host.Type("x"); host.Press(Key.Tab, Key.Shift); host.Type("ANN"); } },
        { "paste, then type", "pasted1 ", host => { host.Click("name"); host.Press(Key.V, Key.Control); host.Type("1"); } },
        { "double letters", "aabbb ", host => { host.Click("name"); host.Type("aabbb"); } },
        { "clicks between keys", " ", host => { host.Click("send"); host.Press(Key.C); host.Click("send"); host.Press(Key.D); } },
    };

    [Theory]
    [MemberData(nameof(Plays))]
    public void Clicks_and_keys_of_a_frozen_window_are_handled_in_their_order(string what, string fields, Action<TestHost> play)
    {
        var runs = new List<string>();
        // The running window comes first and sets the standard for the frozen one. Each gets a new
        // form, so no text is carried over.
        foreach (var isFrozen in (bool[])[false, true])
        {
            var (host, told) = Form();
            using var _ = host;
            Clipboard.Text = "pasted";
            if (isFrozen)
                host.WhileFrozen(() => play(host));
            else
                play(host);
            // The name of the play is on both sides only to make a failure say which one it was.
            Assert.Equal((what, fields), (what, $"{TestHost.Text("name")} {TestHost.Text("word")}"));
            runs.Add(string.Join('\n', told));
        }
        Assert.Equal(runs[0], runs[1]);
    }

    [Fact]
    public void Time_passes_once_a_frame_and_a_move_alone_makes_no_further_run()
    {
        Ticker ticker = null!;
        using var host = new InterfaceScene(root => ticker = root.Box("box", 0, 0, 50, 50, Color.White).Node.Add<Ticker>());
        // Drops the runs made while the scene started.
        ticker.Runs.Clear();
        for (var x = 0; x < 9; x++)
            InputFeed.Move(new(x, 700));
        InputFeed.Wheel(new(0, 1));
        host.Step();
        // Nine moves and a turn of the wheel share a single run.
        Assert.Equal([true], ticker.Runs);

        host.WhileFrozen(() => host.Click("box"));
        // The click adds two runs in which no time passes, and only the last run moves the time
        // on.
        Assert.Equal([true, false, false, true], ticker.Runs);
    }

    [Fact]
    public void All_that_the_player_does_while_the_window_hangs_happens_before_the_time_has_passed()
    {
        Timekeeper keeper = null!;
        using var host = new InterfaceScene(root => keeper = root.Box("box", 0, 0, 50, 50, Color.White).Node.Add<Timekeeper>());
        // A click counts as two actions, down and click, and a key as one.
        foreach (var (play, actions) in ((Action, int)[])[(() => host.Click("box"), 2), (() => host.Press(Key.A), 1)])
        {
            keeper.Actions.Clear();
            var before = keeper.All[^1];
            host.Stall(5, play);
            // Input from the stall must carry both times noted last before it, not those after the
            // 5 seconds.
            Assert.Equal(Enumerable.Repeat(before, actions), keeper.Actions);
            Assert.Equal(before.Clock + 5, keeper.All[^1].Clock, 1e-6);
        }
        // Sorting changes nothing if neither clock ever ran backwards.
        Assert.Equal(keeper.All.Order(), keeper.All);
    }

    [Fact]
    public void Clicks_and_keys_meant_for_the_old_scene_do_not_reach_the_new_one()
    {
        var told = new List<string>();
        var scene = 0;
        using var host = new InterfaceScene(root =>
        {
            // Each build of the scene takes the next number, so an entry tells which scene it came
            // from: "1" before the reload, "2" after it.
            var name = $"{++scene}";
            root.Box("go", 0, 0, 50, 50, Color.White).Node.Add<Button>().Clicked.Add(() => { told.Add(name); Scenes.Load("Interface"); });
            root.Add<Keys>().Seen = key => told.Add(name + key);
        });
        host.WhileFrozen(() =>
        {
            host.Press(Key.A);
            host.Click("go");
            host.Click("go");
            host.Press(Key.B);
            InputFeed.Key(Key.Shift, true);
        });
        host.Seconds(1);
        // Key A and the first click reach scene 1. That click loads the scene anew, so the second
        // click and B are dropped.
        Assert.Equal(["1A", "1"], told);
        // What is held outlives the change of scene: Shift is still down, while the button and B
        // were released.
        Assert.True(Input.Held(Key.Shift));
        Assert.False(Input.Held(MouseButton.Left) || Input.Held(Key.B));
        host.Click("go");
        Assert.Equal("2", told[^1]);
    }
}
