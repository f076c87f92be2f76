/*
 * Opens the Tamber page with a given balance and flight limits, and reads values back from it.
 */
using Salon.Client.Crash;
using Salon.Engine;
using Salon.Engine.Pages;

namespace Salon.Client.Tests.Games.Crash;

static class TamberVisit
{
    public static TamberInAppController Controller => TamberInAppController.Instance;

    public static Evening Open(double balance, params int[] limits)
    {
        var evening = Evening.InLobby(balance);
        evening.Frame = TimeSpan.FromSeconds(0.05);
        evening.OpenTamber(paints: false, limits);
        return evening;
    }

    /// Evaluates an expression in the page itself.
    public static string Ask(Evening evening, string expression)
    {
        var answer = "";
        Find.ByType<PageView>()!.Navigated += url => answer = url;
        Controller.EvaluateJs($"location.href = {expression};");
        evening.Step();
        return answer;
    }
}
