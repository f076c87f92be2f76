using System.Numerics;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.CardsAndarBahar;
using static Salon.Client.CardsAndarBahar.AndarBaharPrint;

namespace Salon.Client.CardsAndarBahar;

/// The house card and the two rows, which are dealt card by card from behind it.
public sealed class CardsController : Component
{
    const float HouseCardWidth = 96;

    static readonly Vector2 housePlace = new(MiddleX, HouseCardY);

    readonly Queue<(PlayingCard? Face, Vector2 Place)> undealt = [];

    /// A ray of light that sweeps over the feathers when it is shown.
    public Node sheen = null!;

    public CardPack pack = null!;

    Node rows = null!;
    CardFlight? lastCard;

    public event DistributionDoneDetails? DistributionDone;

    public CardFlight houseCard { get; private set; } = null!;

    public List<CardFlight> ActiveCards { get; } = [];

    public bool IsDistributingDone { get; private set; } = true;

    protected override void OnCreate()
    {
        rows = Node.AddLayer("Rows");
        houseCard = CardFlight.Add(Node, CardPack.PaintedAt(HouseCardWidth), housePlace);
        houseCard.Node.Active = false;
    }

    /// After the computer has slept, the deal is long over.
    protected override void OnPause(bool paused)
    {
        if (!paused)
            FinishDeal();
    }

    public static string[] getCardsList(string? cardsString) => (cardsString ?? "").Split('|');

    /// Alternates between the two while both have cards, then adds the rest.
    public static IEnumerable<T> alternateMerge<T>(IEnumerable<T> first, IEnumerable<T> second) =>
        first.Index().Concat(second.Index()).OrderBy(entry => entry.Index).Select(entry => entry.Item);

    public void DistributeCards(INetObject datObject)
    {
        lastCard = null;
        var MergerdCards = alternateMerge(Row("cardsForBahar", Bahar), Row("cardsForAndar", Andar));
        foreach (var (code, place) in MergerdCards.TakeWhile(card => card.Code != ""))
            undealt.Enqueue((PlayingCard.TryParse(code, out var face) ? face : null, place));
        IsDistributingDone = false;
        StartRoutine(TweenRoutine());

        IEnumerable<(string Code, Vector2 Place)> Row(string key, Side side) =>
            getCardsList(datObject.GetUtfString(key)).Select((code, i) => (code, new Vector2(FirstCardX + i * CardStep, side.LaneY)));
    }

    /// Places the remaining cards of a running deal immediately.
    public void FinishDeal()
    {
        if (IsDistributingDone)
            return;
        StopRoutine(nameof(TweenRoutine));
        while (undealt.TryDequeue(out var next))
            AddCard(next.Face, next.Place)?.Show(next.Face);
        EndDeal();
    }

    /// Shows the house card. An unknown card stays face down.
    public void OnHouseCardDisplay(string? houseCardNo)
    {
        StopRoutine(nameof(RotateCards));
        StartRoutine(RotateCards(houseCardNo));
    }

    public void ClearDeck()
    {
        foreach (var card in ActiveCards)
            card.LeaveTo(card.Node.Place with { X = FirstCardX }, 0.4);
        if (ActiveCards.Count > 0)
            GameKit.SalonButton.Sound("Table/wipe", 1);
        ActiveCards.Clear();
        sheen.Active = false;
    }

    IEnumerator<Wait> TweenRoutine()
    {
        // Timed by the clock, so that a long deal fits into its round at any frame rate.
        var since = GameStopwatch.StartNew();
        for (var dealt = 1; undealt.TryDequeue(out var next); dealt++)
        {
            AddCard(next.Face, housePlace)?.DealTo(next.Place, next.Face!.Value, AndarBaharRules.SecondsACard);
            while (since.Elapsed.TotalSeconds < dealt * AndarBaharRules.SecondsACard)
                yield return Wait.Frame;
        }
        EndDeal();
    }

    /// Deals a card to its position. An unknown card leaves a gap in the row.
    CardFlight? AddCard(PlayingCard? face, Vector2 place)
    {
        if (face is null)
            return null;
        lastCard = CardFlight.Add(rows, pack, place);
        ActiveCards.Add(lastCard);
        return lastCard;
    }

    void EndDeal()
    {
        IsDistributingDone = true;
        if (lastCard is not null)
            HighlightCard(lastCard);
        DistributionDone?.Invoke();
    }

    void HighlightCard(CardFlight card)
    {
        card.LightUp();
        sheen.Active = true;
    }

    IEnumerator<Wait> RotateCards(string? houseCardNo)
    {
        houseCard.Node.Active = false;
        houseCard.Show(null);
        yield return Wait.Seconds(0.5);
        houseCard.Node.Active = true;
        houseCard.FlyTo(housePlace, 0.3);
        yield return Wait.Seconds(1);
        if (PlayingCard.TryParse(houseCardNo, out var face))
            houseCard.TurnUp(face, 0.5);
    }
}
