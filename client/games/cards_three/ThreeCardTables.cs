using Salon.Client.GameKit;
using Salon.Rules.CardsThree;

namespace Salon.Client.CardsThree;

public static class ThreeCardTables
{
    /// The room's scene is the list of its tables, unless that has just been passed.
    public static TableEntry[] Tables => [new(ThreeCardRules.Room, () =>
    {
        if (ZuzuZerizLobby.TakeAdmission())
            ThreeCardScene.Build();
        else
            TableListScene.Build();
    })];
}
