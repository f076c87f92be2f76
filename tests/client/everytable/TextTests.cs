using Salon.Engine;

namespace Salon.Client.Tests.EveryTable;

public class TextTests
{
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void No_text_is_cut_off_or_too_small_on_arrival_or_in_the_rules(string room)
    {
        using var evening = Evening.At(room, balance: 1_234_567.5, second: 3, stay: 2);
        Assert.Empty(Evening.BadTexts());

        evening.OpenWindow(TestHost.Sees("Btn_GameRules") ? "Btn_GameRules" : "Rules", AllHabits.Of(room).LongestRound);

        Assert.Contains(Find.AllByType<Label>(), label => label.Text == "RULES" && label.Name == "Title");
        Assert.Empty(Evening.BadTexts());
    }
}
