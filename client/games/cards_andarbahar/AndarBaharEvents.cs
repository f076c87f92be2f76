using Salon.Net;
using Salon.Rules;

namespace Salon.Client.CardsAndarBahar;

/// Gets the code of the house card at the start of each hand; null if the house hasn't sent it.
public delegate void ProvideHouseCardDetails(string? houseCardNo);

/// Gets the house's "PMR" message.
public delegate void ProvideCardsDetails(INetObject datObject);

/// Gets the "winamount" exactly as the house sent it, when the win is shown.
public delegate void ProvideWinningDetails(string winAmount);

public delegate void ProvideTimerValue(int secondsLeft, RoundPhase phase);

public delegate void ClearCardDetails();

public delegate void DistributionDoneDetails();

public delegate void OnClear();
