/*
 * Animates the centre of a digit wheel. The public methods set goals (Word, hasFigures, turnGoal),
 * and OnLateFrame moves the shown values towards them, so a call may come in the middle of a fade.
 * StartBonusUpdating runs the ticker until StopUpdatingBonus or AnimationCombineResult ends it;
 * the latter also starts the swelling. Words shown later must be among those given to Add, since
 * their sprites are made there.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.Digits;

/// The centre of a digit wheel: a star at rest, the multipliers' ticker during a spin, then the number above its multiplier.
public sealed class DigitHub : Component
{
    const double TickSeconds = 0.1, FirstTurnAfter = 0.75, TurnSeconds = 0.5;
    const float MoveSeconds = 0.25f, Swell = 0.08f;

    /// The plate is painted in the size that it has when it is alone in the hub.
    const float PlateHeight = 30, PlateSize = 0.7f;

    Dictionary<string, Sprite> bonusStringsImage = [];
    Picture star = null!, textResultImg = null!;
    Label m_gResultText = null!;
    /// <summary>
    /// The shown values run from 0 to 1. turn runs from -1, where the plate is swollen, to 1, where
    /// the number is.
    /// </summary>
    float radius, plateShown, figuresShown, turn, turnGoal;
    bool hasFigures;

    /// The word on the plate, or null.
    public string? Word { get; private set; }

    internal static DigitHub Add(Node wheel, float radius, float figuresSize, string[] words) =>
        wheel.AddPoint("ResultAnimation").Add<DigitHub>(hub => hub.Build(radius, figuresSize, words));

    /// <summary>
    /// Clears the last result and stops a ticker that still runs; otherwise two would write to the
    /// plate in turn.
    /// </summary>
    public void StartBonusUpdating(string[] words)
    {
        StopAnimationCombineResult();
        StopRoutine(nameof(Tick));
        StartRoutine(Tick(words));
    }

    public void StopUpdatingBonus(string? word)
    {
        StopRoutine(nameof(Tick));
        Show(word);
    }

    /// <summary>
    /// The ticker has to stop here, or its next tick would replace the final word.
    /// </summary>
    public void AnimationCombineResult(string figures, string word)
    {
        m_gResultText.Text = figures;
        hasFigures = true;
        StopUpdatingBonus(word);
        StopRoutine(nameof(blinkCombineResult));
        StartRoutine(blinkCombineResult());
    }

    public void StopAnimationCombineResult()
    {
        StopRoutine(nameof(blinkCombineResult));
        hasFigures = false;
        turnGoal = 0;
        Show(null);
    }

    /// <summary>
    /// Endless until stopped by name. With three words, i = 4 shows words[1]; an empty array would
    /// divide by zero.
    /// </summary>
    IEnumerator<Wait> Tick(string[] words)
    {
        for (var i = 0; ; i++)
        {
            Show(words[i % words.Length]);
            yield return Wait.Seconds(TickSeconds);
        }
    }

    /// The number and the multiplier swell in turn.
    IEnumerator<Wait> blinkCombineResult()
    {
        yield return Wait.Seconds(FirstTurnAfter);
        // The goal goes 1, -1, 1 and so on, so the number swells first.
        for (turnGoal = 1; ; turnGoal = -turnGoal)
            yield return Wait.Seconds(TurnSeconds);
    }

    void Show(string? word)
    {
        Word = word;
        // On null the old sprite stays, so the plate fades out with its last word still on it.
        if (word is not null)
            textResultImg.Sprite = bonusStringsImage[word];
    }

    protected override void OnLateFrame()
    {
        var step = Time.Delta / MoveSeconds;
        plateShown = Maths.MoveTowards(plateShown, Word is null ? 0 : 1, step);
        figuresShown = Maths.MoveTowards(figuresShown, hasFigures ? 1 : 0, step);
        // Moves at double step: from -1 to 1 takes 0.25 s, which leaves 0.25 s of each half-second
        // turn at full swell.
        turn = Maths.MoveTowards(turn, turnGoal, 2 * step);
        var share = Ease.OutCubic.At(figuresShown);
        star.DrawnAlpha = 1 - plateShown;
        m_gResultText.DrawnAlpha = share;
        m_gResultText.Node.Enlarge(0.7f + 0.3f * share + Swell / 2 * Math.Max(0, turn));
        textResultImg.DrawnAlpha = plateShown;
        // Alone the plate has scale 1; beside the number it has 0.7, and 0.78 at full swell.
        textResultImg.Node.Enlarge(float.Lerp(1, PlateSize, share) + Swell * Math.Max(0, -turn));
        textResultImg.Rect.AnchoredPosition = new(0, -0.49f * radius * share);
    }

    void Build(float radius, float figuresSize, string[] words)
    {
        // Words must be distinct, as a duplicate key throws, and there must be at least one,
        // because words[0] is the plate's first sprite.
        bonusStringsImage = words.ToDictionary(word => word, word => MultiplierPainter.Get(word, PlateHeight));
        this.radius = radius;
        star = Node.AddDrawing("Star", Drawings.Get($"hub star {radius}", Shapes.Around(0, 0, radius), canvas =>
        {
            canvas.Around(8, i => canvas.Blade(0, radius * 0.5f, radius * 0.13f, (i + 0.5f) * 45), 0.5f);
            canvas.Around(8, i => canvas.Blade(0, radius * (i % 2 == 0 ? 0.78f : 0.64f), radius * 0.15f, i * 45));
            canvas.Stud(default, radius * 0.17f);
        }));
        m_gResultText = Node.AddGoldText("ResultText", new TextStyle(TextStyle.DisplayBlack, figuresSize, 0.5f));
        m_gResultText.Rect.SizeDelta = new(2 * radius, radius);
        m_gResultText.Rect.AnchoredPosition = new(0, 0.18f * radius);
        textResultImg = Node.AddDrawing("textResultImg", bonusStringsImage[words[0]]);
    }
}
