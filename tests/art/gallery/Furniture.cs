/*
 * Combines painters' pictures and text into finished furniture for the gallery scenes, such as
 * buttons, signs, result strips and clocks. The methods draw straight onto the Tabletop they are
 * given, in layout units, so the order of calls is the order of layers: backing first, icons and
 * words on top. Stretch serves where a picture must fit a rectangle, Put where it keeps its
 * proportions around a point. Where a layout depends on its words, they are measured with the same
 * TextStyle that draws them.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Art.Gallery;

/// The furniture as the game will put it together, with words in place.
static class Furniture
{
    /// <summary>
    /// These seats go into a TableLook and so belong to the table's own painting; the scenes lay
    /// buttons over some of the same places.
    /// </summary>
    public static readonly Seat
        Clear = new(TablePlan.Seat(0), "CLEAR", Icon: "close"),
        Double = new(TablePlan.Seat(1), "DOUBLE", Sign: "×2"),
        Rebet = new(TablePlan.Seat(2), "REBET", Icon: "replay");

    static readonly TextStyle
        caption = new(TextStyle.Strong, 12, 1.5f), value = new(TextStyle.Strong, 14, 0, true), number = new(TextStyle.Display, 28, 1),
        keyWord = new(TextStyle.Strong, 12, 0.2f), message = new(TextStyle.Strong, 19), tablet = new(TextStyle.Strong, 14, 0, true);

    public static void Wheel(Tabletop table, string file)
    {
        if (!File.Exists(file))
            return;
        using var image = SKImage.FromEncodedData(file);
        // Modulate multiplies each channel, so the image can only get darker: white becomes
        // 0xEADFD0.
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Palette.Hex(0xEADFD0), SKBlendMode.Modulate) };
        table.Canvas.DrawImage(image, SKRect.Create(80, 115, 462, 462), new SKSamplingOptions(SKCubicResampler.Mitchell), paint);
    }

    public static void Numbers(Tabletop table, string balance, string bet)
    {
        Number(table, 16, 19, "BALANCE", balance);
        Number(table, 184, 19, "TOTAL BET", bet);
        Pair(table, 20, "PLAYER", "M. Laurent");
        Pair(table, 41, "HAND", "48213907");
    }

    public static void Number(Tabletop table, float x, float y, string name, string amount)
    {
        table.Canvas.Text(name, x, y, caption with { Tracking = 2 }, Palette.Gold500, Align.Left);
        table.Canvas.GiltText(amount, x, y + 21, number, Align.Left);
    }

    static void Pair(Tabletop table, float y, string name, string text)
    {
        table.Canvas.Text(name, 876, y, caption, Palette.Gold500, Align.Left);
        table.Canvas.Text(text, 940, y, value, Palette.TextPrimary, Align.Left);
    }

    /// <summary>
    /// A null icon means that the sign ×2 is drawn instead. The button's body fills the place
    /// exactly, because Stretch lets the shade fall outside.
    /// </summary>
    public static void Button(Tabletop table, SKRect place, string? icon, string text, ButtonState state, float size = 16, float cut = 8)
    {
        table.Stretch(ButtonPainter.Paint(place.Size, state, table.Density, cut), place);
        var (ink, mark) = state switch
        {
            ButtonState.Hovered => (Palette.Gold50, Palette.Gold100),
            ButtonState.Pressed => (Palette.Gold300, Palette.Gold300),
            ButtonState.Disabled => (Palette.Gold100.Faded(0.45f), Palette.Gold300.Faded(0.45f)),
            ButtonState.Offer => (Palette.TextOnGold, Palette.TextOnGold),
            _ => (Palette.Gold100, Palette.Gold300),
        };
        var sign = icon == null ? "×2" : null;
        // An offer's words are drawn twice: a faint light copy one unit lower, with a transparent
        // mark, then the real words. In the other order the copy would lie over them.
        if (state == ButtonState.Offer)
            ButtonWords.Draw(table.Canvas, SKRect.Create(place.Left, place.Top + 1, place.Width, place.Height), text, icon, sign, Palette.LightOnGold.Faded(0.5f), SKColors.Transparent, size);
        ButtonWords.Draw(table.Canvas, place, text, icon, sign, ink, mark, size);
    }

    public static void Key(Tabletop table, SKRect place, string icon, string text, ButtonState state)
    {
        table.Stretch(ButtonPainter.PaintKey(place.Size, state, table.Density), place);
        // Only hovering changes the colours of icon and word; other states show in the painted key
        // alone.
        var hovered = state == ButtonState.Hovered;
        table.Canvas.Icon(icon, place.MidX, place.Top + 15.5f, 19, hovered ? Palette.Gold50 : Palette.Gold300);
        table.Canvas.Text(text, place.MidX, place.Bottom - 11, keyWord, hovered ? Palette.Gold50 : Palette.TextSecondary);
    }

    public static void Tab(Tabletop table, float y, string icon, string text, ButtonState state, float x = 1112)
    {
        // y is the tab's middle, so y 86 gives a plate from 67 to 105; the default x puts its
        // right end at 1264.
        var place = SKRect.Create(x, y - 19, 152, 38);
        table.Stretch(TabPainter.Paint(place.Size, state, table.Density), place);
        var hovered = state == ButtonState.Hovered;
        table.Canvas.Icon(icon, x + 26, y, 20, hovered ? Palette.Gold50 : Palette.Gold300);
        table.Canvas.Text(text, x + 48, y, new TextStyle(TextStyle.Strong, 16, 1.2f), hovered ? Palette.Gold50 : Palette.Gold100, Align.Left);
    }

    public static void Tip(Tabletop table, float x, float y, string text)
    {
        var style = new TextStyle(TextStyle.Strong, 16, 0, true);
        var place = SKRect.Create(x, y, style.Width(text) + 24, TipPainter.Height);
        table.Stretch(TipPainter.Paint(place.Width, table.Density), place);
        table.Canvas.Text(text, place.MidX, place.MidY, style, Palette.Gold50);
    }

    public static void SignAtRest(Tabletop table, string text)
    {
        var style = new TextStyle(TextStyle.Display, 18, 5);
        // Half the measured width places the ornaments: with words 200 wide, the small diamonds
        // sit at 520 and 760, 20 beyond either end.
        var half = style.Width(text) / 2;
        table.Canvas.Text(text, 640, 46, style, Palette.Gold500);
        table.Put(OrnamentPainter.Rule(2 * half, table.Density), 640, 66);
        table.Put(OrnamentPainter.Diamond(4.5f, table.Density), 640, 66);
        table.Put(OrnamentPainter.Diamond(3.5f, table.Density), 620 - half, 46);
        table.Put(OrnamentPainter.Diamond(3.5f, table.Density), 660 + half, 46);
    }

    public static void Won(Tabletop table, int result, string amount)
    {
        var words = new TextStyle(TextStyle.Strong, 16, 2);
        var large = new TextStyle(TextStyle.Display, 36, 1);
        // The row is centred on 640 by its summed width: 60 up to the words, the words, a gap of
        // 14, then the amount. With words 90 and an amount 100 wide, x is 508 and the amount ends
        // at 772.
        var x = 640 - (74 + words.Width("YOU WON") + large.Width(amount)) / 2;
        table.Put(SignPainter.PaintGlow(table.Density), 640, 48);
        table.Put(TabletPainter.PaintGilded(TabletPainter.Sign, Pockets.Tablet(Pockets.ColorOf(result)), table.Density), x + 22, 46);
        table.Canvas.Text(result.ToString(), x + 22, 46, new TextStyle(TextStyle.Display, 25), SKColors.White);
        table.Canvas.Text("YOU WON", x + 60, 50, words, Palette.Gold100, Align.Left);
        table.Canvas.GiltText(amount, x + 74 + words.Width("YOU WON"), 46, large, Align.Left);
    }

    public static void LastResults(Tabletop table, params ReadOnlySpan<int> results) => LastResults(table, TablePlan.LastResults, results);

    /// <summary>
    /// Results run from oldest to newest and need at least one, since the last is taken for the
    /// gilded tablet. A single result skips the loop, so the division by Length - 1 never meets
    /// zero.
    /// </summary>
    public static void LastResults(Tabletop table, SKRect place, params ReadOnlySpan<int> results)
    {
        table.Stretch(StripPainter.Paint(place.Size, table.Density), place);
        var y = place.Top + 8;
        for (var i = 0; i < results.Length - 1; i++, y += 31.4f)
        {
            var color = Pockets.ColorOf(results[i]);
            var x = color switch { PocketColor.Red => place.Left + 18.5f, PocketColor.Black => place.Right - 18.5f, _ => place.MidX };
            // Of 15 results the oldest gets 0.5 and the last small one about 0.96. The digits fade
            // only half as much, starting at 0.75.
            var fade = 0.5f + 0.5f * i / (results.Length - 1);
            table.Put(TabletPainter.Paint(TabletPainter.Small, Pockets.Tablet(color), table.Density), x, y + 15.5f, 1, Palette.White(fade));
            table.Canvas.Text(results[i].ToString(), x, y + 15.5f, tablet, Palette.TextPrimary.Faded(0.5f + 0.5f * fade));
        }
        var newest = results[^1];
        table.Put(TabletPainter.PaintGilded(TabletPainter.Newest, Pockets.Tablet(Pockets.ColorOf(newest)), table.Density), place.MidX, y + 24);
        table.Canvas.Text(newest.ToString(), place.MidX, y + 24, new TextStyle(TextStyle.Display, 24), SKColors.White);
    }

    public static void Alert(Tabletop table, SKRect place, string text)
    {
        table.Stretch(AlertPainter.Paint(place.Size, table.Density), place);
        table.Put(AlertPainter.Sign(table.Density), place.Left + 46, place.MidY);
        table.Canvas.Text("ALERT !", place.Left + 84, place.MidY - 14, caption with { Tracking = 2.5f }, Palette.Gold500, Align.Left);
        table.Canvas.Text(text, place.Left + 84, place.MidY + 10, message, Palette.TextPrimary, Align.Left);
    }

    /// <summary>
    /// chosen is an index into values, not a chip's value. That chip is left out of the row and
    /// drawn last, 1.3 times larger and over its halo, so it covers its neighbours where they
    /// overlap.
    /// </summary>
    public static void Chips(Tabletop table, int chosen, params ReadOnlySpan<int> values)
    {
        var radius = TablePlan.ChipRadius(values.Length);
        for (var i = 0; i < values.Length; i++)
        {
            if (i != chosen)
                table.Put(ChipPainter.PaintForTray(values[i], radius, table.Density), TablePlan.Chip(i, values.Length).X, 666);
        }
        var place = TablePlan.Chip(chosen, values.Length);
        table.Put(ChipPainter.PaintHalo(radius * 1.3f, table.Density), place.X, place.Y);
        table.Put(ChipPainter.PaintForTray(values[chosen], radius * 1.3f, table.Density), place.X, place.Y);
    }

    public static void Autoplay(Tabletop table, float x, float y)
    {
        table.Canvas.Text("AUTOPLAY", x, y + 13, caption with { Tracking = 0.5f }, Palette.Gold500, Align.Left);
        Toggle(table, x + 80, y + 1, false);
        Count(table, x, y + 36, "10");
    }

    public static void Count(Tabletop table, float x, float y, string text)
    {
        Button(table, SKRect.Create(x, y, 36, 34), "remove", "", ButtonState.Idle, 15, 6);
        Button(table, SKRect.Create(x + 92, y, 36, 34), "add", "", ButtonState.Idle, 15, 6);
        table.Canvas.GiltText(text, x + 64, y + 17, new TextStyle(TextStyle.Display, 24));
    }

    /// <summary>
    /// x and y are the top left corner; the knob's centre moves between 12 and 36, on either side
    /// of the track's centre at 24.
    /// </summary>
    public static void Toggle(Tabletop table, float x, float y, bool on)
    {
        table.Put(TogglePainter.Track(on, table.Density), x + 24, y + 12);
        table.Put(TogglePainter.Knob(on, table.Density), on ? x + 36 : x + 12, y + 12);
    }

    public static void Clock(Tabletop table, float x, float y, int seconds, SKColor color)
    {
        // Halo, shimmer and the lit picture take the colour as a tint, while the body keeps its
        // own.
        table.Put(ClockPainter.Halo(table.Density), x, y, 1, color);
        table.Put(ClockPainter.Body(table.Density), x, y);
        table.Put(ClockPainter.Shimmer(table.Density), x, y, 1, color);
        // Each second opens 6 degrees from the top, so 7 seconds light 42 degrees and 60 the whole
        // circle. Only the lit picture is clipped; the digits come after the clip has ended.
        using (var burning = Shapes.Sector(x, y, 0, 80, -90, seconds * 6))
        using (table.Canvas.Within(burning))
            table.Put(ClockPainter.Lit(table.Density), x, y, 1, color);
        var style = new TextStyle(TextStyle.Display, 42);
        // The blurred copy must come first to glow behind the sharp digits.
        table.Canvas.Text(seconds.ToString(), x, y - 9, style, ((Ink)color.Faded(0.6f)).Blurred(5));
        table.Canvas.Text(seconds.ToString(), x, y - 9, style, color.Mixed(SKColors.White, 0.85f));
        table.Canvas.Text("TIME LEFT", x, y + 17, caption with { Tracking = 0 }, Palette.TextSecondary);
    }
}
