/*
 * Opens an evening at ERoulette with 1000 and lets derived tests bet, spin and wait for the
 * result.
 */
using Salon.Client.RouletteEuropean;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public abstract class AtTheOnDemandTable : IDisposable
{
    protected readonly Evening evening = Evening.At("ERoulette", balance: 1000);

    protected static ERGameLogic Table => Find.ByType<ERGameLogic>()!;

    public void Dispose()
    {
        // The evening closes first, so that errors logged while closing also fail the test.
        evening.Dispose();
        Assert.DoesNotContain(Log.Recent, line => line.Level == LogLevel.Error);
    }

    protected static void Bet()
    {
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 17);
    }

    protected void Spin(bool win)
    {
        // Keeps bets that already lie on the cloth; win refers to the 17 that Bet stakes.
        if (Table.totalBet == 0)
            Bet();
        evening.House.All.NextResult("ERoulette", win ? "17" : "0");
        Table.sendBetsInfo();
        Settled();
    }

    protected void Settled()
    {
        // Without this check, a spin that never began would pass for a finished one.
        Assert.True(Table.BIsWheelRotating());
        evening.Until(() => !Table.BIsWheelRotating(), within: 10);
    }
}
