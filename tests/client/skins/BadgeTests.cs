/*
 * Checks the badge's intro, its lite form and its guard against bad sizes. The evening moves the
 * time, and Piece looks parts up below Unit at each call, so Shown tells which layers are active
 * at that moment. The intro is already running when AtSignIn returns in the full tier, so handlers
 * for IntroDone are added right after it.
 */
using Salon.Client.Mirel;
using Salon.Client.Skins;
using Salon.Engine;

namespace Salon.Client.Tests.Skins;

public class BadgeTests
{
    static MirelBadge Badge => Find.ByType<MirelBadge>()!;

    static Node Piece(string path) => Badge.Root.Node.Child("Unit/" + path)!;

    static (bool Wheel, bool Ball, bool Burst) Shown => (Piece("Wheel").Active, Piece("BallLayer").Active, Piece("Burst").Active);

    [Fact]
    public void The_intro_shows_wheel_ball_and_sparks_in_turn_and_ends_once()
    {
        using var evening = Skinned.AtSignIn();
        var ends = 0;
        Badge.IntroDone += () => ends++;
        Assert.Equal((false, false, false), Shown);
        evening.Seconds(1.3);
        Assert.Equal((true, false, false), Shown);
        evening.Seconds(2);
        Assert.Equal((true, true, false), Shown);
        evening.Until(() => Shown.Burst, within: 5);
        evening.Until(() => Piece("Word/Shine").Active, within: 1.5);
        Assert.Equal(0, ends);

        evening.Seconds(2);
        // IntroDone may be raised once in all, whether time or Complete brings the end.
        Badge.Complete();
        Assert.Equal((1, (true, true, false)), (ends, Shown));
    }

    [Fact]
    public void An_intro_that_is_skipped_ends_at_once()
    {
        using var evening = Skinned.AtSignIn();
        var ends = 0;
        Badge.IntroDone += () => ends++;
        Badge.Complete();

        Assert.Equal((1, false, (true, true, false)), (ends, Badge.IntroRunning, Shown));
        Assert.All(Piece("Vonta").Children.Where(letter => letter.Name != "Shine"), letter => Assert.Equal(1, letter.LocalScale.X, 0.001f));
    }

    [Fact]
    public void The_lite_tier_freezes_the_badge_but_the_intro_still_ends()
    {
        using var evening = Skinned.AtSignIn();
        evening.Seconds(3);
        MirelLiteTier.Hold(lite: true);
        // One frame lets the badge take up the lite tier before its pose is recorded.
        evening.Step();
        var pose = Pose();
        evening.Seconds(7);

        Assert.Equal((pose, false), (Pose(), Badge.IntroRunning));

        static object Pose() => (Piece("Wheel/Rotor").LocalRotation, Piece("BallLayer/Ball").Position);
    }

    [Fact]
    public void In_the_lite_tier_the_badge_is_a_single_shining_picture_without_an_intro()
    {
        // The tier is set before the scenes start, so the badge is built flat instead of being
        // frozen later.
        using var evening = Skinned.AtSignIn(scenes: () => StartUp.Before(() => MirelLiteTier.Hold(lite: true)));
        Badge.PlayIntro();

        Assert.Equal(["Flat", "Vonta", "Word", "Rusk"], Piece("Flat").Parent!.Children.Select(piece => piece.Name));
        Assert.False(Badge.IntroRunning);
        evening.Until(() => Piece("Rusk/Shine").Active, within: 9);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-3)]
    [InlineData(float.NaN)]
    [InlineData(float.PositiveInfinity)]
    public void An_invalid_size_is_ignored(float ru)
    {
        using var evening = Skinned.AtSignIn();
        var size = Badge.Root.Size;
        // NaN fails each comparison of order and positive infinity is above zero, so a test for ru
        // <= 0 alone would let both through.
        Badge.SetScale(ru);
        Assert.Equal(size, Badge.Root.Size);
    }
}
