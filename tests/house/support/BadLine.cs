/*
 * Simulates a faulty connection between a client and the house for tests. Connect puts one BadLine
 * in each direction, and each lets its first bytes through unchanged before its Trouble applies to
 * the rest. Delays are timers on the manual clock, so late bytes arrive only when a test advances
 * it.
 */
namespace Salon.GameServer.Tests;

public enum Trouble
{
    Slow,
    ByteByByte,
    CutInMidLine,
    StallsFor46Seconds,
}

/// Sits between a client and the house, and disturbs one direction of their line.
sealed class BadLine(ManualClock clock, IWire next, Trouble trouble, int soundBytes) : IWire
{
    /// <summary>
    /// Kept as a field so that Connect can read it from the other instance.
    /// </summary>
    readonly IWire next = next;
    /// <summary>
    /// The undisturbed wire of the opposite direction, needed to cut both. It is null until Connect
    /// has both halves, and the house may write before that.
    /// </summary>
    IWire? back;
    int passed;

    /// Connects a client so that both directions are disturbed, after the first soundBytes bytes.
    public static IWire Connect(House house, ManualClock clock, IWire client, Trouble trouble, int soundBytes)
    {
        var toClient = new BadLine(clock, client, trouble, soundBytes);
        var toHouse = new BadLine(clock, house.Connect(toClient), trouble, soundBytes);
        (toClient.back, toHouse.back) = (toHouse.next, client);
        return toHouse;
    }

    public void Write(ReadOnlySpan<byte> bytes)
    {
        // The limit can fall inside one write: with soundBytes 10 and 8 already passed, a write of
        // 5 sends 2 bytes on and treats 3.
        var sound = Math.Clamp(soundBytes - passed, 0, bytes.Length);
        passed += bytes.Length;
        next.Write(bytes[..sound]);
        if (sound < bytes.Length)
            Treat(bytes[sound..]);
    }

    public void Close() => next.Close();

    void Treat(ReadOnlySpan<byte> bytes)
    {
        switch (trouble)
        {
            // The content stays the same, but the receiver has to assemble its frames from single
            // bytes.
            case Trouble.ByteByByte:
                foreach (var single in bytes)
                    next.Write([single]);
                break;
            case Trouble.CutInMidLine:
                next.Close();
                back?.Close();
                break;
            case Trouble.Slow:
                Later(0.7, bytes);
                break;
            case Trouble.StallsFor46Seconds:
                Later(46, bytes);
                break;
        }
    }

    void Later(double seconds, ReadOnlySpan<byte> bytes)
    {
        // The span is only valid during this call, so the timer needs a copy. Equal delays keep
        // the pieces in order.
        var late = bytes.ToArray();
        clock.CreateTimer(_ => next.Write(late), null, TimeSpan.FromSeconds(seconds), Timeout.InfiniteTimeSpan);
    }
}
