/*
 * Shows the six die values in four rows on a ruby table, one column per value: two rows of posed
 * dice, then two of die faces, each row in its own size.
 */
using Salon.Client.Art;

namespace Salon.Art.Gallery;

static class DiceScene
{
    public static byte[] Paint(float density, string folder)
    {
        using var table = new Tabletop(1280, 720, density);
        table.Put(TablePainter.Paint(new TableLook(Felts.Ruby, _ => { }), density), 640, 360);
        for (var value = 1; value <= 6; value++)
        {
            // The pose's second number falls from 7 for value 1 to -118 for value 6; in the next
            // row it climbs from 20 to 120.
            table.Put(DiePainter.Paint(new DiePose(value, 32 - 25 * value), 56, density), 150 + 150 * value, 190);
            table.Put(DiePainter.Paint(new DiePose(value, 20 * value), 90, density), 40 + 170 * value, 360);
            table.Put(DieFacePainter.Paint(value, 44, density), 150 + 150 * value, 500);
            table.Put(DieFacePainter.Paint(value, 24, density), 150 + 150 * value, 560);
        }
        return table.Png();
    }
}
