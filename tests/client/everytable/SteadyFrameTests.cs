using Salon.Engine;

namespace Salon.Client.Tests.EveryTable;

public class SteadyFrameTests
{
    /// Not every frame is steady: now and then a message arrives or a second is counted.
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Most_frames_of_a_table_at_rest_allocate_nothing(string room)
    {
        using var evening = Evening.At(room, stay: 3);
        var left = new long[120];
        for (var frame = 0; frame < left.Length; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            evening.Step();
            InterfaceDrawing.Draw();
            left[frame] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Assert.Equal(0, left.Order().ElementAt(left.Length * 3 / 4));
    }
}
