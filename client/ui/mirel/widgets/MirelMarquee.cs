/*
 * Scrolls a row of notices without end by moving a tape that holds the row twice. Init builds both
 * copies, and Layout measures them and sets the second one exactly one Cycle to the right of the
 * first. OnFrame derives the tape's position from the time since start, modulo Cycle, so skipped
 * frames cause no drift. When the position wraps to 0, the first copy stands where the second one
 * was, and the jump can't be seen.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// An endless band of notices that runs to the left. Two copies of the row follow each other seamlessly.
public sealed class MirelMarquee : Component
{
    /// Canvas units per second.
    const float Speed = 60;
    const float Gap = 22;
    const float CapsTracking = 1.6f;
    const float DiamondSize = 6;
    const float RowHeight = 30;
    /// <summary>
    /// On the lite tier the tape moves at most 30 times a second.
    /// </summary>
    const double LiteStep = 1 / 30.0;

    /// Moves the lead-in, which is set slightly smaller, down to the baseline of the text after it.
    const float CapsDrop = 0.3585f;

    static readonly MirelTextStyle CapsStyle = new(MirelFace.BodyStrong, 12, CapsTracking, false, 1);
    static readonly MirelTextStyle BodyStyle = new(MirelFace.Body, 13, 0, false, 1);
    static readonly Vector2 left = new(0, 0.5f);

    readonly record struct Notice(Label? Caps, Label? Body, NodeRect Diamond);

    readonly NodeRect[] copies = new NodeRect[2];
    readonly Notice[][] rows = [[], []];
    NodeRect tape = null!;
    Canvas? host;
    /// <summary>
    /// The canvas scale at the last Layout; -1 means not measured yet.
    /// </summary>
    float scale = -1;
    float x;
    double start;
    /// <summary>
    /// Minus infinity lets the next frame pass the lite tier's check whatever the time is.
    /// </summary>
    double lastStep = double.NegativeInfinity;

    /// Width of the whole row.
    public float Cycle { get; private set; } = 1;

    /// Starts again from the first notice.
    public void Restart()
    {
        start = Time.RealNow;
        lastStep = double.NegativeInfinity;
        Move(0);
    }

    internal void Init(NodeRect tape, IReadOnlyList<MarqueeItem>? items)
    {
        this.tape = tape;
        host = Node.GetInParents<Canvas>()?.Root;
        for (int c = 0; c < copies.Length; c++)
        {
            var copy = MirelWidgets.Rect("Copy" + c, tape);
            copies[c] = MirelWidgets.Place(copy, left, left, Vector2.Zero, new(0, RowHeight));
            // Both copies are made from the same items in the same order. Null items give empty
            // rows.
            rows[c] = [.. (items ?? []).Select(item => NewNotice(copy, item))];
        }
        start = Time.RealNow;
        Layout();
    }

    protected override void OnFrame()
    {
        if (tape is null)
            return;
        // Text is measured again at a new canvas scale, since Cycle and the positions rest on
        // those widths.
        if (host is not null && host.ScaleFactor != scale)
            Layout();
        double now = Time.RealNow;
        if (MirelLiteTier.Active && now - lastStep < LiteStep)
            return;
        lastStep = now;

        // Whole screen pixels only, or the letters would shimmer.
        double pixels = Math.Max(scale, 0.01f);
        double run = BadgeMotion.PosMod((now - start) * Speed, Cycle);
        // At scale 1.5 a run of 150.3 is 225.45 pixels, rounded to 225, so the tape goes to -150.
        Move((float)(-Math.Round(pixels * run) / pixels));
    }

    static Notice NewNotice(NodeRect copy, MarqueeItem item)
    {
        var caps = string.IsNullOrEmpty(item.Caps) ? null : Run(copy, item.Caps, CapsStyle, MirelTheme.Gold300);
        // The space parts the body from the lead-in before it. The next line tests item.Body,
        // because text would no longer be empty.
        string text = caps is null ? item.Body : " " + item.Body;
        var body = string.IsNullOrEmpty(item.Body) ? null : Run(copy, text, BodyStyle, MirelTheme.TextPrimary);
        var diamond = MirelWidgets.Diamond(copy, DiamondSize, MirelTheme.Gold500).Rect;
        return new Notice(caps, body, diamond);
    }

    static Label Run(NodeRect parent, string text, MirelTextStyle style, Color colour)
    {
        var label = MirelWidgets.Label("Run", parent, text, style, colour, Anchor.MiddleLeft);
        label.Wraps = false;
        return label;
    }

    void Layout()
    {
        scale = host?.ScaleFactor ?? 1;
        foreach (var row in rows)
            Cycle = Math.Max(Arrange(row), 1);
        copies[1].AnchoredPosition = new Vector2(Cycle, 0);
    }

    /// <summary>
    /// Places the notices one after another and returns the row's width. With a lead-in of 60 and a
    /// body of 200, the diamond is centred at 282 and the next notice starts at 304. The gap after
    /// the last diamond counts too, so the seam between the copies looks like any other gap.
    /// </summary>
    static float Arrange(Notice[] row)
    {
        float at = 0;
        foreach (var notice in row)
        {
            // The lead-in has letter spacing, so MirelTracking measures it; the body has none, and
            // its preferred width is enough.
            at += Span(notice.Caps, at, notice.Caps is null ? 0 : MirelTracking.Width(notice.Caps), -CapsDrop);
            at += Span(notice.Body, at, notice.Body?.PreferredWidth ?? 0);
            MirelWidgets.Place(notice.Diamond, left, new(0.5f, 0.5f), new(at + Gap, 0), new(DiamondSize, DiamondSize));
            at += 2 * Gap;
        }
        return at;
    }

    static float Span(Label? label, float at, float width, float lift = 0)
    {
        if (label is not null)
            MirelWidgets.Place(label.Rect, left, left, new(at, lift), new(width, RowHeight));
        return width;
    }

    void Move(float to)
    {
        // Steps that round to the same pixel leave the tape untouched.
        if (to == x)
            return;
        x = to;
        tape.AnchoredPosition = new Vector2(to, 0);
    }
}
