using System.Numerics;
using Salon.Client.Crash;
using Salon.Engine;

namespace Salon.Tests;

public sealed partial class Evening
{
    /// Opens the crash game. Its flights end at these multipliers, in hundredths.
    public void OpenTamber(bool paints, params int[] limits)
    {
        var next = new Queue<int>(limits);
        uint Chance() => (uint)(97 * Math.Pow(2, 32) / (next.Dequeue() + 0.5));
        TamberInAppController.Instance.World = new() { Paints = paints, Chance = Chance };
        TamberInAppController.Open();
        Frames(4);
    }

    /// The position is in units of the page, from its upper left corner.
    public void ClickPage(float x, float y) => Click(new Vector2(x, 720 - y) * Screen.Height / 720);
}
