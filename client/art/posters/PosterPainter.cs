using SkiaSharp;

namespace Salon.Client.Art;

/// The picture on a game's tile in the lobby. DrawWindow paints the game itself, with its origin in the window's centre.
public sealed record Poster(string Title, string Subtitle, SKColor Felt, Action<SKCanvas> DrawWindow)
{
    public string Name => $"{Title} {Subtitle}".Trim();
}

/// The tiles' shared frame: lacquer between gold pilasters, a window with the game, and the name below.
public static class PosterPainter
{
    public static readonly SKSize Size = new(250, 200);

    /// The lobby also crops small pictures to exactly this window.
    public static readonly SKRect Window = new(52, 10, 196, 140);

    static readonly TextStyle title = new(TextStyle.Display, 22, 3), subtitle = new(TextStyle.Strong, 12, 3);

    static readonly Gradient lacquer = new((0, Palette.Hex(0x2A292F)), (0.3f, Palette.Hex(0x17171B)), (1, Palette.Hex(0x09090B)));

    public static Painting Paint(Poster poster, float density) => Easel.Paint(Size, density, canvas =>
    {
        var box = SKRect.Create(Size);
        using var plate = Shapes.Cut(box, 12);
        using var inside = canvas.Within(plate);
        canvas.Fill(plate, Ink.Down(0, Size.Height, lacquer));
        DrawPilaster(canvas, 28, 1);
        DrawPilaster(canvas, 220, -1);
        DrawWindow(canvas, poster);
        DrawName(canvas, poster);
        using var edge = Shapes.CutInside(box, 12, 1);
        canvas.GoldLine(edge, 2, 1);
        using var line = Shapes.CutInside(box, 12, 5);
        canvas.Stroke(line, Palette.Gold500.Faded(0.4f), 0.9f);
    });

    /// Only the window's content, without frame and name, in any size. A wide one has more felt at its sides.
    public static Painting Game(Poster poster, SKSize size, float density) => Easel.Paint(size, density, canvas =>
    {
        var scale = size.Width > 2 * size.Height
            ? size.Height / Window.Height
            : Math.Max(size.Width / Window.Width, size.Height / Window.Height);
        using var all = Shapes.Cut(SKRect.Create(size), 0);
        canvas.Fill(all, Felt(poster, size.Width / 2, 30 * scale, 0.8f * size.Width));
        canvas.Translate(size.Width / 2, size.Height / 2);
        canvas.Scale(scale);
        DrawGame(canvas, poster);
    });

    /// The gold edge around a game that is seen through an arch.
    public static Painting Arch(float density) => Easel.Paint(new SKSize(154, 110), new Edges(2), density, canvas =>
    {
        using var arch = SKPath.ParseSvgPathData("M0 110V77A77 77 0 0 1 154 77V110Z");
        canvas.DrawInnerShadow(arch, 1, 2, 3, 0.6f);
        canvas.GoldLine(arch, 2, 1);
    });

    /// Shown around the hovered tile.
    public static Painting Glow(float density) => Easel.Paint(Size, new Edges(22), density, canvas =>
    {
        using var edge = Shapes.CutInside(SKRect.Create(Size), 12, 1);
        using (var ring = ((Ink)Palette.Gold300.Faded(0.8f)).Blurred(8).Paint(6))
            canvas.DrawPath(edge, ring);
        canvas.Stroke(edge, Palette.Gold50, 2.4f);
    });

    static Ink Felt(Poster poster, float lampX, float lampY, float reach) =>
        Ink.Round(lampX, lampY, reach, new Gradient(poster.Felt.Mixed(SKColors.White, 0.06f), poster.Felt.Darkened(0.3f)));

    static void DrawGame(SKCanvas canvas, Poster poster)
    {
        poster.DrawWindow(canvas);
        canvas.Note(poster.Name, 0, 0);
    }

    static void DrawWindow(SKCanvas canvas, Poster poster)
    {
        using var glass = Shapes.Cut(Window, 10);
        using (canvas.Within(glass))
        {
            canvas.Fill(glass, Felt(poster, Window.MidX - 14, Window.Top + 30, 120));
            using (canvas.At(Window.MidX, Window.MidY))
                DrawGame(canvas, poster);
        }
        canvas.DrawInnerShadow(glass, 1.5f, 2.5f, 4, 0.8f);
        canvas.Stroke(glass, Palette.Black(0.8f), 4);
        canvas.GoldLine(glass, 2, 1);
    }

    /// Gold flutes that step down towards the window.
    static void DrawPilaster(SKCanvas canvas, float x, int inwards)
    {
        for (var i = -2; i <= 2; i++)
        {
            var top = 22 + 9 * Math.Abs(i);
            var ink = Ink.Down(top, 142, new Gradient((0, Palette.Gold100), (0.5f, Palette.Gold500), (1, Palette.Gold900.Faded(0.2f))));
            canvas.StrokeLine(x + 5 * i, top, x + 5 * i, 142, ink, 1.4f);
            canvas.FillDiamond(x + 5 * i, top - 3, 1.8f, Palette.Gold300);
        }
    }

    /// A long name gets tighter letter spacing, and then a smaller size.
    static TextStyle TitleThatFits(string name)
    {
        const float room = 212;
        var style = title.Width(name) <= room ? title : title with { Tracking = 1 };
        var share = Math.Min(1, room / style.Width(name));
        return style with { Size = style.Size * share, Tracking = style.Tracking * share };
    }

    static void DrawName(SKCanvas canvas, Poster poster)
    {
        var middle = Size.Width / 2;
        var hasSubtitle = poster.Subtitle.Length > 0;
        canvas.GiltText(poster.Title, middle, hasSubtitle ? 161 : 166, TitleThatFits(poster.Title));
        if (hasSubtitle)
            canvas.Text(poster.Subtitle, middle, 182, subtitle, Palette.Gold500);
        else
        {
            canvas.Rule(70, 180, 183);
            canvas.GoldDiamond(middle, 183, 3.5f);
        }
    }
}
