/*
 * Adds a hidden plate at the foot of the lobby and shows it when a join is slow or refused. The
 * session's JoinSent event starts a clock that OnFrame reads, and a refusal stops it and shows its
 * text for four seconds. All messages go through Show, which cancels a pending hide. Without a
 * NetworkManager in the scene the plate stays hidden.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Session;

/// Shows in the classic lobby that the house has refused a join, or is slow to respond.
sealed class JoinNotice : Component
{
    const float Width = 560, Height = 52;
    const double ShownSeconds = 4;

    Node plate = null!;
    Label text = null!;
    NetworkManager? session;
    DelayedCall? hiding;
    double? askedAt;

    public static void Add(Node canvas)
    {
        var node = Node.WithRect("JoinNotice", canvas);
        node.Rect!.Place(new(0.5f, 0), 0, 56, Width, Height);
        var face = Painted.Get("refusal", density => ButtonPainter.Paint(new(Width, Height), ButtonState.Hovered, density));
        var plate = node.AddPainted("Refusal", face);
        plate.Rect.Stretch();
        var text = plate.Node.AddWords("Text", Words.Text, Hall.ErrorInk, "");
        text.Rect.Stretch();
        // Just the plate is switched off. The component sits on the outer node, so its OnFrame
        // keeps running.
        plate.Node.Active = false;
        node.Add<JoinNotice>(notice => (notice.plate, notice.text) = (plate.Node, text));
    }

    protected override void OnStart()
    {
        session = Find.ByType<NetworkManager>();
        session?.JoinSent += OnJoinSent;
        session?.netServer.AddEventListener(NetEvent.ROOM_JOIN_ERROR, OnJoinError);
    }

    protected override void OnDestroy()
    {
        session?.JoinSent -= OnJoinSent;
        session?.netServer.RemoveEventListener(NetEvent.ROOM_JOIN_ERROR, OnJoinError);
    }

    protected override void OnFrame()
    {
        // The subtraction binds tighter than "??", so with no join pending the time passed is 0.
        var phase = JoinPhases.After(Time.ClockSeconds - askedAt ?? 0);
        if (phase == JoinPhase.Slow)
            Show("Still opening the table…");
        else if (phase == JoinPhase.GiveUp)
            Show("Couldn't open the table. Sign out and sign in again to retry.");
    }

    void OnJoinSent() => (askedAt, plate.Active) = (Time.ClockSeconds, false);

    void OnJoinError(BaseEvent refusal)
    {
        // Stops the clock, or OnFrame would soon replace the refusal with its own message.
        askedAt = null;
        Show("This table can't be opened now. Please try again.");
        // Has to follow Show, which cancels the hide set before. Otherwise the timer of an older
        // refusal could hide this one too early.
        hiding = After(ShownSeconds, () => plate.Active = false);
    }

    void Show(string words)
    {
        hiding?.Cancel();
        (text.Text, plate.Active) = (words, true);
    }
}
