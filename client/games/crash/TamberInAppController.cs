/*
 * Shows a local page in a view over the lobby and books the bets and wins that the page reports.
 * Show creates the view and routes its navigation through AndroidWebViewClientProxy to
 * OnNativeCommand, which calls Book, PushBalance or Hide. Each booking changes the session's
 * balance and sends the new value to the page by script. Hide removes the view and sets the
 * balance back to HouseBalance.
 */
using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Pages;
using Salon.Engine.Text;

namespace Salon.Client.Crash;

/// Shows the crash game's page on top of the lobby and keeps its account. The game has no room: its bets and wins change the
/// session's balance only until it closes.
public sealed class TamberInAppController : Component
{
    /// <summary>
    /// Shown when there is no session. Book then changes nothing, so the figure stays as it is.
    /// </summary>
    const double BalanceWithoutSession = 3000;

    static TamberInAppController? instance;

    PageView? webView;
    /// <summary>
    /// The balance last sent to the page, or null before the first one. OnFrame waits for a value
    /// here, so it does not call the page's script before the page has reported.
    /// </summary>
    double? pushed;
    /// <summary>
    /// The amount of the latest bet command, kept to choose the sound of a win.
    /// </summary>
    double staked;

    static TamberInAppController() => Statics.OnReset(() => instance = null);

    public static TamberInAppController Instance
    {
        get
        {
            // A destroyed component counts as absent, so a new one is made on a node that outlasts
            // changes of scene.
            if (instance.IfAlive() is { } living)
                return living;
            var node = new Node("TamberInAppController");
            node.KeepAcrossScenes();
            return instance = node.Add<TamberInAppController>();
        }
    }

    public static bool isOpen => instance.IfAlive()?.webView is not null;

    public string PageFile { get; set; } = Path.Combine(AssetFolder.Root, "tamber", "index.html");

    public PageWorld World { get; set; } = new();

    static NetworkManager? Session => Find.ByTag("NetworkManager")?.Get<NetworkManager>();

    static double Balance => Session?.dRealChips ?? BalanceWithoutSession;

    public static void Open() => Instance.Show();

    public static void Close() => instance.IfAlive()?.Hide();

    public void Show()
    {
        if (isOpen)
            return;
        Log.Info(FormattableString.Invariant($"[Tamber] Opening in-app native view. Current balance: {Balance:F2}"));
        pushed = null;
        // The handlers capture this view and not the field. A late command from an earlier page
        // then fails the comparison in Shows.
        var view = webView = TamberScreen.Add();
        var client = new AndroidWebViewClientProxy(this);
        // The handlers are attached before Load, so that no early command or failure is missed.
        view.Navigated += url => client.shouldOverrideUrlLoading(view, url);
        view.Escaped += Hide;
        view.Failed += Fail;
        view.Load(PageFile, World);
        Log.Info("[Tamber] Loaded URL: " + new Uri(PageFile).AbsoluteUri);
    }

    public void Hide()
    {
        // Hide can be reached from the page, the Escaped event, a failure and Close, so a repeated
        // call must do nothing.
        if (webView is null)
            return;
        webView.Node.Parent!.Destroy();
        webView = null;
        After(0.2, () => Game.HasLeftMuchBehind = true);
        Log.Info("[Tamber] In-app view closed successfully.");
        if (Session is not { } session)
            return;
        session.dRealChips = session.HouseBalance;
        Find.ByType<LobbyScript>()?.realChips.Text = NumberText.Of(session.dRealChips);
    }

    internal bool Shows(PageView view) => view == webView;

    public void OnNativeCommand(string url)
    {
        // Commands are matched by their beginning, without regard to case, and unknown ones are
        // ignored. A new command that begins like an existing one must be tested before it.
        bool Is(string command) => url.StartsWith(command, StringComparison.OrdinalIgnoreCase);

        if (Is("qel://ready"))
            PushBalance();
        else if (Is("qel://bet"))
            Book(-1, staked = ParseQueryParam(url, "amount"));
        else if (Is("qel://cashout"))
            Book(1, ParseQueryParam(url, "win"));
        else if (Is("qel://exit"))
            Hide();
    }

    public void EvaluateJs(string jsCode) => webView?.Evaluate(jsCode);

    /// Returns the first finite number with that key, or 0.
    public static double ParseQueryParam(string url, string key)
    {
        if (url.Split('?', 2) is not [_, var query])
            return 0;
        foreach (var piece in query.Split('&'))
            if (piece.Split('=') is [var name, var text] && name.Equals(key, StringComparison.OrdinalIgnoreCase)
                && double.TryParse(Uri.UnescapeDataString(text), NumberStyles.Any, CultureInfo.InvariantCulture, out var value)
                && double.IsFinite(value))
                return value;
        return 0;
    }

    /// Notices if the page has closed with the lobby, as after a lost connection. Tells the page about chips added by the house.
    protected override void OnFrame()
    {
        if (webView is not null && webView.IfAlive() is null)
            webView = null;
        if (webView is not null && pushed is { } known && known != Balance)
            PushBalance();
    }

    void Book(int sign, double amount)
    {
        // Amounts of 0 or less change nothing, which includes the 0 that ParseQueryParam returns
        // for a missing number. The same holds for a sum that is no longer finite.
        if (amount <= 0 || Session is not { } session || !double.IsFinite(session.dRealChips + sign * amount))
            return;
        session.dRealChips = Math.Max(0, session.dRealChips + sign * amount);
        SalonButton.Sound(sign < 0 ? "Table/chip" : TableLogic.WinSound(amount, staked), 1);
        PushBalance();
    }

    void PushBalance()
    {
        pushed = Balance;
        // The invariant culture keeps the decimal point that the script needs: 1234.5 is sent as
        // 1234.50. pushed itself stays unrounded, so OnFrame compares exact values.
        EvaluateJs(FormattableString.Invariant($"window.updateBalance({pushed:F2});"));
    }

    void Fail(string trouble)
    {
        // If no balance was ever sent, the page failed while starting; otherwise it failed while
        // running.
        Log.Error((pushed is null ? "[Tamber] Failed initializing Android WebView: " : "[Tamber] Error evaluating JS: ") + trouble);
        Hide();
        TamberScreen.Tell("Tamber had to close. Please try again.");
    }
}
