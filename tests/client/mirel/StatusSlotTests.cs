/*
 * Checks the status line of the sign-in form, which shows one of several faces (trust line,
 * progress steps or message) inside a shared Body node. A test calls a Show method, lets simulated
 * time pass and reads the active face, the alpha of the Body and its labels. Changes that are not
 * instant first fade the old face out, then swap it and bring the new one in.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class StatusSlotTests
{
    static MirelStatusSlot New(KitScene scene) => MirelStatusSlot.Create(scene.Root, new(404, 48));

    /// <summary>
    /// Single throws unless exactly one face is active, so each call also checks that two faces
    /// never overlap.
    /// </summary>
    static string Face(MirelStatusSlot slot) =>
        slot.Node.Child("Body")!.Children.Single(face => face.Active).Name;

    static float Alpha(MirelStatusSlot slot) => slot.Node.Child("Body")!.Get<FadeGroup>()!.Alpha;

    static Label Line(MirelStatusSlot slot, int line) => slot.Node.Child("Body/Message/Line" + line)!.Get<Label>()!;

    [Fact]
    public void The_trust_line_never_changes()
    {
        using var scene = new KitScene();
        var slot = New(scene);
        slot.Show(new LoginStatusInfo { Tone = StatusTone.Trust, Message = "anything" }, instant: false);
        // With nothing shown before there is nothing to fade out, so the first face appears at
        // full alpha without a frame passing, even though instant is false.
        Assert.Equal(("Trust", 1), (Face(slot), Alpha(slot)));
        Assert.Equal("18+ · FOR AMUSEMENT ONLY", TestHost.Text("Trust"));
    }

    [Fact]
    public void A_new_message_fades_in_over_the_old_one_once()
    {
        using var scene = new KitScene();
        var slot = New(scene);
        slot.ShowProgress(2, false, "Checking", instant: false);
        Assert.Equal("Progress", Face(slot));
        slot.ShowMessage(StatusTone.Error, MirelIcon.None, "Wrong password", null, instant: false);
        scene.Seconds(0.1);
        float fading = Alpha(slot);
        Assert.Equal("Progress", Face(slot));
        // Repeating the message that is already on its way must not restart the fade: the next
        // frame has to be darker than the last one.
        slot.ShowMessage(StatusTone.Error, MirelIcon.None, "Wrong password", null, instant: false);
        scene.Step();
        Assert.InRange(Alpha(slot), 0, fading - 0.01f);
        scene.Seconds(0.1);
        Assert.Equal("Message", Face(slot));
        // The new face starts up to 6 units low and rises into place while it fades in.
        Assert.InRange(slot.Node.Child("Body")!.Rect!.AnchoredPosition.Y, -6, -0.01f);
        scene.Seconds(0.3);
        Assert.Equal((1, 0), (Alpha(slot), slot.Node.Child("Body")!.Rect!.AnchoredPosition.Y));
    }

    [Fact]
    public void If_hidden_during_a_change_it_later_shows_the_complete_new_content()
    {
        using var scene = new KitScene();
        var slot = New(scene);
        slot.ShowTrust("a", instant: false);
        slot.ShowProgress(1, false, "b", instant: false);
        scene.Seconds(0.05);
        slot.Node.Active = false;
        // Hiding the node completes the change at once, so no half-faded face is left behind;
        // while hidden, later changes apply directly.
        Assert.Equal(("Progress", 1), (Face(slot), Alpha(slot)));
        slot.ShowTrust("c", instant: false);
        Assert.Equal("Trust", Face(slot));
    }

    /// <summary>
    /// With step 2 unfinished, the first mark is foil, the second a plain diamond that pulses, and
    /// the third a ring at half alpha. The last number is the index of the pulsing mark, or -1 when
    /// none pulses.
    /// </summary>
    [Theory]
    [InlineData(2, false, "foildiamond_10 diamond_10 diamondring_10_1.5", "1 1 0.5", 1)]
    [InlineData(3, true, "foildiamond_10 foildiamond_10 foildiamond_10", "1 1 1", -1)]
    [InlineData(0, false, "diamondring_10_1.5 diamondring_10_1.5 diamondring_10_1.5", "0.5 0.5 0.5", -1)]
    public void Steps_show_what_is_done_and_what_is_in_progress(int step, bool done, string sprites, string alphas, int pulsing)
    {
        using var scene = new KitScene();
        var slot = New(scene);
        slot.ShowProgress(step, done, "text", instant: true);
        var marks = slot.Node.Child("Body/Progress")!.Children.Select(child => child.Get<Picture>()).OfType<Picture>().ToList();
        Assert.Equal(sprites, string.Join(' ', marks.Select(mark => mark.Sprite!.Name)));
        Assert.Equal(alphas, string.Join(' ', marks.Select(mark => MirelArt.F(mark.Color.A))));
        scene.Seconds(0.3);
        // DrawnAlpha is apart from Color.A: the rings at half alpha do not count as pulsing.
        Assert.Equal(pulsing, marks.FindIndex(mark => mark.DrawnAlpha < 1));
    }

    /// <summary>
    /// A short message keeps size 20 and its detail line. A longer one goes to 18 and wraps, which
    /// takes the room of the detail, and the longest goes to 16. The text itself is not cut.
    /// </summary>
    [Theory]
    [InlineData("Wrong password", "Try again", 20, true, false)]
    [InlineData("Your account is blocked for the time being", null, 18, false, true)]
    [InlineData("The house is being looked after; please come back in a few minutes", "dropped", 18, false, true)]
    [InlineData("The house is being looked after just now, as it is every month; please come back in a few minutes",
        "dropped", 16, false, true)]
    public void Long_messages_shrink_then_break_then_shrink_again(string text, string? detail, float size, bool twoLines, bool wraps)
    {
        using var scene = new KitScene();
        var slot = New(scene);
        slot.ShowMessage(StatusTone.Error, MirelIcon.None, text, detail, instant: true);
        Assert.Equal((size, twoLines, wraps), (Line(slot, 1).Size, Line(slot, 2).Node.Active, Line(slot, 1).Wraps));
        Assert.Equal(MirelTheme.ErrorText, Line(slot, 1).Color);
        Assert.Equal(text, Line(slot, 1).Text);
        Assert.True(Line(slot, 1).Rect.Width <= 346.01f);
    }
}
