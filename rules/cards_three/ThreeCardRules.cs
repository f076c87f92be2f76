namespace Salon.Rules.CardsThree;

public enum ThreeCardAction { NONE, BLIND, CALL, PACK, SLIDESHOW, SHOW }

/// What table and house agree on.
public static class ThreeCardRules
{
    public const string Room = "ZuzuZeriz";

    public const int Seats = 5, Boot = 100, TurnSeconds = 20;

    /// The "status" of a seat that was given.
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
