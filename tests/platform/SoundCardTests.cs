/*
 * Checks that SoundCard copes with a device that hangs or fails. The tests pass it a function that
 * opens a fake device, whose Write runs whatever the test wants. Events tell the test how far the
 * card's own work has come.
 */
using Salon.Engine;

namespace Salon.Platform.Tests;

public sealed class SoundCardTests : IDisposable
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(60);

    /// <summary>
    /// Set after the test to let the hanging call go, so that no thread stays blocked.
    /// </summary>
    readonly ManualResetEventSlim released = new();

    public void Dispose() => released.Set();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Closing_never_waits_for_a_sound_device_that_hangs(bool opens)
    {
        using var reached = new ManualResetEventSlim();
        void Hang()
        {
            reached.Set();
            released.Wait();
        }
        var card = new SoundCard(() =>
        {
            if (!opens)
                Hang();
            return new Device(Hang);
        });
        // Dispose is tried only once the card is truly stuck, in opening or in writing.
        Assert.True(reached.Wait(patience));

        // Run on another thread, so that a Dispose that blocks ends in a timeout instead of
        // blocking the test too.
        await Task.Run(card.Dispose).WaitAsync(patience);
    }

    [Fact]
    public void Sound_returns_by_itself_after_the_device_was_disconnected()
    {
        using var heard = new ManualResetEventSlim();
        var opened = 0;
        // The first device fails on writing, the second attempt fails on opening, the third works.
        using var card = new SoundCard(() => ++opened switch
        {
            1 => new Device(() => throw new IOException("the server has ended")),
            2 => throw new IOException("the server isn't back yet"),
            _ => new Device(heard.Set),
        });
        Assert.True(heard.Wait(patience));
        // Only the first failure is reported, not the failed attempt that follows.
        Assert.Equal("There is no sound: the server has ended", Assert.Single(Log.Recent, line => line.Text.Contains("no sound")).Text);
    }

    sealed class Device(Action write) : ISoundDevice
    {
        public void Write(ReadOnlySpan<float> samples) => write();

        public void Dispose()
        {
        }
    }
}
