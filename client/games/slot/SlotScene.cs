using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;
using static Salon.Client.Slot.SlotCabinetPainter;

namespace Salon.Client.Slot;

static class SlotScene
{
    public static void Build()
    {
        var frame = new TableFrame(Felts.Onyx, Print);
        var table = TableFrame.AddLogic<ThreeReelSlotManager>();
        table.balanceLabel = frame.AddBalance();
        table.playLabel = frame.AddTotalBet();
        table.playerIDLabel = frame.AddPlayer();
        table.handLabel = frame.AddHand();
        table.sign = frame.AddSign();
        table.sign.ClosedWords = "GOOD LUCK";
        table.winLabel = frame.AddUnseenLabel("WinAmount");
        table.alert = frame.AddAlert(MiddleX, 496);

        CardPack.AddManager(CardWidth);
        var reels = table.reelController = AddReels(frame.Stage, table);
        AddStake(frame, table, reels);
        table.spinButton = frame.AddMainButton("Spin", "Spin", reels.SpinTheReels).Get<Button>()!;
        table.Node.Add<SlotKeys>(keys => keys.table = table);
        frame.Keys.Tell(HouseKey.Enter, "Spin");
        frame.Keys.Tell(HouseKey.C, "Clear");

        frame.AddHistoryKey(table.ShowHistoryPanel);
        frame.AddRulesKey(table.ShowPayoutPanel);
        frame.AddLeaveKey(table.CloseGame);
        table.menu = SlotMenu.Add(frame);
        table.payouts = new PayList(frame, table.HidePayoutPanel);
        table.history = frame.AddHistory(
            table.HideHistoryPanel, RowColumn.No, RowColumn.Hand, RowColumn.Result("CARDS", 110), RowColumn.Play, RowColumn.Won);
    }

    static ReelAnimationController AddReels(Node stage, ThreeReelSlotManager table)
    {
        stage.AddPainted("Cabinet", Painted.Get("slot cabinet", Paint)).Rect.At(Cabinet);
        var drums = AddLayer("Reels");
        for (var i = 0; i < 3; i++)
            stage.AddPainted("Curve", Painted.Get("slot curve", PaintCurve)).Rect.At(Drum(i));
        var (lights, above) = (AddLayer("CardLights"), AddLayer("RaisedCards"));
        drums.Add<AudioSource>();
        return drums.Add<ReelAnimationController>(reels =>
        {
            reels.manager = table;
            reels.ShadowEffect = drums.Add<ClipArea>();
            reels.ReelScrollOne = AddReel("ReelOne", 0);
            reels.ReelScrollTwo = AddReel("ReelTwo", 1);
            reels.ReelScrollThree = AddReel("ReelThree", 2);
            reels.lights = ChaseLights.Add(stage);
        });

        Reel AddReel(string name, int index) => Reel.Add(name, index + 1, Drum(index).MidX - Doorway.MidX, drums, lights, above);

        Node AddLayer(string name)
        {
            var layer = Node.WithRect(name, stage);
            layer.Rect!.At(Doorway);
            return layer;
        }
    }

    static void AddStake(TableFrame frame, ThreeReelSlotManager table, ReelAnimationController reels)
    {
        frame.AddRailPlace("Suits", SuitRow).AddPainted("Engraving", Painted.Get("slot suits", PaintSuits)).Rect.Stretch();
        table.clearButton = frame.AddRailButton(0, "Clear", "Clear", table.ClearAllBet, icon: "close").Get<Button>()!;
        table.minusButton = frame.AddRailButton(SKRect.Create(700, 640, 76, 56), "Minus", "", table.DecreaseBet, "remove").Get<Button>()!;

        var field = table.betInput = HouseField.Add(frame.AddRailPlace("StepPlace", SKRect.Create(784, 640, 244, 56)), "Step", "");
        field.Rect.At(0, 0, 244, 56);
        field.MostCharacters = 5;
        field.Node.AddWords("Caption", Words.Caption, Words.CaptionInk, "BET STEP", Anchor.MiddleLeft).Rect.At(18, 0, 80, 56);
        field.ShowAsAmount(Words.Money, left: 98, pencil: 16);
        field.Changed.Wire(_ => table.ResetTheModifierBtn());
        reels.inputField = field.Node.Add<ValidatorInput>(filter => filter.manager = table);

        table.plusButton = frame.AddRailButton(SKRect.Create(1036, 640, 76, 56), "Plus", "", table.IncreaseBet, "add").Get<Button>()!;
    }
}
