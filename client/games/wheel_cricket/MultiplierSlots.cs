using Salon.Engine;

namespace Salon.Client.WheelCricket;

/// The plates of the scoreboard. A mark jumps among them while the wheel turns, and settles on the round's multiplier.
public sealed class MultiplierSlots : Component
{
    const double JumpSeconds = 0.2, PopSeconds = 0.25;
    const float PopScale = 1.25f;

    bool updateBonus;
    int bonusResultttt;

    /// Each has a picture, and its value's label as first child.
    public Node[] m_Multipliers = [];

    /// A plate, and the marked plate.
    public Sprite[] m_SelectionSprite = [];

    /// What is written on them.
    public Color[] Inks = [];

    public Label multiplierText = null!;
    public List<int> m_UsedMultipliers = [];

    public List<int> SuffledValues => m_UsedMultipliers;

    public Picture? m_LastSelected { get; private set; }

    /// Deals the values to the plates, and returns them in that order.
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

    /// At its next jump.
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

    /// None where no plate holds the round's value.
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
