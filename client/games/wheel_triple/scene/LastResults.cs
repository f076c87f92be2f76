/*
 * Shows past results as columns below the wheel, one column for each age. Add builds the columns
 * once with empty figures and with grounds and plates hidden; after that Show only changes texts
 * and visibility. The arrays run in parallel, and age 0, the newest, is the first index in each.
 */
using Salon.Client.Art;
using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.WheelTriple;

/// The last five results below the wheel, the newest on the left: all three digits, the last two, the last, the multiplier.
public sealed class LastResults : Component
{
    const float PlateHeight = 17, RightMargin = 12.5f;
    const int MultiplierLine = 3;

    static readonly TextStyle figures = new(TextStyle.Strong, 14, 0, true);

    public Label[] tripleTextlabel = [], doubleTextLabel = [], singleTextLabel = [];

    Picture[] multiplierResultLabel = [], grounds = [];

    public static LastResults Add(Node stage) => stage.AddLayer("LastResults").Add<LastResults>(results => results.Build());

    /// <summary>
    /// Needs three-character numbers and at most PastResults.Shown entries, since each entry's age
    /// indexes the arrays. The list is reversed to give the newest age 0. A result of "473" fills
    /// the lines with "473", "73" and "3", and its plate shows unless the word is "N". Columns
    /// beyond the end of a shorter list stay as they were.
    /// </summary>
    public void Show(IReadOnlyList<PastResult> oldestFirst)
    {
        foreach (var (age, (number, word)) in oldestFirst.Reverse().Index())
        {
            grounds[age].Enabled = true;
            tripleTextlabel[age].Text = number;
            doubleTextLabel[age].Text = number[1..];
            singleTextLabel[age].Text = number[2..];
            multiplierResultLabel[age].Enabled = word != "N";
        }
    }

    void Build()
    {
        var ages = Enumerable.Range(0, PastResults.Shown).ToList();
        grounds = [.. ages.Select(AddGround)];
        tripleTextlabel = [.. ages.Select(age => AddFigures(age, 0))];
        doubleTextLabel = [.. ages.Select(age => AddFigures(age, 1))];
        singleTextLabel = [.. ages.Select(age => AddFigures(age, 2))];
        multiplierResultLabel = [.. ages.Select(AddPlate)];
    }

    /// <summary>
    /// The ground spans the three lines of figures and 8 units more on each side. The age is part
    /// of the drawing's name because DrawResultPlates draws each age differently.
    /// </summary>
    Picture AddGround(int age)
    {
        var box = SKRect.Union(TriplePlan.Result(age, 0), TriplePlan.Result(age, 2)).Inset(-8);
        var drawing = Drawings.Get($"triple result {age}", box, canvas => TripleBoards.DrawResultPlates(canvas, age));
        var ground = Node.AddDrawing("Ground", drawing);
        ground.Enabled = false;
        return ground;
    }

    /// <summary>
    /// The figures are aligned right in a box that is cut short by RightMargin, so the last digits
    /// of the three lines stand under each other.
    /// </summary>
    Label AddFigures(int age, int line)
    {
        var place = TriplePlan.Result(age, line);
        var label = Node.AddWords("Figures", figures, Palette.Gold50.ToColor(), "", Anchor.MiddleRight);
        label.Rect.At(place.Left, place.Top, place.Width - RightMargin, place.Height);
        return label;
    }

    Picture AddPlate(int age)
    {
        var place = TriplePlan.Result(age, MultiplierLine);
        var plate = Node.AddPainted("Plate", MultiplierPainter.Get("2X", PlateHeight));
        plate.Rect.At(place);
        plate.Rect.FitTo(plate.Sprite!);
        plate.Enabled = false;
        return plate;
    }
}
