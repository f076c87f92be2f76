namespace Salon.Rules.CardsThree;

public enum ThreeCardAction { NONE, BLIND, CALL, PACK, SLIDESHOW, SHOW }

/// The rules that the table and the house share.
public static class ThreeCardRules
{
    public const string Room = "ZuzuZeriz";

    public const int Seats = 5, Boot = 100, TurnSeconds = 20;

    /// The "status" when a player has been given a seat.
    public const int Seated = 100;

    public static string? CommandOf(ThreeCardAction action) => action switch
    {
        ThreeCardAction.BLIND => "BL",
        ThreeCardAction.CALL => "CL",
        ThreeCardAction.PACK => "PK",
        ThreeCardAction.SLIDESHOW => "SH",
        ThreeCardAction.SHOW => "SLS",
        _ => null,
    };
}
