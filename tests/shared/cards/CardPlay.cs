using Salon.Engine;

namespace Salon.Tests.Cards;

/// What a player does at any card table.
public static class CardPlay
{
    public static void Deal(this Evening evening, string cards)
    {
        evening.House.NextResult(cards);
        evening.Click("Deal");
    }

    public static void Await(this Evening evening, string button) => evening.Until(() => TestHost.Sees(button), 20, button);

    /// Presses each button as soon as it is available.
    public static void Play(this Evening evening, params string[] buttons)
    {
        foreach (var button in buttons)
        {
            evening.Await(button);
            evening.Click(button);
        }
    }
}
