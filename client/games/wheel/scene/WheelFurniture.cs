/*
 * Adds the shared controls to a TableFrame, wires them to the table's methods and stores them in
 * the table's fields, through which the table later updates, shows and hides them. A table may go
 * without the optional buttons, whose fields then stay null. AddBetButtons must come before
 * AddDoubleEffects, which needs the Double button.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Wheel;

/// Everything in the rails that all wheel tables share.
public static class WheelFurniture
{
    /// <summary>
    /// Must run before the table starts, since OnStart writes to HandIdLabel without a null check.
    /// </summary>
    public static void AddNumbers(this TableFrame frame, WheelTable table)
    {
        table.balanceLabel = frame.AddBalance();
        table.totalBetLabel = frame.AddTotalBet();
        table.playerIDLabel = frame.AddPlayer();
        table.HandIdLabel = frame.AddHand();
        table.otherScript = frame.AddPictures();
        table.RefreshButton = frame.AddTopUp("Refresh", table.RefreshChips);
        table.lastWin = frame.AddSign();
        // Passed as a function, so the sign can ask for the invitation that fits the table's
        // current state.
        table.lastWin.Asks = () => table.Invitation;
    }

    /// rebet is the caption of the third button.
    public static void AddBetButtons(this TableFrame frame, WheelTable table, string rebet = "Rebet", bool blinks = true)
    {
        table.clearButton = frame.AddRailButton(0, "Clear", "Clear", table.ClearAllBet, icon: "close");
        table.doubleButton = frame.AddRailButton(1, "Double", "Double", table.DoubleBet, sign: "×2");
        table.rebetButton = frame.AddRailButton(2, "Rebet", rebet, table.Rebet, icon: "replay", isOffer: blinks);
        frame.Keys.ListClearAndDouble();
        frame.Keys.List(SharedKey.Delete, rebet);
        // Keeps the sign in step with the button's caption: "Repeat" gives "PRESS REPEAT".
        table.RebetInvitation = "PRESS " + rebet.ToUpperInvariant();
    }

    /// Makes Double blink and pulse to invite the player.
    public static void AddDoubleEffects(this WheelTable table) => table.AddDoubleEffects<BlinkEffect>();

    /// <summary>
    /// TBlink has to derive from BlinkEffect because InviteToDouble looks the effect up by that
    /// type, and starts and stops it together with the tweenButton.
    /// </summary>
    public static void AddDoubleEffects<TBlink>(this WheelTable table) where TBlink : BlinkEffect, new()
    {
        table.doubleButton!.Add<TBlink>();
        table.doubleButton.Add<tweenButton>();
    }

    public static void AddCornerButtons(this TableFrame frame, WheelTable table)
    {
        // Both buttons only open their window. ShowWindowKeys decides when they react.
        table.Historybutton = frame.AddHistoryButton(table.ShowHistory);
        table.Rulesbutton = frame.AddRulesButton(table.ShowRules);
    }

    /// Spin and Stop share the main button's position; the count of automatic rounds takes the fourth.
    public static void AddSpinning(this TableFrame frame, OneWheelTable table)
    {
        table.spinButton = frame.AddMainButton("Spin", "Spin", table.SendBetInfo);
        frame.Keys.List(SharedKey.Enter, "Spin");
        table.stopAutoSpinButton = frame.AddMainButton("Stop", "Stop", table.StopAutoSpin);
        // StopDark is looked up two levels above the Stop button, so this line depends on the
        // nodes that AddMainButton creates. A change to that nesting or name would break it.
        table.stopAutoSpinButton.Parent!.Parent!.Child("StopDark")!.Active = false;
        // The three parts fill the width of 132: Fewer from 0 to 40, the count from 40 to 92, and
        // More from 92 to 132.
        var place = frame.AddRailPlace("AutoSpins", SKRect.Create(980, 632, 132, 64));
        place.AddWords("Caption", Words.Caption, Words.CaptionInk, "AUTO SPINS").Rect.At(0, 0, 132, 18);
        table.autoDecreaseButton = AddStep("Fewer", "remove", 0, table.DecreaseAutoSpin);
        table.autoIncreaseButton = AddStep("More", "add", 92, table.IncreaseAutoSpin);
        table.txtAutoSpinAmount = place.AddGoldText("AutoSpinAmount", new TextStyle(TextStyle.Display, 24), "1");
        table.txtAutoSpinAmount.Rect.At(40, 24, 52, 40);

        // x counts from the left edge of the rail place, not of the stage. The top at 24 leaves
        // room for the caption, which is 18 high.
        Button AddStep(string name, string icon, float x, Action clicked)
        {
            var button = SalonButton.Add(place, name, "", icon, ButtonStyle.Small);
            button.Rect.At(x, 24, 40, 40);
            button.KeepsEnter = true;
            button.Clicked.Wire(clicked);
            return button;
        }
    }
}
