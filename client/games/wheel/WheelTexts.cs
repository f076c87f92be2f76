namespace Salon.Client.Wheel;

/// What a wheel table says. Tables change single texts using `with`. If a text is null, nothing is said.
public sealed record WheelTexts
{
    const string Rebet = "Please click on Rebet button";

    public static readonly WheelTexts Usual = new();

    public string TopUpWaits { get; init; } = "Please Accept Refresh Amount";
    public string Closed { get; init; } = "No More Play Please";
    public string NoChip { get; init; } = "Please select a Chip before placing bets!";
    public string WaitAtSpot { get; init; } = "Please Wait!";
    public string WaitAtButton { get; init; } = "Please Wait";
    public string WaitInSeries { get; init; } = "Please Wait! ";

    /// Shown when a series is stopped while the wheel turns.
    public string? StopsAfterSpin { get; init; }

    /// Shown while the last round's bets wait to be repeated: for a click on a spot, a right click, a chip placed by code,
    /// Double or odd and even, and Clear or Spin.
    public string RepeatAtSpot { get; init; } = Rebet;
    public string RepeatAtRemoval { get; init; } = Rebet;
    public string RepeatAtPlacing { get; init; } = "Please Click on Rebet button";
    public string RepeatAtDouble { get; init; } = Rebet;
    public string RepeatAtClear { get; init; } = Rebet;

    /// Shown with the offer to repeat: after a round that the player spun, and at the start of a timed one.
    public string? RepeatOffer { get; init; }
    public string RepeatHint { get; init; } = Rebet;

    /// If one of these texts says what the last round won, that text.
    public string? LastWin { get; init; }

    public string TooLittleForOddEven { get; init; } = "Insufficient balance to Double";
    public string TooLittleToRepeat { get; init; } = "Insufficient Balance";
    public string TooLittleForSeries { get; init; } = "Not Enough Balance!";

    public string? BettingOver { get; init; } = "Betting Time is over Now!";
    public string? SecondNotice { get; init; } = "Please Wait!!";

    /// If set, a player without a connection is told this and can't leave.
    public string? Disconnected { get; init; } = "Server Disconnected, please close the game !";
}
