using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Tests;

/// The rounds in the wire transcripts of the wheels.
public static class WheelTranscript
{
    static WheelTable Table => Find.ByType<WheelTable>()!;

    public static bool TakesBets() => Table.BetAcceptFlag;

    /// A top-up, a win, and the same bets again, which the house refuses. In a timed room there is a third round without a bet,
    /// and the player comes back after its draw and waits for the next one.
    public static Action<Evening> Of(string result, Action<Evening> place) => evening =>
    {
        for (var round = 0; round < 3; round++)
            evening.House.NextResult(result);
        evening.House.TopUp(500);
        evening.Seconds(0.2);
        evening.Click("Refresh");
        place(evening);
        Play(evening);
        evening.Until(() => WheelPlay.CanPress("Rebet"), 20, "Rebet");
        evening.Click("Rebet");
        evening.House.RefuseNextBet();
        Play(evening);
        if (Table.IsTimed)
        {
            evening.UntilDrawn();
            ComeBackAtOnce(evening);
            evening.UntilOpened();
            return;
        }
        evening.Until(() => WheelPlay.CanPress("Clear") || WheelPlay.CanPress("Rebet"), 20, "the refusal");
        if (WheelPlay.CanPress("Clear"))
            evening.Click("Clear");
    };

    public static void UntilOpened(this Evening evening)
    {
        evening.Until(TakesBets, 20, "the next round");
        evening.Seconds(0.2);
    }

    public static void UntilDrawn(this Evening evening)
    {
        bool IsDrawn() => evening.House.IntoRound(Evening.Scene)!.Value.TotalSeconds >= Table.Cycle!.DrawAt;
        evening.Until(() => !IsDrawn(), 20, "the next round");
        evening.Until(IsDrawn, Table.Cycle!.Length, "the draw");
        evening.Seconds(0.2);
    }

    static void Play(Evening evening)
    {
        if (Table.IsTimed)
            evening.UntilDrawn();
        else
            evening.Click("Spin");
    }

    static void ComeBackAtOnce(Evening evening)
    {
        var room = Evening.Scene;
        Table.LevelSelect();
        evening.UntilScene("MainMenu");
        evening.SitDown(room);
    }
}
