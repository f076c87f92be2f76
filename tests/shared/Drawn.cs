using System.Globalization;
using System.Text.RegularExpressions;
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Tests;

/// What the player can see of a table at this moment, read only from what is written and painted on the screen.
/// Amounts roll to their values, so read them a second after a change.
public sealed partial class Drawn
{
    const float WellSeen = 0.5f;

    /// An amount smaller than this is on the felt without a chip.
    const double SmallestChip = 2;

    /// In pixels: how close together the chips of one stack are.
    const float Near = 6;

    readonly List<DrawnGraphic> all =
        [.. TestHost.DrawnGraphics().Where(thing => thing.Alpha >= WellSeen && thing.Name != "Sheen")];

    public double Balance => Number(Under("BALANCE"));

    public double Stake => Number(Under("TOTAL BET"));

    /// The number of the last hand; a dash or empty if there is none.
    public string Hand => Beside("HAND");

    /// Everything that the sign says: "17 YOU WON 350".
    public string Sign => Read(In<TableSign>());

    /// The sign's tablet.
    public string Result => Read(In<TableSign>().Where(thing => IsIn(thing, "Tablet")));

    /// The amount on the sign; null if it shows none.
    public double? Win => In<TableSign>().FirstOrDefault(thing => thing.Name == "Amount") is { } amount ? Number(amount.Text) : null;

    /// The win in every position where the table shows it: on its sign, its panel, its plate, under "PAID".
    public IReadOnlyList<double> Wins =>
        [.. all.Where(thing => thing.Text.Length > 0 && IsWin(thing.Node)).Select(thing => Number(thing.Text))];

    /// Everything that a wheel's win panel says.
    public string WinPanel => Read(In<WinPanel>());

    /// The cells of the last results, newest first.
    public IReadOnlyList<string> Strip =>
    [
        .. from thing in all
           let cell = CellOf(thing.Node)
           where cell is not null && IsIn(thing, "LastResults", "Stage")
           group thing by cell into cell
           orderby AgeOf(cell.Key)
           select Read(cell),
    ];

    /// The rows of the open history, from the top: `History[^1]["WON"]`.
    public IReadOnlyList<IReadOnlyDictionary<string, string>> History => RowsOf("HistoryWindowPlace");

    /// The visible rows of the list in the open rules.
    public IReadOnlyList<IReadOnlyDictionary<string, string>> Rules => RowsOf("RulesWindowPlace");

    /// The seconds in the clock's ring; null while it is dark.
    public int? Ring => In<CountdownRing>().FirstOrDefault(thing => thing.Name == "Number") is { } number
        ? number.Text.Split(':').Aggregate(0, (sum, part) => 60 * sum + int.Parse(part, CultureInfo.InvariantCulture))
        : null;

    /// The value of each stack of chips on the felt.
    public IReadOnlyList<double> Chips => [.. Stacks(), .. Amounts()];

    public string Alert => Read(In<AlertBox>().Where(thing => thing.Graphic is Label));

    /// Returns the words below a caption.
    public string Under(string caption)
    {
        var place = all.Find(thing => thing.Text == caption)?.Place ?? throw new InvalidOperationException($"Nothing is called {caption}");
        return all.Where(thing => thing.Text.Length > 0 && Math.Abs(thing.Place.Left - place.Left) < 2 && thing.Place.Top < place.Top)
            .MaxBy(thing => thing.Place.Top)?.Text ?? "";
    }

    /// Returns the words to the right of a caption, or nothing.
    public string Beside(string caption) => all.Find(thing => thing.Text == caption)?.Place is { } place
        ? all.Find(thing =>
            thing.Text.Length > 0 && Math.Abs(thing.Place.Left - place.Right) < 2 && thing.Place.Top == place.Top)?.Text ?? ""
        : "";

    public IEnumerable<DrawnGraphic> In<T>() where T : Component => all.Where(thing => thing.Node.GetInParents<T>() is not null);

    /// Returns everything drawn below the nodes with one of these names.
    public IEnumerable<DrawnGraphic> In(params string[] names) => all.Where(thing => IsIn(thing, names));

    /// Returns everything written and painted on them.
    public static string Read(IEnumerable<DrawnGraphic> things) => string.Join(' ', things.Select(Read).Where(text => text.Length > 0));

    public static double Number(string text) => double.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    static string Read(DrawnGraphic thing) => thing.Graphic is Picture picture ? Read(picture.Sprite) : thing.Text;

    IReadOnlyList<IReadOnlyDictionary<string, string>> RowsOf(string window)
    {
        var things = In(window).Where(thing => thing.Node.GetInParents<RowList>() is not null).ToList();
        var captions = things.Where(thing => thing.Node.Parent!.Get<RowList>() is not null && thing.Text.Length > 0).ToList();
        return
        [
            .. from thing in things
               let row = Above(thing.Node, node => node.Name == "Row")
               where row is not null && thing.Node != row
               group thing by row into row
               orderby row.Max(thing => thing.Place.Top) descending
               select row.GroupBy(CaptionOf).ToDictionary(cell => cell.Key, Read),
        ];

        string CaptionOf(DrawnGraphic thing) =>
            captions.Find(caption => caption.Place.Left < thing.Place.Center.X && thing.Place.Center.X < caption.Place.Right)?.Text ?? "";
    }

    /// A stack of several chips has a tag with its sum.
    IEnumerable<double> Stacks()
    {
        var stacks = new List<List<DrawnGraphic>>();
        foreach (var face in In<PlacedChip>().Where(thing => thing.Name == "Face"))
        {
            var stack = stacks.Find(stack => Distance(stack[^1], face) < Near);
            if (stack is null)
                stacks.Add(stack = []);
            stack.Add(face);
        }
        foreach (var stack in stacks)
        {
            var tag = In<PlacedChip>().FirstOrDefault(thing =>
                thing.Text.Length > 0 && stack.Exists(face => Above(thing.Node, node => node == face.Node) is not null));
            var sum = stack.Sum(AmountOn);
            var told = tag is null ? sum : Number(tag.Text);
            if (stack.Count > 1 && told - sum is < 0 or >= SmallestChip)
                throw new InvalidOperationException($"Chips of {sum} bear the tag {told}");
            yield return told;
        }
    }

    static bool IsWin(Node node) =>
        node.Name == "Amount" && (node.GetInParents<TableSign>() is not null || node.GetInParents<WinPanel>() is not null)
            || node.Name == "Paid"
            || node.Name == "Figures" && node.GetInParents<MessagePlate>() is not null;

    static float Distance(DrawnGraphic one, DrawnGraphic other) =>
        System.Numerics.Vector2.Distance(one.Place.Center, other.Place.Center);

    /// The picture's name says what it shows: "lying chip 500 of 3K".
    static double AmountOn(DrawnGraphic face)
    {
        var shown = ((Picture)face.Graphic).Sprite!.Name.Split(' ')[^1];
        return shown.EndsWith('K') ? 1000 * Number(shown[..^1]) : Number(shown);
    }

    /// On card tables and digit wheels, amounts are drawn beside or on top of the chips.
    IEnumerable<double> Amounts() =>
        from thing in all
        where thing.Name == "Amount" && (thing.Node.GetInParents<ChipPile>() is not null || thing.Node.Parent!.Name == "Amounts")
        select Number(thing.Text);

    static bool IsIn(DrawnGraphic thing, params string[] names) => Above(thing.Node, node => names.Contains(node.Name)) is not null;

    static Node? CellOf(Node node) => Above(node, node => node.Name == "Newest" || Cell().IsMatch(node.Name));

    static int AgeOf(Node cell) => cell.Name == "Newest" ? 0 : int.Parse(cell.Name["Result".Length..], CultureInfo.InvariantCulture);

    static Node? Above(Node? node, Func<Node, bool> fits)
    {
        while (node is not null && !fits(node))
            node = node.Parent;
        return node;
    }

    [GeneratedRegex(@"^Result\d+$")]
    private static partial Regex Cell();
}
