/*
 * Shows the chosen team on the board and lets the player change it. Add makes the selector, gives
 * it both teams' sprites and links it with the table; Build then creates the cards, pennant and
 * button and hands the pictures to the selector through DataHolder. A click goes to the selector's
 * TeamSwitch, and its Shown event comes back to Show, which sets names, pennant and button text.
 * Show also starts the flip when the team has really changed.
 */
using System.Globalization;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// The chosen team on the board: the players' fields, the pennant, and the button that names the other team.
sealed class TeamView : Component
{
    /// <summary>
    /// Each flip takes 0.24 seconds and starts 0.03 after the one before.
    /// </summary>
    const double FlipSeconds = 0.24, FlipsApart = 0.03;

    static readonly SKRect cardBox = PlayerCard.Box.Inset(-22);

    /// <summary>
    /// In the order in which they flip: the eleven cards, the pennant and, on a timed table, the
    /// wheel's disc.
    /// </summary>
    readonly List<Node> flipped = [];
    readonly List<Label> names = [];
    TeamSelector selector = null!;
    Picture pennant = null!;
    Button change = null!;
    Label otherTeam = null!;
    /// <summary>
    /// The team now on the board, or null until Show has run once.
    /// </summary>
    int? shown;

    public static void Add<TSelector>(Node stage, Node board, WheelStand stand, KCGameManager table) where TSelector : TeamSelector, new()
    {
        var node = stage.AddPoint("Teams");
        var selector = node.Add<TSelector>(selector => selector.teamData = [.. Teams.Both.Select(DataOf)]);
        selector.logicHolder = table;
        table.TeamSelector = selector;
        var looks = Teams.Both.Select(team => new CricketLook(team)).ToArray();
        // The team is looked up at each call, so a timed table's tablets follow the selector. A
        // plain table keeps Velmora's look throughout.
        table.TabletOf = number => looks[table.IsTimed ? selector.currentSelectedTeam : 0].TabletOf(number);
        node.Add<TeamView>(view => view.Build(selector, board, stand, table));
    }

    void Build(TeamSelector selector, Node board, WheelStand stand, KCGameManager table)
    {
        this.selector = selector;
        var home = selector.teamData[0];
        // ToList matters: AddCard adds nodes and labels, and the list is read three times below,
        // so a lazy query would build the cards again each time. The position in betRegions serves
        // as the player's number, so the regions have to be in that order.
        var cards = table.betRegions.Select((spot, number) => AddCard(board, home, number, spot)).ToList();
        pennant = Node.AddPoint("Pole", new(556, 128)).AddDrawing("Flag", home.flagSprite);
        flipped.Add(pennant.Node);
        selector.DataHolder = new TeamDataHolders
        {
            otherScript = table.otherScript!.Get<BingoAtlas>()!,
            playerImgs = [.. cards.Select(card => card.Portrait)],
            BottomImgs = [.. cards.Select(card => card.Band)],
            BtnBlinkers = [.. cards.Select(card => card.Blinker)],
            wheelImg = stand.Disc,
            flagImg = pennant,
            historyHolderParent = table.history,
        };
        if (table.IsTimed)
            flipped.Add(stand.Disc.Node);
        // Starts with Askarin's name, because the button names the team you would change to and
        // Velmora is shown first.
        change = SalonButton.Add(Node, "TeamSwitch", Teams.Askarin.Name, "swap_horiz");
        change.Rect.At(1116, 106, 148, 44);
        change.Clicked.Wire(selector.TeamSwitch);
        otherTeam = change.Node.GetInChildren<Label>()!;
        // The name labels are still empty here, and are filled when the selector first raises
        // Shown.
        selector.Shown += Show;
    }

    (Picture Portrait, Picture Band, KCBlinkEffect Blinker) AddCard(Node board, TeamData team, int number, WheelSpot spot)
    {
        var light = spot.Light!;
        var place = GroundBoard.Place(number);
        var card = board.AddPoint($"Player{number}", place);
        // Added in step with names, so both lists run in the order of the players' numbers.
        flipped.Add(card);
        var portrait = card.AddDrawing("Portrait", team.playerImgSprites[number]);
        var band = card.AddDrawing("Band", team.BottomImgSprite);
        card.AddWords("Number", new TextStyle(TextStyle.Extra, 15), Words.ButtonInk, $"{number}").Rect.At(-56, 40.5f, 30, 20);
        names.Add(card.AddWords("Name", new TextStyle(TextStyle.Bold, 13, 1.5f), Palette.Gold50.ToColor()));
        names[^1].Rect.At(-27, 40.5f, 82, 20);
        FieldShade.Add(card, spot, Drawings.Get("player shade", PlayerCard.Box.Inset(-2), PlayerCard.DrawShade));
        light.Glow.Sprite = team.BtnSprites;
        light.Glow.Rect.FitTo(team.BtnSprites);
        // Board places count y downwards and anchored positions count it upwards, hence the minus:
        // player 0 at 715, 248 gets 715, -248.
        light.Glow.Rect.AnchoredPosition = new(place.X, -place.Y);
        return (portrait, band, light.Node.Add<KCBlinkEffect>());
    }

    /// <summary>
    /// Asked anew each frame, so the button follows the selector's rule without an event for it.
    /// </summary>
    protected override void OnLateFrame() => change.Interactable = selector.CanSwitch;

    /// The pennant always shows the team whose names are on the board.
    void Show(int index)
    {
        // Pairs labels and players by position, and stops at the shorter list.
        foreach (var (name, player) in names.Zip(Teams.Both[index].Players))
            name.Text = player.Name;
        pennant.Sprite = selector.teamData[index].flagSprite;
        otherTeam.Text = Teams.Both[1 - index].Name;
        // The first call only fills in the board, and showing the same team again doesn't flip.
        // Show(0), Show(1), Show(1) flips once, at the second call.
        if (shown is not null && shown != index)
            Flip();
        shown = index;
    }

    void Flip()
    {
        // Every node is made narrow at once and then waits its turn, so the new pictures open one
        // after another. Card 10 starts after 0.30 seconds and the pennant after 0.33; the disc of
        // a timed table starts after 0.36 and is done at 0.60.
        foreach (var (i, node) in flipped.Index())
        {
            // Ends a flip that is still running, so that a quick second change doesn't leave two
            // tweens on one node.
            Tweens.Kill(node);
            node.LocalScale = new(0.02f, 1, 1);
            node.ScaleTo(1, FlipSeconds).After(i * FlipsApart);
        }
    }

    /// <summary>
    /// Makes the drawings and names that the selector works with, in the order of player numbers.
    /// Names go to lower case first because ToTitleCase leaves words in capitals as they are: ORLIN
    /// becomes orlin, then Orlin. The lights use the larger cardBox, since they shine beyond the
    /// card.
    /// </summary>
    static TeamData DataOf(Team team) => new(
        team.Name,
        [.. team.Players.Select((_, number) =>
            Drawings.Get($"{team.Name} player {number}", PlayerCard.Box.Inset(-10), canvas =>
                PlayerCard.DrawPortrait(canvas, team, number)))],
        Drawings.Get($"{team.Name} light", cardBox, canvas => PlayerCard.DrawLight(canvas, team, isBright: false)),
        Drawings.Get($"{team.Name} bright light", cardBox, canvas => PlayerCard.DrawLight(canvas, team, isBright: true)),
        Drawings.Get($"{team.Name} band", PlayerCard.Box with { Top = PlayerCard.Band - 2 }, canvas => PlayerCard.DrawBand(canvas, team)),
        WheelStand.DiscOf(new CricketLook(team)),
        Drawings.Get($"{team.Name} flag", new SKRect(-10, -34, 168, 58), canvas => GroundBoard.DrawFlag(canvas, team)),
        [.. team.Players.Select(player => CultureInfo.InvariantCulture.TextInfo.ToTitleCase(player.Name.ToLowerInvariant()))]);
}
