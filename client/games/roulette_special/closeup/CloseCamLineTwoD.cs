using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.RouletteSpecial;

/// Turns the picture of a wheel until the number lines up with the ball. No table uses it.
public sealed class CloseCamLineTwoD : ResultPanel
{
    const float DegreesASecond = 150;

    /// The node that is shown and hidden.
    public Node wheelBase = null!;

    public Node wheel = null!;
    public Node wheelCentre = null!;
    public Node ballCentre = null!;

    /// The marks of the numbers on the picture, each named by its number.
    public List<Node> allPos = [];

    Node? target;

    public bool rotate => target is not null;

    public void SetNumberToStop(int number)
    {
        NumberToStop = number;
        target = allPos.First(mark => mark.Name == $"{number}");
    }

    public void EnableDisable(bool enable)
    {
        wheelBase.Active = enable;
        resultText.Text = "";
    }

    protected override void OnStart() => resultText.Text = "";

    /// The last step is cut short, so that the number never passes the ball, whatever the frame rate.
    protected override void OnFrame()
    {
        if (target is null)
            return;
        var left = (Bearing(ballCentre) - Bearing(target) + 360.5f) % 360 - 0.5f;
        var step = DegreesASecond * Time.Delta;
        wheel.Rotation = Maths.Turn(Math.Min(step, left), Vector3.UnitZ) * wheel.Rotation;
        if (left > step)
            return;
        target = null;
        resultText.Text = Pockets.LabelOf(NumberToStop);
    }

    float Bearing(Node node)
    {
        var way = node.Position - wheelCentre.Position;
        return float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
