/*
 * Takes status requests, drops repeats and swaps the shown face with a short fade. The Show
 * methods turn their arguments into a Content and pass it to Queue, which compares keys and then
 * has Apply run, either at once or in the middle of a Sequence. A slot has to be made with Create,
 * because that runs Build, and both Apply and the resize handler work on the faces that Build
 * made.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// One line of status: a trust notice, the steps of a sign-in, or a message. A new one fades in over the old one.
public sealed partial class MirelStatusSlot : Component
{
    const string TrustNotice = "18+ · FOR AMUSEMENT ONLY";
    const float Rise = 6;

    readonly record struct Content(StatusTone Tone, MirelIcon Icon, string Text, string? Detail, int Step, bool Done)
    {
        /// <summary>
        /// A null and an empty Detail give the same key, so they count as the same content. Step 2
        /// reads 2- while open and 2+ when done, so finishing a step is a change.
        /// </summary>
        public string Key => $"{(int)Tone}|{(int)Icon}|{Step}{(Done ? '+' : '-')}|{Text}|{Detail}";
    }

    NodeRect body = null!;
    FadeGroup group = null!;
    string? key;
    Sequence? seq;
    Content pending;

    /// How much the slot may grow in height for a long message.
    public float Growth { get; set; }

    public static MirelStatusSlot Create(NodeRect parent, Vector2 size)
    {
        var rect = MirelWidgets.Rect("StatusSlot", parent);
        rect.SizeDelta = size;
        var slot = rect.Node.Add<MirelStatusSlot>();
        slot.Build();
        return slot;
    }

    public void Show(LoginStatusInfo info, bool instant)
    {
        switch (info.Tone)
        {
            case StatusTone.Progress: ShowProgress(info.Step, info.StepDone, info.Message, instant); break;
            case StatusTone.Trust: ShowTrust(TrustNotice, instant); break;
            default: ShowMessage(info.Tone, info.Icon, info.Message, info.Detail, instant); break;
        }
    }

    public void ShowTrust(string? text, bool instant) =>
        Queue(new Content(StatusTone.Trust, MirelIcon.None, text ?? "", null, 0, false), instant);

    public void ShowProgress(int step, bool done, string? text, bool instant) =>
        Queue(new Content(StatusTone.Progress, MirelIcon.None, text ?? "", null, step, done), instant);

    public void ShowMessage(StatusTone tone, MirelIcon icon, string? text, string? detail, bool instant) =>
        Queue(new Content(tone, icon, text ?? "", detail, 0, false), instant);

    protected override void OnFrame() => Pulse();

    protected override void OnRectChanged()
    {
        if (message.Active)
            FitMessage();
    }

    /// <summary>
    /// Asks a running fade to finish, where the plain Kill in Queue stops it midway.
    /// </summary>
    protected override void OnDisable() => seq?.Kill(complete: true);

    void Queue(Content content, bool instant)
    {
        if (content.Key == key)
            return;
        bool first = key is null;
        // Recorded before the fade, so the same request made during it doesn't restart it.
        key = content.Key;
        pending = content;
        seq?.Kill();
        if (first || instant || !MirelFx.CanTween || !Running)
        {
            Apply(pending);
            // A killed fade may have left the body half transparent and off its place.
            group.Alpha = 1;
            body.AnchoredPosition = Vector2.Zero;
            return;
        }
        seq = new Sequence(this);
        seq.RealTime();
        seq.Append(Fade(0, 0.16));
        // Runs once the old face has faded out, after 0.16 s, and starts the new one 6 lower so
        // that it rises into place.
        seq.Call(() =>
        {
            Apply(pending);
            body.AnchoredPosition = new Vector2(0, -Rise);
        });
        seq.Append(Fade(1, 0.22));
        seq.Join(body.AnchoredTo(Vector2.Zero, 0.22).Eased(Ease.OutCubic));
    }

    Tween Fade(float alpha, double seconds) =>
        Tweens.To(group, () => group.Alpha, now => group.Alpha = now, alpha, seconds);

    void Apply(Content content)
    {
        trust.Active = content.Tone == StatusTone.Trust;
        progress.Active = content.Tone == StatusTone.Progress;
        message.Active = !trust.Active && !progress.Active;
        // Stops the pulse; ApplyProgress sets it again if a step is open.
        current = -1;
        if (trust.Active)
            ApplyTrust(content.Text);
        else if (progress.Active)
            ApplyProgress(content);
        else
            ApplyMessage(content);
    }
}
