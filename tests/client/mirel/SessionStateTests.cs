/*
 * Checks how the Mirel client tells a lost session from a sign-out, sorts window widths into
 * classes, and chooses or leaves its lite tier. The state under test is static, as are Screen and
 * Preferences, so each test opens a KitScene before touching it. Time passes in simulated frames:
 * a test sets a condition, steps the scene, then reads the static state or counts events and log
 * lines.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class SessionStateTests
{
    [Fact]
    public void Returning_to_the_sign_in_without_signing_out_means_a_lost_session()
    {
        using var scene = new KitScene();
        Scenes.Register("Loading", () => { }, onStage: false);
        Scenes.Register("MainMenu", () => { }, onStage: false);
        void Open(string name)
        {
            Scenes.Load(name);
            scene.Step();
            // Reported twice on purpose: if the repeat counted as a scene change, LastScene would
            // become the current scene and the check after MainMenu would fail.
            MirelSession.SceneOpened(Scenes.Active);
            MirelSession.SceneOpened(Scenes.Active);
        }

        Open("Loading");
        Assert.False(MirelSession.SessionLostNotice);
        Open("MainMenu");
        Assert.Equal(("MainMenu", "Loading"), (MirelSession.CurrentScene, MirelSession.LastScene));
        Open("Loading");
        Assert.True(MirelSession.SessionLostNotice);
        MirelSession.UserSignedOut = true;
        Assert.False(MirelSession.SessionLostNotice);
    }

    [Fact]
    public void The_safe_root_reports_the_width_class_of_the_window()
    {
        using var scene = new KitScene();
        var widths = new List<WidthClass>();
        var safe = MirelSafeRoot.Create(scene.Root.Node.Get<Canvas>()!, "Safe");
        Assert.Equal((1280f, 0f, WidthClass.Regular), (safe.SafeWidth, safe.Inset, safe.Width));
        // Subscribed after the first measurement, so the initial Regular is not in the list; three
        // frames per window size still yield one entry each.
        safe.Changed += root => widths.Add(root.Width);
        scene.Frames(3);
        Screen.Window = new(900, 720);
        scene.Frames(3);
        Screen.Window = new(1800, 720);
        scene.Frames(3);
        Assert.Equal([WidthClass.Compact, WidthClass.Wide], widths);
    }

    /// <summary>
    /// The memory limit is exclusive: 2999 MB is lite and 3000 MB is not. A reading of 0 does not
    /// count as little memory, and preference 1 gives lite even with 6000 MB.
    /// </summary>
    [Theory]
    [InlineData(2999, 0, true)]
    [InlineData(3000, 0, false)]
    [InlineData(0, 0, false)]
    [InlineData(6000, 1, true)]
    [InlineData(6000, 2, false)]
    public void Memory_and_preference_determine_the_tier(int memory, int preference, bool lite)
    {
        using var scene = new KitScene();
        MirelLiteTier.SystemMemory = memory;
        Preferences.Set("qel_mirel_lite", preference);
        Assert.Equal(lite, MirelLiteTier.Active);
        Assert.Equal(lite ? 1 : 0, KitScene.Logged.Count(line => line == $"[Mirel] lite tier at start ({memory} MB)"));
    }

    [Theory]
    [InlineData(40, 1)]
    [InlineData(50, 0)]
    public void Slow_frames_switch_to_the_lite_tier_once(double framesPerSecond, int changes)
    {
        using var scene = new KitScene(framesPerSecond: framesPerSecond);
        int seen = 0;
        MirelLiteTier.Changed += () => seen++;
        var probe = scene.Run(MirelLiteTier.Probe());
        // The probe judges after about 5 seconds: at 4.9 nothing may have changed, at 5.2 it must
        // have ended. 40 frames a second average 25 ms and demote, 50 average 20 ms and do not.
        scene.Seconds(4.9);
        Assert.False(MirelLiteTier.Active);
        scene.Seconds(0.3);
        Assert.False(probe.IsRunning);
        Assert.Equal(changes, seen);
        Assert.Equal(changes, KitScene.Logged.Count(line => line == "[Mirel] lite tier: average frame 25.0 ms"));
        // Once the tier is lite, a new probe ends at once; otherwise it starts measuring again.
        Assert.Equal(changes == 0, scene.Run(MirelLiteTier.Probe()).IsRunning);
        MirelLiteTier.Demote("asked");
        MirelLiteTier.Demote("asked again");
        Assert.Equal(1, seen);
    }

    [Fact]
    public void A_fixed_tier_does_not_change()
    {
        using var scene = new KitScene();
        MirelLiteTier.Hold(false);
        MirelLiteTier.Demote("slow");
        Assert.False(MirelLiteTier.Active);
    }

    [Fact]
    public void Slow_frames_of_a_window_that_nobody_sees_do_not_cost_the_decorations()
    {
        using var scene = new KitScene();
        scene.Run(MirelLiteTier.Probe());
        scene.Seconds(2.5);
        (Screen.IsUnseen, scene.Frame) = (true, TimeSpan.FromSeconds(1 / 20.0));
        // These frames last 50 ms, twice the average that demotes, so the probe must leave them
        // out. The 4 seconds that follow bring the visible time to 6.5, enough for a verdict.
        scene.Seconds(10);
        (Screen.IsUnseen, scene.Frame) = (false, TimeSpan.FromSeconds(1 / 60.0));
        scene.Seconds(4);
        Assert.False(MirelLiteTier.Active);
    }
}
