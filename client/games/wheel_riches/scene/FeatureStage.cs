using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// A dark stage under turning rays, which covers the table while the free-spin wheel or the bonus reel is played.
sealed class FeatureStage : Component
{
    const float RaysTop = 90, RaysDegreesPerSecond = 3, FadeSeconds = 0.25f;

    Node rays = null!;
    FadeGroup fade = null!;
    Button spin = null!;
    TableSign sign = null!;
    float shownFor;

    /// Its origin is the centre of the wheel or reel on the stage.
    public Node Middle { get; private set; } = null!;

    /// Called once a frame with the seconds since the stage was shown.
    public Action<float> Entrance = _ => { };

    public static FeatureStage Add(Node layer, string name, TableSign sign, SKPoint centre, SKColor light)
    {
        var node = Node.WithRect(name, layer);
        node.Rect!.At(0, 0, TablePlan.Width, StagePainter.Bottom);
        node.Add<ClipArea>();
        node.Active = false;
        return node.Add<FeatureStage>(stage => stage.Build(sign, centre, light));
    }

    /// Adds the round button that starts the wheel or reel. It stays there, dark, after it is pressed, and the sign shows the title.
    public Node AddSpinButton(string name, string title, SKPoint place, Action clicked)
    {
        spin = TableFrame.AddRoundButton(Middle, place, name, "Spin", clicked).Get<Button>()!;
        spin.Clicked.Add(() => sign.Say(title));
        return spin.Node;
    }

    public AudioSource AddSound(string path) => Node.Add<AudioSource>(source => source.Clip = Resources.Load<AudioClip>(path));

    void Build(TableSign sign, SKPoint centre, SKColor light)
    {
        this.sign = sign;
        fade = Node.Add<FadeGroup>();
        Node.AddPainted("Scrim", Painted.Get("riches scrim", StagePainter.PaintScrim)).Rect.Stretch();
        var guard = Node.WithRect("Guard", Node);
        guard.Rect!.Stretch(top: TablePlan.UpperRail);
        guard.Add<Picture>().DrawnAlpha = 0;
        guard.Add<ClipArea>(clip => (clip.Padding, clip.Softness) = (new(-40, 0, -40, RaysTop - TablePlan.UpperRail), new(1, 24)));
        var beams = guard.AddPoint("Sun", centre - new SKPoint(0, TablePlan.UpperRail))
            .AddDrawing("Rays", Painted.Get("riches rays", StagePainter.PaintRays));
        beams.Color = light.ToColor().WithAlpha(0.2f);
        rays = beams.Node;
        Middle = Node.AddPoint("Middle", centre);
    }

    protected override void OnEnable()
    {
        shownFor = 0;
        sign.Say("PRESS SPIN");
        Pose();
    }

    /// Enter spins here, as it does at the table.
    protected override void OnFrame()
    {
        if (spin.Node.Active && PlayKey.WentDown)
            spin.Clicked.Invoke();
    }

    protected override void OnLateFrame()
    {
        shownFor += Time.Delta;
        Pose();
    }

    void Pose()
    {
        rays.TurnClockwise(shownFor * RaysDegreesPerSecond % 360);
        fade.Alpha = Math.Min(1, shownFor / FadeSeconds);
        Entrance(shownFor);
    }
}
