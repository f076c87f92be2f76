/*
 * Runs the badge: it builds either the full hero or a flat picture, and poses it in each frame
 * from one clock. The clock is the real time since origin, so the intro is started or skipped just
 * by moving origin. Create leaves the badge at rest; PlayIntro starts it from zero, and IntroDone
 * is raised when the time passes plan.IntroEnd or Complete is called. Hero and words read the same
 * plan, so light and ball stay in step.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

public enum MirelBadgeMode { Hero = 0, Flat = 2 }

/// The house's badge on the sign-in: a roulette wheel that assembles itself. One clock drives all its pieces.
public sealed partial class MirelBadge : Component
{
    public const float DefaultRu = 372.4585f;
    /// Side length of its square, in unit radii.
    public const float Frame = 2.25f;

    const int AboveCurtainOrder = 32001;
    const double RestTime = 10.8, ShinePeriod = 4.5, LiteShinePeriod = 9;

    MirelBadgeMode mode;
    NodeRect unit = null!;
    Canvas canvas = null!;
    BadgeHero? hero;
    Word[] words = [];
    BallPlan plan = null!;
    bool lite;
    double origin, liteT = RestTime;

    public event Action? IntroDone;

    public NodeRect Root => Rect;
    public bool IntroRunning { get; private set; }
    public bool Ready { get; private set; }

    static double Now => Time.RealNow;
    /// <summary>
    /// Outside play the clock stands at the rest time, so the badge looks finished.
    /// </summary>
    double Clock => Game.Playing ? Now - origin : RestTime;

    /// False while workers are still painting its textures.
    public bool IsPainted => Root.Node.GetAllInChildren<Graphic>(hidden: true).TrueForAll(piece => piece.Texture?.IsPainted != false);

    public static MirelBadge Create(NodeRect parent, MirelBadgeMode mode)
    {
        var root = BadgeParts.Centred("Badge", parent, 0);
        var badge = root.Node.Add<MirelBadge>();
        (badge.mode, badge.lite, badge.origin) = (mode, MirelLiteTier.Active, Now - RestTime);
        badge.canvas = MirelFx.NestedCanvas(root.Node);
        badge.unit = BadgeParts.Centred("Unit", root, 0);
        // The plan must exist before SetScale below, which poses the badge.
        badge.plan = BadgeMotion.PlanBall(360 / DefaultRu);
        badge.Ready = mode == MirelBadgeMode.Flat ? badge.BuildFlat() : badge.BuildHero();
        badge.SetScale(DefaultRu);
        return badge;
    }

    /// ru: the unit radius in canvas units.
    public void SetScale(float ru)
    {
        if (!float.IsFinite(ru) || ru <= 0)
            return;
        Rect.SizeDelta = new(ru * Frame);
        // Compared before the new scale is written. A new plan is made only for a changed scale,
        // and not during the intro, where it would shift the ball in mid-flight.
        var isOther = unit.Node.LocalScale.X != ru;
        unit.Node.LocalScale = new(ru, ru, 1);
        if (isOther && mode == MirelBadgeMode.Hero && !IntroRunning)
            plan = BadgeMotion.PlanBall(360 / ru);
        Pose(Clock);
    }

    public void PlayIntro()
    {
        if (hero is null || lite || !Game.Playing)
            return;
        (origin, IntroRunning) = (Now, true);
        // Poses the start at once, so that the finished badge isn't seen for another frame.
        Pose(0);
    }

    public void Complete()
    {
        (liteT, origin) = (RestTime, Now - RestTime);
        // The final pose comes first, so that listeners to IntroDone find the badge at rest.
        Pose(RestTime);
        EndIntro();
    }

    public void SetAboveCurtain(bool on) => (canvas.OwnOrder, canvas.SortingOrder) = (on, AboveCurtainOrder);

    protected override void OnFrame()
    {
        var t = Clock;
        if (!lite && MirelLiteTier.Active)
            (lite, liteT) = (true, t);
        Pose(t);
        if (t >= plan.IntroEnd)
            EndIntro();
    }

    void EndIntro()
    {
        if (!IntroRunning)
            return;
        // Cleared before the event, so a listener that calls Complete doesn't raise it again.
        IntroRunning = false;
        IntroDone?.Invoke();
    }

    /// <summary>
    /// In lite mode the hero holds the moment liteT, while the sweeps go on with the running time.
    /// </summary>
    void Pose(double t)
    {
        hero?.PoseHero(plan, lite ? liteT : t, lite);
        foreach (var word in words)
            word.Sweep(t, plan.Cel, lite || hero is null ? LiteShinePeriod : ShinePeriod);
    }

    bool BuildHero()
    {
        // BadgeHero can't be built without its art; the badge then stays empty and Ready is false.
        if (!BadgeHero.HasArt)
            return Missing("hero");
        hero = new(unit);
        words = hero.Words;
        return true;
    }

    bool BuildFlat()
    {
        if (MirelBadgeArt.Whole("ModernUI/Art/Badge/badge_flat") is not { } flat)
            return Missing("flat");
        BadgeParts.Quad("Flat", unit, flat, Color.White).Rect.SizeDelta = new(Frame);
        // The sweeps are optional here: without the text atlas the flat picture still counts as
        // ready.
        if (MirelBadgeArt.TextAtlas is not null)
            words = [Word.Vonta(unit, letters: false), Word.Mark(unit, letters: false), Word.Rusk(unit, letters: false)];
        return true;
    }

    static bool Missing(string part)
    {
        Log.Warning($"[Mirel] badge art missing ({part}); see docs/brand/badge-src/README.md");
        return false;
    }
}
