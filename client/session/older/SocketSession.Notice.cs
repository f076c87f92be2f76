/*
 * Decides at the start whether the player sees a notice in place of the sign-in button.
 * StartNotice hides the notice and starts Probe, which tries the probe addresses in turn and then
 * compares versions. A missing network takes precedence over a newer version. The labels and nodes
 * must be assigned before OnStart runs this.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session.Older;

/// Notices at the start: no network, or a newer version.
public sealed partial class SocketSession
{
    const string NoNetwork =
        "Unable to connect to the server, Please check your device internet connectivity & Please Reopen the Application.";
    const string NewVersion = "New game version is available please download and install to continue.";

    /// Web addresses, at least one of which must respond. If empty, the network is assumed to be up.
    public string[] probeAddresses = [];
    public string xmlFileNamePath = "", updateAddress = "";
    public int localversion = 35, remoteversion = -1;

    public Label updateslabel = null!;
    public Node buttonok = null!;
    public Button? quitapp;

    Node? notice;

    /// <summary>
    /// If the list names no such version, remoteversion keeps its value. While that is -1, Probe
    /// takes it as unknown and shows no update notice.
    /// </summary>
    public void checkUpdates() =>
        remoteversion = VersionList.Find(Download.FromWebOrFile(xmlFileNamePath).Finish(), "build", "desktop", out _) ?? remoteversion;

    public void takeUpdates()
    {
        WebPage.Open(updateAddress);
        notice?.Active = false;
    }

    void StartNotice()
    {
        notice = Find.ByTag("Disable");
        notice?.Active = false;
        quitapp?.Clicked.Add(quitApp);
        StartRoutine(Probe());
    }

    IEnumerator<Wait> Probe()
    {
        var isOnline = probeAddresses.Length == 0;
        // Stops at the first address that responds. The routine gives way to the frames until each
        // download is done.
        for (var i = 0; i < probeAddresses.Length && !isOnline; i++)
        {
            using var probe = Download.FromWeb(probeAddresses[i]);
            yield return probe.Done;
            isOnline = probe.Error is null;
        }
        if (!isOnline)
            ShowNotice(NoNetwork, hasButton: false);
        else if (remoteversion != -1 && remoteversion != localversion)
            ShowNotice(NewVersion, hasButton: true);
    }

    void ShowNotice(string text, bool hasButton)
    {
        errorLabel.Text = "";
        updateslabel.Text = text;
        notice?.Active = true;
        // Without a network there is nothing to download, so that notice comes without its button.
        buttonok.Active = hasButton;
        loginbutton.Active = false;
    }
}
