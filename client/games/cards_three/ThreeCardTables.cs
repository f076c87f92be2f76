using Salon.Client.GameKit;
using Salon.Rules.CardsThree;

namespace Salon.Client.CardsThree;

public static class ThreeCardTables
{
    /// The room opens with the list of its tables, unless the house has just admitted the player to one.
    public static TableEntry[] Tables => [new(ThreeCardRules.Room, () =>
    {
        if (ZuzuZerizLobby.TakeAdmission())
            ThreeCardScene.Build();
        else
            TableListScene.Build();
    })];
}
