/*
 * Reads a spot's type and position numbers as the kind, side and colour of its bet, by casting, so
 * the order of the enum members must match those numbers.
 */
using Salon.Client.Wheel;
using Salon.Rules.WheelRiches;

namespace Salon.Client.WheelRiches;

public sealed class WheelOfRichesBetRegion : TooltipSpot
{
    public enum BetType { NONE = -1, OTHER, STRAIGHT, SPLIT, STREET, CORNER, ZERO, LINE, DOZEN, COLUMN }

    public new enum OtherType { NONE, RED, CYAN, YELLOW, PINK, EVEN, ODD, ONE_TO_EIGHTEEN, NINETEEN_TO_THIRTYSIX }

    public enum NumberColor { NONE, RED, CYAN, YELLOW, PINK }

    public BetType betType => (BetType)BetTypeNumber;

    /// <summary>
    /// On a straight bet the position is a pocket, so a cast would mislead: pocket 5 would read as
    /// EVEN.
    /// </summary>
    public new OtherType otherType => IsStraight ? OtherType.NONE : (OtherType)BetPosNumber;

    public NumberColor betColor => IsStraight ? (NumberColor)RichesBoard.ColorOf(BetPosNumber) : NumberColor.NONE;

    protected override bool TellsStake => gameLogic.TakesBets && !gameLogic.IsRebet && gameLogic.Shown is null;
}
