/*
 * Builds the mesh for a picture. Fill takes the target rectangle from Shown and passes it to one
 * of the styles: a single quad, nine slices, tiles or a partial fill. Simple quads, cropped tiles
 * and straight partial fills go through Add, where a part smaller than its whole crops the picture
 * instead of squeezing it. UvAt turns a place into texture coordinates, also for the radial fan,
 * while slices and repeating textures work out their own. Areas have y upwards but texture
 * coordinates have v downwards, so the bottom edge takes the larger v.
 */
using System.Numerics;

namespace Salon.Engine;

public sealed partial class Picture
{
    const int MaxTiles = 4096;

    internal override PixelFit PixelFit => style == PictureStyle.Filled && fill == FillKind.Radial ? PixelFit.None : PixelFit.Edges;

    /// Where the sprite is drawn: the rectangle plus the overhang, reduced if the sprite keeps its aspect.
    Area Shown
    {
        get
        {
            var area = Rect.Area;
            var overhang = Drawn?.Overhang ?? default;
            area = Area.Between(
                area.Left - overhang.Left, area.Bottom - overhang.Bottom, area.Right + overhang.Right, area.Top + overhang.Top);
            if (!keepsAspect || Drawn is not { } sprite || area.Width <= 0 || area.Height <= 0)
                return area;
            // The smaller ratio makes the whole sprite fit, and the pivot shares out the space
            // left over. A 50 by 50 sprite in a 200 by 100 area gets scale 2, so it is 100 by 100,
            // and a pivot of 0.5 moves it 50 to the right.
            var (own, pivot) = (sprite.Size, Rect.Pivot);
            var scale = Math.Min(area.Width / own.X, area.Height / own.Y);
            var size = own * scale;
            var left = area.Size - size;
            return new(area.X + left.X * pivot.X, area.Y + left.Y * pivot.Y, size.X, size.Y);
        }
    }

    protected internal override void Fill(MeshBuilder mesh)
    {
        var sprite = Drawn;
        // Noted before the early return, so it follows the sprite even when nothing is drawn; 0
        // stands for no sprite.
        filledVersion = sprite?.Version ?? 0;
        // A null sprite doesn't match here and goes on to be drawn as a plain rectangle, whereas a
        // sprite that is no longer alive leaves the mesh empty.
        if (sprite is { Alive: false })
            return;
        var area = Shown;
        if (style == PictureStyle.Filled)
        {
            FillPartly(mesh, area);
            return;
        }
        // Without a sprite there are no borders or tile size to work with, so the sliced and tiled
        // styles also end up here.
        if (sprite is null || style == PictureStyle.Simple)
            Add(mesh, area, covers && sprite is not null ? Covering(area, sprite.Size) : area);
        else if (style == PictureStyle.Sliced)
            FillSliced(mesh, area, sprite);
        else
            FillTiled(mesh, area, sprite);
    }

    /// <summary>
    /// The larger ratio makes the sprite cover the area and stick out on one axis. Only the area
    /// itself is drawn, so the excess is cropped: a 50 by 50 sprite over 200 by 100 becomes 200 by
    /// 200, and its middle half shows.
    /// </summary>
    static Area Covering(Area area, Vector2 own)
    {
        var size = own * Math.Max(area.Width / own.X, area.Height / own.Y);
        return new(area.Center.X - size.X / 2, area.Center.Y - size.Y / 2, size.X, size.Y);
    }

    /// Adds a part of the picture, which as a whole would fill `whole`.
    void Add(MeshBuilder mesh, Area part, Area whole)
    {
        // For an empty area this also keeps UvAt from dividing by zero.
        if (part.Width <= 0 || part.Height <= 0)
            return;
        mesh.AddQuad(part, Color, UvAt(new(part.Left, part.Bottom), whole), UvAt(new(part.Right, part.Top), whole));
    }

    Vector2 UvAt(Vector2 place, Area whole)
    {
        var fraction = (place - new Vector2(whole.X, whole.Y)) / whole.Size;
        var (left, top, right, bottom) = Drawn?.Texels ?? (0, 0, 1, 1);
        // Without a sprite, top is 0 and bottom is 1, so a place a quarter of the way up gets v =
        // 1 - 0.25 = 0.75.
        return new(left + (right - left) * fraction.X, bottom + (top - bottom) * fraction.Y);
    }

    void FillSliced(MeshBuilder mesh, Area area, Sprite sprite)
    {
        var (unit, texels) = (sprite.PixelsPerUnit * pixelsPerUnitMultiplier, sprite.Texels);
        var border = sprite.Border;
        // If the two borders don't fit, they are scaled down.
        var across = Math.Min(1 / unit, border.Left + border.Right > 0 ? area.Width / (border.Left + border.Right) : 1 / unit);
        // Each axis is scaled on its own. With borders of 20 and 20, a unit of 1 and a height of
        // 30, the scale is 30 / 40 = 0.75: both borders become 15 high, and the middle row is
        // empty and skipped below.
        var up = Math.Min(1 / unit, border.Bottom + border.Top > 0 ? area.Height / (border.Bottom + border.Top) : 1 / unit);
        ReadOnlySpan<float> x = [area.Left, area.Left + border.Left * across, area.Right - border.Right * across, area.Right];
        ReadOnlySpan<float> y = [area.Bottom, area.Bottom + border.Bottom * up, area.Top - border.Top * up, area.Top];
        float width = sprite.Texture.Width, height = sprite.Texture.Height;
        // Borders are in pixels and texels are fractions of the whole texture, so the divisor is
        // the texture's size, not the sprite's. Shrinking a border on screen doesn't change which
        // pixels it shows.
        ReadOnlySpan<float> u = [texels.Left, texels.Left + border.Left / width, texels.Right - border.Right / width, texels.Right];
        ReadOnlySpan<float> v = [texels.Bottom, texels.Bottom - border.Bottom / height, texels.Top + border.Top / height, texels.Top];
        for (var column = 0; column < 3; column++)
            for (var row = 0; row < 3; row++)
                if ((column != 1 || row != 1 || fillsCenter) && x[column + 1] > x[column] && y[row + 1] > y[row])
                    mesh.AddQuad(
                        Area.Between(x[column], y[row], x[column + 1], y[row + 1]), Color,
                        new(u[column], v[row]), new(u[column + 1], v[row + 1]));
    }

    /// Tiles start at the lower left; those at the right and upper edges are cropped.
    void FillTiled(MeshBuilder mesh, Area area, Sprite sprite)
    {
        var tile = sprite.Size / pixelsPerUnitMultiplier;
        if (tile.X <= 0 || tile.Y <= 0 || area.Width <= 0 || area.Height <= 0)
            return;
        // Wrapping repeats the entire texture, so the one-quad shortcut works only if the sprite
        // covers all of it. An area 2.5 tiles wide then simply gets u from 0 to 2.5.
        var isWhole = sprite.Area == new Area(0, 0, sprite.Texture.Width, sprite.Texture.Height);
        if (isWhole && sprite.Texture.Wrapping == Wrapping.Repeat)
        {
            mesh.AddQuad(area, Color, new(0, 1), new(area.Width / tile.X, 1 - area.Height / tile.Y));
            return;
        }
        // Limits the number of quads by enlarging the tiles evenly on both axes. 16384 tiles are 4
        // times the limit, so each side grows by the root of 4, which is 2, and about 4096 remain.
        if (area.Width / tile.X * (area.Height / tile.Y) > MaxTiles)
            tile *= MathF.Sqrt(area.Width / tile.X * (area.Height / tile.Y) / MaxTiles);
        // The small tolerance prevents a sliver of an extra tile when rounding leaves y or x just
        // short of the edge.
        for (var y = area.Bottom; y < area.Top - 0.001f; y += tile.Y)
            for (var x = area.Left; x < area.Right - 0.001f; x += tile.X)
                Add(mesh, Area.Between(x, y, Math.Min(x + tile.X, area.Right), Math.Min(y + tile.Y, area.Top)), new(x, y, tile.X, tile.Y));
    }

    void FillPartly(MeshBuilder mesh, Area area)
    {
        // The straight fills grow from the left or the bottom. A full radial fill is a plain quad,
        // which needs no fan and no softened cut.
        if (fillAmount <= 0)
            return;
        if (fill == FillKind.Horizontal)
            Add(mesh, area with { Width = area.Width * fillAmount }, area);
        else if (fill == FillKind.Vertical)
            Add(mesh, area with { Height = area.Height * fillAmount }, area);
        else if (fillAmount >= 1)
            Add(mesh, area, area);
        else
            FillRadial(mesh, area);
    }

    /// A triangle fan around the centre, starting at the top. The corners are at odd eighths of the turn.
    void FillRadial(MeshBuilder mesh, Area area)
    {
        Color32 color = Color;
        var first = AddAt(area.Center);
        var last = AddAt(OnEdge(area, 0));
        // The fan must bend at each corner it passes, or it would cut the corner off. An amount of
        // 0.3 passes only 0.125, so it gets two triangles: top to upper right corner, then on to
        // 0.3. A corner exactly at the end is left to the last Reach, which avoids an empty
        // triangle.
        for (var corner = 0.125f; corner < fillAmount; corner += 0.25f)
            Reach(corner);
        Reach(fillAmount);
        Soften(0, -1);
        Soften(fillAmount, 1);

        // Fades the cut edge over one pixel.
        void Soften(float fraction, float side)
        {
            var end = OnEdge(area, fraction);
            var along = Vector2.Normalize(end - area.Center);
            // At right angles to the cut, one canvas pixel long. The side points out of the fan:
            // -1 goes left of the starting edge at the top, 1 goes further clockwise from the end.
            var aside = new Vector2(along.Y, -along.X) * side / Math.Max(0.01f, Canvas?.ScaleFactor ?? 1);
            var (from, to) = (AddAt(area.Center), AddAt(end));
            var (farEnd, farMiddle) = (AddAt(end + aside), AddAt(area.Center + aside));
            mesh[farEnd] = mesh[farEnd] with { Color = color with { A = 0 } };
            mesh[farMiddle] = mesh[farMiddle] with { Color = color with { A = 0 } };
            mesh.AddTriangle(from, to, farEnd);
            mesh.AddTriangle(farEnd, farMiddle, from);
        }

        void Reach(float fraction)
        {
            var next = AddAt(OnEdge(area, fraction));
            mesh.AddTriangle(first, last, next);
            last = next;
        }

        int AddAt(Vector2 place) => mesh.Add(place, color, UvAt(place, area));
    }

    Vector2 OnEdge(Area area, float fraction)
    {
        var angle = fraction * MathF.Tau;
        var direction = new Vector2(MathF.Sin(angle), MathF.Cos(angle));
        // Dividing by the larger component moves the point from a circle to a square, which is
        // then stretched to the area. Fraction 0 gives (0, 1), the middle of the top; 0.125 gives
        // (1, 1), the upper right corner.
        direction /= Math.Max(MathF.Abs(direction.X), MathF.Abs(direction.Y));
        return area.Center + direction * area.Size / 2;
    }
}
