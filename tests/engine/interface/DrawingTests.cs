/*
 * Checks what the interface draws, mostly by painting a small scene and reading single pixels at
 * places where right and wrong results differ in color. Some tests look at the output of
 * InterfaceDrawing.Draw instead, for its vertices, its number of items or the memory it takes.
 * Nodes are changed between two paintings to see that the change shows. Places in the pictures
 * count from the upper left, and what nothing covers is black.
 */
namespace Salon.Engine.Tests;

public class DrawingTests
{
    static readonly Color red = new(1, 0, 0), green = new(0, 1, 0), blue = new(0, 0, 1);

    [Fact]
    public void Later_siblings_and_higher_canvases_are_on_top()
    {
        Picture low = null!, high = null!, over = null!;
        using var host = new InterfaceScene(root =>
        {
            over = InterfaceScene.Canvas("Over", order: 1).Box("over", 0, 0, 10, 10, blue);
            low = root.Box("low", 0, 0, 30, 30, red);
            high = root.Box("high", 0, 0, 20, 20, green);
        });

        // The squares are 10, 20 and 30 wide, so 5, 15 and 25 on the diagonal lie on three, two
        // and one of them. The blue one was made first but is on top through its canvas order.
        Assert.Equal([blue, green, red], Seen(5, 15, 25));
        over.Canvas!.SortingOrder = -1;
        low.Node.ToFront();
        Assert.Equal([red, red, red], Seen(5, 15, 25));
        low.Enabled = false;
        Assert.Equal([green, green, Color.Black], Seen(5, 15, 25));
        // Low and high share this canvas, so only the blue square of the other one is left.
        high.Canvas!.Enabled = false;
        Assert.Equal([blue, Color.Black, Color.Black], Seen(5, 15, 25));
    }

    static Color[] Seen(params int[] along)
    {
        var picture = TestHost.Paint();
        return [.. along.Select(at => picture[at, at])];
    }

    [Fact]
    public void Fades_and_tints_apply_to_groups_and_clips_have_soft_edges()
    {
        FadeGroup group = null!;
        Picture box = null!;
        using var host = new InterfaceScene(root =>
        {
            var window = root.At("window", 0, 0, 100, 100);
            group = window.Add<FadeGroup>(fade => fade.Alpha = 0.5f);
            window.Add<ClipArea>(clip => clip.Softness = new(20, 0));
            box = window.Box("box", -50, 0, 200, 200, Color.White);
        });

        Assert.Equal(0.5f, TestHost.Paint()[50, 50].R, 0.01f);
        // Pixel 10 is halfway into the soft edge of 20, which halves the group's 0.5 again.
        // Downwards the softness is 0, so row 101 below is fully cut off.
        Assert.Equal(0.25f, TestHost.Paint()[10, 50].R, 0.02f);
        Assert.Equal(0, TestHost.Paint()[50, 101].R);
        box.DrawnTint = new(1, 0, 0, 0.5f);
        // The tint's alpha of 0.5 times the group's 0.5 gives 0.25.
        Assert.Equal(new(0.25f, 0, 0), Rounded(TestHost.Paint()[50, 50]));
        group.Alpha = 0;
        // An invisible group must yield no items at all, not merely transparent ones.
        Assert.Equal(0, InterfaceDrawing.Draw().Count);
    }

    /// <summary>
    /// Row 2 has its middle at 2.5. A straight cut starts at 20 − 2.5 = 17.5 there, a round one at
    /// 20 − √(20² − 17.5²) = 10.3. Row 8, with its middle at 8.5, gives 11.5 and 3.6 in the same
    /// way.
    /// </summary>
    [Theory]
    [InlineData(false, 17.5f, 11.5f)]
    [InlineData(true, 10.3f, 3.6f)]
    public void Clips_cut_off_corners(bool round, float inThirdRow, float inNinth)
    {
        // 20 pixels away from the upper left corner of a picture that is scaled up and rotated.
        using var host = new InterfaceScene(root =>
        {
            var window = root.At("window", 0, 0, 100, 100);
            window.Add<ClipArea>(clip => (clip.Corner, clip.RoundCorners) = (20, round));
            // Even when turned by 30 degrees the box covers the whole window, so the missing
            // corner comes from the clip alone.
            window.Box("box", -50, -50, 200, 200, Color.White).Node.LocalRotation = Maths.Turn(30, System.Numerics.Vector3.UnitZ);
        });
        var seen = TestHost.Paint();
        int First(int y) => Enumerable.Range(0, 50).First(x => seen[x, y].R > 0.5f);

        Assert.Equal(inThirdRow, First(2), 1f);
        Assert.Equal(inNinth, First(8), 1f);
    }

    [Fact]
    public void A_picture_that_was_turned_edge_on_is_sharp_again_afterwards()
    {
        Node card = null!;
        using var host = new InterfaceScene(root =>
        {
            card = root.Box("card", 50, 50, 100, 100, Color.White).Node;
            card.LocalRotation = Maths.Turn(2, System.Numerics.Vector3.UnitZ);
            // The card is now a single pixel wide and slightly tilted, and is painted once like
            // this before it gets its full width back.
            card.LocalScale = new(0.01f, 1, 1);
        });
        TestHost.Paint();
        card.LocalScale = new(1);
        var seen = TestHost.Paint();

        // The left edge is at about 50. A blur left over from the narrow card would turn one of
        // these pixels, 6 away on either side, grey.
        Assert.Equal((Color.Black, Color.White), (seen[44, 100], seen[56, 100]));
    }

    /// Points that should be the same must be exactly so: a tiny gap between two pieces leaves a pixel out.
    [Fact]
    public void The_pieces_of_a_shape_with_round_corners_share_their_corner_points()
    {
        using var host = new InterfaceScene(root =>
        {
            var window = root.At("window", 10.3f, 20.7f, 255, 165);
            window.Add<ClipArea>(clip => (clip.Corner, clip.RoundCorners) = (36, true));
            window.Box("box", 0, 0, 255, 165, Color.White);
        });
        // Only the first four vertices per quad are in use, so the rest of the array is left out.
        // Distinct then merges points that are exactly equal.
        var points = InterfaceDrawing.Draw().Items.ToArray()
            .SelectMany(item => item.Vertices.Take(item.QuadCount * 4))
            .Select(vertex => new System.Numerics.Vector2(vertex.X, vertex.Y)).Distinct().ToArray();

        // Enough points show that the corners really were divided, without which the next check
        // would prove little.
        Assert.True(points.Length > 50);
        Assert.DoesNotContain(points, one => points.Any(other => one != other && System.Numerics.Vector2.Distance(one, other) < 0.001f));
    }

    /// <summary>
    /// Rounds to steps of 0.05, so that 0.251 becomes 0.25 and small errors of blending don't
    /// matter.
    /// </summary>
    static Color Rounded(Color color) =>
        new(MathF.Round(color.R * 20) / 20, MathF.Round(color.G * 20) / 20, MathF.Round(color.B * 20) / 20);

    /// 12 × 12 texels: a red border, 3 wide, around a green centre.
    static Sprite Framed()
    {
        var colors = new Color32[144];
        // The remainder is the column and the quotient the row; 0 to 2 and 9 to 11 belong to the
        // border.
        for (var i = 0; i < 144; i++)
            colors[i] = i % 12 is < 3 or > 8 || i / 12 is < 3 or > 8 ? red : green;
        return new(Texture.FromColors(12, 12, colors), border: new(3, 3, 3, 3));
    }

    [Theory]
    [InlineData(1, 2, 30)]
    [InlineData(3, 0, 28)]
    public void Sliced_pictures_keep_their_edges(float multiplier, int onEdge, int inside)
    {
        using var host = new InterfaceScene(root => root.Box("frame", 0, 0, 120, 60, Color.White).Set(picture =>
        {
            picture.Sprite = Framed();
            picture.Style = PictureStyle.Sliced;
            picture.PixelsPerUnitMultiplier = multiplier;
        }));
        var seen = TestHost.Paint();

        Assert.Equal((red, green), (seen[60, onEdge], seen[60, inside]));
        // Stretched as a whole, the sprite would have a border of 120 × 3 / 12 = 30 pixels, and x
        // = 119 − 28 = 91 would be red.
        Assert.Equal((red, green), (seen[119 - onEdge, 30], seen[119 - inside, 30]));
    }

    /// <summary>
    /// Horizontal filling starts at the left, vertical at the bottom, and radial runs clockwise
    /// from the top, so a quarter shows only the upper right.
    /// </summary>
    [Theory]
    [InlineData(FillKind.Horizontal, 0.5f, "upper left, lower left")]
    [InlineData(FillKind.Vertical, 0.5f, "lower right, lower left")]
    [InlineData(FillKind.Radial, 0.5f, "upper right, lower right")]
    [InlineData(FillKind.Radial, 0.25f, "upper right")]
    [InlineData(FillKind.Radial, 0, "")]
    [InlineData(FillKind.Radial, 1, "upper right, upper left, lower right, lower left")]
    public void Filled_pictures_show_the_given_fraction(FillKind kind, float amount, string shown)
    {
        using var host = new InterfaceScene(root => root.Box("fill", 0, 0, 100, 100, Color.White).Set(picture =>
        {
            picture.Style = PictureStyle.Filled;
            picture.FillKind = kind;
            picture.FillAmount = amount;
        }));
        var seen = TestHost.Paint();

        var corners = new[] { (90, 10, "upper right"), (90, 90, "lower right"), (10, 90, "lower left"), (10, 10, "upper left") };
        // The names are sorted backwards on joining, so the expected text must list them in that
        // order, whatever the order of the corners above.
        Assert.Equal(
            shown,
            string.Join(", ", corners.Where(corner => seen[corner.Item1, corner.Item2].R > 0)
                .Select(corner => corner.Item3).Order().Reverse()));
    }

    [Fact]
    public void Drawing_allocates_nothing_even_while_things_move()
    {
        Picture mover = null!;
        using var host = new InterfaceScene(root =>
        {
            for (var i = 0; i < 500; i++)
                root.Text($"Label {i}", i % 20 * 60, i / 20 * 20, 60, 20);
            mover = root.Box("mover", 0, 0, 10, 10, red);
        });
        // The first frames may still compile code and let buffers grow, so they aren't counted.
        // After that, 8000 bytes in 1000 frames is less than one object per frame.
        Run(10);

        // The runtime itself allocates a little now and then.
        Assert.InRange(Run(1000), 0, 8000);

        long Run(int frames)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < frames; i++)
            {
                mover.Rect.AnchoredPosition += new System.Numerics.Vector2(1, 0);
                // The color alternates between red and yellow, so place and color both change in
                // each frame.
                mover.Color = new(1, i % 2, 0);
                InterfaceDrawing.Draw();
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void A_changed_effect_is_drawn_even_if_the_node_also_has_a_hit_area()
    {
        using var host = new InterfaceScene(root => root.At("key", 0, 0, 100, 40).Add<HitArea>().Node.Add<Picture>().Node.Add<Shadow>());
        // Draws once with the old color, so that the change below has to be noticed and not just
        // included in a first drawing.
        InterfaceDrawing.Draw();
        Find.ByType<Shadow>()!.Color = new(1, 0, 0);
        host.Step();

        // Opaque red. The shadow lies under its picture, so its vertices come first.
        Assert.Equal(0xFF0000FFu, InterfaceDrawing.Draw().Items[0].Vertices[0].Color);
    }
}
