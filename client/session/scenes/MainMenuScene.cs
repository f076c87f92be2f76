/*
 * Builds the lobby's canvas and wires it to the scripts that run it. Build creates LobbyScript
 * first, since the categories, tiles, header and password window store their nodes in it or wire
 * buttons to its methods. AddSoundPanel returns the sound manager because AddHeader, which comes
 * later in order to cover the panel, still has to give it the button's icon and tell its tabs
 * which button opens them. The password window is added after the header and so lies over it.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Session;

/// The lobby. The parts that scroll and slide are created before the header, so that it covers them.
static class MainMenuScene
{
    const float CategoryWidth = 180, Margin = 16, ButtonWidth = 92, ButtonGap = 8;
    /// <summary>
    /// Measured from the right edge to the panel's centre: -16 - 176 / 2 = -104, so the panel's
    /// right edge keeps the margin.
    /// </summary>
    const float SoundPlace = -Margin - SoundTabs.Width / 2;

    static readonly Vector2 upperLeft = new(0, 1), upperRight = new(1, 1);

    public static void Build()
    {
        var canvas = Hall.Open(Felts.Emerald, new(746, 396));
        var lobby = new Node("Lobby").Add<LobbyScript>();
        AddCategories(canvas, lobby);
        LobbyTiles.Add(canvas, lobby, left: 2 * Margin + CategoryWidth);
        var sound = AddSoundPanel(canvas);
        AddHeader(canvas, lobby, sound);
        JoinNotice.Add(canvas);
        PasswordPanel.Add(canvas, lobby);
        Video.VideoScreen.Add();
    }

    static void AddCategories(Node canvas, LobbyScript lobby)
    {
        lobby.catLayout = Node.WithRect("Categories", canvas);
        // Moved down by half the rail, the column is centred in the space below it. Six buttons
        // fill its height exactly: 6 * 60 + 5 * 8 = 400.
        lobby.catLayout.Rect!.Place(new(0, 0.5f), Margin + CategoryWidth / 2, -HallPainter.RailHeight / 2, CategoryWidth, 400);
        lobby.catLayout.Add<LineLayout>(line => (line.IsVertical, line.Spacing, line.ChildAnchor) = (true, 8, Anchor.MiddleCenter));

        var template = lobby.pfCategory = Node.WithRect("CategoryTemplate", canvas);
        template.Rect!.SizeDelta = new(CategoryWidth, 60);
        var gold = Painted.Get("chosen category", density => ButtonPainter.PaintGold(new(CategoryWidth, 60), ButtonState.Idle, density));
        template.Add<Picture>().ShowPainted(gold).Enabled = false;
        template.Add<HitArea>();
        var plate = Painted.Get("category", density => ButtonPainter.Paint(new(CategoryWidth, 60), ButtonState.Idle, density));
        template.AddPainted("Plate", plate).Rect.Stretch();
        var name = template.AddWords("Text", Words.Button, Words.ButtonInk, "", Anchor.MiddleLeft);
        // The icon ends at 10 + 42 = 52, so the name starts 8 units after it.
        name.Rect.Stretch(left: 60);
        var icon = Node.WithRect("catIcon", template);
        icon.Rect!.At(10, 9, 42, 42);
        icon.Add<Picture>().TakesPointer = false;
        var control = template.Add<Button>(button =>
        {
            button.Target = name;
            button.Colors =
                ControlColors.Default with { Normal = Color.White.WithAlpha(0.9f), Hovered = Color.White, Selected = Color.White };
            button.Clicked.Wire(SalonButton.Click);
        });
        template.Add<CategoryBtnScript>();
        template.Add<CategoryLook>();
        template.Add<FocusRing>(ring => ring.Control = control);
        template.Active = false;
    }

    static LobbySfxManager AddSoundPanel(Node canvas)
    {
        var panel = Node.WithRect("SoundPanel", canvas);
        // When shut, the panel has its lower edge 6 units above the rail's, so that the header or
        // the screen's edge hides it. It is 85 high, which puts its centre at 42.5 - RailHeight +
        // 6.
        panel.Rect!.Place(upperRight, SoundPlace, SoundTabs.Height / 2 - HallPainter.RailHeight + 6, SoundTabs.Width, SoundTabs.Height);
        var sound = panel.Add<LobbySfxManager>();
        sound.panel = panel;
        sound.currentRectTransform = AddPlace(canvas, "SoundShut", panel.Rect!.AnchoredPosition);
        // When open, the panel has its top edge 9 units below the rail. The way from shut to open
        // is 100 units: 42.5 + 6 + 9 + 42.5.
        sound.updateRectTransform = AddPlace(canvas, "SoundOpen", new(SoundPlace, -HallPainter.RailHeight - 9 - SoundTabs.Height / 2));
        sound.UnmuteSprite = SalonButton.Icon("volume_up", ButtonStyle.Stacked);
        sound.muteSprite = SalonButton.Icon("volume_off", ButtonStyle.Stacked);
        sound.maineMenuAudioSource = panel.Add<AudioSource>(music =>
        {
            music.Clip = Resources.Load<AudioClip>("ModernUI/Audio/mirel_lobby");
            music.Loop = true;
            music.Volume = 0.5f;
        });
        var tabs = SoundTabs.Add(panel);
        tabs.IsMuted = () => LobbySfxManager.isMutedForAll;
        tabs.IsOpen = () => sound.isOpened;
        tabs.Shut = sound.OpenAndClosedPanel;
        tabs.Mute = mutes =>
        {
            // TurnAudioOnOrOff isn't told which state is wanted, so it is called only if the
            // choice differs from the current one. Picking the current one just closes the panel.
            if (mutes != LobbySfxManager.isMutedForAll)
                sound.TurnAudioOnOrOff();
            if (sound.isOpened)
                sound.OpenAndClosedPanel();
        };
        return sound;
    }

    static NodeRect AddPlace(Node canvas, string name, Vector2 place) =>
        Node.WithRect(name, canvas).Rect!.Place(upperRight, place.X, place.Y, 0, 0);

    static void AddHeader(Node canvas, LobbyScript lobby, LobbySfxManager sound)
    {
        var header = Node.WithRect("Header", canvas);
        (header.Rect!.AnchorMin, header.Rect.AnchorMax) = (upperLeft, upperRight);
        (header.Rect.OffsetMin, header.Rect.OffsetMax) = (new(0, -HallPainter.RailHeight), default);
        header.Add<Picture>().ShowPainted(Painted.Get("hall rail", HallPainter.Rail));

        header.AddWords("BalanceCaption", Words.Caption, Words.CaptionInk, "BALANCE", Anchor.MiddleLeft).Rect.At(Margin, 13, 160, 16);
        lobby.realChips = header.AddGoldText("Balance", Words.Money, "", Anchor.MiddleLeft);
        lobby.realChips.Rect.At(Margin, 28, 220, 34);
        header.AddWords("PlayerCaption", Words.Caption, Words.CaptionInk, "PLAYER", Anchor.MiddleLeft).Rect.At(252, 13, 160, 16);
        lobby.playerName = header.AddWords("PlayerName", Words.Message, Words.ValueInk, "", Anchor.MiddleLeft);
        // Markup in a name is shown as it stands. The name keeps to one line, shrinks to size 12
        // at the least, and is then cut by Shortened.
        lobby.playerName.Rich = lobby.playerName.Wraps = false;
        (lobby.playerName.BestFit, lobby.playerName.BestFitMin, lobby.playerName.BestFitMax) = (true, 12, Words.Message.Size);
        lobby.playerName.Node.Add<Shortened>();
        // Up to the house's name in the centre.
        (lobby.playerName.Rect.AnchorMin, lobby.playerName.Rect.AnchorMax) = (upperLeft, new(0.5f, 1));
        (lobby.playerName.Rect.OffsetMin, lobby.playerName.Rect.OffsetMax) = (new(252, -60), new(-130, -30));
        // The box spans from 7 - 130 = -123 to 137 around the centre, which keeps it 7 units clear
        // of the player's name, whose box ends at -130.
        header.AddGoldText("Name", new TextStyle(TextStyle.Display, 30, 14), "SALON").Rect.Place(new(0.5f, 0.5f), 7, -1, 260, 44);

        // The exit isn't in the corner, where a double click on a table's Leave would hit it.
        AddButton(header, "Exit", 2, "Sign out", "logout").Clicked.Wire(lobby.Exit);
        AddButton(header, "Password", 1, "Password", "lock").Clicked.Wire(lobby.changePassword);
        var soundButton = AddButton(header, "SoundBg", 0, "Sound", "volume_up");
        soundButton.Clicked.Wire(sound.OpenAndClosedPanel);
        sound.Btn = SalonButton.IconOf(soundButton);
        // SoundTabs shuts on a mouse press outside its tabs and its opener. If it didn't know the
        // opener, the press would shut the panel and the click would then open it again.
        sound.panel.Get<SoundTabs>()!.Opener = soundButton.Node;
    }

    static Button AddButton(Node header, string name, int fromRight, string word, string icon)
    {
        var button = SalonButton.Add(header, name, word, icon, ButtonStyle.Stacked);
        // The buttons are counted from the right edge: 0, 1 and 2 give centres at -62, -162 and
        // -262.
        button.Rect.Place(upperRight, -Margin - ButtonWidth / 2 - (ButtonWidth + ButtonGap) * fromRight, -35, ButtonWidth, 44);
        return button;
    }
}
