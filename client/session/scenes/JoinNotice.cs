using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Session;

/// Tells in the classic lobby that the house has refused a seat.
sealed class JoinNotice : Component
{
    const float Width = 480, Height = 52;
    const double ShownSeconds = 4;

    Node plate = null!;
    NetClient? client;
    DelayedCall? hiding;

    public static void Add(Node canvas)
    {
        var node = Node.WithRect("JoinNotice", canvas);
        node.Rect!.Place(new(0.5f, 0), 0, 56, Width, Height);
        var plate = node.AddPainted("Refusal", Painted.Get("refusal", density => ButtonPainter.Paint(new(Width, Height), ButtonState.Hovered, density)));
        plate.Rect.Stretch();
        plate.Node.AddWords("Text", Words.Text, Hall.ErrorInk, "This table can't be opened now. Please try again.").Rect.Stretch();
        plate.Node.Active = false;
        node.Add<JoinNotice>(notice => notice.plate = plate.Node);
    }

    protected override void OnStart()
    {
        client = Find.ByType<NetworkManager>()?.netServer;
        client?.AddEventListener(NetEvent.ROOM_JOIN_ERROR, Show);
    }

    protected override void OnDestroy() => client?.RemoveEventListener(NetEvent.ROOM_JOIN_ERROR, Show);

    void Show(BaseEvent refusal)
    {
        plate.Active = true;
        hiding?.Cancel();
        hiding = After(ShownSeconds, () => plate.Active = false);
    }
}
