/*
 * Tells the wheel code how the court card table looks and where its parts are. Sizes and places
 * are plain values, and the drawing is handed on to CourtWheel, CourtBoard and CourtCards, so this
 * class keeps no changing state. PlanOf does the real work: it turns a bet spot into an area, a
 * seat, an outline and, for group bets, a key.
 */
using Salon.Client.Art;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.WheelCards;
using SkiaSharp;

namespace Salon.Client.WheelCards;

/// Ruby, with harlequin checks.
public sealed class CourtLook : WheelLook
{
    /// <summary>
    /// Indexed by the rank counted from CardBoard.FirstRank, so the order here must follow the
    /// board's.
    /// </summary>
    static readonly Key[] rankKeys = [Key.J, Key.Q, Key.K];

    public override string Name => "court";

    public override SKColor Felt => Felts.Ruby;

    public override int Fields => CardBoard.Cards;

    public override SKPoint Center => new(CourtWheel.X, CourtWheel.Y);

    public override float Radius => CourtWheel.Radius;

    public override float Hub => CourtWheel.Hub;

    /// <summary>
    /// Halfway between the cards' rim at 204 and the wheel's edge at 228.
    /// </summary>
    public override float LampRadius => 216;

    public override SKRect BoardBox => new(560, 160, 1272, 596);

    public override SKPoint OddButton => new(632, 130);

    public override SKPoint EvenButton => new(1202, 130);

    public override SKPoint AlertAt => new(915, 132);

    public override float WinShade => 0.25f;

    public override SKColor? Shade => Palette.Hex(0x1E0806).Faded(0.4f);

    public override void Print(SKCanvas canvas) => CourtBoard.Print(canvas);

    public override void DrawBoard(SKCanvas canvas) => CourtBoard.DrawGroups(canvas);

    public override void DrawDisc(SKCanvas canvas) => CourtWheel.DrawDisc(canvas);

    public override void DrawLit(SKCanvas canvas) => CourtWheel.DrawLit(canvas);

    public override Painting PaintPointer(float density) => PaintAbove(density, CourtWheel.DrawPointer);

    public override Gradient Enamel(int number) => CourtCards.Enamel(number);

    public override void DrawSign(SKCanvas canvas, int number) => canvas.Index(number, -8, 0, 17, new SKPoint(16.5f, 0));

    public override SpotPlan PlanOf(Spot spot)
    {
        var position = int.Parse(spot.Position);
        // Both are worked out for every spot but mean something only in their own case below;
        // elsewhere they may be out of range.
        var (rank, suit) = (position - CardBoard.FirstRank, position - CardBoard.FirstSuit);
        return spot.Type switch
        {
            CardBoard.Rank => Box(CourtBoard.Rank(rank).Inset(4), CourtBoard.RankSeat(rank)) with { Key = rankKeys[rank] },
            CardBoard.Suit => Box(CourtBoard.Suit(suit).Inset(4), CourtBoard.SuitSeat(suit)).OnDigit(suit + 1),
            CardBoard.Parity when position == CardBoard.Odd => SpotPlan.Of(CourtBoard.Odd) with { Key = Key.O },
            CardBoard.Parity => SpotPlan.Of(CourtBoard.Even) with { Key = Key.E },
            _ => Box(CourtBoard.Card(position), CourtBoard.Seat(position)),
        };

        // The rectangle is 4 larger on each side than the outline. For ranks and suits that undoes
        // their inset of 4, while a card's reaches 4 beyond the card.
        static SpotPlan Box(SKRect box, SKPoint seat) => new(box.Inset(-4), seat, () => Shapes.Cut(box, 8));
    }
}
