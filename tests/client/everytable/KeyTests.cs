/*
 * Checks that the keyboard works the table as its buttons do. For the first test, After plays the
 * same situation in a new evening for each trial, performs one action and returns State, a line of
 * balance, frames heard, alert and offered buttons; equal lines mean that key and button did the
 * same. The other tests check that keys do nothing behind an open window and that hovering doesn't
 * take the selection away.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Tests.EveryTable;

public class KeyTests
{
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Each_shared_key_in_the_rules_does_the_same_as_its_button(string room)
    {
        List<(string Cap, string Does)> told;
        using (Evening.At(room))
            told = [.. Find.ByType<TableKeys>()!.Listed.Select(key => (key.Caps[0], key.Does))];
        // Keeps only the caps that name a SharedKey and leaves out "Take", so each remaining cap
        // can be parsed as a SharedKey below.
        told.RemoveAll(key => !Enum.IsDefined(typeof(SharedKey), key.Cap) || key.Does == "Take");
        Assert.NotEmpty(told);

        foreach (var (cap, _) in told)
        {
            var key = Enum.Parse<SharedKey>(cap);
            var clicked = After(room, key, (evening, button) => evening.Click(button));
            // With Num Lock on, the keypad's Delete is its decimal point.
            foreach (var pressed in key == SharedKey.Delete ? (Key[])[Key.Delete, Key.PadPoint] : [Enum.Parse<Key>(cap)])
                Assert.Equal((pressed, clicked), (pressed, After(room, key, (evening, _) => evening.Press(pressed))));
        }
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void No_key_moves_chips_while_a_window_is_open(string room)
    {
        var habits = AllHabits.Of(room);
        var betting = habits.Moments.First(moment => moment.Name == "betting");
        using var evening = Evening.At(room, 100_000, betting.Second);
        betting.Play(evening);
        evening.OpenWindow(TestHost.Sees("Btn_GameRules") ? "Btn_GameRules" : "Rules", habits.LongestRound);
        Selection.Current = null;

        var before = State(evening);
        foreach (var key in (Key[])[Key.D, Key.Enter, Key.C, Key.Delete])
        {
            evening.Press(key);
            // The key is part of both tuples only so that a failure names it.
            Assert.Equal((key, before), (key, State(evening)));
        }
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void The_mouse_passing_over_a_spot_leaves_the_keyboard_with_the_selected_button(string room)
    {
        using var evening = Evening.At(room, second: 3);
        if (AllHabits.Of(room).Spots().Select(spot => spot.Spot).FirstOrDefault() is not { } spot)
            return;
        // Hover is given a name, so the spot gets one of its own.
        spot.Name = "Passed";
        Selection.Offer(TestHost.Shown("SoundButton"));
        evening.Hover("Passed");
        evening.Hover("SoundButton");
        Assert.Equal(("SoundButton", true), (Selection.Current?.Name, Selection.ByKeys));
    }

    /// Returns what can be seen and heard half a second after the action on the key's button, once the button is available.
    static string After(string room, SharedKey key, Action<Evening, Node> act)
    {
        var habits = AllHabits.Of(room);
        var moment = habits.Moments.First(moment => moment.Name == (key == SharedKey.D && room == "Blackjack" ? "deciding" : "betting"));
        // Delete is tried after a round, once its button is offered; the other keys start from a
        // played moment, which for D at blackjack is "deciding".
        using var evening = Evening.At(room, 100_000, key == SharedKey.Delete ? 3 : moment.Second);
        if (key == SharedKey.Delete)
            habits.PlayOneRound(evening);
        else
            moment.Play(evening);
        Selection.Current = null;
        evening.Until(() => ButtonOf(key) is not null, 2 * habits.LongestRound, $"the button of {key}");
        evening.Seconds(0.5);

        var before = State(evening);
        act(evening, ButtonOf(key)!);
        evening.Seconds(0.5);
        // If neither key nor button had any effect, their states would still be equal, so the
        // action must change something.
        Assert.NotEqual((key, before), (key, State(evening)));
        return State(evening);
    }

    /// <summary>
    /// Finds the button among those that can be pressed now, or returns null. The remaining shared
    /// keys go to the rail button that is as wide as it is high.
    /// </summary>
    static Node? ButtonOf(SharedKey key) => Offered.FirstOrDefault(rail => key switch
    {
        SharedKey.C => rail.Name == "ClearRailPlace",
        SharedKey.D => rail.Name == "DoubleRailPlace",
        SharedKey.Delete => rail.Name == "RebetRailPlace",
        _ => rail.Rect.Width == rail.Rect.Height,
    })?.Button.Node;

    static IEnumerable<RailButton> Offered => Find.AllByType<RailButton>().Where(rail => rail.Button.CanInteract);

    static string State(Evening evening) =>
        $"{Evening.Table.ShownBalance} {evening.House.Heard.Count} {Evening.AlertText} " +
        string.Join(' ', Offered.Select(rail => rail.Name));
}
