/*
 * Shows the slot's payouts in two places, the board beside the reels and the rules window. The
 * constructor builds both from the same Lines, with the amounts still open. SetPayout then writes
 * the amounts to the board's labels and fills the rules from those labels, so the two agree. Light
 * marks the row of a paid hand.
 */
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;
using Salon.Rules.Slot;
using static Salon.Client.Slot.PayBoardPainter;

namespace Salon.Client.Slot;

/// The payouts that the house has sent, on the board beside the reels and in the rules.
public sealed class PayList
{
    const float CardWidth = 26, CardPitch = 29;

    readonly Dictionary<SlotHand, Label> figures = [];
    readonly Picture light;
    readonly RowList rules;

    public PayList(TableFrame frame, Action close)
    {
        frame.Stage.AddPainted("PayBoard", Painted.Get("slot window", density => WindowPainter.Paint(Board.Size, density))).Rect.At(Board);
        // The light is added between the board and the printed hands, so that it shines behind the
        // text and cards.
        light = frame.Stage.AddPainted("PaidHand", Painted.Get("slot paid hand", PaintLight));
        light.Enabled = false;
        frame.Stage.AddPainted("Hands", Painted.Get("slot hands", Paint)).Rect.At(Board);
        for (var i = 0; i < Lines.Length; i++)
            AddLine(frame.Stage, i);

        var text = $"Set a step; + and − change your stake by it, from {SlotHands.MinBet} to {SlotHands.MaxBet:N0}. "
            + "Spin plays it, and plays it again until you change it: after a round, + and − start a new stake."
            + "\n\nEach reel is a separate deck. The three cards count in any order, "
            + "and only their best hand pays. The ace is high or low in a straight.\n\nPayouts include your stake.";
        RowColumn[] columns = [new("HAND", 130) { Ink = Words.ButtonInk }, new("CARDS", 200), new("PAYS", 60, Anchor.MiddleRight)];
        rules = frame.AddRules(close, text, columns, [.. Lines.Select(line => RuleOf(line, "–"))]);
    }

    public Node Window => rules.Window;

    /// pays: in the order of SlotHands.All.
    public void SetPayout(int[] pays)
    {
        // Pairs by position, so the order of pays matters. Zip ends with the shorter list: if pays
        // is too short, the remaining hands keep their former text. Each paired hand needs a line
        // on the board, or the lookup throws.
        foreach (var (hand, pay) in SlotHands.All.Zip(pays))
            figures[hand].Text = $"×{pay}";
        rules.Fill(Lines.Select(line => RuleOf(line, figures[line.Hand].Text)));
    }

    /// <summary>
    /// Null puts the light out. Any other hand must be among Lines, since its row is found by its
    /// index there, not by its place in SlotHands.All.
    /// </summary>
    public void Light(SlotHand? hand)
    {
        light.Enabled = hand is not null;
        if (hand is not null)
            light.Rect.At(Row(Array.FindIndex(Lines, line => line.Hand == hand)));
    }

    static RowCell[] RuleOf(PayLine line, string pays) => [line.Name, line.Cards, pays];

    void AddLine(Node stage, int index)
    {
        var (line, row) = (Lines[index], Row(index));
        // The example cards are placed 29 apart, at 21, 50 and 79 from the row's left, ahead of
        // the words at 106.
        var x = row.Left + 21;
        foreach (var card in PlayingCard.ParseAll(line.Example))
        {
            var place = Figures.Box(x, row.MidY, CardWidth, CardWidth * CardSprites.HeightPerWidth);
            stage.AddPainted("Example", CardSprites.Small(card, CardWidth)).Rect.At(place);
            x += CardPitch;
        }
        stage.AddWords("Name", new(TextStyle.Display, 17, 1), Words.ButtonInk, line.Name.ToUpperInvariant(), Anchor.MiddleLeft)
            .Rect.At(row.Left + 106, row.Top + 2, 176, 22);
        stage.AddWords("Cards", new(TextStyle.Body, 14), Words.QuietInk, line.Cards, Anchor.MiddleLeft)
            .Rect.At(row.Left + 106, row.Top + 22, 176, 18);
        // The label starts empty and is kept under its hand for SetPayout to fill. Its text may
        // shrink from 24 to 14 to fit a width of 70.
        var figure = figures[line.Hand] = stage.AddGoldText(line.Hand.Key, new TextStyle(TextStyle.Display, 24), "", Anchor.MiddleRight);
        figure.Rect.At(row.Right - 78, row.Top, 70, row.Height);
        (figure.BestFit, figure.BestFitMin, figure.BestFitMax) = (true, 14, 24);
    }
}
