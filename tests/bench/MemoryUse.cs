namespace Salon.Bench;

/// Measures the memory of the real program while a visitor goes from table to table.
static class MemoryUse
{
    /// Returns the megabytes in use, back in the lobby after each pass through all rooms.
    public static List<double> AfterPasses(int count)
    {
        using var screen = new VirtualScreen();
        using var visitor = new Visitor(screen);
        visitor.SignIn();
        visitor.Ask("fill");
        Thread.Sleep(3000);
        var passes = new List<double>();
        while (passes.Count < count)
        {
            foreach (var room in Visitor.Rooms)
            {
                visitor.Open(room);
                Thread.Sleep(300);
                visitor.Leave();
            }
            Thread.Sleep(3000);
            passes.Add(visitor.Program.Megabytes);
        }
        return passes;
    }
}
