/*
 * Paints the racetrack as one whole picture, plus a lit picture and a pointer mask for single
 * spots. Paint draws the full inlay, PaintLit the glow over one spot, and PaintMask a white shape
 * on a canvas of its own. Outlines come from RacetrackPlan, so a change to the plan moves them
 * together, except for the call names, whose places are written here by hand.
 */
using Salon.Client.Art;
using Salon.Rules.RouletteNeighbours;
using SkiaSharp;

namespace Salon.Client.RouletteNeighbours;

/// The racetrack, an inlay of enamel in a gold bead. Its numbers are labels.
static class RacetrackPainter
{
    static readonly TextStyle call = new(TextStyle.DisplayBlack, 15, 1);

    static readonly Enamel ivory = new(Palette.Hex(0xF6EBCE), Palette.Hex(0xCDB686), Palette.Hex(0x4A0A16));

    /// <summary>
    /// Zero is neither red nor black, so it falls through to emerald.
    /// </summary>
    public static Enamel EnamelOf(PocketColor color) => color switch
    {
        PocketColor.Red => Enamel.Ruby with { Bright = Palette.Hex(0xC41E37) },
        PocketColor.Black => Enamel.Jet,
        _ => Enamel.Emerald,
    };

    public static Painting Paint(float density) => LitNumberPainter.Paint(RacetrackPlan.Bounds, density, Draw);

    static void Draw(SKCanvas canvas)
    {
        using var track = RacetrackPlan.Track(RacetrackPlan.Outer);
        canvas.DrawShadow(track, 4, 0.7f);
        // Spots 0 to 36 are numbers and have a pocket colour. Higher keys are call bets, so the
        // test comes before ColorOf is asked.
        for (var spot = 0; spot < NeighbourBets.Count; spot++)
        {
            using var field = RacetrackPlan.Field(spot);
            (spot > 36 ? ivory : EnamelOf(Pockets.ColorOf(spot))).Fill(canvas, field);
            canvas.Stroke(field, spot > 36 ? ivory.Letters : Palette.Gold500, spot > 36 ? 1.6f : 1);
        }
        using var infield = RacetrackPlan.Track(RacetrackPlan.Inner);
        canvas.Stroke(infield, Palette.Gold300, 2);
        // The bead comes after the cells and so covers their outer edges.
        canvas.Stroke(track, Ink.Across(RacetrackPlan.Left - 200, RacetrackPlan.Right + 300, Rails.Bead), 3);
        // Each x lies near the middle of its call field at half height. The borders of Orphelins
        // cross there at about 879 and 1026, which gives 953. Moving the borders in RacetrackPlan
        // means moving these too.
        foreach (var (x, name) in new[] { (738, "VOISINS DU ZÉRO"), (953, "ORPHELINS"), (1128, "TIERS") })
            canvas.Text(name, x, RacetrackPlan.Middle, call, ivory.Letters);
    }

    /// The light of a cell that has won, or that the spot under the pointer covers.
    public static Painting PaintLit(int spot, float density) => LitNumberPainter.Paint(RacetrackPlan.BoxOf(spot), density, canvas =>
    {
        using var field = RacetrackPlan.Field(spot);
        canvas.Stroke(field, ((Ink)Palette.Hex(0xFFC860)).Blurred(3.5f), 6);
        Enamel.Gold.Fill(canvas, field);
        canvas.Stroke(field, Palette.Gold50, 1.8f);
    });

    /// The area that the pointer can hit, for a field that doesn't fill its box.
    public static Painting PaintMask(int spot, float density) => Easel.Paint(RacetrackPlan.BoxOf(spot).Size, density, canvas =>
    {
        using var field = RacetrackPlan.Field(spot);
        // The canvas is only as large as the field's box, so the field is shifted to its corner.
        // Voisins starts at 592, 130 and moves to 0, 0.
        canvas.Translate(-field.TightBounds.Left, -field.TightBounds.Top);
        canvas.Fill(field, SKColors.White);
        canvas.Stroke(field, SKColors.White, 2);
    });
}
