/*
 * Keeps the page and the navigation on the same category. Build has to run before the other
 * methods that touch the navigation, since it creates it. ShowView then picks tiles, skeleton or
 * notice from the model, while WatchMenu polls an empty menu and replaces the model once rooms
 * arrive. Choosing a category fades the page out, rebuilds it unseen and fades it in again.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Chooses the page to show: the chosen category, or an empty page while the house lists no rooms.
sealed class LobbyPages
{
    const double PreparingAfter = 3, WatchEvery = 0.25;

    readonly LobbyScript lobby;
    readonly LobbyState state;
    readonly Action signOut;
    readonly FadeGroup viewGroup;
    LobbyNavigation navigation = null!;
    MirelLobbyMetrics metrics;
    string category = MirelSession.LobbyPage ?? MirelLobbyView.All;
    /// <summary>
    /// Once set it stays set, so a rebuild during the wait shows the notice again and not the
    /// skeleton.
    /// </summary>
    bool isPreparing;
    /// <summary>
    /// The first is the page turn, the second the entrance or the cascade. They are apart because
    /// the turn itself starts a cascade while it is still running.
    /// </summary>
    Sequence? viewSeq, motion;

    public LobbyPages(NodeRect parent, LobbyScript lobby, NetworkManager? nm, LobbyState state, Action signOut)
    {
        (this.lobby, this.state, this.signOut) = (lobby, state, signOut);
        Model = ReadMenu();
        View = MirelLobbyView.Create(parent);
        // Without a network manager the comparison is null == true, which is false, so no cameo
        // opens a table.
        View.IsOpen = room => nm?.games.Contains(room.stringID) == true;
        viewGroup = MirelLobbyUi.Group(View.Rect);
    }

    public MirelLobbyModel Model { get; private set; }
    public MirelLobbyView View { get; }

    /// <summary>
    /// A locked join button is passed over in favour of the navigation's first control.
    /// </summary>
    public Button? FirstControl => View.FirstControl is { Interactable: true } first ? first : navigation.First;

    public void Build(NodeRect frame, MirelLobbyMetrics m)
    {
        metrics = m;
        navigation = LobbyNavigation.For(frame, m, Model);
        navigation.Chosen += SelectCategory;
        // ShowView needs the navigation for its lock, and may replace a category that the model
        // lacks. So it runs after the navigation is made and before UpdateNav marks the choice.
        ShowView();
        navigation.UpdateNav(category, animate: false);
    }

    public IEnumerator<Wait> WatchMenu(Action arrived)
    {
        var began = Time.ClockSeconds;
        // If rooms are there already, the loop is skipped and the callback runs at once. The page
        // isn't redrawn here after the model changes; that is left to the callback.
        while (lobby.Menu.Count == 0)
        {
            if (!isPreparing && Time.ClockSeconds - began >= PreparingAfter)
            {
                isPreparing = true;
                ShowView();
            }
            yield return Wait.RealSeconds(WatchEvery);
        }
        Model = ReadMenu();
        arrived();
    }

    public void ApplyJoinLock(bool locked)
    {
        foreach (var tile in View.JoinControls.Concat(View.LockControls))
            tile.Interactable = !locked;
        navigation.Lock(locked);
    }

    /// For entrance and cascade, which never run at the same time.
    public Sequence BeginMotion()
    {
        CompleteMotion();
        return motion = Fades.RealSequence(View);
    }

    public void CompleteMotion() => motion?.Kill(complete: true);

    public void Enter(Sequence intro)
    {
        navigation.Enter(intro);
        // Large tiles follow each other by 0.06 s: the first at 0.3, the sixth at 0.6. A cameo
        // whose stagger is negative gets no entrance.
        foreach (var (i, tile) in View.LiveItems.Index())
            MirelLobbyUi.Enter(intro, tile, 0.3 + 0.06 * i, new(0, -16), 0.32);
        foreach (var (i, tile) in View.SoonItems.Index())
            if (LobbyRules.Stagger(i, 0.42f, 0.035f, 8) is >= 0 and var at)
                MirelLobbyUi.Enter(intro, tile, at, new(0, -12), 0.3);
    }

    MirelLobbyModel ReadMenu() => MirelLobbyModel.From(lobby.Menu, ModernLobbySkin.PlayableRooms);

    void SelectCategory(string id)
    {
        if (state.joining)
            return;
        CompleteMotion();
        navigation.UpdateNav(category = MirelSession.LobbyPage = id, animate: true);
        // Killed without completing, so quick choices drop the earlier turn. TurnPage reads the
        // category when it runs and thus shows the latest one.
        viewSeq?.Kill();
        viewSeq = Fades.RealSequence(View)
            .Append(viewGroup.FadeTo(0, 0.12))
            .Call(TurnPage)
            .Append(viewGroup.FadeTo(1, 0.22))
            .Join(View.Rect.AnchoredTo(Vector2.Zero, 0.22).Eased(Ease.OutCubic));
    }

    void TurnPage()
    {
        // Runs between the two fades, when the group is at 0, so neither the rebuild nor the jump
        // to -10 is seen. The sequence then slides the page back to zero.
        ShowView();
        View.Rect.AnchoredPosition = new(0, -10);
        if (!MirelLiteTier.Active)
            StaggerTiles();
    }

    void StaggerTiles()
    {
        var cascade = BeginMotion();
        foreach (var (i, tile) in View.LiveItems.Concat(View.SoonItems).Index())
            if (LobbyRules.Stagger(i, 0, 0.018f, 12) is >= 0 and var at)
                MirelLobbyUi.FadeIn(cascade, tile, at, 0.22);
    }

    void ShowView()
    {
        if (!Model.IsEmpty)
            View.Show(Model, metrics, category = OpenCategory(category));
        else if (isPreparing)
            View.ShowPreparing(metrics, signOut);
        else
            View.ShowSkeleton(metrics);
        // Each rebuild makes new buttons, which know nothing of a join in progress, so the lock is
        // applied again.
        ApplyJoinLock(state.joining);
    }

    /// <summary>
    /// Falls back from the wanted category to the first live one, then to the first of all. The
    /// last step needs a category to exist, so ShowView calls this only if the model isn't empty.
    /// </summary>
    string OpenCategory(string id) => (Model.Find(id) ?? Model.FirstLive() ?? Model.Categories[0]).Id;
}
