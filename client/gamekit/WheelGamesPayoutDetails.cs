/*
 * Holds, for the whole program, the payouts of the room that the player is in. A message's two
 * containers are stored with setInsidebets and setOutsidebets, and then handlPayoutDetails copies
 * their entries into the numeric fields. Storing a container alone changes no number, so that call
 * has to come last. Forget empties everything by running the same copy on two new, empty
 * containers.
 */
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// What the house pays for each kind of bet, according to its last message.
public static class WheelGamesPayoutDetails
{
    public static double straightBet;
    public static double splitBet;
    public static double streetBet;
    public static double carnorBet;
    public static double sixBet;
    public static double doublezeroonerowBet;
    public static double doublezerosplitBet;
    public static double dozenBet;
    public static double evenoddBet;
    /// <summary>
    /// Has no entry in either container, so handlPayoutDetails leaves it alone and Forget must
    /// clear it itself.
    /// </summary>
    public static double zeroBet;

    public static INetObject insidebets = new NetObject();
    public static INetObject outsidebets = new NetObject();
    /// Whether the room that the player is in has sent its payouts.
    public static bool IsKnown { get; private set; }

    public static bool amwheel;
    public static int wheeltype;

    /// <summary>
    /// Runs once, at the first use of this class, so Forget is registered before any payout can be
    /// stored.
    /// </summary>
    static WheelGamesPayoutDetails() => Statics.OnReset(Forget);

    /// Clears the payouts: those of one room don't apply to the next.
    public static void Forget()
    {
        (insidebets, outsidebets) = (new NetObject(), new NetObject());
        (amwheel, wheeltype, zeroBet) = (false, 0, 0);
        // Reads the new, empty containers, which sets each field that comes from them to 0.
        handlPayoutDetails();
        // Must follow the call above, which sets this to true even for empty containers.
        IsKnown = false;
    }

    public static double getStraightBet() => straightBet;
    public static void setStraightBet(double pays) => straightBet = pays;
    public static double getSplitBet() => splitBet;
    public static void setSplitBet(double pays) => splitBet = pays;
    public static double getStreetBet() => streetBet;
    public static void setStreetBet(double pays) => streetBet = pays;
    public static double getCarnorBet() => carnorBet;
    public static void setCarnorBet(double pays) => carnorBet = pays;
    public static double getSixBet() => sixBet;
    public static void setSixBet(double pays) => sixBet = pays;
    public static double getDoublezeroonerowBet() => doublezeroonerowBet;
    public static void setDoublezeroonerowBet(double pays) => doublezeroonerowBet = pays;
    public static double getDozenBet() => dozenBet;
    public static void setDozenBet(double pays) => dozenBet = pays;
    public static double getEvenoddBet() => evenoddBet;
    public static void setEvenoddBet(double pays) => evenoddBet = pays;
    public static void setDoublezerosplitBet(double pays) => doublezerosplitBet = pays;
    public static void setInsidebets(INetObject bets) => insidebets = bets;
    public static void setOutsidebets(INetObject bets) => outsidebets = bets;
    public static void setAmwheel(bool isAmerican) => amwheel = isAmerican;
    public static void setWheeltype(int type) => wheeltype = type;

    /// Assigns the containers to the kinds of bets; a missing one pays nothing.
    public static void handlPayoutDetails()
    {
        IsKnown = true;
        straightBet = insidebets.GetDouble("STRAIGHTBETSPAY");
        splitBet = insidebets.GetDouble("SPLITBETSPAY");
        streetBet = insidebets.GetDouble("STREETBETSPAY");
        // The field and its key are spelled differently; the key has to match the house's message.
        carnorBet = insidebets.GetDouble("CORNERBETSPAY");
        // The bet on six numbers goes by the name of a line bet in the message.
        sixBet = insidebets.GetDouble("LINEBETSPAY");
        doublezeroonerowBet = insidebets.GetDouble("DOUBLEZEROONEROWPAY");
        doublezerosplitBet = insidebets.GetDouble("DOUBLEZEROSPLITPAY");
        // From here on the values come from the outside bets, so both containers must be in place
        // before this method is called.
        dozenBet = outsidebets.GetDouble("DOZEN");
        evenoddBet = outsidebets.GetDouble("EVENODD");
    }
}
