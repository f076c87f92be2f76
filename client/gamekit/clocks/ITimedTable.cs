using Salon.Rules;

namespace Salon.Client.GameKit;

/// What a clock asks of its table. Open, close and send come once a round.
public interface ITimedTable
{
    void OpenBets();

    void CloseBets();

    void SendBets();

    void AskTime();

    void ShowClock(int left, RoundPhase phase);
}
