/*
 * Opens a scene with a single label, lets it settle, then runs the art's preparation as a routine
 * on that scene's canvas and shows frames until the routine ends. The scene itself costs little,
 * so a long frame points to the baking.
 */
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Bench;

/// Bakes the kit's art for a large screen while a screen is shown.
static class Baking
{
    const int Density = 2, FramesBefore = 30;
    const float BudgetMilliseconds = 8;

    /// Returns the processor time of the game's thread in its longest frame.
    public static double LongestFrame(FrameCost window)
    {
        Scenes.Register("Baking", Build, onStage: false);
        Game.Begin(TimeProvider.System);
        Game.Open("Baking");
        for (var frame = 0; frame < FramesBefore; frame++)
            Show();
        var (longest, began) = (0.0, ThreadTime.Milliseconds);
        // The clock was read just before, so work done while starting the routine counts towards
        // the first frame.
        var baking = Find.ByType<Canvas>()!.StartRoutine(MirelArt.Prepare(lobby: true, Density, BudgetMilliseconds));
        while (baking.IsRunning)
        {
            Show();
            var now = ThreadTime.Milliseconds;
            (longest, began) = (Math.Max(longest, now - began), now);
        }
        Game.End();
        return longest;

        void Show()
        {
            // Game time advances by a sixtieth of a second per frame, however long the frame
            // really took.
            Game.Step(TimeSpan.FromSeconds(1 / 60.0));
            if (window.DrawIfNew())
                window.Swap();
        }
    }

    static void Build()
    {
        var canvas = MirelTheme.NewCanvas("Canvas", 0, null);
        var text = Node.WithRect("Text", canvas.Node).Add<Label>();
        text.Text = "One moment";
        text.Rect.Stretch();
    }
}
