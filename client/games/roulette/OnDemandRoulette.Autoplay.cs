using Salon.Engine;

namespace Salon.Client.Roulette;

/// Spins repeatedly with the same bets, as many times as the player has chosen.
/// Not an AutoRounds: the player can switch it on and off during a round, and bets have to wait after the last spin, too.
public abstract partial class OnDemandRoulette
{
    protected const int MaxSpins = 200;
    protected const int FewestSpins = 10;
    const double PauseSeconds = 3;

    static readonly int[] spinCounts = [FewestSpins, 25, 50, 100, MaxSpins];

    public Toggle? m_Toggle;
    public Label? autospinvalue;

    /// The number of spins left.
    public int noofautospins { get; private set; } = FewestSpins;

    /// Whether autoplay is running.
    public bool isautoplay { get; private set; }

    /// Whether the table is pausing between two spins. It takes no bets then.
    public bool autowaittime { get; private set; }

    public bool getIsAutoPlay() => isautoplay;

    public void setIsAutoPlay(bool flag) => isautoplay = flag;

    /// Selects the next higher count, or the lowest after the highest.
    public void autoSpinPlus()
    {
        if (m_Toggle?.On != true)
            SetSpins(spinCounts.FirstOrDefault(count => count > noofautospins, FewestSpins));
    }

    public void autoSpinMinus()
    {
        if (m_Toggle?.On != true)
            SetSpins(spinCounts.LastOrDefault(count => count < noofautospins, FewestSpins));
    }

    void SetUpAutoplay()
    {
        m_Toggle ??= Find.ByName("Toggle")?.Get<Toggle>();
        m_Toggle?.SetQuietly(false);
        SetSpins(noofautospins);
    }

    void SetSpins(int count)
    {
        noofautospins = count;
        ShowAutoplay();
    }

    /// Called when the count changes, and when autoplay starts or ends.
    protected virtual void ShowAutoplay() => autospinvalue?.Text = NumberText.Of(noofautospins);

    /// Counts down when a spin has been requested.
    void CountAutoplay()
    {
        if (m_Toggle?.On != true)
            return;
        setIsAutoPlay(true);
        SetSpins(noofautospins - 1);
    }

    void GoOnWithAutoplay()
    {
        if (m_Toggle?.On != true)
        {
            EndAutoplay();
            return;
        }
        autowaittime = true;
        StartRoutine(startautoplay());
    }

    IEnumerator<Wait> startautoplay()
    {
        yield return Wait.Seconds(PauseSeconds);
        sendAutoPlayBets();
    }

    void sendAutoPlayBets()
    {
        autowaittime = false;
        if (IsLeaving || m_Toggle?.On != true || noofautospins == 0)
        {
            EndAutoplay();
            return;
        }
        Rebet();
        if (bIsnewBet && totalBet > 0)
            sendBetsInfo();
        else
            EndAutoplay();
    }

    protected override void OnRebetRefused() => m_Toggle?.SetQuietly(false);

    protected void EndAutoplay()
    {
        StopRoutine(nameof(startautoplay));
        autowaittime = false;
        setIsAutoPlay(false);
        m_Toggle?.SetQuietly(false);
        SetSpins(noofautospins == 0 ? FewestSpins : noofautospins);
        OfferKeptTopUp();
    }
}
