using Salon.Engine;

namespace Salon.Client.Trials;

/// A counter that shows its value on its node's label.
public sealed class Score : Component
{
    public new string Name = "";
    public int UpperLimit;

    int score;

    public void reset() => Show(0);
    public void increment() => Show(score + 1);
    public bool isMaxed() => score >= UpperLimit;
    public int getValue() => score;

    protected override void OnStart() => reset();

    void Show(int value) => Node.Get<Label>()!.Text = $"{Name}: {score = value}";
}
