using Salon.Client.Art;
using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.WheelTriple;

/// The last five results below the wheel, the newest at the left: all three digits, the last two, the last, the multiplier.
public sealed class LastResults : Component
{
    const float PlateHeight = 17, RightMargin = 12.5f;
    const int MultiplierLine = 3;

    static readonly TextStyle figures = new(TextStyle.Strong, 14, 0, true);

    public Label[] tripleTextlabel = [], doubleTextLabel = [], singleTextLabel = [], multiplierResultLabel = [];

    Picture[] plates = [];

    public static LastResults Add(Node stage)
    {
        var node = Node.WithRect("LastResults", stage);
        node.Rect!.Stretch();
        return node.Add<LastResults>(results => results.Build());
    }

    public void Show(IReadOnlyList<PastResult> oldestFirst)
    {
        foreach (var (age, (number, word)) in oldestFirst.Reverse().Index())
        {
            tripleTextlabel[age].Text = number;
            doubleTextLabel[age].Text = number[1..] + " ";
            doubleTextLabel[age].Drawn = number[1..];
            singleTextLabel[age].Text = number[2..] + "  ";
            singleTextLabel[age].Drawn = number[2..];
            plates[age].Enabled = word != "N";
            multiplierResultLabel[age].Text = plates[age].Enabled ? word : "";
        }
    }

    void Build()
    {
        var ages = Enumerable.Range(0, DigitTable.ResultsShown).ToList();
        plates = [.. ages.Select(AddPlate)];
        tripleTextlabel = [.. ages.Select(age => AddFigures(age, 0))];
        doubleTextLabel = [.. ages.Select(age => AddFigures(age, 1))];
        singleTextLabel = [.. ages.Select(age => AddFigures(age, 2))];
        multiplierResultLabel = [.. ages.Select(_ => Node.WithRect("Multiplier", Node).AddUnseenText())];
    }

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
        plate.Rect.At(place.Left, place.Top, place.Width, place.Height);
        plate.Rect.Hold(plate.Sprite!);
        plate.Enabled = false;
        return plate;
    }
}
