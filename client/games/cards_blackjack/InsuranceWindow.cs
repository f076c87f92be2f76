using Salon.Client.Art;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using static Salon.Client.CardsBlackjack.BlackjackPlan;

namespace Salon.Client.CardsBlackjack;

/// The question between the two spots. It darkens nothing: the player must see his cards.
static class InsuranceWindow
{
    /// Answers the node that the logic shows and hides.
    public static Node Add(Node stage, Action<bool> answer)
    {
        var window = Node.WithRect("InsuranceWindow", stage);
        window.Rect!.At(Question.Left, Question.Top, Question.Width, Question.Height);
        window.Add<Picture>().Wear(Painted.Get("insurance window", density => WindowPainter.Paint(Question.Size, density)));
        window.AddThing("Keystone", Painted.Get("keystone", KeystonePainter.Paint), new(Question.Width / 2, 0));
        window.AddGoldText("Title", Words.Title with { Tracking = 3 }, "INSURANCE?").Rect.At(0, 30, Question.Width, 36);
        AddAnswer("Yes", 76, true);
        AddAnswer("No", 132, false);
        var fade = window.Add<FadeGroup>();
        window.Add<Animator>(animator => animator.First = "Open").State("Open", 0.2, share =>
        {
            fade.Alpha = share;
            window.LocalScale = new(0.94f + 0.06f * Ease.OutCubic.At(share));
        });
        return window;

        void AddAnswer(string word, float top, bool insured)
        {
            var button = HouseButton.Add(window, word, word);
            button.Rect.At(Question.Width / 2 - 98, top, 196, 48);
            button.Clicked.Wire(() => answer(insured));
        }
    }
}
