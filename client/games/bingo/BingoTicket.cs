using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Bingo;
using SkiaSharp;
using static Salon.Client.Bingo.BingoPlan;

namespace Salon.Client.Bingo;

/// One of the six tickets, with its bet. Its cells are child nodes, named by their numbers.
public sealed class BingoTicket : Component
{
    static readonly string[] betLabels = ["betLableOne", "betLableTwo", "betLableThree", "betLableFour", "betLableFive", "betLableSix"];

    readonly Dictionary<string, BingoCell> cells = [];
    Button paper = null!, less = null!;
    Label betLabel = null!, winLabel = null!;
    Node winPlate = null!;
    Picture glow = null!, print = null!;
    BingoKeys keys = null!;
    bool hasWon, isIdle;

    /// "table1" to "table6".
    public string Id { get; private set; } = "";

    public TextField Input { get; private set; } = null!;

    public double Bet
    {
        get;
        set
        {
            field = value;
            betLabel.Text = NumberText.Of(value);
            Tweens.Kill(betLabel.Node, complete: true);
            Tweens.Over(betLabel.Node, 0.18, t => betLabel.Node.LocalScale = new(1.3f - 0.3f * t)).Eased(Ease.OutCubic);
        }
    }

    public string Won => winLabel.Text;

    public static BingoTicket Add(Node stage, int index, BingoGameLogic table, BingoKeys keys, Action tap)
    {
        var node = Node.WithRect($"Ticket{index + 1}", stage);
        node.Tag = "Ticket";
        node.Rect!.At(Ticket(index));
        return node.Add<BingoTicket>(ticket =>
        {
            ticket.Id = $"table{index + 1}";
            ticket.keys = keys;
            ticket.AddPaper(index, tap);
            ticket.AddCells(index);
            ticket.AddStub(index, table);
            ticket.paper.Node.Add<BingoAllBets>(clicks => clicks.table = index + 1);
        });
    }

    void AddPaper(int index, Action tap)
    {
        glow = Node.AddPainted("Glow", Painted.Get("bingo ticket glow", BingoTicketPainter.PaintGlow));
        glow.Rect.Stretch();
        glow.DrawnAlpha = 0;
        print = Node.AddPainted("Paper", Painted.Get($"bingo ticket {index}", density => BingoTicketPainter.Paint(index, density)));
        print.Rect.Stretch();
        var ivory = Node.WithRect(Id, Node);
        ivory.Rect!.At(0, 0, Stub.Left, Stub.Bottom);
        ivory.Add<HitArea>();
        paper = ivory.Add<Button>(button => button.Transition = Transition.None);
        paper.Clicked.Wire(tap);
        paper.ReleasesEnter();
        ivory.Add<FocusRing>(ring => ring.Control = paper);
    }

    void AddCells(int index)
    {
        for (var column = 0; column < BingoRules.Side; column++)
            for (var row = 0; row < BingoRules.Side; row++)
            {
                var cell = BingoCell.Add(Node, BingoRules.Number(index, column, row), column, Cell(column, row));
                cells[cell.Name] = cell;
            }
    }

    void AddStub(int index, BingoGameLogic table)
    {
        betLabel = Node.AddGoldText(betLabels[index], new TextStyle(TextStyle.Display, 24));
        betLabel.Rect.At(Figures.Box(Stub.MidX, 76, 66, 28));

        Input = SalonField.Add(Node, $"input{index + 1}", "");
        Input.Rect.At(Field);
        Input.MaxCharacters = 5;
        Input.ShowAsAmount(Words.Value with { Size = 12 }, left: 3, pencil: 12);
        Input.Submitted.Wire(keys.OnSubmitted);
        Input.EditEnded.Wire(_ => EndInput(table));

        less = SalonButton.Add(Node, Id + "Less", "−1", style: ButtonStyle.Small);
        less.Rect.At(Less);
        less.KeepsEnter = true;
        less.Clicked.Wire(() => table.TakeOneOff(Id));

        winPlate = Node.AddPainted("WinPlate", Painted.Get("bingo ticket win", BingoTicketPainter.PaintWin)).Node;
        winPlate.Rect!.At(Win);
        winPlate.Active = false;
        winLabel = Node.AddWords($"WinAmtLable{index + 1}", new TextStyle(TextStyle.DisplayBlack, 26), Words.QuietInk);
        winLabel.Rect.At(SKRect.Create(Win.Left + 2, Win.Top + 21, Win.Width - 4, 36));
        winLabel.Rich = winLabel.Wraps = false;
        (winLabel.BestFit, winLabel.BestFitMin, winLabel.BestFitMax) = (true, 12, 26);
    }

    /// After an amount and Enter, the field keeps the keyboard for the next amount. Escape discards the amount.
    void EndInput(BingoGameLogic table)
    {
        if (Engine.Input.WentDown(Key.Escape))
            Input.Text = "";
        var goesOn = Input.Text != "" && BingoKeys.EnterWentDown;
        keys.inputEntryEnd();
        table.IsClickSpent = table.WasRefused(() => table.makeInputBetOne(Id));
        if (goesOn)
            Input.BeginEdit();
    }

    /// Opens or closes betting. During a hand, tickets without a bet are darkened.
    public void TakeBets(bool areOpen)
    {
        if (!areOpen)
            Input.EndEdit();
        paper.Interactable = Input.Interactable = areOpen;
        less.Interactable = areOpen && Bet > 0;
        isIdle = !areOpen && Bet == 0;
    }

    public void Tap() => paper.Press();

    public void ClearBet()
    {
        Bet = 0;
        betLabel.Text = "";
    }

    public BingoCell? CellOf(string name) => cells.GetValueOrDefault(name);

    public void ShowWinOnTicket(string cell) => CellOf(cell)?.strtBlinkWinOn();

    public void Mark(int number) => CellOf($"{number}")?.Mark();

    public void StopResultTicket()
    {
        foreach (var cell in cells.Values)
            cell.Unmark();
    }

    /// Shows the amount exactly as the house sent it.
    public void ShowWin(string won)
    {
        hasWon = Rules.Money.TryRead(won, out var amount) && amount > 0;
        winLabel.Text = won;
        winLabel.Color = hasWon ? Words.GoldInk : Words.QuietInk;
        winPlate.Active = hasWon;
    }

    protected override void OnLateFrame()
    {
        var light = hasWon ? 1 : paper.State is ControlState.Hovered or ControlState.Pressed ? 0.55f : 0;
        glow.DrawnAlpha = Maths.MoveTowards(glow.DrawnAlpha, light, Time.Delta / 0.15f);
        var brightness = Maths.MoveTowards(print.DrawnTint.R, isIdle ? 0.66f : 1, Time.Delta);
        print.DrawnTint = new(brightness, brightness, brightness);
    }
}
