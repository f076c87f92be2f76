using System.Numerics;

namespace Salon.Engine.Tests.Motion;

public sealed class MotionTests : IDisposable
{
    readonly TestHost host;
    readonly Animator animator;
    float pose = -1;

    public MotionTests()
    {
        Scenes.Register("Motion", () => new Node("Figure").Add<Animator>()
            .State("In", 1, t => pose = t, then: "Turn")
            .State("Turn", 2, t => pose = 10 + t, loops: true)
            .State("Out", 0.5, t => pose = 20 + t)
            .Flag("Play", "In", "Out")
            .Number("Step", "Out", "Turn"));
        host = new TestHost("Motion", framesPerSecond: 100);
        host.Step();
        animator = TestHost.Shown("Figure").Get<Animator>()!;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_flag_starts_a_state_once_and_the_next_state_follows()
    {
        animator.SetFlag("Play", true);
        host.Seconds(0.5);
        animator.SetFlag("Play", true);
        Assert.Equal(0.5, pose, 0.02);
        host.Seconds(3.5);
        Assert.Equal(("Turn", 2), (animator.StateName, animator.StateLength));
        Assert.Equal(10.5, pose, 0.02);

        animator.SetFlag("Play", false);
        host.Seconds(1);
        Assert.Equal((21, false), (pose, animator.IsPlaying));
    }

    [Fact]
    public void A_disabled_animator_changes_nothing_and_a_hidden_one_forgets_its_flags()
    {
        animator.SetNumber("Step", 1);
        animator.Enabled = false;
        pose = -1;
        host.Seconds(1);
        Assert.Equal(-1, pose);

        animator.Enabled = true;
        animator.SetFlag("Play", true);
        host.Seconds(2);
        animator.Node.Active = false;
        animator.Node.Active = true;
        animator.SetFlag("Play", true);
        Assert.Equal("In", animator.StateName);
    }

    [Fact]
    public void A_shake_stays_within_its_strength_and_restores_the_node()
    {
        var node = animator.Node;
        node.ShakeRotation(1.25, degrees: 10, vibrato: 30);
        var widest = 0f;
        for (var frame = 0; frame < 130; frame++)
        {
            host.Step();
            widest = Math.Max(widest, Maths.Angle(node.Up, Vector3.UnitY));
        }
        Assert.InRange(widest, 4, 10);
        Assert.Equal(Quaternion.Identity, node.LocalRotation);
    }

    [Fact]
    public void Every_ease_runs_from_0_to_1() => Assert.All(Enum.GetValues<Ease>(), ease =>
    {
        Assert.Equal(0, ease.At(0), 1e-5);
        Assert.Equal(1, ease.At(1), 1e-5);
    });
}
