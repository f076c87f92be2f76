using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Session;

/// The round of a timed room: its second when the player joins, and the seconds since.
public sealed partial class NetworkManager
{
    /// These tables count the seconds themselves, starting from timeValue.
    static readonly string[] countedByTable =
        [joloRoulette, joloTarget, "SpecialAmRouletteTimer", "DoubleChanceTimer", "KivoCricketTimer"];

    /// Running since the room's state arrived, or since a new round began.
    public static GameStopwatch st = new();
    public static GameStopwatch st2 = new();
    public static Action<int>? SendTimeValueUpdate;

    public int timeValue = -1;
    public int gametime = -1;
    public int effectstime;
    public string? shouldWait;
    public string? actualTimeAtJoining;
    public string? nextHandStart;
    public string? winTaken;
    public string? betSent;
    public List<string> gamePastResult = [];
    public bool waitFlag = true;
    public bool totflag;
    public int correction;

    // The lengths of rounds in seconds. No table reads them: each has a RoundCycle in rules.
    readonly int amtimervalue = 59;
    readonly int amtimervalueForDoubleChance = 69;
    readonly int kivo36timervalue = 64;
    readonly int qelkivo36timervalue = 69;
    readonly int specialroulette12value = 44;
    readonly int rouletteminitimervalue = 49;
    readonly int m_kivoChanceTimerValue = 49;
    readonly int tripletimervalue = 99;

    bool runTimer;
    GameStopwatch? counter;
    int counted;

    static NetworkManager() => Statics.OnReset(() =>
    {
        (st, st2) = (new(), new());
        (SendTimeValueUpdate, shouldMute) = (null, null);
        (tableid, isMuted, signOutNotice, guest) = ("", false, "", null);
    });

    public int getTimeValue => timeValue;

    /// The second that the room gave plus the time since then, whether the session or the table counts.
    public double SecondOfRound => timeValue + (counter is null ? st.Elapsed.TotalSeconds : 0);

    public int GameTime => gametime;
    public int EffectsTime => effectstime;
    public string? isWaitFlag { get => shouldWait; set => shouldWait = value; }
    public string? actualTime { get => actualTimeAtJoining; set => actualTimeAtJoining = value; }
    public string? nextHandStartTime { get => nextHandStart; set => nextHandStart = value; }
    public string? isWinAmtTaken { get => winTaken; set => winTaken = value; }
    public string? isBetSent { get => betSent; set => betSent = value; }

    public int Amtimervalue => amtimervalue;
    public int AmtimervalueForDoubleChance => amtimervalueForDoubleChance;
    public int Kivo36timervalue => kivo36timervalue;
    public int QelKivo36timervalue => qelkivo36timervalue;
    public int Specialroulette12value => specialroulette12value;
    public int Rouletteminitimervalue => rouletteminitimervalue;
    public int KivoChanceTimerValue => m_kivoChanceTimerValue;
    public int Tripletimervalue => tripletimervalue;

    void ReadRoundTime(INetObject state)
    {
        if (!state.ContainsKey("timer"))
            return;
        timeValue = state.GetInt("timer");
        st2.Start();
        StartCounter();
        if (state.ContainsKey("gametime"))
        {
            gametime = state.GetInt("gametime");
            effectstime = state.GetInt("effectstime");
        }
        ResetStopwatch();
    }

    /// Replaces a counter that is still running.
    void StartCounter()
    {
        counter = null;
        runTimer = shouldWait != "0";
        if (!runTimer || countedByTable.Contains(currentRoomName))
            return;
        counter = GameStopwatch.StartNew();
        counted = 0;
    }

    /// The first second ends 400 ms after the room's state arrived.
    void CountSeconds()
    {
        if (!runTimer)
            counter = null;
        if (counter is null)
            return;
        var due = (int)((counter.ElapsedMilliseconds + 600) / 1000);
        timeValue += due - counted;
        counted = due;
    }

    public void setTimeValue(int v) => SetTimerValue(v, amtimervalue);
    public void setTimeValueForDouble(int v) => SetTimerValue(v, amtimervalueForDoubleChance);
    public void SetKivoChanceTimerValue(int v) => SetTimerValue(v, m_kivoChanceTimerValue);
    public void setKivo36TimerValue(int v) => SetTimerValue(v, kivo36timervalue);
    public void setTimeValue12(int v) => SetTimerValue(v, specialroulette12value);
    public void setTripleTimeValue(int v) => SetTimerValue(v, tripletimervalue);

    public void setQelKivo36TimerValue(int v)
    {
        if (timeValue < 0 && v + timeValue == 0)
            BeginRound();
        else
            SetTimerValue(v, qelkivo36timervalue);
    }

    /// Starts a new round when the old one's length is reached. v: the seconds on the stopwatch plus the table's correction.
    public void SetTimerValue(int v, int timerValue)
    {
        waitFlag = false;
        if (v + timeValue >= timerValue)
            BeginRound();
        waitFlag = true;
    }

    void BeginRound()
    {
        timeValue = 0;
        ResetStopwatch();
        totflag = false;
    }

    public void setMiniTimerValue(int v)
    {
        waitFlag = false;
        if (v >= rouletteminitimervalue)
            (timeValue, totflag) = (0, false);
        else if (v == 0 && timeValue < 0)
            (timeValue, totflag) = (timeValue % rouletteminitimervalue, false);
        waitFlag = true;
    }

    public void setCorrection(int v)
    {
        timeValue = v - (int)st.Elapsed.TotalSeconds;
        correction = 0;
    }

    public void ResetStopwatch() => st = GameStopwatch.StartNew();

    public long PauseStopWatch()
    {
        var elapsed = st2.ElapsedMilliseconds;
        st2.Reset();
        return elapsed;
    }

    public void UpdateTimer(int timeValue) => SendTimeValueUpdate?.Invoke(timeValue);
}
