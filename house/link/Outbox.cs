/*
 * Writes lines to the client's wire as UTF-8, or queues them while a delay runs. An alarm ends the
 * delay and sends the queue in order. Lines that come up after closing are dropped.
 */
using System.Text;

namespace Salon.GameServer;

/// The lines that are sent to one client, in order. As on any link, a late line delays those after it.
sealed class Outbox(IWire client, Alarms alarms)
{
    readonly Queue<string> heldUp = [];
    bool isHeldUp;
    volatile bool isClosed;

    public void Write(string line)
    {
        lock (heldUp)
        {
            if (isHeldUp)
            {
                heldUp.Enqueue(line);
                return;
            }
        }
        if (!isClosed)
            client.Write(Encoding.UTF8.GetBytes(line + '\n'));
    }

    public void Write(string line, Mischief mischief)
    {
        if (mischief.Delay > TimeSpan.Zero)
            HoldUp(mischief.Delay);
        // Zero copies lose the line, two repeat it. After HoldUp, they join the queue, so the
        // delay applies to this line too.
        for (var copy = 0; copy < mischief.Copies; copy++)
            Write(line);
    }

    public void Close()
    {
        isClosed = true;
        client.Close();
    }

    void HoldUp(TimeSpan delay)
    {
        lock (heldUp)
            isHeldUp = true;
        alarms.After(delay, () =>
        {
            lock (heldUp)
                isHeldUp = false;
            // Needs isHeldUp cleared first, or Write would put each line back into the queue.
            while (heldUp.TryDequeue(out var line))
                Write(line);
        });
    }
}
