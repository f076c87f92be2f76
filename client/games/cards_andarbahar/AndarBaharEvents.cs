using Salon.Net;
using Salon.Rules;

namespace Salon.Client.CardsAndarBahar;

/// The code of the house card, at each start of a hand; none if the house hasn't told it.
public delegate void ProvideHouseCardDetails(string? houseCardNo);

/// The house's "PMR".
public delegate void ProvideCardsDetails(INetObject datObject);

/// The "winamount" as the house wrote it, when the win is shown.
public delegate void ProvideWinningDetails(string winAmount);

public delegate void ProvideTimerValue(int secondsLeft, RoundPhase phase);

public delegate void ClearCardDetails();

public delegate void DistributionDoneDetails();

public delegate void OnClear();
