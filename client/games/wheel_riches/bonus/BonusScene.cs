/*
 * Builds the nodes of the bonus reel from the back to the front and wires them to a
 * WheelOfRichesBonusLogic, which runs the game itself. The fan, the tower, the reel and the glass
 * hang under the stage's middle, so they rise together. The button calls BonusSpin, and the
 * Entrance function poses the tower and the fan for a given number of seconds.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using static Salon.Client.WheelRiches.BonusPainter;

namespace Salon.Client.WheelRiches;

/// The bonus reel in a tower that rises, in front of a fan that opens.
static class BonusScene
{
    const float RiseSeconds = 0.4f, OpeningSeconds = 0.45f, SunkBy = 540;

    public static WheelOfRichesBonusLogic Add(Node layer, WheelOfRichesLogic table)
    {
        var stage = FeatureStage.Add(layer, "BonusLogic", table.lastWin!, Centre, Palette.Hex(0xFF9A4A));
        var middle = stage.Middle;
        var panel = stage.Node.Add<WheelOfRichesBonusLogic>(panel => panel.gameLogic = table);
        panel.audioSrc = stage.AddSound("Table/reel");
        var fan = middle.AddPoint("Pin", new(0, FanPin)).AddDrawing("Fan", Painted.Get("bonus fan", PaintFan)).Node;
        middle.AddDrawing("Tower", Painted.Get("bonus tower", PaintTower));
        AddReel(middle, panel);
        middle.AddDrawing("Glass", Painted.Get("bonus glass", PaintGlass));
        panel.btnBonus = stage.AddSpinButton("btnBonus", "BONUS", BonusPainter.Button, panel.BonusSpin);
        stage.Entrance = seconds =>
        {
            // The tower rises first and the fan opens after it: the clamp holds the fan at a fifth
            // of its width until 0.4 seconds, and it is fully open at 0.85.
            var risen = Ease.OutCubic.At(Math.Min(1, seconds / RiseSeconds));
            middle.Rect!.AnchoredPosition = new(Centre.X, -Centre.Y - SunkBy * (1 - risen));
            var opened = Ease.OutCubic.At(Math.Clamp((seconds - RiseSeconds) / OpeningSeconds, 0, 1));
            fan.LocalScale = new(0.2f + 0.8f * opened, 0.85f + 0.15f * opened, 1);
        };
        return panel;
    }

    static void AddReel(Node middle, WheelOfRichesBonusLogic panel)
    {
        panel.slotMachine = Node.WithRect("slotMachine", middle);
        panel.slotMachine.Rect!.At(Window.Left, Window.Top, Window.Width, Window.Height);
        panel.slotMachine.Add<ClipArea>();
        // The strip stops a little short of its last slot, so its parent is placed that much lower.
        var drum = panel.slotMachine.AddPoint("Drum", new(Window.Width / 2, Window.Height / 2 + panel.reboundAmount));
        panel.reel = drum.AddPoint("reel");
        panel.reel.Add<WheeoOfRichesBonus>();
        // The names matter, as the logic finds the winning sprite by comparing its name with
        // bonusValue. So does the order: random fillers are taken from the first seven, so there
        // must be at least that many.
        panel.multiplierSprites = [.. Symbols.Select(symbol =>
            Painted.Get($"bonus symbol {symbol.Times}", density => PaintSymbol(symbol.Times, density)).Named($"{symbol.Times}"))];
        // The template for the slots hangs beside the reel and not in it, because each new strip
        // destroys the reel's children. It stays inactive; AddSlot activates the copies.
        panel.pfSlot = drum.AddPoint("pfSlot");
        panel.pfSlot.AddDrawing("Symbol", Painted.Get("bonus symbol unknown", density => PaintSymbol(null, density)));
        panel.pfSlot.Active = false;
    }
}
