namespace Salon.Engine;

/// Plays one of its named states at a time. It changes nothing while disabled or after a state has ended.
public sealed class Animator : Component
{
    sealed record Clip(string Name, double Seconds, Action<float> Pose, bool Loops, string? Then);

    readonly Dictionary<string, Clip> clips = [];
    readonly Dictionary<string, (string Raised, string? Lowered)> flagStates = [];
    readonly Dictionary<string, string[]> numberStates = [];
    readonly Dictionary<string, int> values = [];
    Clip? clip;
    double at;

    /// Plays when the animator is enabled or shown, unless another state is playing.
    public string? First { get; set; }
    public float Speed { get; set; } = 1;

    public string StateName => clip?.Name ?? "";
    public double StateLength => clip?.Seconds ?? 0;
    public bool IsPlaying { get; private set; }

    /// pose is called with values from 0 to 1 over the duration. then: the state that follows.
    public Animator State(string name, double seconds, Action<float> pose, bool loops = false, string? then = null)
    {
        clips[name] = new(name, seconds, pose, loops, then);
        return this;
    }

    /// The states that start when the flag is set and cleared.
    public Animator Flag(string name, string raised, string? lowered = null)
    {
        flagStates[name] = (raised, lowered);
        return this;
    }

    /// The states that start when the number changes to 0, 1, 2 ...
    public Animator Number(string name, params string[] states)
    {
        numberStates[name] = states;
        return this;
    }

    public bool Has(string state) => clips.ContainsKey(state);

    /// Starts a state from its beginning. Unknown states are ignored.
    public void Play(string state)
    {
        if (!clips.TryGetValue(state, out var next))
            return;
        clip = next;
        at = 0;
        IsPlaying = true;
        if (Running)
            Advance(0);
    }

    public int GetNumber(string name) => values.GetValueOrDefault(name);

    public void SetFlag(string name, bool raised)
    {
        if (Changes(name, raised ? 1 : 0) && flagStates.TryGetValue(name, out var states)
            && (raised ? states.Raised : states.Lowered) is { } state)
            Play(state);
    }

    public void SetNumber(string name, int value)
    {
        if (Changes(name, value) && numberStates.TryGetValue(name, out var states) && (uint)value < states.Length)
            Play(states[value]);
    }

    bool Changes(string name, int value)
    {
        var old = GetNumber(name);
        values[name] = value;
        return old != value;
    }

    protected override void OnEnable()
    {
        if (IsPlaying)
            Advance(0);
        else if (First is not null)
            Play(First);
    }

    /// When hidden, it forgets its state and flags; when only disabled, it later continues where it was.
    protected override void OnDisable()
    {
        if (Node.Shown)
            return;
        clip = null;
        IsPlaying = false;
        values.Clear();
    }

    protected override void OnFrame()
    {
        if (IsPlaying)
            Advance(Time.Delta * Speed);
    }

    void Advance(double seconds)
    {
        var playing = clip!;
        at += seconds;
        if (playing.Loops && playing.Seconds > 0)
            at %= playing.Seconds;
        IsPlaying = at < playing.Seconds;
        playing.Pose(IsPlaying ? (float)(at / playing.Seconds) : 1);
        if (!IsPlaying && playing.Then is not null)
            Play(playing.Then);
    }
}
