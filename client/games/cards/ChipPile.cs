using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Cards;

/// A stake at a card table: a stack of chips with a plate beside it that shows the amount.
public sealed class ChipPile : Component
{
    const float FallHeight = 26, FallSeconds = 0.18f, FlySeconds = 0.4f, Apart = 0.03f;

    /// The position of the balance in the upper rail.
    static readonly Vector2 home = new(80, 40);

    readonly List<Node> chips = [];
    Picture shadow = null!, plate = null!;
    Label label = null!;
    float radius;

    /// The chips' values, from the bottom up.
    public IReadOnlyList<double> Values { get; private set; } = [];

    public Node Plate => plate.Node;

    public string Amount => Plate.Active ? label.Text : "";

    /// Returns the picture of a chip with that value.
    public Func<int, Sprite> SpriteChips { get; set; } = null!;

    /// The plate's position: -1 is left, 1 is right, 0 is below.
    public int Side { get; set; } = 1;

    /// With more chips than this, they are drawn closer together, so that the stack grows no higher.
    public int TallestStack { get; set; } = 8;

    public static ChipPile Add(Node parent, string name, Vector2 place, float radius) => parent.AddPlace(name, place).Add<ChipPile>(pile =>
    {
        pile.radius = radius;
        pile.SpriteChips = value => SpriteOf(value, radius);
        var dark = Painted.Get($"pile shade {radius}", density => ChipPainter.PaintShadow(1, density, radius));
        pile.shadow = pile.Node.AddThing("Shade", dark, default);
        var lacquer = Painted.Get("amount plate", density => new Panel(6, 2).Paint(new(44, 24), density));
        pile.plate = pile.Node.AddThing("Plate", lacquer, default);
        pile.label = pile.plate.Node.AddWords("Amount", Words.Value, Words.ValueInk);
        pile.label.Wraps = false;
        pile.label.Rect.Stretch();
        pile.Show([], 0);
    });

    /// The sprite's name is the chip's value.
    public static Sprite SpriteOf(int value, float radius)
    {
        var chip = Painted.Get($"pile chip {value} {radius}", density => ChipPainter.PaintPlaced(value, density, radius));
        chip.Name = $"{value}";
        return chip;
    }

    /// drops: whether the top chip falls onto the stack.
    public void Show(IReadOnlyList<double> values, double amount, bool drops = true)
    {
        chips.ForEach(chip => chip.Destroy());
        chips.Clear();
        Values = values;
        var rise = ChipPainter.Rise * Math.Min(1, (float)TallestStack / Math.Max(1, values.Count));
        foreach (var value in values)
            chips.Add(Node.AddThing($"{value}", SpriteChips((int)value), new(0, -rise * chips.Count)).Node);
        shadow.Node.Active = plate.Node.Active = chips.Count > 0;
        if (chips.Count == 0)
            return;
        Write(amount);
        if (drops)
            Drop(chips[^1]);
    }

    /// Moves the chips to a layer and returns them, so that the caller can animate them.
    public List<Node> Release(Node layer)
    {
        List<Node> released = [.. chips];
        chips.Clear();
        foreach (var chip in released)
        {
            Tweens.Kill(chip, complete: true);
            chip.MoveInto(layer);
        }
        Show([], 0);
        return released;
    }

    /// Removes the chips: they fly to the player's balance, or sink if they have lost.
    public void Leave(Node air, bool goesHome)
    {
        var delay = 0f;
        foreach (var chip in Enumerable.Reverse(Release(air)))
        {
            var picture = chip.Get<Picture>()!;
            var to = goesHome ? home : chip.Place + new Vector2(0, 5);
            Tweens.To(chip, () => 1, alpha => picture.DrawnAlpha = alpha, 0, FlySeconds).Eased(Ease.InCubic).After(delay);
            Tweens.To(chip, () => chip.Place, place => chip.Place = place, to, FlySeconds)
                .Eased(Ease.InQuad).After(delay).Then(chip.Destroy);
            delay += goesHome ? Apart : 0;
        }
    }

    static void Drop(Node chip)
    {
        var place = chip.Place;
        Tweens.To(chip, () => 1, height =>
        {
            chip.Place = place - new Vector2(0, FallHeight * height);
            chip.LocalScale = new Vector3(1 + 0.25f * height);
        }, 0, FallSeconds).Eased(Ease.OutCubic);
    }

    void Write(double amount)
    {
        label.Text = AmountText.Of(amount);
        var width = MathF.Round(label.PreferredWidth / 2) * 2 + 20;
        plate.Rect.SizeDelta = new(width, 24);
        plate.Node.Place = Side == 0 ? new(0, radius + 15) : new(Side * (radius * 1.9f + width / 2), 0);
        plate.Node.ToFront();
    }
}
