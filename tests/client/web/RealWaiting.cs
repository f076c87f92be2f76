/*
 * Lets tests wait for sockets and child processes: Await alternates a frame with a short real
 * pause until the condition holds, and fails after 60 real seconds, quoting the logged Errors.
 */
using System.Diagnostics;
using Salon.Engine;

namespace Salon.Client.Tests.WebThings;

static class RealWaiting
{
    public static string[] Errors => [.. Log.Recent.Where(line => line.Level == LogLevel.Error).Select(line => line.Text)];

    /// Plays frames while sockets and other processes work in real time.
    public static void Await(this TestHost host, Func<bool> holds)
    {
        var waited = Stopwatch.StartNew();
        while (!holds())
        {
            Assert.True(waited.Elapsed < TimeSpan.FromSeconds(60), $"It never came. {string.Join('\n', Errors)}");
            host.Step();
            Thread.Sleep(5);
        }
    }
}
