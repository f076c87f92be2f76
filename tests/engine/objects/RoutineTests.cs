using Salon.Engine;

namespace Salon.Engine.Tests;

public class RoutineTests
{
    class Blinker : Component
    {
        public int Blinks;
        public bool Cleaned;

        public IEnumerator<Wait> blinkButton()
        {
            try
            {
                while (true)
                {
                    Blinks++;
                    yield return Wait.Seconds(0.4);
                }
            }
            finally
            {
                Cleaned = true;
            }
        }

        public IEnumerator<Wait> EveryStep(List<double> at)
        {
            for (var i = 0; i < 3; i++)
            {
                yield return Wait.Step;
                at.Add(Time.Delta);
            }
        }

        public IEnumerator<Wait> Nested(List<string> said)
        {
            said.Add("begin");
            yield return StartRoutine(Inner(said));
            said.Add("end");
        }

        IEnumerator<Wait> Inner(List<string> said)
        {
            yield return Wait.Frame;
            said.Add("inner");
        }
    }

    static (TestHost, Blinker) Host()
    {
        Blinker blinker = null!;
        Scenes.Register("Test", () => blinker = new Node("b").Add<Blinker>());
        return (new("Test"), blinker);
    }

    [Fact]
    public void The_first_slice_runs_inside_the_call_and_all_of_a_name_can_be_stopped()
    {
        var (host, blinker) = Host();
        using var _ = host;
        blinker.StartRoutine(blinker.blinkButton());
        Assert.Equal(1, blinker.Blinks);
        blinker.StartRoutine(blinker.blinkButton());
        host.Seconds(0.9);
        Assert.Equal(6, blinker.Blinks);
        blinker.StopRoutine("blinkButton");
        Assert.True(blinker.Cleaned);
        host.Seconds(2);
        Assert.Equal(6, blinker.Blinks);
    }

    [Fact]
    public void Hiding_the_node_ends_routines_disabling_the_component_does_not()
    {
        var (host, blinker) = Host();
        using var _ = host;
        var routine = blinker.StartRoutine(blinker.blinkButton());
        blinker.Enabled = false;
        host.Seconds(0.5);
        Assert.Equal(2, blinker.Blinks);
        blinker.Node.Active = false;
        Assert.False(routine.IsRunning);
        blinker.Node.Active = true;
        host.Seconds(1);
        Assert.Equal(2, blinker.Blinks);
    }

    [Fact]
    public void Waits_for_steps_continue_in_steps_and_nested_routines_are_awaited()
    {
        var (host, blinker) = Host();
        using var _ = host;
        var lengths = new List<double>();
        blinker.StartRoutine(blinker.EveryStep(lengths));
        var said = new List<string>();
        blinker.StartRoutine(blinker.Nested(said));
        host.Seconds(0.1);
        Assert.Equal([0.02f, 0.02f, 0.02f], lengths.Select(l => (float)l));
        Assert.Equal(["begin", "inner", "end"], said);
    }

    [Fact]
    public void Delayed_calls_continue_while_hidden_and_end_with_the_node()
    {
        var (host, blinker) = Host();
        using var _ = host;
        var calls = 0;
        blinker.Every(0.5, 0.5, () => calls++);
        blinker.Node.Active = false;
        host.Seconds(1.1);
        Assert.Equal(2, calls);
        blinker.Node.Destroy();
        host.Seconds(2);
        Assert.Equal(2, calls);
    }
}
