using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCards;

/// The thirteen cards by number: jack, queen and king of clubs, spades, hearts and diamonds, then the joker.
public static class CourtCards
{
    public const int Joker = Rules.WheelCards.CardBoard.Joker;

    /// Odd cards have a gold background, even ones an ivory one. Card 0, the jack of clubs, has silver:
    /// neither group covers it.
    public static readonly Gradient
        Gold = Inlay.Enamel(0xF6DA92, 0xE2B65C), Ivory = Inlay.Enamel(0xFFFBF0, 0xEFE4CA), Silver = Inlay.Enamel(0xC9D9E6, 0x93AABD);

    public static readonly Suit[] Suits = [Suit.Clubs, Suit.Spades, Suit.Hearts, Suit.Diamonds];

    static readonly Action<CourtPen>[] heads = [CourtHeads.Knave, CourtHeads.Queen, CourtHeads.King];

    public static Gradient Enamel(int card) => card == 0 ? Silver : card % 2 == 1 ? Gold : Ivory;

    public static SKColor Rays(int card) => card == 0 || card % 2 == 1 ? Palette.White(0.3f) : Palette.Gold500.Faded(0.18f);

    public static string Rank(int card) => CardPainter.Name(11 + card % 3);

    public static SKColor Color(int card) =>
        card == Joker ? Palette.Hex(0x0B5434) : Suits[card / 3].IsRed() ? Palette.Hex(0x920E22) : CourtColors.Line;

    /// Draws the bust of a court card, with its foot at (x, y).
    public static void Bust(this SKCanvas canvas, int card, float x, float y, float scale)
    {
        using var place = canvas.At(x, y, 0, scale);
        var pen = new CourtPen(canvas, Suits[card / 3 % 4]);
        if (card == Joker)
        {
            Jester.Draw(pen);
            return;
        }
        using (var shoulders = Curves.Whole("M0 1H29.4V-8.2L22.2-15.4L9-18.4H0Z"))
        using (canvas.Within(shoulders))
            CourtBust.DrawRobe(pen);
        heads[card % 3](pen);
    }

    /// Draws rank and suit, with the suit offset by "apart". The joker has a star.
    public static void Index(this SKCanvas canvas, int card, float x, float y, float size, SKPoint apart)
    {
        if (card == Joker)
        {
            using var star = Curves.Star(x + apart.X / 2, y + apart.Y / 2, size * 0.62f, size * 0.27f, 5);
            canvas.Fill(star, Color(card));
            canvas.Note("JOKER", x + apart.X / 2, y + apart.Y / 2);
            return;
        }
        canvas.Text(Rank(card), x, y, new TextStyle(TextStyle.Extra, size), Color(card));
        canvas.SuitMark(Suits[card / 3], x + apart.X, y + apart.Y, size * 0.41f, Color(card));
    }
}
