/*
 * Draws drifting specks as a single mesh of textured quads. Create stretches a node over the
 * parent and calls Init, which picks the sprite and scatters the motes. OnFrame then advances the
 * clock, lifts the motes and asks for a new mesh. Fill works out sway and twinkle from the clock,
 * so these are never stored and only the height accumulates.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Gold motes that rise, sway and twinkle. The lite tier has none.
public sealed class MirelGoldDust : Graphic
{
    struct Mote
    {
        /// In fractions of the rectangle.
        public Vector2 Pos;
        public float Size;
        /// <summary>
        /// In canvas units per second, unlike Pos; OnFrame divides by the height to convert it.
        /// </summary>
        public float Rise;
        /// <summary>
        /// In radians, up to a full turn, so that the motes don't swing in step.
        /// </summary>
        public float Phase;
        public float Rate;
    }

    /// <summary>
    /// The fixed seed gives every instance the same sequence, so a page starts with the same
    /// pattern each time.
    /// </summary>
    readonly Random random = new(36);
    Mote[] motes = [];
    Sprite? sprite;
    double clock;

    public float MinSize { get; set; } = 2.5f;
    public float MaxSize { get; set; } = 6;

    /// Canvas units per second.
    public float MinRise { get; set; } = 6;
    public float MaxRise { get; set; } = 16;
    public float Sway { get; set; } = 10;
    public float MaxAlpha { get; set; } = 0.32f;

    public override Texture? Texture => sprite?.Texture;

    public static MirelGoldDust Create(NodeRect parent, int count, Color tint)
    {
        var rect = MirelWidgets.Stretch(MirelWidgets.Rect("GoldDust", parent), 0);
        MirelFx.NestedCanvas(rect.Node);
        var dust = rect.Node.Add<MirelGoldDust>(dust =>
        {
            dust.TakesPointer = false;
            dust.Color = tint;
        });
        dust.Init(count);
        return dust;
    }

    /// <summary>
    /// Sizes and speeds are drawn from their ranges here, so changing those ranges later has no
    /// effect until the next Init. Sway and MaxAlpha are read at each Fill.
    /// </summary>
    public void Init(int count)
    {
        sprite = MirelArt.Glow;
        motes = new Mote[count];
        for (int i = 0; i < count; i++)
        {
            motes[i] = new Mote
            {
                Pos = new Vector2(random.NextSingle(), random.NextSingle()),
                Size = Between(MinSize, MaxSize),
                Rise = Between(MinRise, MaxRise),
                Phase = random.NextSingle() * 6.2832f,
                Rate = Between(0.35f, 0.9f),
            };
        }
        MeshChanged();
    }

    protected override void OnFrame()
    {
        if (motes.Length == 0)
            return;
        if (MirelLiteTier.Active)
        {
            // Nothing in this class enables it again, even if the tier changes back.
            Enabled = false;
            return;
        }
        clock += Time.RealDelta;
        // At least 1, as a rectangle without height would divide by zero. At a height of 400, a
        // rise of 10 adds 0.025 per second.
        float height = Math.Max(Rect.Height, 1);
        foreach (ref var mote in motes.AsSpan())
        {
            mote.Pos.Y += Time.RealDelta * mote.Rise / height;
            // The margin of 0.05 at both ends lets a mote leave the rectangle before it returns
            // below at a random x.
            if (mote.Pos.Y > 1.05f)
                mote.Pos = new Vector2(random.NextSingle(), -0.05f);
        }
        MeshChanged();
    }

    protected override void Fill(MeshBuilder mesh)
    {
        if (sprite is null)
            return;
        var area = Rect.Area;
        var texels = sprite.Texels;
        Color32 colour = Color;
        foreach (ref readonly var mote in motes.AsSpan())
        {
            double swing = clock * mote.Rate;
            float x = area.Left + mote.Pos.X * area.Width + Sway * (float)Math.Sin(swing + mote.Phase);
            float y = area.Bottom + mote.Pos.Y * area.Height;
            // Ranges from 0.4 to 1. With a MaxAlpha of 0.32 and an opaque tint, the alpha byte
            // runs from 32 to 81.
            float twinkle = 0.4f + 0.6f * (0.5f + 0.5f * (float)Math.Sin(2.3 * swing + 1.7 * mote.Phase));
            var faded = colour with { A = (byte)(MaxAlpha * colour.A * twinkle) };
            var square = new Area(x - mote.Size / 2, y - mote.Size / 2, mote.Size, mote.Size);
            mesh.AddQuad(square, faded, new(texels.Left, texels.Bottom), new(texels.Right, texels.Top));
        }
    }

    float Between(float least, float most) => least + (most - least) * random.NextSingle();
}
