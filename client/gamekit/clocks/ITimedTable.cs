using Salon.Rules;

namespace Salon.Client.GameKit;

/// What a clock needs from its table. Opening, closing and sending happen once a round.
public interface ITimedTable
{
    void OpenBets();

    void CloseBets();

    void SendBets();

    void AskTime();

    void ShowClock(int left, RoundPhase phase);
}
