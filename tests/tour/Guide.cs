/*
 * Answers questions about the running game and acts on it, over standard input and output. A
 * background thread puts each line it reads into a queue, and OnFrame takes out at most one per
 * frame, so the game's objects are touched only from the frame loop. Reply picks the answer, which
 * goes out as one line behind the Answer prefix. Because of this pace, a caller that asks several
 * questions in a row also knows that frames have passed.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using Salon.Client.Crash;
using Salon.Client.GameKit;
using Salon.Client.Session;
using Salon.Engine;
using SDL;
using static SDL.SDL3;

namespace Salon.Tests.Tour;

/// Runs inside the real program and answers a visitor's questions, one line each.
sealed unsafe class Guide : Component
{
    public const string Answer = "guide: ", Error = "logged error: ", CrashGame = "Tamber";

    static readonly ConcurrentQueue<string> questions = [];
    static readonly Stopwatch watch = Stopwatch.StartNew();

    /// <summary>
    /// Takes the first window, so one must exist. The using frees only the list that SDL returned,
    /// not the window itself.
    /// </summary>
    static SDL_Window* Window
    {
        get
        {
            using var windows = SDL_GetWindows();
            return windows![0];
        }
    }

    static Vector2 Corner
    {
        get
        {
            int x, y;
            SDL_GetWindowPosition(Window, &x, &y);
            return new(x, y);
        }
    }

    static NetworkManager Session => Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;

    public static void Install()
    {
        var node = new Node("Guide");
        node.KeepAcrossScenes();
        node.Add<Guide>();
        new Thread(Listen) { IsBackground = true }.Start();
    }

    /// <summary>
    /// ReadLine blocks, hence the thread of its own. It returns null when the input is closed,
    /// which ends the loop.
    /// </summary>
    static void Listen()
    {
        while (Console.ReadLine() is { } line)
            questions.Enqueue(line);
    }

    protected override void OnFrame()
    {
        if (!questions.TryDequeue(out var question))
            return;
        // An InvalidOperationException becomes the answer, so the asker still gets a line and can
        // ask again.
        try
        {
            Console.WriteLine(Answer + Reply(question.Split(' ', 2)));
        }
        catch (InvalidOperationException error)
        {
            Console.WriteLine(Answer + error.Message);
        }
    }

    /// <summary>
    /// The question has at most two parts, so "show Board 10-Chip" arrives as "show" and "Board
    /// 10-Chip". The case for CrashGame must stand before the general "open", which would otherwise
    /// try to join it as a room.
    /// </summary>
    static string Reply(string[] question) => question switch
    {
        ["scene"] => !Scenes.IsSeen ? "" : TamberInAppController.isOpen ? CrashGame : Scenes.Active.Name,
        ["place", var name] => PlaceOf(name),
        ["area", var piece] => AreaOf(piece),
        ["show", var pieces] => Do(() => Show(pieces, true)),
        ["hide", var pieces] => Do(() => Show(pieces, false)),
        ["sees", var name] => $"{TestHost.Sees(name)}",
        ["balance"] => $"{Find.ByType<TableLogic>()?.ShownBalance}",
        ["chips"] => NumberText.Of(Session.dRealChips),
        ["frames"] => FormattableString.Invariant($"{Time.FrameCount} {watch.Elapsed.TotalSeconds} {ThreadTime.Milliseconds}"),
        ["luck"] => Do(() => TamberInAppController.Instance.World = new() { Chance = () => 0 }),
        ["open", CrashGame] => Do(TamberInAppController.Open),
        ["open", var room] => Do(() => Session.JoinGameRoom(room)),
        ["leave"] => Do(TamberInAppController.isOpen ? TamberInAppController.Close : Session.LeaveRoom),
        ["fill"] => Do(() =>
        {
            // The same size as VirtualScreen, so the window covers that display exactly.
            SDL_SetWindowPosition(Window, 0, 0);
            SDL_SetWindowSize(Window, 1920, 1080);
        }),
        _ => "what?",
    };

    static string PlaceOf(string name)
    {
        // The engine counts y upwards and the display downwards, hence the subtraction: in a
        // window 1080 high at the display's corner, y 300 becomes 780.
        var place = TestHost.PlaceOf(name) + new Vector2(Screen.Area.X, Screen.Area.Y);
        return $"at {Corner.X + place.X:0} {Corner.Y + Screen.Window.Y - place.Y:0}";
    }

    /// Returns the area on the whole screen: left, top, width, height.
    static string AreaOf(string piece)
    {
        // Several graphics can belong to a piece; the largest nearly opaque one stands for it.
        var area = TestHost.DrawnGraphics().Where(thing => thing.Alpha > 0.9f && IsOf(piece, thing.Node))
            .Select(thing => thing.Place).MaxBy(place => place.Width * place.Height);
        var corner = Corner + new Vector2(Screen.Area.X, 0);
        return area.Width < 1 ? "nowhere" : FormattableString.Invariant(
            $"{corner.X + area.Left:0} {corner.Y + Screen.Window.Y - Screen.Area.Y - area.Top:0} {area.Width:0} {area.Height:0}");
    }

    static void Show(string pieces, bool shown)
    {
        foreach (var piece in pieces.Split(' '))
            foreach (var graphic in Find.AllByType<Graphic>().Where(graphic => IsOf(piece, graphic.Node)))
                graphic.Enabled = shown;
    }

    /// <summary>
    /// Balance is found through the table's label, whatever its node is called, and needs a
    /// TableLogic. Any other piece also matches the nodes below it, as the search climbs from
    /// parent to parent.
    /// </summary>
    static bool IsOf(string piece, Node node) =>
        piece == Pieces.Balance ? node == Find.ByType<TableLogic>()!.balanceLabel.Node
            : node.Name == piece || node.Parent is { } parent && IsOf(piece, parent);

    /// <summary>
    /// "done" means that the action has returned; a room it opens may still be loading.
    /// </summary>
    static string Do(Action action)
    {
        action();
        return "done";
    }
}
