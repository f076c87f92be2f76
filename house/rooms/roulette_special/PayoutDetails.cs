using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.RouletteSpecial;

/// The special tables never ask for the payouts of their bets, so they are sent unasked: the odds to one, or 0 for a bet
/// that isn't on the cloth.
static class PayoutDetails
{
    public static void Send(Seat seat, RouletteCloth cloth)
    {
        var inside = new NetObject();
        inside.PutDouble("STRAIGHTBETSPAY", Pays(BetType.STRAIGHT));
        inside.PutDouble("SPLITBETSPAY", Pays(BetType.SPLIT));
        inside.PutDouble("STREETBETSPAY", Pays(BetType.STREET));
        inside.PutDouble("CORNERBETSPAY", Pays(BetType.CORNER));
        inside.PutDouble("LINEBETSPAY", Pays(BetType.LINE));
        inside.PutDouble("DOUBLEZEROONEROWPAY", Pays(BetType.ZERO, 9));
        inside.PutDouble("DOUBLEZEROSPLITPAY", Pays(BetType.ZERO));
        var outside = new NetObject();
        outside.PutDouble("DOZEN", Pays(BetType.DOZEN));
        outside.PutDouble("EVENODD", Pays(BetType.OTHER));

        var message = new NetObject();
        message.PutBool("aw", cloth.Numbers.Contains(RouletteLayout.DoubleZero));
        message.PutInt("wt", cloth.Numbers.Length);
        message.PutNetObject("insideBets", inside);
        message.PutNetObject("outsideBets", outside);
        seat.Send("payoutdetails", message);

        double Pays(BetType kind, int position = 1) => cloth.Find(kind, position)?.Returns - 1 ?? 0;
    }
}
