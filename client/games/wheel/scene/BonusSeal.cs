using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// The seal that shows the table's multipliers in turn. The last one pops; between rounds the seal is a gem.
public sealed class BonusSeal : Component
{
    const float PopScale = 1.25f, PopSeconds = 0.25f;

    WheelTable table = null!;
    Picture seal = null!;
    float radius;
    Routine? flicker;

    /// If true, the seal is hidden while it has no multiplier.
    public bool HidesAtRest { get; set; }

    public static BonusSeal Add(Node point, WheelTable table, float radius) => point.AddPoint("Seal").Add<BonusSeal>(seal =>
    {
        seal.table = table;
        seal.radius = radius;
        seal.seal = seal.Node.AddDrawing("Face", SpriteOf("", radius));
    });

    public static Sprite SpriteOf(string text, float radius) => Drawings.Get(
        $"seal {text} {radius}", Shapes.Around(0, 0, MathF.Ceiling(1.5f * radius)), canvas =>
            MultiplierSeal.Draw(canvas, 0, 0, radius, text));

    protected override void OnStart()
    {
        foreach (var text in table.bonusStrings)
            SpriteOf(text, radius).Texture.PaintLater();
        Show("");
    }

    /// Without a multiplier the seal is a gem.
    public void Show(string multiplier)
    {
        seal.Sprite = SpriteOf(multiplier, radius);
        seal.Enabled = !HidesAtRest || multiplier != "";
    }

    /// Shows the multipliers in turn, each for that many seconds, until one settles.
    public void Flicker(IReadOnlyList<string> multipliers, double seconds)
    {
        StopRoutine(flicker);
        flicker = StartRoutine(StartBonusUpdating(multipliers, seconds));
    }

    IEnumerator<Wait> StartBonusUpdating(IReadOnlyList<string> multipliers, double seconds)
    {
        for (var i = 0; ; i++)
        {
            Show(multipliers[i % multipliers.Count]);
            yield return Wait.Seconds(seconds);
        }
    }

    public void Settle(string multiplier)
    {
        StopRoutine(flicker);
        Show(multiplier);
        seal.Node.Enlarge(PopScale);
        seal.Node.ScaleTo(1, PopSeconds).Eased(Ease.OutBack);
    }
}
