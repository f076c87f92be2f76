using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Bingo;
using SkiaSharp;

namespace Salon.Client.Bingo;

/// A column of faces that falls behind a window until its top face is visible. That face's text is then copied to the
/// bottom one, and the column jumps back to where it started.
public sealed class SlotScript : Component
{
    public const string Bonus = "BONUS", Normal = "NORMAL";

    const double FacesASecond = 7;

    /// The letters' pure colours would be too bright on ivory.
    static readonly Color onIvory = new(0.62f, 0.4f, 0.22f);

    readonly List<Label> faces = [];
    NodeRect child = null!, floor = null!;
    Color ink;
    double seconds;
    Tween? fall;

    /// Only on the bonus strip: blinks when the strip has landed on the bonus.
    public Graphic? bonusHighLText;

    public Signal BonusLanded { get; } = new();

    public bool bonusSlotList => bonusHighLText is not null;

    bool gravityStoped => fall is not { IsRunning: true };

    public bool isbonusanim => IsRunning(nameof(HighlightBonusSlot));

    /// The face that is visible at rest.
    public Label firstText => faces[^1];

    Label lastText => faces[0];

    public static SlotScript Add(Node stage, string face, SKRect window, double seconds, TextStyle style, Color? ink = null)
    {
        var node = Node.WithRect(face + "Strip", stage);
        node.Rect!.At(window);
        node.Add<ClipArea>().Softness = new(0, window.Height / 5);
        return node.Add<SlotScript>(strip =>
        {
            strip.seconds = seconds;
            strip.ink = ink ?? Color.Black;
            strip.child = Node.WithRect("Column", node).Rect!;
            var count = (int)(seconds * FacesASecond);
            for (var above = count; above >= 0; above--)
            {
                var label = strip.child.Node.AddWords("Face", style, strip.ink);
                label.Rect.SizeDelta = new(window.Width, window.Height);
                label.Rect.AnchoredPosition = new(0, above * window.Height);
                label.Wraps = false;
                label.DrawnTint = ink is null ? onIvory : Color.White;
                strip.faces.Add(label);
            }
            strip.Write(strip.firstText, face);
            strip.Write(strip.lastText, face);
            strip.floor = Node.WithRect("Floor", node).Rect!;
            strip.floor.Node.Tag = "Finish";
            strip.floor.AnchoredPosition = new(0, -count * window.Height);
        });
    }

    protected override void OnStart() => StopAnimatingBonusSlot();

    public void SetTargetText(string str) => SetTargetText(str, ink);

    public void SetTargetText(string str, Color col)
    {
        lastText.Text = str;
        lastText.Color = col;
        PlaySlot();
    }

    public void PlaySlot()
    {
        StopAnimatingBonusSlot();
        ShuffleChildImages();
        SlotGravity(false);
    }

    /// If true, stops the column where it is; if false, lets it fall.
    public void SlotGravity(bool isBool)
    {
        fall?.Kill();
        if (!isBool)
            fall = Tweens.Over(this, seconds, t => child.AnchoredPosition = floor.AnchoredPosition * Fallen(t)).Then(Land);
    }

    /// Returns whether the column is at rest.
    public bool SlotGravity() => gravityStoped;

    /// The column speeds up and slows down again, but is still moving a little when it lands.
    static float Fallen(float t) => 0.3f * t + 0.7f * Ease.InOutSine.At(t);

    /// Ends a fall immediately, on its target.
    public void ResetSlot()
    {
        SlotGravity(true);
        SwapImages();
        ResetPosition();
    }

    void Land()
    {
        ResetSlot();
        if (bonusSlotList && firstText.Text == Bonus)
            StartAnimatingBonusSlot();
    }

    void SwapImages()
    {
        firstText.Text = lastText.Text;
        firstText.Color = lastText.Color;
    }

    void ResetPosition() => child.AnchoredPosition = Vector2.Zero;

    void ShuffleChildImages()
    {
        var chance = Random.Shared;
        for (var i = 1; i < faces.Count - 1; i++)
            Write(faces[i],
                bonusSlotList ? i % 2 == 1 ? Bonus : Normal
                : chance.Next(4) > 0 ? $"{chance.Next(1, 25)}"
                : $"{BingoRules.Letters[chance.Next(BingoRules.Side)]}");
    }

    void Write(Label face, string text)
    {
        face.Text = text;
        face.Color = ResultPlaneAnimation.charDict.GetValueOrDefault(text, ink);
    }

    public void StartAnimatingBonusSlot()
    {
        StartRoutine(HighlightBonusSlot());
        BonusLanded.Invoke();
    }

    public void StopAnimatingBonusSlot()
    {
        StopRoutine(nameof(HighlightBonusSlot));
        bonusHighLText?.Enabled = false;
    }

    IEnumerator<Wait> HighlightBonusSlot()
    {
        while (true)
        {
            bonusHighLText!.Enabled = !bonusHighLText.Enabled;
            yield return Wait.Seconds(0.4);
        }
    }
}

/// Makes the bonus plate spring out when the strip lands on the bonus.
public sealed class playBonusTextAnim : Component
{
    const string State = "bonusTextAnimation";

    Animator animnator = null!;

    protected override void OnCreate() =>
        animnator = Node.Add<Animator>().State(State, 0.35, t => Node.LocalScale = new(0.7f + 0.3f * Ease.OutBack.At(t, 3)));

    public void onPlay() => animnator.Play(State);
}
