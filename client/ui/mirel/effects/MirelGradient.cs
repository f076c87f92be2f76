/*
 * Colours a mesh quad by quad with a vertical gradient and moves a white highlight over it.
 * OnFrame advances the highlight while sweep is 0 or more, and otherwise counts down to the next
 * automatic sweep. A new Glint value reports a mesh change, and Change then recolours the letters.
 * Change also stores the number of quads, from which MoveGlint gets the length of its way.
 */
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Colours every letter with a vertical gradient. A glint runs over them at intervals.
public sealed class MirelGradient : MeshEffect
{
    const float NoGlint = -100;

    Color top = Color.White;
    Color bottom = Color.White;
    float glint = NoGlint;
    int glyphs;
    /// <summary>
    /// Negative until the first countdown, which then begins with GlintDelay; later ones begin with
    /// GlintInterval.
    /// </summary>
    float wait = -1;
    float sweep = -1;

    public float GlintStrength { get; set; } = 0.85f;

    /// Half width, in letters.
    public float GlintWidth { get; set; } = 1.25f;

    /// Seconds between sweeps that start by themselves; 0 for none.
    public float GlintInterval { get; set; }
    public float GlintDuration { get; set; } = 0.9f;
    public float GlintDelay { get; set; } = 2;

    /// The glint's middle, counted in letters. No glint at -50 and below.
    public float Glint
    {
        get => glint;
        set
        {
            if (MirelFx.Approximately(glint, value))
                return;
            glint = value;
            MeshChanged();
        }
    }

    public void SetColors(Color top, Color bottom)
    {
        this.top = top;
        this.bottom = bottom;
        MeshChanged();
    }

    public void Sweep() => sweep = 0;

    protected override void OnFrame()
    {
        if (sweep >= 0)
            MoveGlint();
        else if (GlintInterval > 0 && !MirelLiteTier.Active)
            AwaitGlint();
    }

    protected override void Change(MeshBuilder mesh)
    {
        glyphs = mesh.VertexCount / 4;
        for (int quad = 0; quad < glyphs; quad++)
            ColourLetter(mesh, quad);
    }

    void MoveGlint()
    {
        sweep += Time.RealDelta / GlintDuration;
        if (sweep >= 1)
        {
            sweep = -1;
            Glint = NoGlint;
            return;
        }
        // Starts and ends one half width outside the letters, where none is lit. Five letters and
        // a width of 1.25 give -1.25 to 5.25.
        Glint = MirelFx.InOutSine(sweep) * (2 * GlintWidth + glyphs - 1) - GlintWidth;
    }

    void AwaitGlint()
    {
        if (wait < 0)
            wait = GlintDelay;
        wait -= Time.RealDelta;
        if (wait > 0)
            return;
        wait = GlintInterval;
        sweep = 0;
    }

    void ColourLetter(MeshBuilder mesh, int quad)
    {
        int first = quad * 4;
        float low = mesh[first].Place.Y;
        float high = low;
        for (int i = first + 1; i < first + 4; i++)
        {
            low = Math.Min(low, mesh[i].Place.Y);
            high = Math.Max(high, mesh[i].Place.Y);
        }
        // Falls off evenly on both sides: with the defaults and the glint at 2.5, letter 2 gets
        // 0.85 * (1 - 0.5 / 1.25) = 0.51.
        float lit = glint > -50 ? GlintStrength * Math.Clamp(1 - Math.Abs(quad - glint) / GlintWidth, 0, 1) : 0;
        for (int i = first; i < first + 4; i++)
        {
            var vertex = mesh[i];
            // A quad without height takes the top colour, which avoids dividing by zero.
            float height = high > low ? (vertex.Place.Y - low) / (high - low) : 1;
            var colour = MirelTheme.Blend(bottom, top, height);
            // Multiplying by the height makes the highlight fade out towards the foot of the
            // letter.
            if (lit > 0)
                colour = MirelTheme.Blend(colour, Color.White, Math.Clamp(lit * height, 0, 1));
            mesh[i] = vertex with { Color = (Color)vertex.Color * colour };
        }
    }
}
