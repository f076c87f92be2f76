using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// The sign in the middle of the upper rail. While there is nothing to tell it invites to play; then it shows the result,
/// and counts up what was won.
public sealed class TableSign : Component
{
    const float Width = 368, Height = 56, Gap = 14, MostNews = 340;
    const double LightSeconds = 0.25, CountSeconds = 0.8;

    static readonly TextStyle atRest = new(TextStyle.Display, 18, 5), caption = new(TextStyle.Strong, 16, 2), won = new(TextStyle.Display, 36, 1);

    Label rest = null!, words = null!, amount = null!;
    Node invitation = null!, news = null!, tablet = null!;
    Picture glow = null!;
    string seenWin = "", seenResult = "";
    float lit, size = 1;

    /// The table's own labels, which are not seen.
    public Label Win { get; private set; } = null!;
    public Label Result { get; private set; } = null!;

    /// Whether the player may bet now.
    public Func<bool> TakesBets = () => true;

    internal static TableSign Add(Node upper)
    {
        var node = Node.WithRect("Sign", upper);
        node.Rect!.At(640 - Width / 2, 46 - Height / 2, Width, Height);
        return node.Add<TableSign>(sign => sign.Build());
    }

    void Build()
    {
        Win = Node.WithRect("Win", Node).AddUnseenText();
        Result = Node.WithRect("Result", Node).AddUnseenText();

        invitation = AddPart("Invitation");
        rest = invitation.AddWords("Words", atRest, Words.CaptionInk);
        rest.Rect.Stretch();
        invitation.AddPainted("Rule", Painted.Get("sign rule", density => OrnamentPainter.Rule(264, density))).Rect.At(Width / 2 - 132, Height / 2 + 19, 264, 2);
        AddDiamond("Middle", 4.5f, 0, -20);
        AddDiamond("Left", 3.5f, 0, 0);
        AddDiamond("Right", 3.5f, 0, 0);

        news = AddPart("News");
        glow = news.AddPainted("Glow", Painted.Get("sign glow", SignPainter.PaintGlow));
        glow.Rect.At(Width / 2 - 140, Height / 2 - 22, 280, 48);
        tablet = ResultTablet.Add(news, "Tablet", gilded: true);
        tablet.Rect!.SizeDelta = new(44, 44);
        words = news.AddWords("Caption", caption, Words.ButtonInk);
        amount = news.AddGoldText("Amount", won, "", Anchor.MiddleLeft);
        words.Wraps = false;
        amount.Node.Add<RollingNumber>(number => number.Seconds = CountSeconds);
        amount.Node.Add<Sheen>();
    }

    protected override void OnStart() => Pose();

    protected override void OnLateFrame()
    {
        if (Win.Text != seenWin || Result.Text != seenResult)
            ReadNews();
        var text = TakesBets() ? "PLACE YOUR BETS" : "NO MORE BETS";
        if (rest.Text != text)
            Write(text);
        var share = Maths.MoveTowards(lit, seenWin.Length + seenResult.Length > 0 ? 1 : 0, Time.Delta / (float)LightSeconds);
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

    void ReadNews()
    {
        var isNewWin = Win.Text != seenWin && Win.Text.Length > 0;
        (seenWin, seenResult) = (Win.Text, Result.Text);
        // What was told fades with the words still on it.
        if (seenWin.Length + seenResult.Length == 0)
            return;
        ResultTablet.Write(tablet, seenResult);
        (words.Text, amount.Text) = LabelTexts.Split(seenWin);
        // Room is made for the whole amount, though it is still to be counted up.
        (amount.Drawn, amount.TabularDigits) = (null, true);
        Arrange();
        Pose();
        var hasWon = LabelTexts.KindOf(seenWin) == ResultKind.Green;
        amount.DrawnTint = hasWon ? Color.White : new(0.72f, 0.7f, 0.68f);
        glow.DrawnAlpha = hasWon ? 1 : 0;
        var number = amount.Node.Get<RollingNumber>()!;
        if (isNewWin && hasWon)
            number.CountUp(delay: Speakers.Mixer.TurnIn);
        else if (isNewWin)
            number.Rest();
    }

    /// Tablet, caption and amount stand in the middle as one group.
    void Arrange()
    {
        var (tabletWidth, wordsWidth, amountWidth) = (seenResult.Length > 0 ? 44f : 0, words.PreferredWidth, amount.PreferredWidth);
        var gaps = (tabletWidth > 0 && wordsWidth > 0 ? Gap : 0) + (wordsWidth > 0 ? Gap : 0);
        var whole = tabletWidth + wordsWidth + amountWidth + gaps;
        size = Math.Min(1, MostNews / whole);
        var x = -whole / 2;
        tablet.Rect!.AnchoredPosition = new(x + tabletWidth / 2, 0);
        x += tabletWidth > 0 ? tabletWidth + Gap : 0;
        words.Rect.SizeDelta = new(wordsWidth + 2, 40);
        words.Rect.AnchoredPosition = new(x + wordsWidth / 2, -4);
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
        var diamond = invitation.AddPainted(name, Painted.Get($"gold diamond {radius}", density => OrnamentPainter.Diamond(radius, density)));
        diamond.Rect.SizeDelta = new(2 * radius, 2 * radius);
        diamond.Rect.AnchoredPosition = new(x, y);
    }
}
