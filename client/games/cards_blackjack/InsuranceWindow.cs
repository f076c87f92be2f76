/*
 * Builds the window that asks whether the player wants insurance, and ties it to the game logic.
 * Add leaves the window and its cost label in fields of the table, so that the logic can reach
 * them later, and both buttons report back through OnClickInsurance.
 */
using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using static Salon.Client.CardsBlackjack.BlackjackPlan;

namespace Salon.Client.CardsBlackjack;

/// The question between the two spots. It doesn't darken the table, because the player must see the cards.
static class InsuranceWindow
{
    public static void Add(Node stage, BlackjackGameLogic table)
    {
        var window = table.windowInsurance = Node.WithRect("InsuranceWindow", stage);
        window.Rect!.At(Question.Left, Question.Top, Question.Width, Question.Height);
        window.Add<Picture>().ShowPainted(Painted.Get("insurance window", density => WindowPainter.Paint(Question.Size, density)));
        window.AddThing("Keystone", Painted.Get("keystone", KeystonePainter.Paint), new(Question.Width / 2, 0));
        window.AddGoldText("Title", Words.Title with { Tracking = 3 }, "INSURANCE?").Rect.At(0, 24, Question.Width, 36);
        table.insuranceCost = window.AddWords("Cost", Words.Value, Words.ValueInk);
        table.insuranceCost.Rect.At(0, 58, Question.Width, 22);
        AddAnswer("Yes", 88, true);
        AddAnswer("No", 140, false);
        var fade = window.Add<FadeGroup>();
        // Opacity follows the share evenly, but the size eases out: at half the share the window
        // is half opaque and already at 0.94 + 0.06 * 0.875, or 99% of its size.
        window.Add<Animator>(animator => animator.First = "Open").State("Open", 0.2, share =>
        {
            fade.Alpha = share;
            window.LocalScale = new(0.94f + 0.06f * Ease.OutCubic.At(share));
        });

        void AddAnswer(string word, float top, bool insured)
        {
            var button = SalonButton.Add(window, word, word);
            // Half of 196 is 98, which centres the button; the tops 88 and 140 leave 8 between the
            // two.
            button.Rect.At(Question.Width / 2 - 98, top, 196, 44);
            button.Clicked.Wire(() => table.OnClickInsurance(insured));
        }
    }
}
