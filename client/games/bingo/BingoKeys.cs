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

    public static bool EnterWentDown => Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter);

    public void inputEntryStart() => isInputStarted = true;

    public void inputEntryEnd() => isInputStarted = false;

    public void onPressAction() => nextHit = Time.Now + RepeatDelay;

    /// Enter places the amount in a ticket's field. In an empty field it plays.
    public void OnSubmitted(string typed)
    {
        if (typed == "" && EnterWentDown)
            Play();
    }

    protected override void OnFrame()
    {
        table.IsClickSpent &= Input.Held(MouseButton.Left) || Input.Touches.Count > 0;
        // A click may have given a field the keyboard in this very frame.
        if (table.m_gTicket.IsTypedIn)
            inputEntryStart();
        if (table.isWindowopend || isInputStarted)
            return;
        BetByDigits();
        PressButtons();
        if (PlayKey.WentDown)
            Play();
    }

    void Play()
    {
        if (table.startButton.Active)
            table.startButton.Get<Button>()!.Press();
    }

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
            if (table.WasRefused(table.m_gTicket[i].Tap))
                nextHit = double.PositiveInfinity;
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
