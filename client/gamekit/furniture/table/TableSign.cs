using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The sign in the middle of the upper rail. It shows the outcome of a round and what the player can do next: the latter
/// alone while there is no news, and below a result after a few seconds.
public sealed class TableSign : Component
{
    public const string PlaceBets = "PLACE YOUR BETS", NoMoreBets = "NO MORE BETS", WaitForWheel = "WAIT FOR THE WHEEL",
        WaitForHouse = "WAITING FOR THE HOUSE";

    const float Width = 368, Height = 56, WidestWords = 320;
    const double LightSeconds = 0.25, AloneSeconds = 3;

    static readonly TextStyle atRest = new(TextStyle.Display, 18, 5), below = new(TextStyle.Display, 14, 3.5f);

    Label rest = null!, next = null!;
    Node invitation = null!;
    SignNews news = null!;
    Func<bool> topUpWaits = null!;
    TableLogic? table;
    float lit, aside;
    double toldAt;
    bool asked = true, givesWay, hasChanged, isNewAmount;

    /// Returns what the player can do now, such as "PRESS REBET", in the words of the button. Null if he can do nothing.
    public Func<string?> Asks = () => PlaceBets;

    /// Shown while Asks returns null.
    public string ClosedWords = NoMoreBets;

    public Tablet? Result { get; private set; }

    public double? Won { get; private set; }

    /// The words before the amount, or the words alone.
    public string Caption { get; private set; } = "";

    /// The words on the sign, with or without news.
    public string Says => HasNews ? Caption : rest.Text;

    public bool HasNews => Result is not null || Caption.Length > 0;

    /// Shows a result. Unless words follow, it disappears after some seconds, once the player can do something again.
    public void ShowResult(Tablet? result)
    {
        Result = result;
        Change();
    }

    /// staked: null if the round was free or the stake isn't known. A player without a stake sees only the result.
    public void ShowOutcome(double won, double? staked, string lost = OutcomeWords.Lost)
    {
        if (won > 0)
            ShowWin(won, OutcomeWords.Of(won, staked));
        else
            Say(staked == 0 ? "" : lost);
    }

    /// Shows an amount that is counted up in gold.
    public void ShowWin(double won, string caption = OutcomeWords.Won) => Tell(caption, won);

    /// Shows words instead of a win.
    public void Say(string words) => Tell(words, null);

    /// Clears the win but keeps the result.
    public void ClearWin() => Say("");

    public void Clear()
    {
        ShowResult(null);
        ClearWin();
    }

    void Tell(string caption, double? won)
    {
        (Caption, Won, isNewAmount) = (caption, won, true);
        Change();
    }

    void Change()
    {
        (hasChanged, givesWay) = (true, false);
        toldAt = Time.Now;
    }

    internal static TableSign Add(Node upper, Func<bool> topUpWaits)
    {
        var node = Node.WithRect("Sign", upper);
        node.Rect!.At(640 - Width / 2, 46 - Height / 2, Width, Height);
        return node.Add<TableSign>(sign =>
        {
            sign.topUpWaits = topUpWaits;
            sign.Build();
        });
    }

    void Build()
    {
        invitation = AddPart("Invitation").Node;
        rest = invitation.AddWords("Words", atRest, Words.CaptionInk);
        rest.Rect.Stretch();
        invitation.AddPainted("Rule", Painted.Get("sign rule", density => OrnamentPainter.Rule(264, density)))
            .Rect.At(Width / 2 - 132, Height / 2 + 19, 264, 2);
        AddDiamond("Middle", 4.5f, 0, -20);
        AddDiamond("Left", 3.5f, 0, 0);
        AddDiamond("Right", 3.5f, 0, 0);
        news = new SignNews(AddPart("News"));
        next = Node.AddWords("Next", below, Words.CaptionInk);
        next.Wraps = false;
        next.Rect.At(0, Height / 2 + 13, Width, 20);
    }

    protected override void OnStart()
    {
        table = Find.ByType<TableLogic>();
        Pose();
    }

    protected override void OnLateFrame()
    {
        var wish = Asks();
        givesWay |= wish is not null && !asked;
        if (givesWay && Caption.Length == 0 && Time.Now >= toldAt + AloneSeconds)
            ShowResult(null);
        asked = wish is not null;
        if (table is { IsHouseSlow: true })
            wish = WaitForHouse;
        if (topUpWaits() && (asked || HasNews))
            wish = "TAKE YOUR TOP-UP";
        Write(wish);
        var before = (lit, aside);
        var step = Time.Delta / (float)LightSeconds;
        lit = Maths.MoveTowards(lit, HasNews ? 1 : 0, step);
        aside = Maths.MoveTowards(aside, HasNews && wish is not null && Time.Now >= toldAt + AloneSeconds ? 1 : 0, step);
        // The old news fades out with its words still on it.
        if (hasChanged && HasNews)
            news.Write(Result, Caption, Won, isNewAmount);
        if (hasChanged || before != (lit, aside))
            Pose();
        hasChanged = isNewAmount = false;
    }

    void Write(string? wish)
    {
        next.Text = wish ?? next.Text;
        if (rest.Text == (wish ?? ClosedWords))
            return;
        rest.Text = wish ?? ClosedWords;
        rest.Tracking = atRest.Tracking;
        rest.Tracking -= Math.Max(0, rest.PreferredWidth - WidestWords) / rest.Text.Length;
        var half = rest.PreferredWidth / 2;
        invitation.Child("Left")!.Rect!.AnchoredPosition = new(-half - 20, 0);
        invitation.Child("Right")!.Rect!.AnchoredPosition = new(half + 20, 0);
    }

    void Pose()
    {
        var (seen, moved) = (Ease.OutCubic.At(lit), Ease.OutCubic.At(aside));
        invitation.Get<FadeGroup>()!.Alpha = 1 - seen;
        news.Pose(seen, moved);
        next.DrawnAlpha = Math.Min(seen, moved);
    }

    FadeGroup AddPart(string name)
    {
        var part = Node.AddLayer(name);
        return part.Add<FadeGroup>(fade => fade.TakesPointer = false);
    }

    void AddDiamond(string name, float radius, float x, float y)
    {
        var diamond = invitation.AddPainted(
            name, Painted.Get($"gold diamond {radius}", density => OrnamentPainter.Diamond(radius, density)));
        diamond.Rect.SizeDelta = new(2 * radius, 2 * radius);
        diamond.Rect.AnchoredPosition = new(x, y);
    }
}
