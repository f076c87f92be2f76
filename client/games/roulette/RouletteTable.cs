using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Roulette;

/// What all roulette tables share: bets on a cloth, a wheel and its results.
public abstract partial class RouletteTable : TableLogic
{
    public RollingNumber totalBetLabel = null!;
    public TableSign winLabel = null!;
    public Label hid = null!;
    public ResultStrip previousResultsLabel = null!;

    public Node clearButton = null!;
    public Node doubleButton = null!;
    public Node rebetButton = null!;
    public Button ButtonHistory = null!;
    public Button ButtonRules = null!;

    public AudioClip? clipSound;
    public AudioClip? SpinSounds;

    /// The spots of the numbers, indexed by number.
    public RouletteSpot?[] betRegions = [];

    protected RouletteResults results = null!;

    public abstract RouletteKind Kind { get; }

    public abstract RouletteTexts Texts { get; }

    public override bool IsAtRest => !isWheelRotating && !(bIsnewBet && totalBet > 0) && !isRefreshChips;

    protected override void OnStart()
    {
        base.OnStart();
        results = Find.ByType<RouletteResults>()!;
        placement = Find.ByTag("BetRegion")!;
        StartSceneActions();
        StartWindows();
        StartWheel();
        HideActions();
        IsRebetOffered = false;
        hid.Rich = false;
    }
}
