using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelDouble;

/// A spinner for testing a list of prizes. It runs only while the logic's test switch is on, which no round turns on.
public sealed class SpinWheel : Component
{
    const int MaxTurns = 3, SecondsATurn = 5;

    public List<int> prize = [];

    DCGameLogic m_oGameLogicScript = null!;
    float anglePerItem;
    int itemNumber;

    protected override void OnStart()
    {
        m_oGameLogicScript = Find.ByName("GameLogic")!.Get<DCGameLogic>()!;
        anglePerItem = 360 / prize.Count;
    }

    protected override void OnFrame()
    {
        if (!m_oGameLogicScript.testWheel)
            return;
        var randomTime = Random.Shared.Next(1, MaxTurns + 1);
        itemNumber = Random.Shared.Next(prize.Count);
        StartRoutine(SpinTheWheel(SecondsATurn * randomTime, anglePerItem * itemNumber + 360 * randomTime));
    }

    IEnumerator<Wait> SpinTheWheel(float time, float maxAngle)
    {
        Node.TurnClockwise(maxAngle);
        yield return Wait.Seconds(time);
        Log.Info($"Prize: {prize[itemNumber]}");
    }
}
