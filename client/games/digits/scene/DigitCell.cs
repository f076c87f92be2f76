using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Digits;

/// A number on the board as the player sees it: its figures, its stake, and the light of a win. The table sets the values at
/// once; the cell animates the change, and costs nothing while it doesn't move.
public sealed class DigitCell : Component
{
    const float MoveSeconds = 0.12f, FadeSeconds = 0.14f;

    CellLayers layers = null!;
    CellLook look = null!;
    Picture light = null!;
    CellStake? chip;
    Color ink, litInk;
    Vector2 middle;
    float wait, aside, landed = 1, glow, strength, faded;
    double litSince;

    /// The number that the cell represents. The cells of the triple board change theirs with the hundred.
    public Spot Spot { get; private set; } = null!;

    public Label Number { get; private set; } = null!;

    public double Stake { get; private set; }

    /// The stake has been played: its chip is gone, and only a trace shows what Rebet would place again.
    public bool IsPlayed { get; private set; }

    /// If true, its trace is as clear as a chip.
    public bool HasWon
    {
        get;
        set
        {
            field = value;
            Enabled = true;
        }
    }

    /// Whether it is among the winners. It blinks if its look says so.
    public bool IsLit
    {
        get;
        set
        {
            field = value;
            litSince = Time.Now;
            Enabled = true;
        }
    }

    bool Shines => IsLit && (look.BlinkSeconds is not { } phase || (Time.Now - litSince) / phase % 2 < 1);

    internal static DigitCell Add(CellLayers layers, Spot spot, string figures, SKRect box, CellLook look)
    {
        var number = layers.Words.AddWords("Number", look.Number, Color.White, figures);
        number.Wraps = false;
        return number.Node.Add<DigitCell>(cell =>
        {
            cell.Spot = spot;
            cell.Number = number;
            cell.look = look;
            cell.layers = layers;
            cell.Build(box);
        });
    }

    /// The light of a win. The scene gives it its name.
    public Node Light => light.Node;

    /// Makes the cell represent another number. The change is visible after the delay.
    public void Renumber(Spot spot, string figures, float delay)
    {
        Spot = spot;
        Number.Drawn ??= Number.Text;
        Number.Text = figures;
        Stake = strength = glow = 0;
        wait = delay;
        Enabled = true;
    }

    /// Returns whether a chip falls. It does so after the delay.
    public bool ShowStake(double stake, bool isPlayed, float delay)
    {
        if (stake == Stake && isPlayed == IsPlayed)
            return false;
        var falls = !isPlayed && (stake > Stake || stake > 0 && IsPlayed);
        Stake = stake;
        IsPlayed = isPlayed;
        Enabled = true;
        if (stake > 0)
            (chip ??= new CellStake(layers, look, middle)).Write(stake);
        if (falls && Number.Drawn is null)
        {
            wait = strength == 0 ? delay : 0;
            landed = 0;
        }
        return falls;
    }

    protected override void OnLateFrame()
    {
        wait -= Time.Delta;
        if (wait > 0)
            return;
        Number.Drawn = null;
        var isMoving = Move(ref aside, Stake > 0 ? 1 : 0, MoveSeconds) | Move(ref landed, 1, MoveSeconds)
            | Move(ref strength, Stake > 0 ? 1 : 0, MoveSeconds) | Move(ref glow, Shines ? 1 : 0, FadeSeconds)
            | Move(ref faded, IsPlayed && !HasWon ? 1 : 0, MoveSeconds);
        Pose();
        Enabled = isMoving || IsLit && look.BlinkSeconds is not null;
    }

    static bool Move(ref float value, float goal, float seconds)
    {
        value = Maths.MoveTowards(value, goal, Time.Delta / seconds);
        return value != goal;
    }

    void Build(SKRect box)
    {
        ink = look.Ground.Letters.ToColor();
        litInk = look.Lit.Letters.ToColor();
        light = layers.Lights.AddPainted("Light", CellLayers.Shine(look.Lit, box.Size));
        light.Rect.At(box);
        Number.Rect.SizeDelta = new(box.Width, box.Height);
        middle = new Vector2(box.MidX - TablePlan.Width / 2, TablePlan.Height / 2 - box.MidY);
        Pose();
    }

    void Pose()
    {
        var share = Ease.OutCubic.At(aside);
        var size = float.Lerp(1, look.StakedSize / look.Number.Size, share);
        Number.Rect.AnchoredPosition = middle + look.NumberAside * share;
        Number.Node.LocalScale = new(size, size, 1);
        // If the figures faded together with their ground, they would be invisible halfway.
        Number.DrawnTint = glow < 0.5f ? ink : litInk;
        chip?.Pose(strength, landed, faded);
        light.DrawnAlpha = glow;
        light.Enabled = glow > 0;
    }
}
