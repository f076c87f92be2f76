/*
 * Builds one hidden stamp per ticket number and shows it by activating its node. Add prepares the
 * sprites, the text and an animator with two states; Mark plays the landing and strtBlinkWinOn the
 * endless blink. Both the blink and Mark set the colours through Dress.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Bingo;

/// The stamp on a ticket's number. In a winning line, it blinks gold.
public sealed class BingoCell : Component
{
    const string Landing = "Landing", blinkWinOn = "Blinking";

    Picture mark = null!;
    Label text = null!;
    Sprite plain = null!, gold = null!;

    public bool IsMarked => Node.Active;

    public bool IsBlinking => Motion.StateName == blinkWinOn;

    Animator Motion => Node.Get<Animator>()!;

    public static BingoCell Add(Node ticket, int number, int column, SKPoint place)
    {
        var node = Node.WithRect($"{number}", ticket);
        node.Rect!.At(Shapes.Around(place.X, place.Y, BingoTicketPainter.MarkRadius));
        node.Active = false;
        return node.Add<BingoCell>(cell =>
        {
            // The key holds only the column's parity, so columns 0, 2 and 4 share one picture; the
            // gold one is shared by all columns.
            cell.plain = Painted.Get($"bingo mark {column % 2}", density => BingoTicketPainter.PaintMark(column, false, density));
            cell.gold = Painted.Get("bingo mark won", density => BingoTicketPainter.PaintMark(column, true, density));
            cell.mark = node.Add<Picture>(mark => mark.TakesPointer = false);
            cell.text = node.AddWords("Text", BingoTicketPainter.Numbers, Color.White, $"{number}");
            cell.text.Rect.Stretch();
            cell.text.Wraps = false;
            // Landing shrinks the stamp from 1.6 times its size to 1. The blink is gold for the
            // first half of each second and plain for the second.
            node.Add<Animator>()
                .State(Landing, 0.15, t => node.LocalScale = new(1.6f - 0.6f * Ease.InQuad.At(t)))
                .State(blinkWinOn, 1, t => cell.Dress(isGold: t < 0.5f), loops: true);
        });
    }

    public void Mark()
    {
        Node.Active = true;
        // An earlier blink may have left the stamp gold.
        Dress(isGold: false);
        Motion.Play(Landing);
    }

    public void Unmark() => Node.Active = false;

    public void strtBlinkWinOn()
    {
        if (IsMarked)
            Motion.Play(blinkWinOn);
    }

    void Dress(bool isGold)
    {
        mark.Sprite = isGold ? gold : plain;
        text.Color = isGold ? Words.GoldInk : Color.White;
    }
}
