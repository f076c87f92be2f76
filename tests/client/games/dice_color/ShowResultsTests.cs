/*
 * Checks the component that writes a number for each of three wheels and puts a marker on the
 * cloth at that number's cell. The component is wired by hand to bare nodes, so the expected
 * positions follow from cells set 10 apart.
 */
using System.Numerics;
using Salon.Client.DiceColor;
using Salon.Engine;

namespace Salon.Client.Tests.Games.DiceColor;

public class ShowResultsTests
{
    [Fact]
    public void Each_number_is_written_for_its_wheel_and_marked_at_its_cell_until_all_is_cleared()
    {
        using var evening = Evening.At("DiceColor");
        var cloth = Find.ByName("BetRegion")!;
        var cells = new Node("Cells");
        for (var i = 0; i < 3; i++)
            _ = new Node($"{i}", cells) { Position = new(10 * i, 0, 0) };
        Label[] labels = [.. Enumerable.Range(0, 3).Select(_ => Node.WithRect("Number", cloth).Add<Label>())];
        var results = new Node("Results").Add<ShowResults>(results =>
        {
            (results.resultsAnim, results.numParent) = (new Node("Marker"), cells);
            (results.resultsLabel, results.resultsLabel2, results.resultsLabel3) = (labels[0], labels[1], labels[2]);
        });
        // Counted after the labels are added, so the children beyond this number are markers.
        var before = cloth.Children.Count;

        results.ShowNumber(2, wheelNumber: 0);
        results.ShowNumber(0, wheelNumber: 2);
        // Wheel 7 has no label, so no text changes, but a marker is still placed.
        results.ShowNumber(1, wheelNumber: 7);

        Assert.Equal(["2\n", "", "0\n"], labels.Select(label => label.Text));
        // Each x is the cell's less 2.9, as in 20 - 2.9 = 17.1; y is 0.06 for wheel 2 and 0.009
        // for the others.
        Assert.Equal(
            [new(17.1f, 0.009f, 4), new(-2.9f, 0.06f, 4), new(7.1f, 0.009f, 4)],
            cloth.Children.Skip(before).Select(marker => marker.Position),
            (Vector3 wanted, Vector3 found) => Vector3.Distance(wanted, found) < 0.001f);
        results.ClearBet();
        evening.Step();
        Assert.Equal((before, ""), (cloth.Children.Count, string.Concat(labels.Select(label => label.Text))));
    }
}
