using Salon.Engine;

namespace Salon.Client.WheelCricket;

/// The plates of the scoreboard. A mark jumps between them while the wheel turns, and stops on the round's multiplier.
public sealed class MultiplierSlots : Component
{
    const double JumpSeconds = 0.2, PopSeconds = 0.25;
    const float PopScale = 1.25f;

    bool updateBonus;
    int bonusResultttt;

    /// Each has a picture, and the label with its value as first child.
    public Node[] m_Multipliers = [];

    /// The plain plate and the marked one.
    public Sprite[] m_SelectionSprite = [];

    /// The text colours of the plain plate and the marked one.
    public Color[] Inks = [];

    public Label multiplierText = null!;
    public List<int> m_UsedMultipliers = [];

    public List<int> SuffledValues => m_UsedMultipliers;

    public Picture? m_LastSelected { get; private set; }

    /// Assigns the values to the plates at random, and returns them in that order.
    public List<int> SetObjectValues()
    {
        foreach (var (slot, value) in m_Multipliers.Zip(Shuffle(m_UsedMultipliers)))
            LabelOf(slot).Text = $"{value}";
        Tell(null);
        return SuffledValues;
    }

    public void Flicker(int value)
    {
        bonusResultttt = value;
        updateBonus = true;
        StopRoutine(nameof(StartBlinkingMultipliers));
        StartRoutine(StartBlinkingMultipliers());
    }

    /// Lets the mark stop at its next jump.
    public void Settle() => updateBonus = false;

    public void Unmark()
    {
        if (m_LastSelected is not null)
            Dress(m_LastSelected, 0);
        m_LastSelected = null;
        Tell(null);
    }

    static List<T> Shuffle<T>(List<T> list)
    {
        Random.Shared.Shuffle(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(list));
        return list;
    }

    IEnumerator<Wait> StartBlinkingMultipliers()
    {
        while (updateBonus)
        {
            Mark(Random.Shared.Next(m_Multipliers.Length));
            yield return Wait.Seconds(JumpSeconds);
        }
        if (GetSelectedSlotId() is not { } settled)
        {
            Unmark();
            Tell(bonusResultttt);
            yield break;
        }
        Mark(settled);
        var slot = m_Multipliers[settled];
        slot.LocalScale = new(PopScale, PopScale, 1);
        slot.ScaleTo(1, PopSeconds).Eased(Ease.OutBack);
    }

    /// Null if no plate has the round's value.
    int? GetSelectedSlotId()
    {
        var holders = Enumerable.Range(0, SuffledValues.Count).Where(index => SuffledValues[index] == bonusResultttt).ToArray();
        return holders.Length > 0 ? holders[Random.Shared.Next(holders.Length)] : null;
    }

    void Mark(int slot)
    {
        Unmark();
        m_LastSelected = m_Multipliers[slot].Get<Picture>()!;
        Dress(m_LastSelected, 1);
        Tell(SuffledValues[slot]);
    }

    void Tell(int? value) => multiplierText.Text = value is null ? "–" : $"{value}X";

    void Dress(Picture plate, int look)
    {
        plate.Sprite = m_SelectionSprite[look];
        LabelOf(plate.Node).Color = Inks[look];
    }

    static Label LabelOf(Node slot) => slot.Children[0].Get<Label>()!;
}
