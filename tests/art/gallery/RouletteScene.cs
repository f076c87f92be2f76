/*
 * Assembles whole roulette tables from cloth, furniture and chips. Each scene calls Table first,
 * which makes the Tabletop and covers it with the painted table, then lays things on top and
 * encodes the PNG before the Tabletop is disposed. Untimed and Timed share the static plan, so
 * that lit numbers and chips land on the fields ClothPrint drew; American brings its own plan with
 * two zeros.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Art.Gallery;

/// Roulette tables as a player sees them. The wheel is no painting: wheel.png in the folder stands in for it.
static class RouletteScene
{
    static readonly ClothPlan plan = new("KIVO 36");

    public static byte[] Untimed(float density, string folder)
    {
        // Buttons are later laid over Clear and Double, while Rebet stays as the table's painter
        // drew it.
        using var table = Table(density, new TableLook(Felts.Bronze, canvas => ClothPrint.Draw(canvas, plan))
        {
            Seats = [Furniture.Clear, Furniture.Double, Furniture.Rebet],
        });
        Furniture.Wheel(table, Path.Combine(folder, "wheel.png"));
        foreach (var number in (int[])[22, 23, 24, 25, 26, 27])
            table.Put(LitNumberPainter.Paint(plan, number, density), plan.Cell(number).MidX, plan.Cell(number).MidY);

        // The stacks add up to the total bet of 1900 shown below, as 160 + 15 + 50 + 10 + 500 +
        // 1100 + 5 + 60, so change both together.
        Stack(table, plan.ChipSeat(17), 100, 50, 10);
        Stack(table, new SKPoint(757, plan.ChipSeat(8).Y), 10, 5);
        Stack(table, new SKPoint(plan.Cell(4).MidX, ClothPlan.DozensTop), 50);
        Stack(table, plan.ZeroChipSeat(0), 10);
        Stack(table, plan.DozenChipSeat(0), 500);
        Stack(table, plan.OutsideChipSeat(2), 1000, 100);
        Stack(table, plan.ChipSeat(34), 5);
        Stack(table, new SKPoint(1007, ClothPlan.DozensTop), 50, 10);

        Furniture.LastResults(table, 23, 8, 0, 31, 14, 14, 29, 5, 36, 20, 11, 3, 26, 32, 17);
        Furniture.Tip(table, 1031, 427, "60");
        Furniture.Numbers(table, "11640.50", "1900");
        Furniture.Button(table, SKRect.Create(300, 10, 108, 38), "add", "TOP-UP", ButtonState.Offer, 14);
        Furniture.SignAtRest(table, "PLACE YOUR BETS");
        Furniture.Key(table, SKRect.Create(1044, 7, 68, 44), "history", "HISTORY", ButtonState.Idle);
        Furniture.Key(table, SKRect.Create(1120, 7, 68, 44), "menu_book", "RULES", ButtonState.Hovered);
        Furniture.Key(table, SKRect.Create(1196, 7, 68, 44), "logout", "LEAVE", ButtonState.Idle);
        Furniture.Chips(table, 3, 2, 5, 10, 50, 100, 500, 1000, 3000);
        Furniture.Button(table, TablePlan.Seat(0), "close", "CLEAR", ButtonState.Idle);
        Furniture.Button(table, TablePlan.Seat(1), null, "DOUBLE", ButtonState.Idle);
        Furniture.Autoplay(table, 982, 632);
        table.Put(HeartPainter.Paint("SPIN", ButtonState.Idle, density), TablePlan.HeartX, TablePlan.HeartY);
        return table.Png();
    }

    public static byte[] Timed(float density, string folder)
    {
        using var table = Table(density, new TableLook(Felts.Emerald, canvas => ClothPrint.Draw(canvas, plan))
        {
            Seats = [Furniture.Clear, Furniture.Double, Furniture.Rebet],
            UnusedSeats = [3],
        });
        Furniture.Wheel(table, Path.Combine(folder, "wheel.png"));
        // 17 is the lit cell, the marked field, the newest result and the winning number; they
        // must change together. The 1800 won is 36 times the bet of 50.
        table.Put(LitNumberPainter.Paint(plan, 17, density), plan.Cell(17).MidX, plan.Cell(17).MidY);
        table.Put(MarkerPainter.Paint(density), plan.ChipSeat(17).X, plan.ChipSeat(17).Y - 18);
        Furniture.Tab(table, 86, "history", "HISTORY", ButtonState.Hovered);
        Furniture.Tab(table, 133, "menu_book", "RULES", ButtonState.Idle);
        Furniture.Tab(table, 179, "logout", "LEAVE", ButtonState.Idle);
        Furniture.LastResults(table, 8, 0, 31, 14, 14, 29, 5, 36, 20, 11, 3, 26, 32, 9, 17);
        Furniture.Numbers(table, "13440.50", "50");
        Furniture.Won(table, 17, "1800");
        Furniture.Key(table, SKRect.Create(1196, 7, 68, 44), "menu", "MENU", ButtonState.Hovered);
        Furniture.Alert(table, SKRect.Create(721, 102, 372, 88), "No More Play Please");
        Furniture.Chips(table, 3, 2, 5, 10, 50, 100, 500, 1000, 3000);
        Furniture.Button(table, TablePlan.Seat(2), "replay", "REBET", ButtonState.Offer);
        Furniture.Clock(table, TablePlan.HeartX, TablePlan.HeartY, 7, Palette.Alarm);
        return table.Png();
    }

    public static byte[] American(float density, string folder)
    {
        var cloth = new ClothPlan("KIVO 36") { Zeros = ["0", "00"] };
        // The print and the lit zero both need this cloth; with the shared plan the highlight
        // would not match the printed layout.
        using var table = Table(density, new TableLook(Felts.Ruby, canvas => ClothPrint.Draw(canvas, cloth)));
        table.Put(LitNumberPainter.PaintZero(cloth, 1, density), 582, 271);
        return table.Png();
    }

    /// <summary>
    /// The caller owns the returned Tabletop and must dispose of it.
    /// </summary>
    static Tabletop Table(float density, TableLook look)
    {
        var table = new Tabletop(TablePlan.Width, TablePlan.Height, density);
        table.Put(TablePainter.Paint(look, density), TablePlan.Width / 2, TablePlan.Height / 2);
        return table;
    }

    /// <summary>
    /// Values run from bottom to top: each chip is drawn after the one before and Rise higher, so
    /// 100, 50, 10 leaves the 10 on top. The shade is laid once, beneath the whole stack.
    /// </summary>
    static void Stack(Tabletop table, SKPoint place, params ReadOnlySpan<int> values)
    {
        table.Put(ChipPainter.PaintShade(1, table.Density), place.X, place.Y);
        for (var i = 0; i < values.Length; i++)
            table.Put(ChipPainter.PaintLying(values[i], table.Density), place.X, place.Y - i * ChipPainter.Rise);
    }
}
