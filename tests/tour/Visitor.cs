using System.Diagnostics;
using Salon.Client;

namespace Salon.Tests.Tour;

/// Visits the real program, which plays against a real house. He has a mouse, a keyboard, and a guide inside the program.
sealed class Visitor : IDisposable
{
    public const string Name = "visitor";

    /// Letters cover only a small part of their rectangle.
    const double MinChange = 0.05;

    static readonly TimeSpan patience = TimeSpan.FromSeconds(90);

    readonly string houseFolder = Directory.CreateTempSubdirectory("house").FullName;
    readonly VirtualScreen screen;

    public Visitor(VirtualScreen screen) : this(screen, folder => [("SALON_HOUSE_FOLDER", folder)])
    {
    }

    /// settings: returns the program's environment variables, given the folder of the house.
    public Visitor(VirtualScreen screen, Func<string, (string Name, string Value)[]> settings, params string[] arguments)
    {
        this.screen = screen;
        House = new("Salon.House.dll", null, "--folder", houseFolder);
        House.WaitFor("open on port");
        Program = new("salon.dll", screen.Name,
            [.. settings(houseFolder), ("DOTNET_STARTUP_HOOKS", typeof(Visitor).Assembly.Location)], arguments);
        Program.WaitFor("First picture");
    }

    public const string CrashGame = Guide.CrashGame;

    public static IEnumerable<string> Rooms => AllTables.Entries.Select(table => table.Room).Append(CrashGame);

    public StartedProgram House { get; }

    public StartedProgram Program { get; }

    public IEnumerable<string> Errors =>
        Program.Lines.Where(line => line.StartsWith(Guide.Error)).Concat(House.Lines.Where(line => line.Contains("ERROR")));

    public string Ask(string question)
    {
        Program.Say(question);
        return Program.WaitFor(Guide.Answer);
    }

    public void Until(string question, string answer) => Until(() => Ask(question) == answer, $"{question} is not {answer}");

    public void Click(string name)
    {
        var place = "";
        Until(() => (place = Ask($"place {name}")).StartsWith("at "), $"{name} can't be clicked");
        Program.Do($"mousemove {place[3..]} sleep 0.1 click 1");
    }

    /// scene: where he arrives.
    public void SignIn(string scene = "MainMenu")
    {
        Click("username");
        Program.Do($"sleep 0.3 type {Name}");
        Program.Do("key Tab sleep 0.3 type sesame");
        Program.Do("sleep 0.3 key Return");
        Until("scene", scene);
    }

    /// Waits until the screen shows a new picture with many colours.
    public void Open(string room)
    {
        var before = screen.Glance();
        Ask($"open {room}");
        Until(() => Ask("scene") is not ("" or "MainMenu"), $"{room} does not open");
        Until(IsNewPicture, $"{room} draws nothing");

        bool IsNewPicture() =>
            screen.Glance() is var now && now.Distinct().Count() > 200 && now.Zip(before).Count(pair => pair.First != pair.Second) > 2000;
    }

    /// Checks that every piece of the table is really on the screen: the picture must change if the piece is hidden for a moment.
    public void LookAt(string room)
    {
        var names = Pieces.Of(room);
        var areas = new int[names.Length][];
        foreach (var (i, name) in names.Index())
            Until(() => (areas[i] = AreaOf(name)).Length == 4, $"{room} shows no {name}");
        var missing = "";
        Until(() => (missing = Missing()) == "", () => $"{room} has {missing}, but it is not on the screen");

        string Missing()
        {
            var all = string.Join(' ', names);
            Ask($"hide {all}");
            var without = PictureSoon();
            Ask($"show {all}");
            var with = PictureSoon();
            return string.Join(", ", names.Where((_, i) => areas[i] is var at
                && VirtualScreen.Change(without, with, at[0], at[1], at[2], at[3]) < MinChange));
        }
    }

    /// Returns left, top, width and height, or nothing while the piece isn't drawn.
    int[] AreaOf(string name) =>
        [.. Ask($"area {name}").Split(' ').Where(number => int.TryParse(number, out _)).Select(int.Parse)];

    /// Returns the screen two frames later, when it shows what was last asked for.
    uint[] PictureSoon()
    {
        Ask("scene");
        Ask("scene");
        Ask("scene");
        return screen.Picture();
    }

    public void Leave()
    {
        Ask("leave");
        Until("scene", "MainMenu");
    }

    void Until(Func<bool> holds, string otherwise) => Until(holds, () => otherwise);

    void Until(Func<bool> holds, Func<string> otherwise)
    {
        var waited = Stopwatch.StartNew();
        while (!holds())
        {
            Program.Check(waited.Elapsed < patience, waited.Elapsed < patience ? "" : otherwise());
            Thread.Sleep(30);
        }
    }

    public void Dispose()
    {
        Program.Dispose();
        House.Close();
        House.Dispose();
        Directory.Delete(houseFolder, recursive: true);
    }
}
