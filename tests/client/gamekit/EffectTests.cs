/*
 * Runs blinking, the stake tooltip and picture lookup on a bare canvas, without a table around
 * them. Open registers a scene whose callback adds the component under test, then steps once so
 * that the scene is up before a test touches it. The tests reach the component through a captured
 * variable or its static instance.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Tests.GameKit;

public class EffectTests
{
    sealed class Spot(double amount) : IBetRegion
    {
        public double getTotalBetAmount() => amount;
    }

    static TestHost Open(Action<Node> build)
    {
        Scenes.Register("Kit", () =>
        {
            var canvas = Node.WithRect("Canvas");
            canvas.Add<Canvas>();
            build(canvas);
        });
        var host = new TestHost("Kit", framesPerSecond: 100);
        host.Step();
        return host;
    }

    [Fact]
    public void Blinking_swaps_the_picture_and_ends_with_the_original()
    {
        Sprite plain = new(Texture.White, name: "plain"), lit = new(Texture.White, name: "lit");
        BlinkEffect blink = null!;
        using var host = Open(canvas =>
        {
            canvas.Add<Picture>().Sprite = plain;
            blink = canvas.Add<BlinkEffect>(effect => effect.m_highlightSprite = lit);
        });
        string Shown() => canvasPicture().Sprite!.Name;
        Picture canvasPicture() => blink.Node.Get<Picture>()!;

        blink.StartBlinkEffect();
        // The samples pin the rhythm: 0.3 s after a start the plain picture shows, 0.15 s after a
        // start the lit one.
        host.Seconds(0.3);
        Assert.Equal("plain", Shown());
        blink.StopBlinkEffect();
        host.Seconds(1);
        blink.StartBlinkEffect();
        host.Seconds(0.15);
        Assert.Equal("lit", Shown());
        // This stops while the lit picture shows and runs no frame before the check, so
        // StopBlinkEffect itself has to restore the original.
        blink.StopBlinkEffect();
        Assert.Equal("plain", Shown());
    }

    [Theory]
    [InlineData(1, null)]
    [InlineData(1.5, "1.50")]
    [InlineData(25, "25")]
    public void The_tooltip_shows_the_stake_on_a_spot(double amount, string? text)
    {
        using var host = Open(canvas => canvas.Add<GlobalToolTip>());
        GlobalToolTip.instance!.showToolTip(new Spot(amount), 1, "17", new(100, 100, 0));
        host.Step();
        // A hidden tooltip is turned into null, which is what a stake of 1 expects; 1.5 gets two
        // decimals and 25 gets none.
        Assert.Equal(text, TestHost.Sees("tooltip") ? TestHost.Text("tooltip") : null);
        GlobalToolTip.instance.hideToolTip();
        Assert.False(TestHost.Sees("tooltip"));
    }

    [Fact]
    public void Pictures_are_found_by_their_names()
    {
        BingoAtlas atlas = null!;
        using var host = Open(canvas => atlas = canvas.Add<BingoAtlas>(atlas => atlas.Textures = [new(Texture.White, name: "refresh")]));
        Assert.NotNull(atlas.GetSpriteOfName("refresh"));
        Assert.Null(atlas.GetSpriteOfName("Refresh"));
        atlas.AssignData([new(Texture.White, name: "other")]);
        // AssignData replaces the earlier pictures instead of adding to them.
        Assert.Equal((true, false), (atlas.GetSpriteOfName("other") is not null, atlas.GetSpriteOfName("refresh") is not null));
    }
}
