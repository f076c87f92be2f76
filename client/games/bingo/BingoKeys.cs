using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Bingo;

/// 1 to 6: bet, repeatedly while held. B and S: big and small. Delete: take. C: clear. Enter: play.
public sealed class BingoKeys : Component
{
    const double RepeatDelay = 0.2, timeFreq = 0.05;

    public BingoGameLogic table = null!;

    double nextHit;

    /// Whether a text field has the keyboard.
    bool isInputStarted;

    public void inputEntryStart() => isInputStarted = true;

    public void inputEntryEnd() => isInputStarted = false;

    public void onPressAction() => nextHit = Time.Now + RepeatDelay;

    protected override void OnFrame()
    {
        if (table.isWindowopend)
            return;
        if (!isInputStarted)
        {
            BetByDigits();
            PressButtons();
        }
        if ((Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter)) && table.startButton.Active && !IsEnterTaken())
            table.startButton.Get<Button>()!.Press();
    }

    /// Returns whether Enter is needed elsewhere: for a typed amount, or for a button selected with the keyboard.
    bool IsEnterTaken() => isInputStarted ? table.m_gTicket.HasTypedAmount : !PlayKey.IsFree;

    void BetByDigits()
    {
        var isDue = Time.Now >= nextHit;
        for (var i = 0; i < table.m_gTicket.Count; i++)
        {
            var (digit, pad) = (Key.Digit1 + i, Key.Pad1 + i);
            if (Input.WentDown(digit) || Input.WentDown(pad))
                onPressAction();
            else if (isDue && (Input.Held(digit) || Input.Held(pad)))
                nextHit = Time.Now + timeFreq;
            else
                continue;
            table.m_gTicket[i].Tap();
        }
    }

    void PressButtons()
    {
        if (Input.WentDown(Key.B))
            table.BigMoney();
        if (Input.WentDown(Key.S))
            table.SmallMoney();
        if (Input.WentDown(Key.Delete) || Input.WentDown(Key.PadPoint))
            table.TakeMoney();
        if (Input.WentDown(Key.C) && table.clearButton.Active)
            table.ClearAllBets();
    }
}
