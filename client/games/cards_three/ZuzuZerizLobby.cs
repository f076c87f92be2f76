/*
 * Lets the player ask for the list of tables and enter one. sendTablesRequest asks for the list,
 * ShowList stores the first public id and enables or disables the rows, and a pressed row sends
 * that id with CON. When the house answers, loadRoom changes to the table's room. The id and the
 * admission are passed on in static members, since they must outlast this lobby.
 */
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.CardsThree;

namespace Salon.Client.CardsThree;

/// The list of tables. Every row leads to the first public table in the house's list.
public sealed class ZuzuZerizLobby : CardTable
{
    const int RowCount = 3;

    static bool isAdmitted;

    readonly List<Button> rows = [];

    public Node content = null!, tablesButton = null!;
    public TableSign sign = null!;

    bool isListRequested, isConnecting;

    static ZuzuZerizLobby() => Statics.OnReset(() => isAdmitted = false);

    public string publicTableId { get; private set; } = "";

    public override string loadLevelLabel => ThreeCardRules.Room;

    public override bool IsAtRest => true;

    /// Returns whether the house has just admitted the player to a table. True only once.
    public static bool TakeAdmission()
    {
        var wasAdmitted = isAdmitted;
        isAdmitted = false;
        return wasAdmitted;
    }

    protected override void OnStart()
    {
        base.OnStart();
        sign.Asks = () => "PRESS TABLES";
        displayTables();
    }

    public void sendTablesRequest()
    {
        if (isListRequested)
            return;
        isListRequested = true;
        tablesButton.Active = false;
        AwaitAnswer();
        Send("TL", new());
    }

    public void selectedTable()
    {
        // A second press while the first is waiting for CON, or a press while the player is
        // leaving, does nothing.
        if (!isConnecting && !IsLeaving)
            sendJoinTableRequest();
    }

    protected override void Handle(string command, NetObject parameters)
    {
        // A missing or empty PUBLIC list gives an empty id, which ShowList takes to mean that no
        // table is open.
        if (command == "TL")
            ShowList(parameters.GetUtfStringArray("PUBLIC")?.FirstOrDefault() ?? "");
        else if (command == "CON" && isConnecting)
            loadRoom();
        else if (command == "refreshChips")
            TakeTopUp(parameters);
    }

    void displayTables()
    {
        // The rows' labels are fixed: row 0 reads TABLE0, 5/0 and 3/4, whatever the house sends.
        for (var i = 0; i < RowCount; i++)
            rows.Add(TableListScene.AddRow(content, i, $"TABLE{i}", $"5/{i}", "3/4", selectedTable));
    }

    void ShowList(string first)
    {
        Answered();
        NetworkManager.tableid = publicTableId = first;
        sign.Asks = () => first == "" ? "NO TABLE IS OPEN" : "CHOOSE A TABLE";
        rows.ForEach(row => row.Interactable = first != "");
    }

    void sendJoinTableRequest()
    {
        isConnecting = true;
        AwaitAnswer();
        Send("CON", ThreeCardRequests.Table(publicTableId));
    }

    void loadRoom()
    {
        reset();
        // Set before the room loads, so that TakeAdmission can report it from then on.
        isAdmitted = true;
        networkManager.loadRooms();
    }
}
