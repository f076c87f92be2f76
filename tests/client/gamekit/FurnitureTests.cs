/*
 * Tests the parts a table frame supplies: a gold button, the alert box with its rules for
 * overlapping messages, and the history list. Open builds a frame in a scene of its own and runs
 * two frames before handing over the host. OpenAlerts builds on it and wraps the frame's alert box
 * in a TableAlert with a given rule and a two-second notice. The alert tests then depend on
 * elapsed time, so the pauses between their calls matter.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Tests.GameKit;

public class FurnitureTests
{
    sealed class Owner : Component;

    static TestHost Open(Action<TableFrame> build)
    {
        Scenes.Register("Furniture", () => build(new TableFrame(Felts.Ruby, _ => { })));
        var host = new TestHost("Furniture");
        host.Frames(2);
        return host;
    }

    [Fact]
    public void A_gold_button_can_also_be_read_while_it_is_disabled()
    {
        Button? button = null;
        using var host = Open(frame =>
        {
            button = SalonButton.Add(frame.Stage, "Take", "Take", style: ButtonStyle.Gold);
            button.Rect.At(100, 100, 168, 56);
        });
        var words = button!.Node.GetInChildren<Label>()!;
        // Red stands in for brightness here: dark words while the button is enabled, light ones
        // once it is disabled.
        Assert.InRange(words.Color.R, 0, 0.3f);
        button.Interactable = false;
        host.Frames(2);
        Assert.InRange(words.Color.R, 0.7f, 1);
    }

    /// <summary>
    /// The box exists only once the scene is built, so Open has to run before the TableAlert is
    /// made.
    /// </summary>
    static TestHost OpenAlerts(NewAlert rule, out TableAlert alerts)
    {
        AlertBox? box = null;
        var host = Open(frame => box = frame.AddAlert());
        alerts = new TableAlert(new Node("Owner").Add<Owner>(), box).WhileUp(rule).With(AlertKind.Notice, 2);
        return host;
    }

    /// <summary>
    /// "one" starts at 0 s and "two" at 1.5 s, and the later check falls at 2.1 s. Replaces gives
    /// "two" its own two seconds, until 3.5 s. ReplacesWords keeps the end set by "one", at 2 s.
    /// IsDropped ignores "two" altogether. By 3.6 s nothing is up under any rule.
    /// </summary>
    [Theory]
    [InlineData(NewAlert.Replaces, "two", "two")]
    [InlineData(NewAlert.ReplacesWords, "two", "")]
    [InlineData(NewAlert.IsDropped, "one", "")]
    public void A_second_message_is_handled_by_the_tables_rule(NewAlert rule, string atOnce, string afterTheFirstOnesTime)
    {
        using var host = OpenAlerts(rule, out var alerts);
        alerts.Show("one");
        host.Seconds(1.5);
        alerts.Show("two");
        Assert.Equal(atOnce, alerts.Message);
        host.Seconds(0.6);
        Assert.Equal(afterTheFirstOnesTime, alerts.Message);
        host.Seconds(1.5);
        Assert.False(alerts.IsUp);
    }

    [Theory]
    [InlineData(NewAlert.Replaces)]
    [InlineData(NewAlert.ReplacesWords)]
    [InlineData(NewAlert.IsDropped)]
    public void A_refusal_replaces_a_temporary_message_but_no_permanent_one(NewAlert rule)
    {
        using var host = OpenAlerts(rule, out var alerts);
        alerts.IsSilenced = () => true;
        alerts.Show("wait", AlertKind.Waiting);
        // The waiting message still stands, so Refuse reports false; below, the passing notice
        // gives way and it reports true.
        Assert.False(alerts.Refuse("no"));
        alerts.Hide();
        alerts.IsSilenced = () => false;
        alerts.Show("passing");
        alerts.IsSilenced = () => true;
        Assert.True(alerts.Refuse("no"));
        host.Seconds(0.5);
        Assert.Equal("Alert ! no", new Drawn().Alert);
    }

    [Theory]
    [InlineData(NewAlert.Replaces)]
    [InlineData(NewAlert.ReplacesWords)]
    [InlineData(NewAlert.IsDropped)]
    public void A_permanent_message_is_never_dropped_hidden_or_replaced(NewAlert rule)
    {
        using var host = OpenAlerts(rule, out var alerts);
        alerts.Show("before");
        alerts.Show("lost", AlertKind.LinkLost);
        alerts.Show("after");
        // Five seconds outlast the two-second notices, so a timer left over from "before" or
        // "after" would have cleared the message by now.
        host.Seconds(5);
        Assert.Equal("lost", alerts.Message);
    }

    [Fact]
    public void What_follows_a_message_happens_once_even_if_it_is_repeated_and_hidden()
    {
        using var host = OpenAlerts(NewAlert.Replaces, out var alerts);
        var left = 0;
        alerts.With(AlertKind.Closing, 3, () => left++);
        alerts.Show("bye", AlertKind.Closing);
        host.Seconds(1);
        alerts.Show("bye", AlertKind.Closing);
        alerts.Hide();
        // The wait exceeds the three seconds of either showing, so a second callback, from the
        // repeat or from the hiding, would be counted.
        host.Seconds(6);
        Assert.Equal(1, left);
    }

    [Fact]
    public void A_win_has_no_warning_sign_and_other_titles_appear_as_the_table_spells_them()
    {
        using var host = OpenAlerts(NewAlert.Replaces, out var alerts);
        alerts.ShowWin("You won 350");
        host.Seconds(0.5);
        Assert.Equal(("You won 350", false), (new Drawn().Alert, Warns()));
        alerts.Show("Choose a chip", heading: "SelectChips");
        host.Seconds(0.5);
        Assert.Equal(("SelectChips Choose a chip", true), (new Drawn().Alert, Warns()));

        // Looks for the warning sign among the things drawn inside the alert box, not among the
        // nodes that merely exist.
        static bool Warns() => new Drawn().In<AlertBox>().Any(thing => thing.Name == "Sign");
    }

    [Fact]
    public void The_history_shows_hand_ids_unchanged()
    {
        // An id that looks like markup shows whether the label interprets it; the text must stay
        // whole and Rich must be off.
        const string hand = "<b>7</b>";
        using var host = Open(frame => frame.AddHistory(() => { }, RowColumn.Hand, RowColumn.Won).Add(hand, 12.5));
        var labels = Find.ByName("Row")!.GetAllInChildren<Label>();
        Assert.Equal([(hand, false), ("12.50", false)], labels.Select(label => (label.Text, label.Rich)));
    }
}
