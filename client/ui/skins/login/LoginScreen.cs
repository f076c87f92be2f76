/*
 * Builds the visible sign-in around the classic canvas and keeps it placed. The constructor makes
 * the parts in order, subscribes to the safe root once they exist and then calls Layout, which
 * positions them with the numbers from LoginMath.Compute. Tick is meant for every frame: it
 * compares the classic notices with the text last used and replaces the marquee when they differ.
 * The classic card and exit button are moved where they are, not copied.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The visible part of the sign-in: a layer behind the classic canvas with badge, ticker and version, the card, and a layer
/// in front of it with the dialog.
sealed class LoginScreen
{
    public const string OverlayName = "QelMirelLoginOverlay";

    /// <summary>
    /// Sorting offsets from the classic canvas: one step behind it for the backdrop, ten in front
    /// for the dialogs and the focus ring.
    /// </summary>
    const int BackOffset = -1, OverOffset = 10;
    const float MinWidth = 960, CardH = 568, CardTop = 80, ExitTop = 12, MarqueeY = 679;
    static readonly Vector2 middle = new(0.5f), upperLeft = new(0, 1), upperRight = Vector2.One;

    readonly Node skin;
    readonly ClassicLogin classic;
    readonly MirelSafeRoot safe;
    readonly NodeRect stage;
    readonly Label version;
    readonly Label? notices;
    string? noticeText;

    public LoginScreen(Node skin, ClassicLogin classic)
    {
        (this.skin, this.classic) = (skin, classic);
        classic.Canvas.AtLeast(MinWidth);
        safe = BuildBackdrop();
        stage = MirelWidgets.Rect("Stage", safe.Rect);
        MirelGoldDust.Create(MirelWidgets.Stretch(MirelWidgets.Rect("DustArea", stage), 0), 16, MirelTheme.Gold300);
        Badge = MirelBadge.Create(stage, LiteBadge ? MirelBadgeMode.Flat : MirelBadgeMode.Hero);
        // Quotes go first, then spaces, so a space just inside the quotes is removed too. In the
        // other order it would stay.
        var versionText = classic.Text("Version_Text").Trim('\'').Trim();
        version = MirelWidgets.Label(
            "Version", safe.Rect, versionText, MirelTheme.Micro, MirelTheme.TextMuted.WithAlpha(0.7f), Anchor.MiddleRight);
        version.Wraps = false;
        // Null if the classic scene has no such label. Tick then compares null with null and keeps
        // the first marquee.
        notices = classic.Root.Child("textbg/Text")?.Get<Label>();
        Marquee = BuildMarquee();
        Card = new(classic, LoginMath.Compute(safe.SafeWidth).Width);
        BuildExit();
        var overlay = NewLayer(OverlayName, OverOffset).Rect;
        Dialogs = new(classic, overlay);
        MirelFocusRing.Create(MirelWidgets.Stretch(MirelWidgets.Rect("FocusLayer", overlay), 0));
        // Subscribed this late because Layout uses the marquee, the card and the dialogs, which
        // would still be null in an earlier call.
        safe.Changed += _ => Layout();
        Layout();
    }

    /// Raised before a new layout.
    public event Action? Moving;

    public static bool LiteBadge => MirelLiteTier.Active;

    public WidthClass Width { get; private set; }
    public MirelBadge Badge { get; }
    public MirelMarquee Marquee { get; private set; }
    public LoginCard Card { get; }
    public LoginDialogs Dialogs { get; }

    public void Relayout() => safe.Refresh(force: true);

    /// The reason why there is no house to connect to, which the program puts into the notices.
    public string? HouseTrouble => notices?.Text is { } text && text != SessionScenes.ShownNotices ? text : null;

    public void Tick()
    {
        if (notices?.Text == noticeText)
            return;
        // The new marquee has no place yet, so Layout must follow. BuildMarquee also stores the
        // new text, without which each frame would rebuild it again.
        Marquee.Node.Destroy();
        Marquee = BuildMarquee(newsFirst: true);
        Layout();
    }

    Canvas NewLayer(string name, int offset) => MirelTheme.NewCanvas(name, 0, skin).Beside(classic.Canvas, offset);

    MirelSafeRoot BuildBackdrop()
    {
        var layer = NewLayer("QelMirelLoginBackdrop", BackOffset);
        MirelWidgets.Backdrop(layer.Rect, lobby: false);
        MirelWidgets.Pattern(layer.Rect);
        MirelBeam.Add(MirelWidgets.Stretch(MirelWidgets.Rect("BeamLayer", layer.Rect), 0), 0.04f);
        return MirelSafeRoot.Create(layer, "SafeRoot");
    }

    /// <summary>
    /// The first marquee passes both age texts on to MarqueeItems, a rebuilt one passes null for
    /// them.
    /// </summary>
    MirelMarquee BuildMarquee(bool newsFirst = false)
    {
        noticeText = notices?.Text;
        var (trustText1, trustText2) = newsFirst ? (null, null) : (classic.Text("age18+/red_Label"), classic.Text("age18+/white_Label"));
        return MirelWidgets.Marquee(safe.Rect, LoginMath.MarqueeItems(trustText1, trustText2, LoginMath.Notices(noticeText ?? "")));
    }

    void BuildExit()
    {
        if (classic.exitButton is not { } button)
            return;
        // Gives the logout area its size before the button is stretched. The real distance from
        // the right comes with the first Layout.
        PlaceExit(0);
        MirelWidgets.Stretch(button.Rect, 0);
        var exit = MirelButton.Adopt(button, ClassicLook.RemoveLook(button), MirelButtonKind.Secondary, "Exit", MirelIcon.Close);
        exit.IconAccent = MirelTheme.CloseRed;
        exit.Refresh();
        Keys.SkipWithKeyboard(button);
        HitPad.Add(button.Rect, new(132, 72));
    }

    void PlaceExit(float fromRight)
    {
        if (classic.Logout?.Rect is { } area)
            MirelWidgets.Place(area, upperRight, upperRight, new(-fromRight, -ExitTop), new(132, 52));
    }

    void Layout()
    {
        // Comes first so that the intro can finish its motion. A tween still running could
        // overwrite the places set below.
        Moving?.Invoke();
        var (inset, at) = (safe.Inset, LoginMath.Compute(safe.SafeWidth));
        // In a narrow window the screen is higher than designed.
        var drop = Math.Max(0, safe.Rect.Height - MirelTheme.Reference.Y) / 2;
        Width = at.Width;
        // The anchors span the whole left edge, so a height of 0 here means as high as the safe
        // root.
        MirelWidgets.Place(stage, Vector2.Zero, middle, new(at.Cx, 0), new(at.StageW, 0)).AnchorMax = upperLeft;
        // If the root is 100 higher than the reference, drop is 50 and the badge sits 50 lower.
        // Its scale shrinks only when it wouldn't fit: with at.D at 800 and a height of 720, the
        // factor is 696 / 800 = 0.87.
        MirelWidgets.Place(Badge.Root, new(0.5f, 1), middle, new(0, -at.Cy - drop), default);
        // On a wide screen it would extend beyond the top and the bottom.
        Badge.SetScale(at.Ru * Math.Min(1, (safe.Rect.Height - 24) / at.D));
        MirelWidgets.Place(Marquee.Rect, upperLeft, new(0, 0.5f), new(at.MarqueeL, -MarqueeY - drop), new(at.MarqueeR - at.MarqueeL, 30));

        var isLeft = LoginMath.VersionLeft(at, version.PreferredWidth);
        // Serves as both anchor and pivot: at 0 the label starts one gutter from the left edge, at
        // 1 it ends one gutter from the right.
        var side = isLeft ? 0 : 1;
        version.Anchor = isLeft ? Anchor.MiddleLeft : Anchor.MiddleRight;
        MirelWidgets.Place(version.Rect, new(side, 0), new(side, 0.5f), new(isLeft ? at.Gutter : -at.Gutter, 14), new(240, 20));

        // The card isn't placed relative to the safe root, so the inset has to be added by hand,
        // as for the exit and the update dialog below.
        MirelWidgets.Place(classic.Card.Rect!, upperRight, upperRight, new(-inset - at.Margin, -CardTop - drop), new(at.CardW, CardH));
        Card.LayoutCard(Width);
        PlaceExit(inset + at.Gutter);
        Dialogs.PlaceUpdate(inset + at.Cx, inset, inset + at.CardL);
    }
}
