using Salon.Engine;

namespace Salon.Client.RouletteSpecial;

/// A close-up that shows the winning number in its colour.
public abstract class ResultPanel : Component
{
    public Label resultText = null!;

    public int NumberToStop { get; protected set; }

    public void SetResultTextColor(Color col) => resultText.Color = col;

    protected override void OnEnable() => SpAmShowResultsTimer.resultTextColor += SetResultTextColor;

    protected override void OnDisable() => SpAmShowResultsTimer.resultTextColor -= SetResultTextColor;
}
