using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Wheel;

/// Builds a table with one wheel from its look and its board. The rails and pictures are added at once; a method adds each
/// thing for which the family has its own class.
public sealed class WheelScene<TTable> where TTable : OneWheelTable, new()
{
    readonly WheelLook look;
    readonly SpotLayers layers;

    public WheelScene(WheelLook look)
    {
        this.look = look;
        Frame = new TableFrame(look.Felt, look.Print);
        Table = TableFrame.AddLogic<TTable>();
        Table.TabletOf = look.TabletOf;
        Frame.AddNumbers(Table);
        Table.alert = Frame.AddAlert(look.AlertAt.X, look.AlertAt.Y);
        Table.betChips = Frame.AddChips([.. Table.chipsAmount.Select((value, i) => (value, (Action)(() => Table.AddChip(value, i + 1))))]);
        Stand = new WheelStand(Frame.Stage, look);
        Table.highlightBG = Stand.Lit;
        Table.LightAnimation = Stand.Lights;
        Table.BonusLightAnimation = Stand.BonusLights;
        Frame.Stage.AddDrawing("Board", Drawings.Get($"{look.Name} board", look.BoardBox, look.DrawBoard));
        OnBoard = Frame.Stage.AddPoint("OnBoard");
        layers = new SpotLayers(Frame.Stage, look, Table);
        OddButton = ParityButton.Add(Frame.Stage, look, Table, odd: true);
        EvenButton = ParityButton.Add(Frame.Stage, look, Table, odd: false);
    }

    public TableFrame Frame { get; }

    public TTable Table { get; }

    public WheelStand Stand { get; }

    /// Above the board's picture, below lights and chips. Its origin is the stage's.
    public Node OnBoard { get; }

    public Button OddButton { get; }

    public Button EvenButton { get; }

    public TSpin AddWheel<TSpin, TPointer, TResults>(float freeSeconds)
        where TSpin : WheelSpin, new() where TPointer : WheelPointer, new() where TResults : WheelResults, new()
    {
        var spin = Stand.AddSpin<TSpin, TPointer>(freeSeconds);
        spin.gameLogic = Table;
        Table.baseWheel = spin;
        Table.results = Table.Node.Add<TResults>();
        return spin;
    }

    /// Placed in the lower right corner of the felt by default, and added only if the settings contain an address.
    public void AddAppLink<TLink>(float x = 1226, float y = 548) where TLink : LinkTooltip, new() =>
        Frame.AddAppLink<TLink>(x, y, Table.downloadApp);

    public BonusSeal AddSeal() => Table.txtBonus = BonusSeal.Add(Stand.Hub, Table, look.SealRadius);

    /// covers returns whether a spot wins on a number. By default the spot is asked, with a bonus of 1.
    public void AddSpots<TSpot>(Func<Spot, int, bool>? covers = null) where TSpot : WheelSpot, new()
    {
        covers ??= (spot, number) => spot.Returns([number, 1]) > 0;
        var all = Table.Board.Spots.Select(layers.AddSpot<TSpot>).ToList();
        Table.dictBetRegions = all.ToLookup(spot => spot.BetTypeNumber, spot => (WheelSpot)spot);
        Table.betRegions = [.. all.Where(spot => spot.IsStraight).OrderBy(spot => spot.BetPosNumber)];
        foreach (var spot in all)
            spot.Covers = [.. Enumerable.Range(0, Table.betRegions.Length).Where(number => covers(spot.Spot, number))];
        Table.chipPlacedPrefab = PlacedChip.Template(layers.Spots, 1);
        layers.Spots.Add<ChipMotion>(motion =>
        {
            motion.Air = Frame.Air;
            motion.Home = Table.balanceLabel.Node;
            motion.StackAt = i => i < Table.allBetsInfo.Count ? Table.allBetsInfo[i].Stack : null;
            motion.HasLost = place => Table.HasLost(all.MinBy(spot => (spot.ChipPlace.Position - place).Length())!);
        });
    }

    /// Adds what starts a round: Spin with its count, or the clock.
    public void AddSpinOrClock()
    {
        if (Table.IsTimed)
            Table.TimerLabel = Frame.AddCountdown();
        else
            Frame.AddSpinning(Table);
        if (Table is IKitTable)
            Table.timerController = TimerControllerModule.AddTo(Frame.Stage);
    }

    /// For a player who sits down between two rounds of the kit.
    public void AddWaitingBlocker()
    {
        if (Table is IKitTable)
            Table.raycastBlocker = AddBlocker("raycastBlocker", Table.ShowNextRoundAlert);
    }

    public void AddStrip(int cells, float tallest = 44) =>
        Table.m_prevResults = Frame.AddStrip(new StripPlan(cells) { TallestCell = tallest });

    /// Adds each field's sign to the scene's atlas, named "Bet" and its number.
    public void AddSignPictures()
    {
        var atlas = Table.otherScript!.Get<BingoAtlas>()!;
        for (var number = 0; number < look.Fields; number++)
            atlas.Textures.Add(look.SignOf(number).Named($"Bet{number}"));
    }

    /// Call this after everything else on the stage has been added: the win screens cover it. field is what wins, such as "NUMBER".
    public void AddWinScreens<TScreen>(string field) where TScreen : WheelWinScreen, new()
    {
        Table.winScreen = AddWinScreen<TScreen>("winScreen", field);
        Table.bonusWinScreen = AddWinScreen<TScreen>(Table.IsTimed ? "bonusWinScreen" : "bonuWinScreen", field: null);
    }

    /// The plate shows the winning field and the stake or, if field is null, what the game and the bonus have brought.
    public TScreen AddWinScreen<TScreen>(string name, string? field) where TScreen : WheelWinScreen, new()
    {
        var (left, right) = field is null ? ("GAME WIN", "BONUS WIN") : ("WINNING " + field, "TOTAL BET");
        var panel = WinPanel.Add(Frame.Stage, name, look.WinPanelAt, left, right, look.WinShade);
        return panel.Node.Add<TScreen>(screen => (screen.Panel, screen.HasShares) = (panel, field is null));
    }

    /// Returns the list in the rules. result is the caption of the history's column.
    public RowList AddWindows(string result, string rules, params RuleLine[] bets)
    {
        RowColumn[] results = Table.NamesResults ? [RowColumn.Result("", 40), new(result, 160)] : [RowColumn.Result(result, 100)];
        Table.history = Frame.AddHistory(Table.HideHistory,
            [RowColumn.No, RowColumn.Hand with { Width = 110 }, .. results, RowColumn.Play, RowColumn.Won]);
        Table.HistoryWindow = Table.history.Window;
        var list = Frame.AddRules(Table.HideRules, rules, RuleLine.Columns, [.. bets.Select(bet => bet.Cells)]);
        Table.RulesWindow = list.Window;
        return list;
    }

    /// Covers the board while the table shows it. Unless clicked is given, a click on it shows the message that a spot would show.
    public Node AddBlocker(string name, Action? clicked = null)
    {
        var blocker = SpotLayers.AddPad(Frame.Stage, name, look.BoardBox);
        var button = blocker.Add<Button>(button => button.Transition = Transition.None);
        button.Navigation.Automatic = false;
        button.Clicked.Wire(clicked ?? (() => Table.RefusesAtSpot(isRemoval: false)));
        blocker.Active = false;
        return blocker;
    }
}
