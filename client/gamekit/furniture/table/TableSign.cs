using System.Globalization;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The sign in the middle of the upper rail. While there is nothing to tell it invites to play; then it shows the result,
/// and counts up what was won.
public sealed class TableSign : Component
{
    const float Width = 368, Height = 56, Gap = 14, MostNews = 340;
    const double LightSeconds = 0.25, CountSeconds = 0.8;

    static readonly TextStyle
        atRest = new(TextStyle.Display, 18, 5),
        caption = new(TextStyle.Strong, 16, 2),
        won = new(TextStyle.Display, 36, 1);

    Label rest = null!, words = null!, amount = null!;
    Node invitation = null!, news = null!;
    TabletView tablet = null!;
    Picture glow = null!;
    Func<bool> topUpWaits = null!;
    float lit, size = 1;
    bool tookBets = true, hasChanged, isNewAmount;

    /// Whether the player may bet now.
    public Func<bool> TakesBets = () => true;

    /// What it says at rest, while bets are taken and while they aren't.
    public string OpenWords = "PLACE YOUR BETS", ClosedWords = "NO MORE BETS";

    public Tablet? Result { get; private set; }

    public double? Won { get; private set; }

    /// The words before the amount, or those that stand alone.
    public string Caption { get; private set; } = "";

    /// Its words, whether it rests or tells something.
    public string Says => HasNews ? Caption : rest.Text;

    public bool HasNews => Result is not null || Caption.Length > 0;

    /// A result that no win or words follow gives way to the invitation when bets are taken again.
    public void ShowResult(Tablet? result)
    {
        Result = result;
        hasChanged = true;
    }

    /// More than nothing is counted up in gold.
    public void ShowWin(double won, string caption = "YOU WON") => Tell(caption, won);

    /// Words in the place of a win, such as "TRY AGAIN".
    public void Say(string words) => Tell(words, null);

    /// Leaves the result.
    public void ClearWin() => Tell("", null);

    public void Clear()
    {
        ShowResult(null);
        ClearWin();
    }

    void Tell(string caption, double? won)
    {
        Caption = caption;
        Won = won;
        hasChanged = isNewAmount = true;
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
        invitation = AddPart("Invitation");
        rest = invitation.AddWords("Words", atRest, Words.CaptionInk);
        rest.Rect.Stretch();
        invitation.AddPainted("Rule", Painted.Get("sign rule", density => OrnamentPainter.Rule(264, density)))
            .Rect.At(Width / 2 - 132, Height / 2 + 19, 264, 2);
        AddDiamond("Middle", 4.5f, 0, -20);
        AddDiamond("Left", 3.5f, 0, 0);
        AddDiamond("Right", 3.5f, 0, 0);

        news = AddPart("News");
        glow = news.AddPainted("Glow", Painted.Get("sign glow", SignPainter.PaintGlow));
        glow.Rect.At(Width / 2 - 140, Height / 2 - 22, 280, 48);
        tablet = new TabletView(news, "Tablet", new(44, 44), isGilded: true);
        words = news.AddWords("Caption", caption, Words.ButtonInk);
        amount = news.AddGoldText("Amount", won, "", Anchor.MiddleLeft);
        words.Wraps = false;
        amount.Node.Add<RollingNumber>(number => number.Seconds = CountSeconds);
        amount.Node.Add<Sheen>();
    }

    protected override void OnStart() => Pose();

    protected override void OnLateFrame()
    {
        var takesBets = TakesBets();
        if (takesBets && !tookBets && Caption.Length == 0)
            ShowResult(null);
        tookBets = takesBets;
        // What was told fades with the words still on it.
        if (hasChanged && HasNews)
            WriteNews();
        hasChanged = isNewAmount = false;
        var text = !takesBets ? ClosedWords : topUpWaits() ? "TAKE YOUR TOP-UP" : OpenWords;
        if (rest.Text != text)
            Write(text);
        var share = Maths.MoveTowards(lit, HasNews ? 1 : 0, Time.Delta / (float)LightSeconds);
        if (share == lit)
            return;
        lit = share;
        Pose();
    }

    void Write(string text)
    {
        rest.Text = text;
        var half = rest.PreferredWidth / 2;
        invitation.Child("Left")!.Rect!.AnchoredPosition = new(-half - 20, 0);
        invitation.Child("Right")!.Rect!.AnchoredPosition = new(half + 20, 0);
    }

    void WriteNews()
    {
        tablet.Show(Result, widens: true);
        words.Text = Caption;
        amount.Text = Won is { } sum ? sum.ToString(sum % 1 == 0 ? "0" : "0.00", CultureInfo.InvariantCulture) : "";
        // Room is made for the whole amount, though it is still to be counted up.
        (amount.Drawn, amount.TabularDigits) = (null, true);
        Arrange();
        Pose();
        var hasWon = Won > 0;
        amount.DrawnTint = hasWon ? Color.White : new(0.72f, 0.7f, 0.68f);
        glow.DrawnAlpha = hasWon ? 1 : 0;
        var number = amount.Node.Get<RollingNumber>()!;
        if (isNewAmount && hasWon)
            number.CountUp(delay: Speakers.Mixer.TurnIn);
        else if (isNewAmount)
            number.Rest();
    }

    /// Tablet, caption and amount stand in the middle as one group.
    void Arrange()
    {
        var plateWidth = Result is null ? 0 : tablet.Node.Rect!.SizeDelta.X;
        var tabletWidth = Result is null ? 0 : plateWidth + tablet.Overhang;
        var (wordsWidth, amountWidth) = (words.PreferredWidth, amount.PreferredWidth);
        var gaps = (tabletWidth > 0 && wordsWidth > 0 ? Gap : 0) + (amountWidth > 0 ? Gap : 0);
        var whole = tabletWidth + wordsWidth + amountWidth + gaps;
        size = Math.Min(1, MostNews / whole);
        var x = -whole / 2;
        tablet.Node.Rect!.AnchoredPosition = new(x + plateWidth / 2, 0);
        x += tabletWidth > 0 ? tabletWidth + Gap : 0;
        words.Rect.SizeDelta = new(wordsWidth + 2, 40);
        words.Rect.AnchoredPosition = new(x + wordsWidth / 2, Won is null ? 0 : -4);
        x += wordsWidth + Gap;
        amount.Rect.SizeDelta = new(amountWidth + 2, 40);
        amount.Rect.AnchoredPosition = new(x + amountWidth / 2, 0);
    }

    void Pose()
    {
        var alpha = Ease.OutCubic.At(lit);
        invitation.Get<FadeGroup>()!.Alpha = 1 - alpha;
        news.Get<FadeGroup>()!.Alpha = alpha;
        var scale = size * (0.94f + 0.06f * alpha);
        news.LocalScale = new(scale, scale, 1);
    }

    Node AddPart(string name)
    {
        var part = Node.WithRect(name, Node);
        part.Rect!.Stretch();
        part.Add<FadeGroup>().TakesPointer = false;
        return part;
    }

    void AddDiamond(string name, float radius, float x, float y)
    {
        var diamond = invitation.AddPainted(
            name, Painted.Get($"gold diamond {radius}", density => OrnamentPainter.Diamond(radius, density)));
        diamond.Rect.SizeDelta = new(2 * radius, 2 * radius);
        diamond.Rect.AnchoredPosition = new(x, y);
    }
}
