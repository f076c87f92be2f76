namespace Salon.GameServer;

/// What the person who runs the house, or a test, can do with it.
public sealed partial class House
{
    SignInCode? signInRefusal;
    short? joinRefusal;

    /// Returns the players who are signed in, with the room that each is in.
    public IReadOnlyList<(string Name, string? Room, decimal Balance)> WhoIsOn()
    {
        lock (Gate)
            return [.. players.Values.Where(player => player.Visit != null)
                .Select(player => (player.Name, player.Seat?.Room.Id, player.Balance))];
    }

    /// Returns the balance of an account, minus the stakes of running hands.
    public decimal BalanceOf(string name)
    {
        lock (Gate)
            return Find(name)?.Balance ?? Ledger.BalanceOf(Accounts.Named(name)) ?? throw Unknown(name);
    }

    /// Returns how many hands of an account have been settled.
    public long HandsOf(string name) => Ledger.HandsOf(Accounts.Named(name));

    public SettledHand? LastHandOf(string name) => Ledger.LastHandOf(Accounts.Named(name));

    public void TopUp(string name, decimal chips)
    {
        lock (Gate)
        {
            if (chips <= 0 || BalanceOf(name) + chips > Chips.Most)
                throw new HouseException("No account can take that.");
            Ledger.TopUp(Accounts.Named(name), chips);
            Find(name)?.TellOfIncrease(chips);
        }
    }

    public void NextResult(string room, string result)
    {
        lock (Gate)
            (rooms.Find(known => known.Id == room) ?? throw new HouseException($"There is no room '{room}'."))
                .Arrange(result);
    }

    /// Delays the next answer to a command, or the next answer of any kind if no command is given.
    public void DelayNextAnswer(string name, TimeSpan delay, string? command = null) =>
        Make(name, new Mischief(command, delay, 1));

    public void DropNextAnswer(string name, string? command = null) =>
        Make(name, new Mischief(command, TimeSpan.Zero, 0));

    public void RepeatNextAnswer(string name, string? command = null) =>
        Make(name, new Mischief(command, TimeSpan.Zero, 2));

    /// Cancels all delays, drops and repeats that are still pending for a player.
    public void EndMischief(string name)
    {
        lock (Gate)
        {
            Find(name)?.Mischief.Clear();
            Find(name)?.NextBetIsRefused = false;
        }
    }

    public void RefuseNextBet(string name)
    {
        lock (Gate)
            SignedIn(name).NextBetIsRefused = true;
    }

    public void RefuseNextSignIn(SignInCode code)
    {
        lock (Gate)
            signInRefusal = code;
    }

    public void RefuseNextJoin(short code)
    {
        lock (Gate)
            joinRefusal = code;
    }

    /// Ends a session and tells the client the reason.
    public void SignOut(string name, string reason)
    {
        lock (Gate)
            SignedIn(name).Visit!.End(reason);
    }

    /// Cuts a link without any message, like a torn cable.
    public void CutLink(string name)
    {
        lock (Gate)
            SignedIn(name).Visit!.Close();
    }

    internal SignInCode? TakeSignInRefusal()
    {
        lock (Gate)
        {
            var code = signInRefusal;
            signInRefusal = null;
            return code;
        }
    }

    short? TakeJoinRefusal()
    {
        var code = joinRefusal;
        joinRefusal = null;
        return code;
    }

    void Make(string name, Mischief mischief)
    {
        lock (Gate)
            SignedIn(name).Mischief.Add(mischief);
    }

    Player? Find(string name) => players.GetValueOrDefault(Accounts.Named(name));

    Player SignedIn(string name) => Find(name) is { Visit: not null } player ? player : throw Unknown(name);

    static HouseException Unknown(string name) => new($"Nobody called '{name}' is here.");
}
