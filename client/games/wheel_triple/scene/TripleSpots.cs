/*
 * Lays out the clickable felt of the triple table and ties it to the game logic. Lay makes the
 * number cells first, then the spots over them, the tabs for the hundreds and the random picks,
 * since spots and picks are handed the finished cell arrays. The cells and spots go through one
 * shared CellLayers. Lay also fills the fields of the table and of the ChangeBetPositions
 * selector, which the tabs call to change the hundreds.
 */
using Salon.Client.Art;
using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelTriple;
using SkiaSharp;
using static Salon.Client.WheelTriple.TripleWheelBets;

namespace Salon.Client.WheelTriple;

/// Places everything that can be clicked on the triple table's felt: digits, the two boards, the tabs and the random picks.
sealed class TripleSpots(TableFrame frame, TWGameManager table)
{
    /// Narrow figures leave room around three digits.
    static readonly CellLook number = new(new("Oswald-Medium", 17, 0.3f), Enamel.Ruby, Enamel.Gold, StakedSize: 14, HasPlaques: true)
    {
        BlinkSeconds = 0.3,
    };

    /// <summary>
    /// The single digits keep the blink, colours and plaques of the other numbers and differ only
    /// in their figures and staked size.
    /// </summary>
    static readonly CellLook digit = number with { Number = new(TextStyle.DisplayBlack, 24), StakedSize = 16 };

    readonly CellLayers layers = new(frame.Stage);

    public void Lay()
    {
        // One selector is stored in the table and also handed to the tabs, so both work on the
        // same object.
        var selector = table.changeBetPos = frame.Stage.AddPoint("ChangeBetPositions").Add<ChangeBetPositions>();
        selector.gameLogic = table;
        var doubles = AddCells(TriplePlan.Doubles, TripleRules.DoubleType, "00", "StraightResult", "str");
        var triples = selector.lblContents = AddCells(TriplePlan.Triples, TripleRules.TripleType, "000", "OuterResult", "");
        // The result for the doubles is dropped, as their numbers stay 00 to 99. The selector
        // keeps the triple spots, because its tabs choose which hundred they stand for.
        AddSpots(TriplePlan.Doubles, doubles, BetType.COMBO, BetType.ROW, BetType.COL);
        (selector.tripleWheelBets, selector.tripleWheelRowBets, selector.tripleWheelColoumBets) =
            AddSpots(TriplePlan.Triples, triples, BetType.TRIPLE, BetType.TRIPLEROW, BetType.TRIPLECOL);
        for (var i = 0; i < 10; i++)
            AddDigit(i);
        // This comes after the last AddCell call, so that the board is made from both grids and
        // the ten digits: 100 + 100 + 10 cells.
        table.Numbers = new DigitBoard(layers.Cells);
        // The pad covers both boards, and a click on it goes to RefusesAtSpot instead of placing a
        // bet.
        table.raycastBlocker = AddPad(frame.Stage, "raycastBlocker", TriplePlan.Boards, () => table.RefusesAtSpot());
        AddTabs(selector);
        AddPicks(TriplePlan.Doubles, doubles, BetType.COMBO);
        selector.tripleWheelRandomBets = AddPicks(TriplePlan.Triples, triples, BetType.TRIPLE);
        table.doublerdbg = AddPickCover("doublerdbg", TriplePlan.Doubles);
        table.triplerdbg = AddPickCover("triplerdbg", TriplePlan.Triples);
        AddMarker();
    }

    /// <summary>
    /// Each grid has a hundred cells. The board is searched with the plain number, while the
    /// figures are padded: for i = 7 the triples look up "7", show "007" and name the cell "07";
    /// the doubles show "07" and name it "str07". Each number has to exist on the board, as the
    /// result of Find is used without a check.
    /// </summary>
    DigitCell[] AddCells(NumberGrid grid, int type, string figures, string tag, string prefix) =>
    [
        .. Enumerable.Range(0, 100).Select(i =>
            layers.AddCell(table.Board.Find(type, $"{i}")!, i.ToString(figures), grid.Cell(i), number, tag, $"{prefix}{i:00}")),
    ];

    (TripleWheelBets[] Numbers, TripleWheelBets[] Rows, TripleWheelBets[] Columns) AddSpots(
        NumberGrid grid, DigitCell[] cells, BetType one, BetType row, BetType column) =>
        layers.AddGridSpots<TripleWheelBets>(
            grid, cells, table, spot => spot.betType = one, spot => spot.betType = row, spot => spot.betType = column);

    /// <summary>
    /// The digit's cell and its click area share one rectangle. Adding i to Digit0 and Pad0 gives
    /// the key on either part of the keyboard, which relies on the ten keys having consecutive
    /// values in Key.
    /// </summary>
    void AddDigit(int i)
    {
        var place = TriplePlan.Digit(i).Inset(0.5f);
        var cell = layers.AddCell(table.Board.Find(TripleRules.SingleType, $"{i}")!, $"{i}", place, digit, "InnerResult", $"inner{i}");
        var spot = layers.AddSpot<TripleWheelBets>($"{i}", place, place, table, [cell]);
        spot.betType = BetType.INNER;
        spot.KeyToDetect = Key.Digit0 + i;
        spot.KeyToDetect2 = Key.Pad0 + i;
    }

    /// <summary>
    /// Each hundred gets a light, a mark for stakes and a pad on top of them. The selector gets the
    /// lights and marks as arrays indexed by the hundred, and tab 4 calls BetNumbersRange(400).
    /// </summary>
    void AddTabs(ChangeBetPositions selector)
    {
        var tabs = frame.Stage.AddLayer("Hundreds");
        var mark = Painted.Get("gold diamond 3.5", density => OrnamentPainter.Diamond(3.5f, density));
        var hundreds = Enumerable.Range(0, 10);
        var size = TriplePlan.Tab(0).Size;
        selector.numberbg = [.. hundreds.Select(i => AddPicture(tabs, "Light", CellLayers.Shine(Enamel.Flame, size), TriplePlan.Tab(i)))];
        selector.marks = [.. hundreds.Select(i => AddPicture(tabs, "Staked", mark, TriplePlan.TabMark(i)))];
        foreach (var i in hundreds)
        {
            var tab = AddPad(tabs, $"Hundred{i}", TriplePlan.Tab(i), () => selector.BetNumbersRange(100 * i));
            tab.Get<Button>()!.Clicked.Add(SalonButton.Click);
            tab.AddWords("Number", number.Number, Palette.Gold50.ToColor(), $"{i}00").Rect.Stretch();
            // The frame's rectangle starts at 0, 0 because it is measured inside the tab.
            tab.Add<FramedTab>().Frame = new HoverFrame(tab, SKRect.Create(size));
        }
    }

    /// <summary>
    /// Makes one button for each count in TriplePlan.Picks. A button carries its own
    /// TripleWheelBets holding the cells of the whole board, from which the random bet is made.
    /// COMBO picks call makeBetRandom, and any other kind is treated as a triple. The names differ
    /// by a final "t", which tells the two rows apart.
    /// </summary>
    TripleWheelBets[] AddPicks(NumberGrid grid, DigitCell[] cells, BetType kind)
    {
        var row = frame.Stage.AddLayer("RandomPicks");
        return [.. TriplePlan.Picks.Select((count, i) =>
        {
            var place = TriplePlan.Pick(grid, i);
            var button = SalonButton.Add(row, kind == BetType.COMBO ? $"t{count}" : $"t{count}t", $"{count}", style: ButtonStyle.Small);
            button.Rect.At(place.Left + 1.5f, place.Top, place.Width - 3, place.Height);
            var words = button.Node.GetInChildren<Label>()!;
            words.Size = 14;
            words.Tracking = 0;
            var pick = button.Node.Add<TripleWheelBets>();
            pick.gameLogic = table;
            pick.betType = kind;
            pick.Cells = cells;
            pick.isHoverDisable = true;
            button.Clicked.Wire(kind == BetType.COMBO ? () => pick.makeBetRandom(count) : () => pick.makeTripleRandom(count));
            button.ReleasesEnter();
            return pick;
        })];
    }

    /// <summary>
    /// The cover stretches from the first pick to the last, so one pad takes the clicks for the
    /// whole row and passes them to RandomImageClick.
    /// </summary>
    Node AddPickCover(string name, NumberGrid grid)
    {
        var box = SKRect.Union(TriplePlan.Pick(grid, 0), TriplePlan.Pick(grid, TriplePlan.Picks.Length - 1));
        var cover = AddPad(frame.Stage, name, box, table.RandomImageClick);
        AddPicture(cover, "Shade", Painted.Get("pick cover", TripleBoards.PaintPickCover), SKRect.Create(box.Size));
        return cover;
    }

    void AddMarker() => frame.Stage.AddPoint("Results").Add<TripleResults>(results =>
    {
        results.numParent = layers.Spots;
        results.resultsAnim = FallingPawn.Template(results.Node);
    });

    static Picture AddPicture(Node parent, string name, Sprite sprite, SKRect place)
    {
        var picture = parent.AddPainted(name, sprite);
        picture.Rect.At(place);
        return picture;
    }

    /// <summary>
    /// Returns the node, not the button, so that callers can hang pictures and words on it; AddTabs
    /// fetches the button back for its click sound.
    /// </summary>
    static Node AddPad(Node parent, string name, SKRect place, Action clicked)
    {
        var pad = CellLayers.AddPad(parent, name, place);
        pad.Clicked.Wire(clicked);
        return pad.Node;
    }

    sealed class FramedTab : Component, IPointerEnter, IPointerExit
    {
        public HoverFrame Frame = null!;

        public void OnPointerEnter(PointerEvent pointer) => Frame.Show(true);

        public void OnPointerExit(PointerEvent pointer) => Frame.Show(false);
    }
}
