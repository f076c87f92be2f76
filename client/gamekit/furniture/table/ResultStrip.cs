/*
 * Shows a table's latest results as a column of tablets. Build makes a fixed set of views and
 * empty sockets once; after that only the tablets list changes, and Write hands each view the
 * result of its age. Pose places the views according to moved, which OnLateFrame raises to 1 after
 * an Add. The newest result has a view of its own, whose IsGilded decides whether it looks current
 * or like an older one.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// The layout of a strip: its position and the number of results it holds.
public sealed record StripPlan(int Cells)
{
    public SKRect Place { get; init; } = TablePlan.LastResults;

    /// If true, the tablets are small and each is in its lane; if false, they are as wide as the strip.
    public bool HasLanes { get; init; }

    public bool NewestOnTop { get; init; }

    public float TallestCell { get; init; } = 44;

    /// Shown above the results.
    public string Caption { get; init; } = "";
}

/// The last results, with the newest at the bottom unless the plan says otherwise.
public sealed class ResultStrip : Component
{
    const float Margin = 6, CaptionHeight = 34, LaneInset = 18.5f, TagRoom = 40, MoveSeconds = 0.35f;

    readonly List<TabletView> older = [];
    readonly List<Tablet> tablets = [];
    readonly List<Picture> sockets = [];
    TabletView newest = null!;
    Picture? mark;
    StripPlan plan = null!;
    /// <summary>
    /// Vertical distances from the strip's centre, before Up gives them their sign: newestAt is the
    /// centre of the newest tablet, olderFrom that of the one before it, pitch the step between
    /// older ones.
    /// </summary>
    float pitch, newestAt, olderFrom, olderScale;
    float moved = 1;
    bool wasSeen;

    /// Oldest first.
    public IReadOnlyList<Tablet> Tablets => tablets;

    public bool IsFull => tablets.Count == plan.Cells;

    internal static ResultStrip Add(Node parent, StripPlan plan)
    {
        var node = Node.WithRect("LastResults", parent);
        var place = plan.Place;
        node.Rect!.At(place.Left, place.Top, place.Width, place.Height);
        var board = Painted.Get($"result strip {place.Size}", density => StripPainter.Paint(place.Size, density));
        node.Add<Picture>().ShowPainted(board);
        return node.Add<ResultStrip>(strip => strip.Build(plan));
    }

    /// Adds a result. Results added before the table is first visible appear without an animation.
    public void Add(Tablet tablet)
    {
        // Undoes FallBehind, before Write, because Pose reads the flag to choose the scale and the
        // lane.
        newest.IsGilded = true;
        tablets.Add(tablet);
        if (tablets.Count > plan.Cells)
            tablets.RemoveAt(0);
        moved = wasSeen ? 0 : 1;
        Write();
    }

    /// Called when the table shows a result that joins the strip later. Until then the strip's newest result looks like an
    /// older one, so that it isn't mistaken for the current result.
    public void FallBehind()
    {
        newest.IsGilded = false;
        Write();
    }

    /// If true, the newest result has a green edge.
    public bool MarksNewest
    {
        get => mark is { Enabled: true };
        set
        {
            if (value)
                mark ??= AddMark();
            mark?.Enabled = value;
        }
    }

    /// <summary>
    /// The picture reaches 8 beyond the tablet on each side to make room for the blur; the edge is
    /// inset by 9, so it runs 1 inside the tablet's bounds.
    /// </summary>
    Picture AddMark()
    {
        const float Glow = 8;
        var room = newest.Node.Rect!.SizeDelta + new Vector2(2 * Glow);
        var size = new SKSize(room.X, room.Y);
        var picture = newest.Node.AddPainted("Mark", Painted.Get($"result mark {size}", density => Easel.Paint(size, density, canvas =>
        {
            using var edge = Shapes.Cut(SKRect.Create(size).Inset(Glow + 1), 6);
            canvas.Stroke(edge, ((Ink)Palette.Live).Blurred(2.5f), 4);
            canvas.Stroke(edge, Palette.Live, 2.5f);
        })));
        picture.Rect.Stretch(left: -Glow, top: -Glow, right: -Glow, bottom: -Glow);
        return picture;
    }

    public void Clear()
    {
        tablets.Clear();
        Write();
    }

    void Build(StripPlan plan)
    {
        this.plan = plan;
        var head = plan.Caption.Length > 0 ? CaptionHeight : 0;
        if (head > 0)
            Node.AddWords("Caption", Words.Caption, Words.CaptionInk, plan.Caption).Rect.At(0, 12, plan.Place.Width, 18);
        // Measure also sets pitch, newestAt and olderFrom, which AddSocket reads, so it must run
        // before the sockets are made.
        var (size, newestSize) = Measure(plan.Place.Height - head - 2 * Margin);
        var clip = Node.WithRect("Clip", Node);
        clip.Rect!.Stretch(top: head + 4, bottom: 4, right: -TagRoom);
        clip.Add<ClipArea>();
        // These offsets cancel the clip's, so cells covers the strip exactly and the same
        // distances hold for the older tablets and for the newest, which is outside the clip.
        var cells = Node.WithRect("Cells", clip);
        cells.Rect!.Stretch(top: -head - 4, bottom: -4, right: TagRoom);
        olderScale = size.Y / newestSize.Y;
        for (var age = 0; age < plan.Cells; age++)
            sockets.Add(AddSocket(cells, age, age == 0 ? newestSize : size with { X = newestSize.X - 4 }));
        for (var i = 1; i < plan.Cells; i++)
            older.Add(new TabletView(cells, $"Result{i}", size));
        newest = new TabletView(Node, "Newest", newestSize, isGilded: true);
    }

    Picture AddSocket(Node cells, int age, Vector2 size)
    {
        var socket = cells.AddPainted("Socket", Socket(new(size.X, size.Y)));
        socket.Rect.SizeDelta = size;
        socket.Rect.AnchoredPosition = new(0, Up * (age == 0 ? newestAt : olderFrom + (age - 1) * pitch));
        return socket;
    }

    public static Sprite Socket(SKSize size) => Painted.Get($"result socket {size}", density => StripPainter.PaintSocket(size, density));

    int Up => plan.NewestOnTop ? -1 : 1;

    (Vector2 Older, Vector2 Newest) Measure(float height)
    {
        const float newestInLanes = 52.4f;
        pitch = plan.HasLanes ? (height - newestInLanes) / Math.Max(1, plan.Cells - 1) : height / plan.Cells;
        var newestRoom = plan.HasLanes ? newestInLanes : pitch;
        // With 10 cells, no lanes and no caption in a strip 300 high, height is 288 and pitch
        // 28.8: newestAt is 6 + 14.4 - 150 = -129.6 and olderFrom is -100.8.
        newestAt = Margin + newestRoom / 2 - plan.Place.Height / 2;
        olderFrom = newestAt + (newestRoom + pitch) / 2;
        if (plan.HasLanes)
            return (new(TabletPainter.Small.Width, TabletPainter.Small.Height),
                new(TabletPainter.Newest.Width, TabletPainter.Newest.Height));
        // With the default cap, a pitch of 28.8 gives cells 24 high, and a pitch of 60 gives 44.
        var cell = new Vector2(plan.Place.Width - 14, MathF.Round(Math.Min(plan.TallestCell, pitch - 5)));
        return (cell, cell + new Vector2(4, 2));
    }

    protected override void OnLateFrame()
    {
        // Set even if nothing is moving, so that results added from now on are animated.
        wasSeen = true;
        if (moved == 1)
            return;
        moved = Math.Min(1, moved + Time.Delta / MoveSeconds);
        Pose();
    }

    void Write()
    {
        newest.Show(FromNewest(0));
        for (var i = 0; i < older.Count; i++)
            older[i].Show(FromNewest(i + 1));
        for (var age = 0; age < sockets.Count; age++)
            sockets[age].Enabled = age >= tablets.Count;
        Pose();
    }

    /// <summary>
    /// Age 0 is the end of the list. Null means there is no result that old, which also ends the
    /// loop in Pose.
    /// </summary>
    Tablet? FromNewest(int age) => age < tablets.Count ? tablets[^(age + 1)] : null;

    /// Moves all results on by one position while the newest one grows.
    void Pose()
    {
        // Falls from 1 to 0. At 1 the older tablets are one pitch nearer to the newest one's end,
        // from where they slide to their places.
        var behind = 1 - Ease.OutCubic.At(moved);
        var lane = plan.HasLanes ? plan.Place.Width / 2 - LaneInset : 0;
        for (var i = 0; i < older.Count && FromNewest(i + 1) is { } tablet; i++)
        {
            older[i].Node.Rect!.AnchoredPosition = new(tablet.Lane * lane, Up * (olderFrom + (i - behind) * pitch));
            // Of 9 older tablets at rest in lanes, the first has an alpha of 1 and the last 1 -
            // 0.5 * 8 / 9, about 0.56.
            older[i].Alpha = plan.HasLanes ? 1 - 0.5f * (i + behind) / older.Count : 1;
        }
        var isOlder = !newest.IsGilded;
        newest.Node.Rect!.AnchoredPosition = new(isOlder && FromNewest(0) is { } last ? last.Lane * lane : 0, Up * newestAt);
        var scale = isOlder ? olderScale : 0.6f + 0.4f * Ease.OutBack.At(moved);
        newest.Node.LocalScale = new(scale, scale, 1);
    }
}
