using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// The player's controls: the four places of the lower rail and the main button.
public sealed partial class TableFrame
{
    const string MainButtonSound = "Table/heart";

    Node? topUp;

    /// Adds a button in one of the four places, with an icon or a sign such as "×2" before its word. Returns the node that
    /// the logic shows and hides; while it is hidden, the word is engraved in the rail. An offer shines on and off.
    public Node AddRailButton(
        int seat, string name, string word, Action clicked, string? icon = null, string? sign = null, bool isOffer = false) =>
        AddRailButton(TablePlan.RailPlace(seat), name, word, clicked, icon, sign, isOffer);

    /// Adds a button anywhere in the lower rail, for example in half a place, which has room for an icon but no word.
    public Node AddRailButton(
        SKRect place, string name, string word, Action clicked, string? icon = null, string? sign = null, bool isOffer = false)
    {
        TakeRailPlaces(place);
        seats.Add(new RailPlace(place, word.ToUpperInvariant(), icon, sign));
        var button = AddPlate(lower, name, place, word, clicked, icon, sign);
        if (isOffer)
            (button.IsOffer, button.Face.Shine) = (true, ButtonState.Offer);
        return button.Button.Node;
    }

    /// Reserves space in the lower rail for something of the table's own. No ornament is engraved there.
    public Node AddRailPlace(string name, SKRect place)
    {
        TakeRailPlaces(place);
        var node = Node.WithRect(name, lower);
        node.Rect!.At(place.Left, place.Top, place.Width, place.Height);
        return node;
    }

    void TakeRailPlaces(SKRect place) =>
        usedRailPlaces.AddRange(Enumerable.Range(0, 4).Where(index => TablePlan.RailPlace(index).IntersectsWith(place)));

    /// Adds the large round button. It is dark while the logic hides it.
    public Node AddMainButton(string name, string word, Action clicked) =>
        AddRoundButton(lower, new(TablePlan.MainButtonX, TablePlan.MainButtonY), name, word, clicked);

    /// Adds a large round button anywhere else.
    public static Node AddRoundButton(Node parent, SKPoint middle, string name, string word, Action clicked)
    {
        var place = Shapes.Around(middle.X, middle.Y, TablePlan.MainButtonRadius);
        var dark = parent.AddPainted(name + "Dark", Look(ButtonState.Disabled));
        dark.Rect.At(place.Left, place.Top, place.Width, place.Height);
        var main = RailButton.Add(parent, name, place, Look);
        main.Button.Clicked.Wire(clicked);
        main.Button.Clicked.Add(() => SalonButton.Sound(MainButtonSound, 1));
        main.Face.Node.Add<FocusRing>(ring => (ring.Control, ring.Round) = (main.Button, true));
        return main.Button.Node;

        Sprite Look(ButtonState state) =>
            Painted.Get($"heart {word} {state}", density => MainButtonPainter.Paint(word.ToUpperInvariant(), state, density));
    }

    /// Adds a switch and a count in the fourth place, for rounds that repeat automatically.
    public (Toggle Toggle, Label Count) AddAutoplay(Action fewer, Action more)
    {
        usedRailPlaces.Add(3);
        var seat = Node.WithRect("Autoplay", lower);
        seat.Rect!.At(982, 632, 128, 72);
        seat.AddWords("Caption", Words.Caption with { Tracking = 0.5f }, Words.CaptionInk, "AUTOPLAY", Anchor.MiddleLeft)
            .Rect.At(0, 3, 80, 20);
        var toggle = SalonToggle.Add(seat, "Toggle", "");
        toggle.Rect.At(80, 1, 48, 24);
        AddStep("Fewer", "remove", 0, fewer);
        AddStep("More", "add", 92, more);
        var count = seat.AddGoldText("AutospinValue", new TextStyle(TextStyle.Display, 24));
        count.Rect.At(36, 36, 56, 34);
        return (toggle, count);

        void AddStep(string name, string icon, float x, Action clicked)
        {
            var button = SalonButton.Add(seat, name, "", icon, ButtonStyle.Small);
            button.Rect.At(x, 36, 36, 34);
            button.KeepsEnter = true;
            button.Clicked.Wire(clicked);
        }
    }

    /// Adds the pictures that tables look up by name.
    public Node AddPictures()
    {
        var node = new Node("Pictures");
        node.Add<BingoAtlas>();
        return node;
    }

    /// Adds the button for chips that the house has added. It blinks on top of "paid".
    public Node AddTopUp(string name, Action clicked)
    {
        var offer = AddPlate(upper, name, SKRect.Create(300, 10, 108, 38), "Top-up", clicked, "add", null, size: 14);
        (offer.IsOffer, offer.Face.Shine) = (true, ButtonState.Offer);
        offer.Node.Get<SoftSwitch>()!.Appeared.Add(() => SalonButton.Sound("ModernUI/Audio/mirel_confirm"));
        return topUp = offer.Button.Node;
    }

    static RailButton AddPlate(
        Node parent, string name, SKRect place, string word, Action clicked, string? icon, string? sign, float size = 16)
    {
        var button = RailButton.Add(parent, name, place, state =>
            Painted.Get($"plate {place.Width} × {place.Height} {state}", density => ButtonPainter.Paint(place.Size, state, density)));
        button.Button.Clicked.Wire(clicked);
        button.Button.Clicked.Add(SalonButton.Click);
        button.Face.Node.Add<FocusRing>(ring => ring.Control = button.Button);
        AddWords(button.Face, word.ToUpperInvariant(), icon, sign, size);
        return button;
    }

    /// Centres the icon and the word as one group.
    static void AddWords(ButtonFace face, string word, string? icon, string? sign, float size)
    {
        var (markSize, gap) = size < 16 ? (18f, 5f) : (22f, 8f);
        if (icon is null && sign is null)
            markSize = 0;
        if (markSize == 0 || word.Length == 0)
            gap = 0;
        var text = face.Node.AddWords("Text", Words.Button with { Size = size }, Words.ButtonInk, word);
        text.Wraps = false;
        text.Rect.Stretch(left: markSize + gap);
        face.AddMark(text);
        if (markSize == 0)
            return;
        Graphic mark = icon is not null
            ? face.Node.AddPainted("Icon", SalonButton.Icon(icon, markSize))
            : face.Node.AddWords("Sign", new TextStyle(TextStyle.Bold, 18), Words.IconInk, sign ?? "");
        if (icon is not null)
            mark.Color = Words.IconInk;
        mark.Rect.SizeDelta = new(markSize, markSize);
        mark.Rect.AnchoredPosition = new(-(text.PreferredWidth + gap) / 2, 0);
        (mark as Label)?.Wraps = false;
        face.AddMark(mark);
    }
}
