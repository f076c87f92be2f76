/*
 * Draws a player's face in layers from back to front: ears, face, shading, nose, eyes, beard,
 * mouth, moustache and glasses. Draw is the way in. It works out the outline from Jaw, then hands
 * the same pen to the helpers, which read the player's features from pen.Player. Later layers
 * cover earlier ones, so the order of the calls is part of the picture. Paths given to Whole, Pair
 * and Lines describe the right half only, with x 0 as the middle of the face.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

static class CricketerFace
{
    public static void Draw(BustPen pen)
    {
        var (canvas, jaw) = (pen.Canvas, pen.Player.Jaw);
        // Jaw widens the lower face only. At 0 the half-widths are 12.5, 9 and 4 on the way down
        // to the chin; at 1 they are 15, 14 and 9.
        var face = $"M0-33C10-33 15.5-26 15.5-16C15.5-8 15.5-3 {12.5f + 2.5f * jaw} 3C{9 + 5 * jaw} 10 {4 + 5 * jaw} 15 0 15Z";
        pen.Pair(pen.Skin, "M14-11C19-15 21-9 18.5-4C17.5-1 16 0 14-1Z");
        pen.Whole(pen.Skin, face, false);
        // The shadow runs out to x 20 while the face ends near 15.5, so both fills have to be kept
        // inside the outline.
        using (pen.Within(face))
        {
            canvas.Fill("M6-34C9-26 8-19 2-14L4-1L0 1C5 3 6 9 2 16H20V-34Z", BustPen.Shadow);
            canvas.Fill("M-14-5L-6-3C-8 1-11 2-12 3ZM14-5L6-3C8 1 11 2 12 3Z", Palette.Hex(0xD8402C).Faded(0.16f));
        }
        canvas.Trace("M1.6-12L3.8-1.2C2 0.6-1 0.8-3-0.6", pen.Skin.Darkened(0.5f), 0.8f);
        DrawEyes(pen);
        DrawBeard(pen);
        DrawMouth(pen);
        DrawMoustache(pen);
        if (pen.Player.Glasses)
            pen.Lines(BustPen.Line, "M1.6-10a5.6 5.6 0 1 0 11.2 0a5.6 5.6 0 1 0-11.2 0L0-10.6M13-11L16-12", 1.3f);
    }

    static void DrawEyes(BustPen pen)
    {
        var canvas = pen.Canvas;
        var isFine = pen.Player.Jaw < 0.35f;
        // Hair 0 is the darkest tone, so its brows take the line colour instead of a darkened hair
        // colour.
        var brow = pen.Player.Hair == 0 ? BustPen.Line : pen.Hair.Darkened(0.6f);
        canvas.BothSides(() =>
        {
            canvas.Fill("M3.4-9.4C5-12.6 9.5-12.6 11.6-9.8C9.5-7.6 5.5-7.6 3.4-9.4Z", BustPen.Flannel);
            canvas.Fill(isFine ? "M3-14.5C6-18 10-18 13-14.5C10-16.4 6-16.2 3-13.6Z" : "M2.6-15.6L10-17.4L13.4-14.2L9.6-15L2.6-13Z", brow);
        });
        // The pupils stay out of BothSides because they move the same way, not as mirror images. A
        // Tilt of 5 puts them 0.7 to the left, at -8 and 6.6.
        foreach (var x in (ReadOnlySpan<float>)[-7.3f, 7.3f])
            canvas.FillCircle(x - pen.Player.Tilt * 0.14f, -10.1f, 2.05f, BustPen.Line);
        pen.Lines(BustPen.Line, "M3.4-9.4C5-12.6 9.5-12.6 12-9.8", 1.05f);
    }

    static void DrawMouth(BustPen pen)
    {
        // The Bob is tested before the whiskers, so it gets lips whatever the whiskers are.
        // Pencil, Handlebar, Goatee and Long end in the narrow closed mouth.
        if (pen.Player.Head == Headgear.Bob)
            pen.Canvas.Fill("M-4.6 5.4L-1.4 3.8L0 4.6L1.4 3.8L4.6 5.4C2.5 9-2.5 9-4.6 5.4Z", CourtColors.Lips);
        else if (pen.Player.Whiskers is Whiskers.None or Whiskers.Short)
            pen.Plane(BustPen.Flannel, "M-6 4.4C-2 5.4 2 5.4 6 4.4C4 9.4-4 9.4-6 4.4Z");
        else
            pen.Canvas.Fill("M-5 5.6C-2 6.4 2 6.4 5 5.6C3 9-3 9-5 5.6Z", Palette.Hex(0x8E2F28));
    }

    static void DrawBeard(BustPen pen)
    {
        // None, Pencil and Handlebar have no case, and leave the chin bare.
        switch (pen.Player.Whiskers)
        {
            case Whiskers.Goatee:
                pen.Whole(pen.Hair, "M0 10.5L5 9.5L7.5 4H8.5C9 12 5 19 0 22Z");
                break;
            case Whiskers.Short:
                pen.Whole(pen.Hair, "M0 10.5C4 10.5 7 8 8 3C12 2 14-3 14.5-10H16C17 6 12 19 0 19Z");
                break;
            case Whiskers.Long:
                pen.Whole(pen.Hair, "M0 9.5C4 9.5 6 7 7 2C12 1 14-3 14.5-10H16C20 10 12 26 0 33Z");
                pen.Lines(pen.HairLine, "M0 13V29M4.5 12C5 18 4 22 3 26M9 8C10 14 9 18 7 22M13 4C14 8 13 12 12 15");
                break;
        }
    }

    static void DrawMoustache(BustPen pen)
    {
        // The last branch serves Goatee, Short and Long, so a bearded player also gets a plain
        // moustache.
        if (pen.Player.Whiskers == Whiskers.Pencil)
            pen.Lines(pen.Hair.Darkened(0.8f), "M1.2 2.8L7 4.2", 1.5f);
        else if (pen.Player.Whiskers == Whiskers.Handlebar)
            pen.Pair(pen.Hair, "M0 1.6C4-0.5 7 2.5 11 2.5C14 2.5 15.5 0.5 15.5-2C19 3 15 7.5 9 7C5 6.8 2 6 0 4.4Z");
        else if (pen.Player.Whiskers != Whiskers.None)
            pen.Whole(pen.Hair, "M0 1.6C4 0.6 8 2 9 5.6C6 4.6 3 4.6 0 4.4Z");
    }
}
