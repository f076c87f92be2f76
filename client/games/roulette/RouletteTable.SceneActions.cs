using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Actions that a scene may bind in addition to the table's own buttons.
public abstract partial class RouletteTable
{
    readonly List<Node> m_gDisableClick = [];
    readonly List<Node> m_gBetRegion = [];

    /// The web page that offers the game for other devices. If empty, the link is hidden.
    public string downloadAddress = "";

    public Node? androidIcon;

    public void downloadApp() => WebPage.Open(downloadAddress);

    /// Disables everything that can be clicked, and hides the spots.
    public void DisableClick() => SetClickable(false);

    public void EnableClick() => SetClickable(true);

    public void AnimateChipClear() => StartRoutine(WaitAndClear());

    public void ShowTweenLabel1(string label) => showAlertBox(label, AlertKind.Notice);

    public void RestorePreviousResults() => previousResultsLabel.Clear();

    public void reLoadLoginScreen()
    {
        ShowTweenLabel("ReLogin Again");
        networkManager.reLoadLoginScreen();
    }

    public void loadLobby() => Scenes.Load("MainMenu");

    void StartSceneActions()
    {
        m_gDisableClick.AddRange(Find.AllByTag("Disable"));
        m_gBetRegion.AddRange(Find.AllByTag("BetRegion"));
    }

    void SetClickable(bool clickable)
    {
        foreach (var button in m_gDisableClick.SelectMany(node => node.GetAllInChildren<Button>(hidden: true)))
            button.Enabled = clickable;
        m_gBetRegion.ForEach(region => region.Active = clickable);
    }

    IEnumerator<Wait> WaitAndClear()
    {
        yield return Wait.Seconds(Kind.SweepDelay);
        ClearAllBetOnTable();
    }
}
