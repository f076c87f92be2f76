/*
 * Builds the upper rail's readouts in two forms. AddNumber puts a caption above a gold label and
 * returns the RollingNumber that drives it; AddPair puts a caption to the left of a plain label,
 * which the caller writes to directly. The positions are fixed, so a wider readout can run into
 * its neighbour.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The numbers in the upper rail.
public sealed partial class TableFrame
{
    public RollingNumber AddBalance()
    {
        var balance = AddNumber("Balance", "BALANCE", 16, 156);
        balance.Form = "0.00";
        return balance;
    }

    public RollingNumber AddTotalBet()
    {
        var total = AddNumber("Total", "TOTAL BET", 184, 108);
        total.WhileEmpty = "0";
        return total;
    }

    /// Adds the amount paid. Its caption is visible only while there is an amount.
    public RollingNumber AddPaid()
    {
        var paid = AddNumber("Paid", "PAID", 300, 108);
        // Finds the caption by the name that AddNumber composes, "Paid" + "Caption", so the two
        // must change together.
        upper.Child("PaidCaption")!.Add<CaptionOf>(caption => caption.Number = paid);
        return paid;
    }

    public Label AddPlayer() => AddPair("Player", "PLAYER", 20);

    public Label AddHand() => AddPair("Hand", "HAND", 41);

    RollingNumber AddNumber(string name, string caption, float x, float width)
    {
        upper.AddWords(name + "Caption", Words.Caption with { Tracking = 2 }, Words.CaptionInk, caption, Anchor.MiddleLeft)
            .Rect.At(x, 10, width, 18);
        var label = upper.AddGoldText(name, Words.Money, "", Anchor.MiddleLeft);
        label.Rect.At(x, 24, width, 32);
        (label.BestFit, label.BestFitMin, label.BestFitMax) = (true, 16, Words.Money.Size);
        return label.Node.Add<RollingNumber>();
    }

    Label AddPair(string name, string caption, float y)
    {
        var before = upper.AddWords(name + "Caption", Words.Caption, Words.CaptionInk, caption, Anchor.MiddleLeft);
        before.Rect.At(876, y - 10, 64, 20);
        var label = upper.AddWords(name, Words.Value, Words.ValueInk, "", Anchor.MiddleLeft);
        label.Rect.Pivot = new(0, 0.5f);
        label.Rect.At(940, y - 10, 98, 20);
        label.Wraps = false;
        label.Node.Add<CaptionedLine>(line => line.Caption = before);
        return label;
    }
}

/// Shows a caption only while there is something below it.
sealed class CaptionOf : Component
{
    public RollingNumber Number = null!;

    /// <summary>
    /// Only null hides the caption; an amount of zero keeps it visible. Checking in each late frame
    /// means that nobody has to report a change.
    /// </summary>
    protected override void OnLateFrame() => Node.Get<Label>()!.DrawnAlpha = Number.Amount is null ? 0 : 1;
}
