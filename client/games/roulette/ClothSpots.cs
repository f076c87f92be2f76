using Salon.Client.Art;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Places the spots on the printed cloth, with a container for each kind. A spot's pivot is where its chips are placed.
public static class ClothSpots
{
    /// Fills a layer of the stage's size. Returns the container of the numbers, whose child k is number k.
    public static Node Build<TSpot>(Node layer, RouletteKind kind) where TSpot : RouletteSpot, new()
    {
        var numbers = AddContainer(layer, BetType.STRAIGHT);
        if (kind.Cloth.Numbers[0] > 0)
            _ = Node.WithRect("NoZero", numbers);
        foreach (var spots in kind.Cloth.Spots.GroupBy(spot => spot.Kind))
        {
            var container = spots.Key == BetType.STRAIGHT ? numbers : AddContainer(layer, spots.Key);
            foreach (var spot in spots)
                Add<TSpot>(container, spot, kind.Print.PlaceOf(spot));
        }
        return numbers;
    }

    public static Node AddContainer(Node layer, BetType kind)
    {
        var container = Node.WithRect(ContainerOf(kind), layer);
        container.Rect!.Stretch();
        return container;
    }

    public static TSpot Add<TSpot>(Node container, ClothSpot spot, SpotPlace place) where TSpot : RouletteSpot, new()
    {
        var (box, seat) = place;
        var node = Node.WithRect(spot.Position.ToString(), container);
        node.Rect!.Pivot = new((seat.X - box.Left) / box.Width, 1 - (seat.Y - box.Top) / box.Height);
        node.Rect.At(box.Left, box.Top, box.Width, box.Height);
        node.Add<Picture>(picture => picture.Color = Color.Clear);
        // Tab and the arrow keys move between the buttons, not through all the spots.
        node.Add<Button>(button => button.Navigation.Automatic = false);
        return node.Add<TSpot>(component =>
        {
            component.betType = spot.Kind;
            component.minBetLimit = spot.MinBet;
            component.maxBetLimit = spot.MaxBet;
        });
    }

    public static string ContainerOf(BetType kind) => kind switch
    {
        BetType.STRAIGHT => "1-Straight-Bets_sprite",
        BetType.SPLIT => "2-SplitBets_sprite",
        BetType.STREET => "3-Streets-Bets_sprite",
        BetType.CORNER => "4-Corner-Bets_sprite",
        BetType.ZERO => "5-Zero-Bet_sprite",
        BetType.LINE => "6-Line-Bets_sprite",
        BetType.DOZEN => "7-DozenBet_sprite",
        BetType.COLUMN => "8-Columns-bets_sprite",
        BetType.NEIGHBOUR => "neighbourBets_sprite",
        _ => "0-OtherBets-sprite",
    };
}
