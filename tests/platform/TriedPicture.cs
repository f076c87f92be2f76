/*
 * Draws a small scene without a window and prints what one pixel shows in three states: as first
 * drawn, after the texture behind the view was overwritten, and after drawing again. Take
 * registers and opens the scene that Build makes, then saves the picture to the given file each
 * time, so the file ends up with the last state.
 */
using System.Numerics;
using Salon.Engine;
using Salon.Platform.Graphics;
using SkiaSharp;

namespace Salon.Platform.Tests;

/// A ball above a red plate that turns in a hollow of the ground. Prints the plate's colour beside the ball, before and after
/// the graphics card has lost the picture.
static class TriedPicture
{
    public static void Take(string file)
    {
        Scenes.Register("Tried", Build);
        using var host = new PictureHost(200, 200);
        host.Open("Tried");
        host.Seconds(0.2);
        Console.WriteLine($"beside the ball {Save()}");
        Lose((SolidPicture)Find.ByType<SolidView>()!.OnGpu!);
        Console.WriteLine($"lost {Save()}");
        Presenter.DrawSolidsAgain();
        Console.WriteLine($"drawn again {Save()}");

        string Save()
        {
            host.Save(file);
            using var picture = SKBitmap.Decode(file);
            // In the middle row and 20 pixels left of the centre of the 200 × 200 picture: beside
            // the ball, on the plate.
            var color = picture.GetPixel(80, 100);
            // Allows for light and shade: (120, 30, 30) counts as red, but (50, 10, 10) is too
            // dark and is printed as a colour.
            return color.Red > 2 * color.Blue && color.Red > 60 ? "red" : $"{color}";
        }
    }

    /// <summary>
    /// Imitates the loss by giving the texture new contents of a single pixel. The int provides
    /// exactly the four bytes that one RGBA pixel needs.
    /// </summary>
    static unsafe void Lose(SolidPicture picture)
    {
        var black = 0;
        Gl.BindTexture(Gl.Texture2D, picture.Texture);
        Gl.TexImage2D(Gl.Texture2D, 0, Gl.Rgba8, 1, 1, 0, Gl.Rgba, Gl.UnsignedByte, &black);
    }

    static void Build()
    {
        var world = new Node("World");
        Add(world, new(0, -0.4f, 0), new SolidShape().Box(new(1, 0.1f, 1), 0.02f), new(0.9f, 0.1f, 0.1f));
        Add(world, Vector3.Zero, new SolidShape().Ellipsoid(new(0.2f), Skin.All), Color.White).ShadowRadius = 0.2f;

        var canvas = Node.WithRect("Canvas");
        canvas.Add<Canvas>();
        var node = Node.WithRect("View", canvas);
        node.Rect!.Stretch();
        // The eye is 5 above the centre and only 0.1 aside, so it looks almost straight down on
        // the ball with the plate around it.
        node.Add<SolidView>(view =>
        {
            (view.World, view.Eye, view.LooksAt) = (world, new(0, 5, 0.1f), Vector3.Zero);
            view.Ground = new(0) { Catches = true };
        });
    }

    /// <summary>
    /// Returns the solid so that the caller can adjust it further, as is done for the ball's
    /// shadow.
    /// </summary>
    static Solid Add(Node world, Vector3 place, SolidShape shape, Color color) =>
        new Node("Solid", world) { LocalPosition = place }
            .Add<Solid>(solid => (solid.Mesh, solid.Material) = (shape.ToMesh(), new() { Tint = color }));
}
