using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// What the house pays for each kind of bet, as it last told.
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
    public static double zeroBet;

    public static INetObject insidebets = new NetObject();
    public static INetObject outsidebets = new NetObject();
    public static bool amwheel;
    public static int wheeltype;

    static WheelGamesPayoutDetails() => Statics.OnReset(() =>
    {
        (insidebets, outsidebets) = (new NetObject(), new NetObject());
        (amwheel, wheeltype, zeroBet) = (false, 0, 0);
        handlPayoutDetails();
    });

    /// Spreads the containers over the kinds of bets; what is missing pays nothing.
    public static void handlPayoutDetails()
    {
        straightBet = insidebets.GetDouble("STRAIGHTBETSPAY");
        splitBet = insidebets.GetDouble("SPLITBETSPAY");
        streetBet = insidebets.GetDouble("STREETBETSPAY");
        carnorBet = insidebets.GetDouble("CORNERBETSPAY");
        sixBet = insidebets.GetDouble("LINEBETSPAY");
        doublezeroonerowBet = insidebets.GetDouble("DOUBLEZEROONEROWPAY");
        doublezerosplitBet = insidebets.GetDouble("DOUBLEZEROSPLITPAY");
        dozenBet = outsidebets.GetDouble("DOZEN");
        evenoddBet = outsidebets.GetDouble("EVENODD");
    }
}
