/*
 * Shows the last results as a column of six cells at the side of the table. AddStrip builds the
 * cells once, and they stay hidden until Show gives them a result. A cell keeps its age and its
 * resting place; after a round the results are handed to the cells anew. Animate then starts each
 * cell from another place or size, so that the results seem to move up.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;
using Salon.Rules.CardsAndarBahar;
using SkiaSharp;

namespace Salon.Client.CardsAndarBahar;

/// A cell of the strip: a round's house card, with the colour and the letter of the side that won.
public sealed class AndarBaharResult : Component
{
    const int Cells = 6;
    const float CardWidth = 35, FirstY = 133, Pitch = 82.6f, MoveSeconds = 0.35f;

    static readonly SKSize size = new(44, 77);

    public Picture CardImage = null!;
    public Label AndarOrBaharTag = null!;

    /// <summary>
    /// 0 is the newest. It is set once, in AddCell, and decides the cell's place, look and
    /// animation.
    /// </summary>
    int age;

    /// <summary>
    /// The strip, the sign and the history all take a side's letter and colour from here.
    /// </summary>
    public static Tablet TabletOf(BetPos side) => new(side == BetPos.Andhar ? "A" : "B", AndarBaharPrint.Of(side).Color);

    /// Returns the strip's cells, newest first. The newest is at the bottom.
    public static List<AndarBaharResult> AddStrip(Node stage)
    {
        var strip = TablePlan.LastResults;
        stage.AddThing("LastResults", Painted.Get("andar bahar strip", density => StripPainter.Paint(strip.Size, density)),
            new(strip.MidX, strip.MidY));
        return [.. Enumerable.Range(0, Cells).Select(age => AddCell(stage, age))];
    }

    public void Show(BetPos side, string? card)
    {
        var (letter, color, _, _) = TabletOf(side);
        // Only the bottom cell is gilded, so the picture's name must contain this flag as well as
        // the side.
        var isNewest = age == 0;
        Node.Get<Picture>()!.ShowPainted(Painted.Get($"andar bahar cell {side} {isNewest}",
            density => isNewest ? TabletPainter.PaintGilded(size, color, density) : TabletPainter.Paint(size, color, density)));
        // Without a readable card the cell still shows the side's colour and letter.
        CardImage.Enabled = PlayingCard.TryParse(card, out var face);
        if (CardImage.Enabled)
            CardImage.Sprite = CardSprites.Small(face, CardWidth);
        AndarOrBaharTag.Text = letter;
        Node.Active = true;
    }

    /// Animates a new result: the newest cell grows, and each of the others moves up from the position below.
    public void Animate()
    {
        if (age == 0)
            Tweens.To(this, () => 0.6f, scale => Node.LocalScale = new(scale, scale, 1), 1, MoveSeconds).Eased(Ease.OutBack);
        else
            Tweens.To(this, () => PlaceOf(age - 1), place => Node.Place = place, PlaceOf(age), MoveSeconds).Eased(Ease.OutCubic);
    }

    /// <summary>
    /// Age 0 is at 133 + 5 × 82.6 = 546, and age 5 is at 133, the top.
    /// </summary>
    static Vector2 PlaceOf(int age) => new(TablePlan.LastResults.MidX, FirstY + (Cells - 1 - age) * Pitch);

    static AndarBaharResult AddCell(Node stage, int age)
    {
        // The socket is a separate thing on the stage, so it stays visible while the cell is
        // hidden.
        stage.AddThing("Socket", ResultStrip.Socket(size), PlaceOf(age));
        var node = stage.AddPlace($"Result{age}", PlaceOf(age));
        node.Rect!.SizeDelta = new(size.Width, size.Height);
        node.Add<Picture>().TakesPointer = false;
        var cell = node.Add<AndarBaharResult>();
        cell.age = age;
        cell.CardImage = node.AddThing("CardImage", CardSprites.Back(CardWidth), new(size.Width / 2, 29));
        cell.AndarOrBaharTag = node.AddWords("Side", new TextStyle(TextStyle.DisplayBlack, 16), Color.White);
        cell.AndarOrBaharTag.Rect.At(0, size.Height - 22, size.Width, 20);
        node.Active = false;
        return cell;
    }
}
