using Salon.Engine;
using Salon.Rules.Bingo;

namespace Salon.Client.Bingo;

/// Shows the draw: a falling strip for each letter, and one for the bonus.
public sealed class ResultPlaneAnimation : Component
{
    static readonly Color magenta = new(1, 0, 1), green = new(0, 1, 0);

    public static readonly IReadOnlyDictionary<string, Color> charDict = new Dictionary<string, Color>
    {
        ["B"] = magenta,
        ["I"] = green,
        ["N"] = magenta,
        ["G"] = green,
        ["O"] = magenta,
    };

    /// The strips for B, I, N, G, O and the bonus.
    public SlotScript[] Slot = [];

    BingoGameLogic bingoLogic = null!;

    protected override void OnCreate() => bingoLogic = Find.ByType<BingoGameLogic>()!;

    public bool isSlotPlayable() => Array.TrueForAll(Slot, strip => strip.SlotGravity());

    /// Starts the strips. Any that are still falling are stopped first, so that the newest draw is shown.
    public void PlayButton()
    {
        if (!isSlotPlayable())
            ResetAllSlots();
        Play();
    }

    public void Play()
    {
        foreach (var (column, number) in bingoLogic.Drawn.Index())
        {
            var letter = BingoRules.Letters[column..(column + 1)];
            if (number == 0)
                Slot[column].SetTargetText(letter, charDict[letter]);
            else
                Slot[column].SetTargetText($"{number}");
        }
        Slot[^1].SetTargetText(bingoLogic.m_sBonus == "true" ? SlotScript.Bonus : SlotScript.Normal);
    }

    public void ResetAllSlots()
    {
        foreach (var strip in Slot)
            strip.ResetSlot();
    }

    public void stopBonusImageAnim() => Slot[^1].StopAnimatingBonusSlot();
}
