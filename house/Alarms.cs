/*
 * Runs delayed actions while holding the gate that the owner supplies, so they can change the
 * state it guards. After puts an alarm in the set and starts a timer that fires once; ringing and
 * cancelling both take it out again, and only an alarm still in the set may run.
 */
namespace Salon.GameServer;

/// Runs actions when they are due, one after the other, inside the house's gate.
sealed class Alarms(TimeProvider clock, Lock gate, Action<Exception> failed) : IDisposable
{
    /// Without a reference, a timer would be garbage collected before it fires.
    readonly HashSet<Alarm> set = [];

    public IDisposable After(TimeSpan delay, Action action)
    {
        var alarm = new Alarm(this, action);
        lock (gate)
        {
            set.Add(alarm);
            alarm.Timer = clock.CreateTimer(_ => Ring(alarm), null, delay, Timeout.InfiniteTimeSpan);
        }
        return alarm;
    }

    public void Dispose()
    {
        // Iterates over a copy, because disposing an alarm removes it from the set.
        lock (gate)
            set.ToList().ForEach(alarm => alarm.Dispose());
    }

    void Ring(Alarm alarm)
    {
        lock (gate)
        {
            // The timer may have fired while another thread held the gate and cancelled this
            // alarm.
            if (!set.Contains(alarm))
                return;
            alarm.Dispose();
            try
            {
                alarm.Action();
            }
            catch (Exception error)
            {
                failed(error);
            }
        }
    }

    void Cancel(Alarm alarm)
    {
        lock (gate)
        {
            set.Remove(alarm);
            alarm.Timer?.Dispose();
        }
    }

    sealed class Alarm(Alarms owner, Action action) : IDisposable
    {
        public Action Action => action;
        public ITimer? Timer { get; set; }

        public void Dispose() => owner.Cancel(this);
    }
}
