/*
 * Builds the badge twice, from layers on the left and as one picture on the right, for comparison.
 * Place returns a scaled node for either, so AddWheel, AddWord and Add can work in badge units.
 * AddWord gives the masks of a word one shine material, and a Sweep on the badge's node moves the
 * light by writing to that material on every frame.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// The badge assembled from its layers, in motion, beside the flat one. They must differ only in motion.
public sealed class BadgePage : KitPage
{
    /// <summary>
    /// Canvas units per badge unit. A side of 2.25 becomes 612, so the first cell ends at 634 and
    /// the second, at 646, leaves a gap of 12.
    /// </summary>
    const float Radius = 272;

    public override double[] Moments => [1, 3.4];

    protected override void Build(NodeRect page)
    {
        var layers = Place(page, "in layers", 22);
        AddWheel(layers);
        AddWord(layers, BadgeGeo.Vonta, BadgeGeo.VontaMasks, BadgeGeo.VontaRules, BadgeGeo.VontaWord);
        AddWord(layers, BadgeGeo.Rusk, BadgeGeo.RuskMasks, BadgeGeo.RuskRules, BadgeGeo.RuskWord);
        Add(layers, BadgeGeo.Plaque, MirelBadgeArt.Whole(MirelAssets.Badge[4]));
        AddWord(layers, BadgeGeo.Pieces, BadgeGeo.PieceMasks, [], BadgeGeo.Belmora);
        Add(layers, BadgeGeo.Ball, MirelBadgeArt.Fx(BadgeGeo.Ball));

        var flat = Place(page, "flat", 646);
        // The size is in badge units too, and so fills the cell exactly.
        MirelWidgets.Img("Flat", flat, MirelBadgeArt.Whole(MirelAssets.Badge[8]), Color.White).Rect.SizeDelta = new(2.25f);
    }

    /// A node in badge units.
    static NodeRect Place(NodeRect page, string caption, float x)
    {
        float side = 2.25f * Radius;
        var unit = MirelWidgets.Rect("Unit", Cell(page, caption, x, 64, side, side));
        unit.Node.LocalScale = new Vector3(Radius, Radius, 1);
        return unit;
    }

    static void AddWheel(NodeRect badge)
    {
        AddDisc(badge, MirelBadgeArt.Base, BadgeGeo.BaseDisc);
        var rotor = AddDisc(badge, MirelBadgeArt.Rotor, BadgeGeo.RotorDisc);
        // The ring is a child of the rotor and turns with it, while base and rim hang on the badge
        // and stand still. At -7.5 degrees per second a clockwise turn takes 48 seconds.
        AddDisc(rotor, MirelBadgeArt.DialRing, [0.556, 0.64]);
        rotor.Node.Add<MirelRotate>().DegreesPerSecond = -7.5f;
        AddDisc(badge, MirelBadgeArt.Rim, BadgeGeo.RimDisc);
        Add(badge, BadgeGeo.CastShadow, MirelBadgeArt.Whole(MirelAssets.Badge[5]));
    }

    static NodeRect AddDisc(NodeRect parent, Texture? texture, double[] disc)
    {
        var layer = MirelWidgets.Rect("Disc", parent);
        layer.SizeDelta = new(2.25f);
        MirelDiscImage.Add(layer.Node, texture!, disc);
        return layer;
    }

    static void AddWord(NodeRect badge, BadgeSprite[] letters, BadgeSprite[] masks, BadgeSprite[] rules, BadgeWord word)
    {
        foreach (var glyph in letters.Concat(rules))
            Add(badge, glyph, MirelBadgeArt.Text(glyph));
        // Created once per call, so a word's masks light up together and the three words stay
        // independent of each other.
        var shine = MirelBadgeArt.NewShine(word);
        foreach (var glyph in masks)
        {
            var mask = Add(badge, glyph, MirelBadgeArt.Text(glyph));
            mask.Color = new(1, 0.86f, 0.58f);
            mask.Material = shine;
            // The material is shared, so what differs from glyph to glyph, its centre in badge
            // units, is kept on the mask's own node.
            mask.Node.Add<MirelShineUV>().Origin = new((float)glyph.Cx, (float)glyph.Cy);
        }
        // The badge's node carries one Sweep per word, so each is handed its own word and material
        // here.
        badge.Node.Add<Sweep>(sweep => (sweep.Word, sweep.Shine) = (word, shine));
    }

    static Picture Add(NodeRect badge, BadgeSprite piece, Sprite? sprite)
    {
        var picture = MirelWidgets.Img(piece.Name, badge, sprite, Color.White);
        MirelWidgets.Place(
            picture.Rect, new(0.5f, 0.5f), new((float)piece.Px, (float)piece.Py),
            new((float)piece.Cx, (float)piece.Cy), new((float)piece.Sx, (float)piece.Sy));
        return picture;
    }

    sealed class Sweep : Component
    {
        public BadgeWord Word;
        public Material Shine = null!;

        protected override void OnFrame()
        {
            double u = BadgeMotion.ShineU(Time.Now, 2.5, Word.Delay, 4.5);
            Shine["_Pos"] = (float)BadgeMotion.BandCentre(u, Word.X0, Word.X1);
            // A negative u means no light: the gain is 0 and ShineEnv is not asked.
            Shine["_Gain"] = u < 0 ? 0 : (float)(Word.Gain * 0.55 * BadgeMotion.ShineEnv(u));
        }
    }
}
