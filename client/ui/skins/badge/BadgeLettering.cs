/*
 * Builds one word from atlas pieces and poses it by time. PoseLetters scales letters and masks
 * together about the word's pivot, while Sweep moves a band of light over the masks by writing to
 * the one material they share. The two are independent of each other, so a word built without
 * letters can still be swept.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// One word of the badge: letters that grow out of its pivot, rules beside them, and masks through which a light sweeps.
sealed class BadgeLettering
{
    const double ShineAlpha = 0.55;
    static readonly Color MaskTint = new(1, 0.86f, 0.58f);

    readonly BadgeSprite[] geo;
    readonly BadgeWord def;
    readonly Vector2 origin;
    readonly NodeRect word, shine;
    readonly Picture[] letters, rules, masks;
    readonly Material light;

    BadgeLettering(NodeRect parent, string name, BadgeSprite[] geo, BadgeSprite[] maskGeo, BadgeSprite[] ruleGeo, BadgeWord def, bool hasLetters)
    {
        (this.geo, this.def, origin) = (geo, def, BadgeParts.Point(def.PivotX, def.PivotY));
        word = BadgeParts.Centred(name, parent, 0);
        word.AnchoredPosition = origin;
        // Glyphs subtracts origin from each piece's place, so origin must be set before this.
        letters = Glyphs(word, hasLetters ? geo : []);
        rules = Glyphs(word, hasLetters ? ruleGeo : []);
        light = MirelBadgeArt.NewShine(def);
        shine = BadgeParts.Centred("Shine", word, 0);
        masks = Glyphs(shine, maskGeo);
        foreach (var (mask, place) in masks.Zip(maskGeo))
        {
            (mask.Color, mask.Material) = (MaskTint, light);
            // Tells the shader helper where the mask's centre lies in the badge, since the band's
            // position is given for the word as a whole and not for each mask.
            mask.Node.Add<MirelShineUV>().Origin = BadgeParts.Point(place.Cx, place.Cy);
        }
        // Hidden until Sweep first finds a band to show.
        shine.Node.Active = false;
    }

    public static BadgeLettering Vonta(NodeRect parent, bool letters) =>
        new(parent, "Vonta", BadgeGeo.Vonta, BadgeGeo.VontaMasks, BadgeGeo.VontaRules, BadgeGeo.VontaWord, letters);

    public static BadgeLettering Rusk(NodeRect parent, bool letters) =>
        new(parent, "Rusk", BadgeGeo.Rusk, BadgeGeo.RuskMasks, BadgeGeo.RuskRules, BadgeGeo.RuskWord, letters);

    public static BadgeLettering WordMark(NodeRect parent, bool letters) =>
        new(parent, "Word", BadgeGeo.Pieces, BadgeGeo.PieceMasks, [], BadgeGeo.Belmora, letters);

    /// <summary>
    /// Needs a word built with letters, and at least as many masks as letters, as one index runs
    /// through geo, letters and masks.
    /// </summary>
    public void PoseLetters(double m)
    {
        word.AnchoredPosition = origin + BadgeParts.Point(0, def.Float * BadgeMotion.FloatY(m));
        for (var k = 0; k < geo.Length; k++)
        {
            var scale = (float)BadgeMotion.LetterScale(m, k);
            // Scaling the distance from the pivot makes a letter travel outwards as it grows: one
            // that belongs 0.4 away is at 0.2 when its scale is 0.5, and in its own place at 1.
            var place = scale * (BadgeParts.Point(geo[k].Cx, geo[k].Cy) - origin);
            Write(letters[k], place, scale);
            Write(masks[k], place, scale);
        }
        var length = BadgeMotion.RuleScaleX(m, geo.Length);
        foreach (var rule in rules)
            if (rule.Node.Shows(length > 0))
                rule.Node.ScaleBy(length, 1);
    }

    /// settled: when the ball came to rest; the sweeps begin then.
    public void Sweep(double t, double settled, double period)
    {
        // A negative u means that no sweep is under way, so the masks are hidden and the material
        // is left as it was.
        var u = BadgeMotion.ShineU(t, settled, def.Delay, period);
        if (!shine.Node.Shows(u >= 0))
            return;
        light["_Pos"] = (float)BadgeMotion.BandCentre(u, def.X0, def.X1);
        light["_Gain"] = (float)(def.Gain * ShineAlpha * BadgeMotion.ShineEnv(u));
    }

    Picture[] Glyphs(NodeRect parent, BadgeSprite[] pieces) =>
        Array.ConvertAll(pieces, piece => BadgeParts.Glyph(piece.Name, parent, MirelBadgeArt.Text(piece), piece, origin));

    static void Write(Picture glyph, Vector2 place, float scale)
    {
        if (!glyph.Node.Shows(scale > 0))
            return;
        glyph.Rect.AnchoredPosition = place;
        glyph.Node.ScaleBy(scale);
    }
}
