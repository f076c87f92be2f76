/*
 * Runs the painting routines as a queue of jobs. Request queues what a screen lacks, and Prepare
 * steps the queue once per frame through WorkFor and Step until it is empty. A getter that can't
 * wait calls RunNow, which takes its job out of the queue and finishes it on the spot. Has decides
 * from the stored sprites and the atlas whether a job is still needed. Forget returns all of this
 * to the empty state on a reset.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Bakes in slices, a few milliseconds per frame. A job's routine yields Fresh after a heavy slice.
public static partial class MirelArt
{
    const int AtlasJob = 1;
    const int LoginBackdropJob = 2;
    const int LobbyBackdropJob = 4;
    const int ScallopJob = 8;
    const int FeltJob = 32;
    const bool Fresh = true;

    readonly record struct Job(int Bit, IEnumerator<bool> Work);

    static readonly List<Job> queue = [];
    static readonly Dictionary<long, Sprite> sprites = [];
    static Texture? atlas;
    /// <summary>
    /// Density of the atlas being waited for, 0 when there is none. Request or Work sets it; Adopt
    /// and Forget clear it.
    /// </summary>
    static int queuedDensity;

    static MirelArt() => Statics.OnReset(Forget);

    /// Texels per canvas unit of the current atlas; 0 before the first one. It only grows.
    public static int Density { get; private set; }

    public static bool Busy => queue.Count > 0;

    public static float ScreenScale => Screen.Height > 0 ? Screen.Height / 720 : 1;

    static bool AtlasAlive => atlas is { Alive: true };

    public static int DensityFor(float scaleFactor) => GridMath.TextureDensity(scaleFactor);

    /// Bakes what a screen needs within a budget per frame, and ends when everything is done.
    public static IEnumerator<Wait> Prepare(bool lobby, float scaleFactor, float budgetMs)
    {
        Request(DensityFor(scaleFactor), lobby);
        long begun = Time.Clock.GetTimestamp();
        double worked = 0;
        int frames = 0;
        while (Busy)
        {
            // With a budget of 8 ms the work stops after 6. Time is checked after a slice, so a
            // long slice can overrun this.
            worked += WorkFor(budgetMs * 0.75f);
            frames++;
            if (Busy)
                yield return Wait.Frame;
        }
        if (frames > 1)
        {
            DebugLog($"[Mirel] art for the {(lobby ? "lobby" : "login")}: {worked:0} ms of work over {frames} frames, "
                + $"{Time.MillisecondsSince(begun):0} ms wall, {budgetMs:0.##} ms a frame, {MirelSession.Stamp}");
        }
    }

    public static void Request(int density, bool lobby)
    {
        RetiredTextures.Sweep();
        // Starts an atlas if it would be denser than both the current and the queued one. With 2
        // in use and 3 queued, another request for 3 changes nothing, while 4 discards the
        // unfinished job and starts over.
        if (Density < density && queuedDensity < density)
        {
            Remove(AtlasJob);
            queuedDensity = density;
            queue.Add(new Job(AtlasJob, BuildAtlas(density)));
        }
        // Gives up the other screen's backdrop, so that going back there paints it again.
        ForgetBackdrop(!lobby);
        Enqueue(lobby ? LobbyBackdropJob : LoginBackdropJob);
        Enqueue(ScallopJob);
        if (lobby)
            Enqueue(FeltJob);
    }

    static void Enqueue(int bit)
    {
        // Skips work that is finished or already queued, which lets Request be repeated freely.
        if (!Has(bit) && !queue.Exists(job => job.Bit == bit))
            queue.Add(new Job(bit, Work(bit)));
    }

    static void Remove(int bit) => queue.RemoveAll(job => job.Bit == bit);

    static bool Has(int bit) => bit switch
    {
        LoginBackdropJob => backdropLogin is { Alive: true },
        LobbyBackdropJob => backdropLobby is { Alive: true },
        ScallopJob => scallop is { Alive: true },
        FeltJob => felt is { Alive: true },
        _ => AtlasAlive && queuedDensity == 0,
    };

    /// <summary>
    /// Creates the routine without running any of it; painting starts at the first MoveNext.
    /// </summary>
    static IEnumerator<bool> Work(int bit)
    {
        switch (bit)
        {
            case LoginBackdropJob: return BuildBackdrop(lobby: false);
            case LobbyBackdropJob: return BuildBackdrop(lobby: true);
            case ScallopJob: return BuildScallop();
            case FeltJob: return BuildFelt();
        }
        // Reached when a getter needs an atlas nobody requested. Taking the larger value keeps the
        // density from dropping.
        if (queuedDensity == 0)
            queuedDensity = Math.Max(Density, DensityFor(ScreenScale));
        return BuildAtlas(queuedDensity);
    }

    /// Finishes a job at once, from where it is.
    static void RunNow(int bit)
    {
        int at = queue.FindIndex(job => job.Bit == bit);
        if (at >= 0)
        {
            var work = queue[at].Work;
            // Leaves the queue before it runs, so that the frame loop can't step the same routine
            // again, even if it throws.
            queue.RemoveAt(at);
            RunJob(work);
        }
        else if (!Has(bit))
            RunJob(Work(bit));
    }

    static void RunJob(IEnumerator<bool> work)
    {
        while (work.MoveNext())
        {
        }
    }

    static double WorkFor(float milliseconds)
    {
        long start = Time.Clock.GetTimestamp();
        double spent = 0;
        while (Busy)
        {
            bool fresh = Step();
            spent = Time.MillisecondsSince(start);
            // A light slice lets the loop go on until the budget is spent. A heavy one ends it as
            // soon as more than 0.5 ms have passed, so two heavy slices rarely share a frame.
            if (spent > 0.5 && fresh || spent >= milliseconds)
                break;
        }
        return spent;
    }

    /// Runs one slice of the first job. Returns whether it was a heavy one.
    static bool Step()
    {
        var work = queue[0].Work;
        if (work.MoveNext())
            return work.Current;
        // Finds the job by its routine, not by its place, which holds even if the queue changed
        // during the slice.
        queue.RemoveAll(job => job.Work == work);
        return false;
    }

    /// <summary>
    /// Textures that were already retired aren't in these fields; RetiredTextures destroys them in
    /// its own reset handler.
    /// </summary>
    static void Forget()
    {
        foreach (var sprite in sprites.Values.Append(backdropLogin).Append(backdropLobby).Append(scallop).Append(felt))
            sprite?.Texture.Destroy();
        sprites.Clear();
        queue.Clear();
        atlas = null;
        queuedDensity = Density = 0;
        backdropLogin = backdropLobby = scallop = felt = null;
    }

    static void DebugLog(string line)
    {
        if (Game.InDevelopment)
            Log.Info(line);
    }
}
