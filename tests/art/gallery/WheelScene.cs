/*
 * Paints a PNG of two flat wheels on one bronze table: the left one unturned with a single ring,
 * the right one turned by 13 with three. Draw stacks each wheel's layers from the frame up, so the
 * order of its Put calls decides what covers what.
 */
using Salon.Client.Art;

namespace Salon.Art.Gallery;

static class WheelScene
{
    public static byte[] Paint(float density, string folder)
    {
        using var table = new Tabletop(1280, 720, density);
        table.Put(TablePainter.Paint(new TableLook(Felts.Bronze, _ => { }), density), 640, 360);
        Draw(table, 300, 350, 195, 0, SectorRing.Digits);
        Draw(table, 900, 350, 195, 13, SectorRing.OfDigits(0.2f, 0.4f), SectorRing.OfDigits(0.42f, 0.62f), SectorRing.OfDigits(0.64f, SectorRing.Rim));
        return table.Png();
    }

    public static void Draw(Tabletop table, float x, float y, float radius, float turned, params ReadOnlySpan<SectorRing> rings)
    {
        table.Put(FlatWheelPainter.PaintFrame(radius, table.Density), x, y);
        // Inside this block the wheel's centre is the origin and the canvas is turned, so discs,
        // lit part and hub turn together. Frame, light and pointer stay outside and keep still.
        using (table.Canvas.At(x, y, turned))
        {
            foreach (var ring in rings)
                table.Put(FlatWheelPainter.PaintDisc(radius, ring, table.Density), 0, 0);
            // The rings must not be empty: the last one is lit, and the first one's inner edge
            // sizes the hub.
            table.Put(FlatWheelPainter.PaintLit(radius, rings[^1], 0, table.Density), 0, 0);
            table.Put(FlatWheelPainter.PaintHub(radius, table.Density, rings[0].Inner), 0, 0);
        }
        table.Put(FlatWheelPainter.PaintLight(radius, table.Density), x, y);
        table.Put(FlatWheelPainter.PaintPointer(radius, table.Density), x, y);
    }
}
