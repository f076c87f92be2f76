/*
 * Offers the tests a simple scene with a button above a text field and prints clicks, keys and
 * submitted text to the console. Main chooses what to do by its arguments, registers Build as the
 * scene and runs it until the window closes. Build wires the button and the field to print by
 * themselves, and Teller watches the rest frame by frame. The wording of the lines is what the
 * tests wait for, so both must change together.
 */
using System.Globalization;
using Salon.Engine;

namespace Salon.Platform.Tests;

/// A window that prints what reaches the game, for the tests to read.
static class TriedWindow
{
    /// <summary>
    /// Static because Build and Teller get no arguments from Main.
    /// </summary>
    static bool hasClock;

    static int Main(string[] args)
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        // Two words starting with "picture" draw without a window. Otherwise the first argument is
        // the preferences file, and a second one, "clock", turns on the seconds.
        if (args is ["picture", var file])
        {
            TriedPicture.Take(file);
            return 0;
        }
        Preferences.OpenFile(args[0]);
        hasClock = args is [_, "clock"];
        Scenes.Register("Tried", Build);
        using var host = new DesktopHost("Tried");
        host.Run("Tried");
        Console.WriteLine("closed");
        return 0;
    }

    static void Build()
    {
        var canvas = Node.WithRect("Canvas");
        canvas.Add<CanvasScaler>();
        canvas.Add<Canvas>();
        canvas.Add<Teller>();

        var plate = Node.WithRect("Button", canvas);
        plate.Rect!.At(0, 0, 1280, 400);
        plate.Add<Picture>(picture => picture.Color = Color.Hex(0x11683A));
        // The running number makes each line unique, so a test can notice a lost or a doubled
        // click.
        var clicks = 0;
        plate.Add<Button>().Clicked.Wire(() => Console.WriteLine($"click {++clicks}"));

        var line = Node.WithRect("Field", canvas);
        line.Rect!.At(0, 400, 1280, 320);
        line.Add<Picture>(picture => picture.Color = Color.Hex(0x17161A));
        var field = line.Add<TextField>();
        field.TextLabel = Node.WithRect("Text", line).Add<Label>(label => label.Font = Resources.Load<Font>("Montserrat-Medium"));
        field.Submitted.Wire(text => Console.WriteLine($"text {text}"));
    }

    sealed class Teller : Component
    {
        /// <summary>
        /// Starts at zero, so the first real size counts as a change and is printed.
        /// </summary>
        System.Numerics.Vector2 window;
        int seconds;

        protected override void OnFrame()
        {
            if (Input.WentDown(MouseButton.Right))
                Console.WriteLine("right click");
            if (Input.Held(MouseButton.Left) && Input.Pointer.X > Screen.Width)
                Console.WriteLine("dragged out");
            foreach (var key in Enum.GetValues<Key>().Where(Input.WentDown))
                Console.WriteLine($"key {key}");
            // Prints the whole second just reached. If a slow frame jumps from 2.9 to 5.1, only
            // "second 5" appears.
            if (hasClock && (int)Time.Now > seconds)
                Console.WriteLine($"second {seconds = (int)Time.Now}");
            // Before that, the game takes no clicks.
            if (!Scenes.IsSeen || Screen.Window == window)
                return;
            // Remembering the size prints it once per change. The first such line is the sign for
            // ScreenTests that playing can begin.
            window = Screen.Window;
            Console.WriteLine($"window {window.X} × {window.Y}, stage {Screen.Width} × {Screen.Height}");
        }
    }
}
