/*
 * Holds one word of the badge and the light that passes over it. PoseLetters places letters, masks
 * and rules for a given time, and Sweep works out the band's position and strength and hands them
 * to Shine. Shine writes them to a single material that the word's masks share, so one write moves
 * the light on them all. The word's node sits at the pivot, and its pieces are placed relative to
 * that.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

public sealed partial class MirelBadge
{
    /// One word of the badge: letters that grow from its pivot, lines beside them, and masks for the light that sweeps over them.
    internal sealed class Word
    {
        const double ShineAlpha = 0.55;
        static readonly Color MaskTint = new(1, 0.86f, 0.58f);

        readonly BadgeSprite[] Geo;
        readonly BadgeWord Def;
        readonly Vector2 Origin;
        readonly Node Node;
        readonly Node[] Letters, Rules, Masks;
        readonly Shine Shine;

        Word(NodeRect parent, string name, BadgeSprite[] geo, BadgeSprite[] maskGeo, BadgeSprite[] ruleGeo, BadgeWord def, bool letters)
        {
            (Geo, Def, Origin) = (geo, def, BadgeParts.Point(def.PivotX, def.PivotY));
            Node = new(BadgeParts.Centred(name, parent, 0));
            Node.Pos(Origin);
            // Without letters both arrays stay empty and only the masks are made, for use over a
            // picture that already shows the word.
            Letters = letters ? Array.ConvertAll(geo, piece => new Node(Glyph(Node.Rt, piece))) : [];
            Rules = letters ? Array.ConvertAll(ruleGeo, piece => new Node(Glyph(Node.Rt, piece))) : [];
            var (box, light) = (BadgeParts.Centred("Shine", Node.Rt, 0), MirelBadgeArt.NewShine(def));
            Masks = Array.ConvertAll(maskGeo, piece => Mask(box, piece, light));
            Shine = new(new(box), light);
            // The box is hidden at once, so that no masks show before the first sweep.
            Shine.Off();
        }

        public static Word Vonta(NodeRect parent, bool letters) =>
            new(parent, "Vonta", BadgeGeo.Vonta, BadgeGeo.VontaMasks, BadgeGeo.VontaRules, BadgeGeo.VontaWord, letters);

        public static Word Rusk(NodeRect parent, bool letters) =>
            new(parent, "Rusk", BadgeGeo.Rusk, BadgeGeo.RuskMasks, BadgeGeo.RuskRules, BadgeGeo.RuskWord, letters);

        public static Word Mark(NodeRect parent, bool letters) =>
            new(parent, "Word", BadgeGeo.Pieces, BadgeGeo.PieceMasks, [], BadgeGeo.Belmora, letters);

        /// <summary>
        /// Only for words built with letters: the loop counts through Geo and would run past an
        /// empty Letters array.
        /// </summary>
        public void PoseLetters(double m)
        {
            Node.Pos(Origin + BadgeParts.Point(0, Def.Float * BadgeMotion.FloatY(m)));
            for (var k = 0; k < Geo.Length; k++)
            {
                var scale = (float)BadgeMotion.LetterScale(m, k);
                // A piece starts at the pivot and moves out as it grows. With its centre 0.6 from
                // the pivot and a scale of 0.25, it is at 0.15.
                var place = scale * (BadgeParts.Point(Geo[k].Cx, Geo[k].Cy) - Origin);
                Letters[k].Write(scale > 0, place, scale);
                // The mask gets the same place and scale as its letter, or the light would fall
                // beside the letter while it grows.
                Masks[k].Write(scale > 0, place, scale);
            }
            var length = BadgeMotion.RuleScaleX(m, Geo.Length);
            foreach (var rule in Rules)
                if (rule.Active(length > 0))
                    rule.Scale(length, 1);
        }

        /// settled: when the ball came to rest, which starts the sweeps.
        public void Sweep(double t, double settled, double period)
        {
            // ShineU gives a negative value when no band is due, before the first sweep for
            // instance, and the progress of the sweep otherwise.
            var u = BadgeMotion.ShineU(t, settled, Def.Delay, period);
            if (u < 0)
                Shine.Off();
            else
                Shine.On(BadgeMotion.BandCentre(u, Def.X0, Def.X1), Def.Width, Def.Gain * ShineAlpha * BadgeMotion.ShineEnv(u));
        }

        Picture Glyph(NodeRect parent, BadgeSprite piece) => BadgeParts.Glyph(piece.Name, parent, MirelBadgeArt.Text(piece), piece, Origin);

        Node Mask(NodeRect box, BadgeSprite piece, Material light)
        {
            var mask = Glyph(box, piece);
            (mask.Color, mask.Material) = (MaskTint, light);
            // Gives the mask's final centre, unscaled and measured from the badge's centre, not
            // from the pivot.
            mask.Node.Add<MirelShineUV>().Origin = BadgeParts.Point(piece.Cx, piece.Cy);
            return new(mask);
        }
    }

    /// The band of light on a word's masks.
    sealed class Shine(Node box, Material mat)
    {
        public void On(double centre, double halfWidth, double gain)
        {
            box.Active(true);
            (mat["_Pos"], mat["_Width"], mat["_Gain"]) = ((float)centre, (float)halfWidth, (float)gain);
        }

        public void Off() => box.Active(false);
    }
}
