/*
 * Checks the shared look of the Mirel client: gradient colours, text styles, resources with their
 * fallbacks, and the helpers for start-up and canvas scaling. Colour and style tests are plain
 * calculations without a scene. The rest open a KitScene, which supplies the log, the window and
 * the frames that routines such as WaitForStableScreen and Guard run on.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class ThemeTests
{
    /// <summary>
    /// Values outside 0 to 1 take the colour of the nearest end. The stops at 0.5 and 0.51 lie so
    /// close that the foil shows almost a hard edge there.
    /// </summary>
    [Theory]
    [InlineData(-1, 0xFBF3DF)]
    [InlineData(0.18f, 0xF1DFB6)]
    [InlineData(0.5f, 0xD9B877)]
    [InlineData(0.51f, 0xC49A4A)]
    [InlineData(2, 0x7A5C2E)]
    public void The_foil_gradient_passes_through_its_stops(float t, int rgb) =>
        Assert.Equal(MirelTheme.Hex(rgb, 1), MirelTheme.Evaluate(MirelTheme.FoilStops, MirelTheme.FoilColors, t));

    [Fact]
    public void Colours_blend_between_stops_and_jump_at_equal_stops()
    {
        var middle = MirelTheme.Evaluate(MirelTheme.FoilStops, MirelTheme.FoilColors, 0.505f);
        // 0.505 is halfway between those two stops, so red is the mean of 0xD9 and 0xC4; dividing
        // the sum by 510 averages and scales to 0..1 in one step.
        Assert.Equal((0xD9 + 0xC4) / 510f, middle.R, 0.002f);
        Color[] three = [Color.Black, Color.White, Color.Clear];
        // With two stops at 0, exactly 0 still gives the first colour, and beyond it the blend
        // starts from the second: halfway from white to clear has alpha 0.5.
        Assert.Equal(Color.Black, MirelTheme.Evaluate([0, 0, 1], three, 0));
        Assert.Equal(0.5f, MirelTheme.Evaluate([0, 0, 1], three, 0.5f).A);
    }

    [Fact]
    public void Text_styles_depend_on_the_window_width()
    {
        Assert.Equal(40, MirelTheme.DisplayL(WidthClass.Narrow).Size);
        Assert.Equal(32, MirelTheme.DisplayL(WidthClass.Compact).Size);
        Assert.Equal(20, MirelTheme.TitleM(WidthClass.Wide, rail: true).Size);
        Assert.Equal("ABC", MirelTheme.BtnL.Case("abc"));
        Assert.Equal("abc", MirelTheme.Body.Case("abc"));
        Assert.Null(MirelTheme.BtnL.Case(null));
        // A jewel value of 9 gets the onyx felt instead of an exception.
        Assert.Equal(MirelTheme.FeltOnyx, MirelTheme.Felt((Jewel)9));
    }

    [Fact]
    public void All_resources_load()
    {
        using var scene = new KitScene();
        MirelTheme.CheckResources();
        // The second call must not log again; Single below fails on two equal lines.
        MirelTheme.CheckResources();
        Assert.Single(KitScene.Logged, "[Mirel] resources ok: 4 fonts, 18 icons, wheel, 10 sounds, badge 12 + shader");
        Assert.Equal("Cinzel-Bold", MirelTheme.FontFor(MirelFace.Display)!.Name);
        Assert.NotNull(MirelTheme.Icon(MirelIcon.Close));
        Assert.Null(MirelTheme.Icon(MirelIcon.None));
        // Icons number 18, so 19 is past the end and gives null, as None does. Unknown or empty
        // room names give null too.
        Assert.Null(MirelTheme.Icon((MirelIcon)19));
        Assert.All(MirelAssets.TableRooms, room => Assert.NotNull(MirelTheme.TableArt(room)));
        Assert.Null(MirelTheme.TableArt("nowhere"));
        Assert.Null(MirelTheme.TableArt(""));
    }

    [Fact]
    public void A_missing_font_is_replaced_by_another()
    {
        using var scene = new KitScene();
        Assert.Equal("Oswald-Bold", MirelTheme.LoadFont("ModernUI/Fonts/Nothing", "ModernUI/Oswald-Bold")!.Name);
        // Even with both paths missing the result is a font, so callers get something to draw
        // with.
        Assert.NotNull(MirelTheme.LoadFont("ModernUI/Fonts/Nothing", "ModernUI/Fonts/Nowhere"));
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 180)]
    public void A_screen_is_stable_after_two_equal_frames_or_3_seconds(bool changing, int frames)
    {
        using var scene = new KitScene();
        var wait = scene.Run(MirelTheme.WaitForStableScreen());
        int taken = 0;
        while (wait.IsRunning)
        {
            if (changing)
                Screen.Window = new(1280 + taken % 2, 720);
            scene.Step();
            taken++;
        }
        Assert.InRange(taken, frames, frames + 1);
    }

    [Fact]
    public void A_guarded_routine_passes_its_error_on()
    {
        using var scene = new KitScene();
        Exception? seen = null;
        static IEnumerator<Wait> Failing()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("no art");
        }
        var guarded = scene.Run(MirelTheme.Guard(Failing(), e => seen = e));
        // The routine fails after its first yield, so it is still running here. The error then
        // goes to the callback, ends the routine and stays out of the log.
        Assert.True(guarded.IsRunning);
        scene.Frames(2);
        Assert.False(guarded.IsRunning);
        Assert.Equal("no art", seen?.Message);
        Assert.DoesNotContain(KitScene.Logged, line => line.Contains("no art"));
    }

    [Fact]
    public void Scalers_match_the_height_and_copy_all_settings()
    {
        using var scene = new KitScene();
        var scaler = scene.Root.Node.Get<CanvasScaler>()!;
        Assert.Equal((ScaleMode.WithScreen, 1f), (scaler.Mode, scaler.MatchWeight));
        var other = new Node("Other").Add<CanvasScaler>(it =>
        {
            it.Mode = ScaleMode.ConstantPixels;
            it.MatchWeight = 0.3f;
            it.ConstantFactor = 2;
        });
        MirelTheme.MatchHeight(other);
        // MatchHeight leaves a scaler with constant pixels alone, so its weight is still 0.3.
        Assert.Equal(0.3f, other.MatchWeight);
        // The source comes first and the target second; the scene's own scaler is overwritten.
        MirelTheme.CopyScaler(other, scaler);
        Assert.Equal((ScaleMode.ConstantPixels, 0.3f, 2f), (scaler.Mode, scaler.MatchWeight, scaler.ConstantFactor));
    }
}
