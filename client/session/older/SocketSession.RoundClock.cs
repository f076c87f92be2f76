/*
 * Keeps the clock of a timed round: timeValue is an offset in seconds, and `st` runs from the
 * moment it was set. TakeRoundClock sets both from the response to a join. Afterwards the
 * set...Value methods get a count `v`, add it to the offset, and start a new round from 0 once the
 * sum reaches the limit of their table.
 */
using Salon.Engine;

namespace Salon.Client.Session.Older;

/// The round of a timed table.
public sealed partial class SocketSession
{
    public static GameStopwatch st = new();

    public int timeValue = -1, gametime = -1, effectstime;
    public bool waitFlag = true, totflag;

    readonly string[] timergames = ["RealRouletteTimer", "kivo36minitimer"];

    public int getTimeValue => timeValue;
    public int GameTime => gametime;
    public int EffectsTime => effectstime;
    public int Amtimervalue => 74;
    public int Kivo36timervalue => 64;
    public int QelKivo36timervalue => 69;
    public int Specialroulette12value => 44;
    public int Rouletteminitimervalue => 49;

    public void ResetStopwatch() => st = GameStopwatch.StartNew();

    /// <summary>
    /// If the offset is 40, a `v` of 33 changes nothing, while 34 makes 74 and restarts the round.
    /// </summary>
    public void setTimeValue(int v) => RestartIf(v + timeValue >= Amtimervalue);
    public void setKivo36TimerValue(int v) => RestartIf(v + timeValue >= Kivo36timervalue);
    public void setTimeValue12(int v) => RestartIf(v + timeValue >= Specialroulette12value);
    public void setQelKivo36TimerValue(int v) => RestartIf(v + timeValue >= QelKivo36timervalue || HasCaughtUp(v));
    public void setMiniTimerValue(int v) => RestartIf(v + timeValue >= Rouletteminitimervalue || HasCaughtUp(v));

    /// <summary>
    /// A negative offset means the round was joined after its game time. With -5 the sum is 0 at a
    /// `v` of 5.
    /// </summary>
    bool HasCaughtUp(int v) => timeValue < 0 && v + timeValue == 0;

    void RestartIf(bool isOver)
    {
        if (!isOver)
            return;
        timeValue = 0;
        totflag = false;
        ResetStopwatch();
    }

    /// Returns false if the joined round is already over.
    bool TakeRoundClock(OlderResponse response, string room)
    {
        if (int.TryParse(response.After(",timer=", ','), out var told))
        {
            gametime = room switch { "RealRouletteTimer" => 60, "kivo36minitimer" => 40, _ => gametime };
            effectstime = 9;
            // With a game time of 60 and 20 told, the offset is 40; with 65 told it is -5.
            timeValue = gametime - told;
            ResetStopwatch();
        }
        if (!timergames.Contains(room.ToLowerInvariant()))
            return true;
        // For kivo36minitimer the limit is 40 + 9, so 49 still passes and 50 doesn't.
        if (told > gametime + effectstime)
            return false;
        totflag = false;
        return true;
    }
}
