using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Session;

/// Messages from the house. The session handles each command before the scenes do, so its fields are up to date for them.
public sealed partial class NetworkManager
{
    const char ListSeparator = '`';

    public double dRealChips;

    /// The balance in the house's books. The crash game counts in dRealChips alone.
    public double HouseBalance { get; private set; }

    /// Parameters of the last command other than a heartbeat. Tables read their room's state from here.
    public INetObject? dataobject;

    /// The room's payouts and limits, by command. They may arrive before the table's scene is open.
    public readonly Dictionary<string, INetObject> roomTerms = [];

    public string sessionurl = "";

    /// Result of the last password change; -1 once the lobby has shown it.
    public int pwdStatusResponse = -1;
    public string updatePassRes = "";

    /// New passwords that the house hasn't responded to yet. It responds in order.
    readonly Queue<string> askedPasswords = [];

    public double DRealChips { get => dRealChips; set => dRealChips = value; }

    void OnExtensionResponse(BaseEvent evt)
    {
        var command = (string)evt.Params["cmd"];
        var parameters = (INetObject)evt.Params["params"];
        if (command != "CHTBT")
            dataobject = parameters;
        CheckServerResponse(evt);
        try
        {
            Handle(command, parameters);
        }
        catch (Exception error) when (error is FormatException or InvalidCastException)
        {
            Log.Warning($"Unreadable {command}: {error.Message}");
            UseDefaultsFor(command);
        }
    }

    void UseDefaultsFor(string command)
    {
        switch (command)
        {
            // Nobody can play without a balance. Signing in again gets one.
            case "LR" or "JOINROOM_RES" or "chips" or "refreshChips":
                After(0, reLoadLoginScreen);
                break;
            case "payoutdetails":
                WheelGamesPayoutDetails.Forget();
                break;
            case "CHANGE_PWD_RES":
                askedPasswords.TryDequeue(out _);
                break;
        }
    }

    void Handle(string command, INetObject parameters)
    {
        switch (command)
        {
            case "CHTBT":
                netServer.Send(new ExtensionRequest("HTBT", new NetObject()));
                break;
            case "LR":
                ReadRoomState(parameters);
                loadRooms();
                break;
            case "JOINROOM_RES":
                ReadBalance(parameters);
                loadRooms();
                break;
            case "MR":
                runTimer = false;
                break;
            case "chips":
                ReadBalance(parameters);
                runTimer = false;
                Scenes.Load("MainMenu");
                break;
            case "refreshChips":
                ReadTopUp(parameters);
                break;
            case "availRooms":
                ReadRooms(parameters.GetUtfString("listrooms") ?? "");
                break;
            case "payoutdetails":
                ReadPayouts(parameters);
                break;
            case "PAYOUT" or "betdetails":
                roomTerms[command] = parameters;
                break;
            case "ssid":
                sessionurl = parameters.GetUtfString("id") + "&pid=" + parameters.GetUtfString("username");
                break;
            case "CHANGE_PWD_RES":
                updatedPassword(parameters.GetBool("success"), parameters.GetInt("status_code"));
                break;
        }
    }

    void ReadBalance(INetObject message) => dRealChips = HouseBalance = message.Amount("realchips");

    /// Without a new balance, only the lobby adds the amount here: a table does it itself.
    void ReadTopUp(INetObject message)
    {
        if (message.AmountOrNone("realchips") is { } balance)
        {
            dRealChips = HouseBalance = balance;
        }
        else if (Scenes.Active.Name == "MainMenu")
        {
            var amount = message.Amount("refreshAmount");
            dRealChips += amount;
            HouseBalance += amount;
        }
    }

    void ReadRoomState(INetObject state)
    {
        Log.Info("LR dump" + state.GetDump());
        if (currentRoomName == wheelOfRiches)
        {
            ReadBalance(state.GetNetObject("userinfo") ?? new NetObject());
            return;
        }
        ReadBalance(state);
        shouldWait = state.GetUtfString("resultToCome");
        winTaken = state.GetUtfString("takebtnflag");
        betSent = state.GetUtfString("betssent");
        actualTimeAtJoining = state.GetUtfString("actualtime");
        nextHandStart = state.GetUtfString("nextHandStart");
        Try("past result got issue: ", () => ReadPastResults(state));
        Try("timer got issue: ", () => ReadRoundTime(state));
    }

    void ReadPastResults(INetObject state)
    {
        if (!state.ContainsKey("pastresults"))
            return;
        gamePastResult = [];
        var results = state.GetUtfString("pastresults");
        if (!string.IsNullOrEmpty(results))
            gamePastResult = [.. results.Split(ListSeparator)];
    }

    void ReadRooms(string rooms)
    {
        rooms = rooms.Trim();
        if (rooms != "NOROOM")
            games = [.. rooms.Split(ListSeparator)];
    }

    static void ReadPayouts(INetObject payouts)
    {
        if (!payouts.ContainsKey("aw"))
            return;
        WheelGamesPayoutDetails.amwheel = payouts.GetBool("aw");
        WheelGamesPayoutDetails.wheeltype = payouts.GetInt("wt");
        WheelGamesPayoutDetails.insidebets = payouts.GetNetObject("insideBets") ?? new NetObject();
        WheelGamesPayoutDetails.outsidebets = payouts.GetNetObject("outsideBets") ?? new NetObject();
        WheelGamesPayoutDetails.handlPayoutDetails();
    }

    void updatedPassword(bool status, int code)
    {
        updatePassRes = (status, code) switch
        {
            (true, _) => "Successfully New Password Updated",
            (_, 501) => "Required to fill all Fields",
            (_, 42) => "Invalid Old Password",
            (_, 40) => "Repeat Password Mismatched",
            _ => "Password not updated. Please try again.",
        };
        if (askedPasswords.TryDequeue(out var asked) && status)
            RememberChange(asked);
        pwdStatusResponse = code;
    }

    /// For optional parts of a room's state: the room opens even if they are broken.
    static void Try(string complaint, Action read)
    {
        try
        {
            read();
        }
        catch (Exception e)
        {
            Log.Warning(complaint + e.Message);
        }
    }

    /// Logs values that can't be read as their declared type.
    public static void CheckServerResponse(BaseEvent e)
    {
        var command = e.Params.GetValueOrDefault("cmd");
        if (e.Params.GetValueOrDefault("params") is not INetObject parameters)
        {
            Log.Warning("No net object exist: " + command);
            return;
        }
        Log.Info($"Command: {command} | Keys: {string.Join(", ", parameters.GetKeys())}");
        Check(parameters);
    }

    static void Check(INetObject parameters)
    {
        foreach (var key in parameters.GetKeys())
        {
            try
            {
                if (parameters.GetClass(key) is INetObject)
                    Check(parameters.GetNetObject(key)!);
                else if (parameters.GetClass(key) is INetArray array)
                    for (var i = 0; i < array.Size(); i++)
                        Check(array.GetNetObject(i)!);
            }
            catch (Exception e)
            {
                Log.Warning("ERROR - Server Response: " + e.Message);
            }
        }
    }
}
