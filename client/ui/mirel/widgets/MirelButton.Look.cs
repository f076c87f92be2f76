/*
 * Turns the button's kind and state into colours, visible glyphs and positions. Refresh is the
 * single way in: it reads the interactable state, ChooseLook works out a Look without touching
 * anything, Apply writes that to the parts, and Layout centres what is left visible. The flags
 * busy, success and hover are set in the other half of the class, which calls Refresh after
 * changing them. Apply has to come before Layout, because Layout measures only a glyph that is
 * shown.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// How a button looks in each kind and state, and how glyph and label share its width.
public sealed partial class MirelButton
{
    const float GlyphGap = 10;

    record struct Look(Sprite Face, Color FaceColor, Color Wash, Color Ring, Color Text, Color Glyph)
    {
        public float Alpha = 1;
        public bool Embossed;
        public bool Sheen;
        public float Halo;
    }

    public void Refresh()
    {
        if (Button is null)
            return;
        // Kept so that OnLateFrame can compare against it and refresh only on a change.
        interactable = Button.CanInteract;
        Apply(ChooseLook());
        // Set after Apply, so the first pass puts the halo colour in place at once and later ones
        // may fade it.
        applied = true;
        Layout();
    }

    Look ChooseLook()
    {
        bool hot = interactable && hover && !IsBusy;
        var gold = MirelTheme.Gold300;
        if (Kind == MirelButtonKind.Foil)
            return FoilLook(hot);
        var plain = MirelArt.Chamfer(Chamfer);
        var look = Kind switch
        {
            MirelButtonKind.Icon => new Look(
                plain, MirelTheme.Surface2, hot ? MirelTheme.WashGold : Color.Clear,
                hot ? HoverAccent.WithAlpha(0.9f) : gold.WithAlpha(0.3f),
                MirelTheme.TextSecondary, hot ? HoverAccent : IconAccent),
            MirelButtonKind.Danger => new Look(
                plain, MirelTheme.Ruby500, hot ? Color.White.WithAlpha(0.08f) : Color.Clear,
                MirelTheme.Error.WithAlpha(hot ? 1 : 0.55f),
                MirelTheme.TextPrimary, MirelTheme.TextPrimary),
            _ => new Look(
                plain, MirelTheme.Surface2, hot ? MirelTheme.WashGold : Color.Clear,
                gold.WithAlpha(hot ? 0.9f : 0.35f),
                MirelTheme.Gold100, IconAccent),
        };
        // A busy or successful button keeps full opacity even when it can't be clicked; only an
        // idle, disabled one fades. Foil doesn't pass here and dims through its colours instead.
        return look with { Alpha = interactable || IsBusy ? 1 : 0.45f };
    }

    Look FoilLook(bool hot)
    {
        var ink = MirelTheme.TextOnGold;
        if (!interactable && !IsBusy)
        {
            var dim = MirelTheme.Gold300.WithAlpha(0.45f);
            var line = MirelTheme.Gold300.WithAlpha(0.35f);
            return new Look(MirelArt.Chamfer(Chamfer), MirelTheme.CtaDormant, Color.Clear, line, dim, dim);
        }
        var foil = MirelArt.FoilFace(MathF.Round(Height), Chamfer);
        // Only busy darkens the gold. Success keeps it bright, though both drop the sheen and the
        // halo.
        var faceColor = busy ? new Color(0.75f, 0.75f, 0.75f) : Color.White;
        var washColor = hot ? Color.White.WithAlpha(0.08f) : Color.Clear;
        return new Look(foil, faceColor, washColor, Color.Clear, ink, ink)
        {
            Embossed = true,
            Sheen = !IsBusy,
            Halo = IsBusy ? 0 : hot ? 0.3f : 0.18f,
        };
    }

    void Apply(Look look)
    {
        if (face.Sprite != look.Face)
            MirelWidgets.SetSprite(face, look.Face);
        face.Color = look.FaceColor;
        wash.Color = look.Wash;
        ring.Color = look.Ring;
        group.Alpha = look.Alpha;
        if (Label is not null)
            Label.Color = look.Text;
        if (emboss is not null)
            emboss.Enabled = look.Embossed;
        if (sheen is not null)
            sheen.Running = look.Sheen;
        FadeHalo(look.Halo);
        // The icon gives way to the spinner or the check mark, and busy and success are never both
        // set, so at most one of the three shows.
        Show(IconImage, look.Glyph, !IsBusy);
        Show(check, look.Glyph, success);
        if (spinnerImage is not null)
        {
            spinnerImage.Color = look.Glyph;
            spinnerImage.Node.Active = busy;
        }
        tip?.Show(hover);
    }

    static void Show(Picture? glyph, Color colour, bool shown)
    {
        if (glyph is null)
            return;
        glyph.Color = colour;
        glyph.Enabled = shown;
    }

    void FadeHalo(float alpha)
    {
        if (halo is not { } glow)
            return;
        // A fade still running would keep writing its own colour over the new one.
        haloTween?.Kill();
        var colour = MirelTheme.Gold300.WithAlpha(alpha);
        if (applied && MirelFx.CanTween)
            haloTween = Tweens.To(glow, () => glow.Color, now => glow.Color = now, colour, 0.15).RealTime();
        else
            glow.Color = colour;
    }

    /// Glyph, gap and label are centred as one group.
    void Layout()
    {
        var glyph = busy ? spinnerImage : success ? check : IconImage;
        // A hidden glyph takes no room. Icon and check are hidden by Enabled, the spinner by its
        // node, so both are tested.
        float glyphWidth = glyph is { Enabled: true, Node.Active: true } ? glyph.Rect.Width : 0;
        float beside = glyphWidth > 0 ? glyphWidth + GlyphGap : 0;
        // A 200 wide button with chamfer 12 and a 22 wide icon leaves the label 200 - 24 - 8 - 32
        // = 136.
        float labelWidth = Label is { Text: not "" } ? FitLabel(Rect.Width - 2 * Chamfer - 8 - beside) : 0;
        // Without a label there is no gap, and x below comes out as 0. With a 22 wide glyph and a
        // 100 wide label, shift is 32: the glyph is centred at -55 and the label at 16, so the
        // group spans -66 to 66.
        float shift = labelWidth > 0 ? beside : glyphWidth;
        if (glyphWidth > 0)
        {
            float x = glyphWidth / 2 - (labelWidth + shift) / 2;
            MirelWidgets.Centre(glyph!.Rect, new Vector2(x, 0), glyph.Rect.Size);
        }
        if (Label is null)
            return;
        var size = new Vector2(Math.Max(Rect.Width, labelWidth + 8), Height);
        MirelWidgets.Centre(Label.Rect, new Vector2(shift / 2, 0), size);
        Label.Anchor = Anchor.MiddleCenter;
    }

    /// Tightens the letter spacing of a label that is too wide. Returns its width.
    float FitLabel(float available)
    {
        if (tracking > 0 && Label!.Node.Get<MirelTracking>() is { } effect)
        {
            // Back to the full spacing first, since an earlier call may have tightened it for
            // another text or width.
            effect.Tracking = tracking;
            float width = MirelTracking.Width(Label);
            int steps = Label.Text.TrimEnd().Length - 1;
            if (width <= available || steps <= 0)
                return width;
            // The excess is spread over the gaps between letters: 11 letters, 150 wide with 136
            // available, lose 14 / 10 = 1.4 each. Spacing stops at 0, so a very long label can
            // still come out wider than available.
            effect.Tracking = Math.Max(0, tracking - (width - available) / steps);
        }
        return MirelTracking.Width(Label!);
    }
}
