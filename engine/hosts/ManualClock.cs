namespace Salon.Engine;

/// A clock that only moves when told to. Timers that are due fire in order, on the thread that moves it.
public sealed class ManualClock : TimeProvider
{
    readonly List<Alarm> alarms = [];
    readonly DateTimeOffset start = new(2030, 1, 1, 20, 0, 0, TimeSpan.Zero);
    long now;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override long GetTimestamp() => now;
    public override DateTimeOffset GetUtcNow() => start.AddTicks(now);
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public void Advance(TimeSpan span)
    {
        // With a synchronization context, continuations would be posted to it and run too late.
        var context = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null);
        try
        {
            var end = now + span.Ticks;
            while (TakeDue(end) is { } alarm)
            {
                now = Math.Max(now, alarm.Due);
                alarm.Fire();
            }
            now = end;
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(context);
        }
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var alarm = new Alarm(this, callback, state);
        alarm.Change(dueTime, period);
        return alarm;
    }

    Alarm? TakeDue(long end)
    {
        lock (alarms)
        {
            Alarm? next = null;
            foreach (var alarm in alarms)
                if (alarm.Due < (next?.Due ?? long.MaxValue))
                    next = alarm;
            if (next is null || next.Due > end)
                return null;
            if (next.Period > 0)
                next.NextDue = next.Due + next.Period;
            else
                alarms.Remove(next);
            return next;
        }
    }

    sealed class Alarm(ManualClock clock, TimerCallback callback, object? state) : ITimer
    {
        public long Due, NextDue, Period;

        public void Fire()
        {
            if (Period > 0)
                Due = NextDue;
            callback(state);
        }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (clock.alarms)
            {
                clock.alarms.Remove(this);
                if (dueTime == Timeout.InfiniteTimeSpan)
                    return true;
                Due = clock.now + dueTime.Ticks;
                Period = period == Timeout.InfiniteTimeSpan ? 0 : period.Ticks;
                clock.alarms.Add(this);
                return true;
            }
        }

        public void Dispose()
        {
            lock (clock.alarms)
                clock.alarms.Remove(this);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
