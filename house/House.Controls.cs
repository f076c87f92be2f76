namespace Salon.GameServer;

/// What the person who runs the house, or a test, may do to it.
public sealed partial class House
{
    SignInCode? signInRefusal;
    short? joinRefusal;

    /// Who is signed in, and the room each is in.
    public IReadOnlyList<(string Name, string? Room, decimal Balance)> WhoIsOn()
    {
        lock (Gate)
            return [.. players.Values.Where(player => player.Visit != null)
                .Select(player => (player.Name, player.Seat?.Room.Id, player.Balance))];
    }

    /// What an account holds, without the stakes of running hands.
    public decimal BalanceOf(string name)
    {
        lock (Gate)
            return Find(name)?.Balance ?? Ledger.BalanceOf(Accounts.Named(name)) ?? throw Unknown(name);
    }

    /// How many hands of an account have been settled.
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

    /// Without a command it is the next answer of any kind.
    public void DelayNextAnswer(string name, TimeSpan delay, string? command = null) =>
        Make(name, new Mischief(command, delay, 1));

    public void DropNextAnswer(string name, string? command = null) =>
        Make(name, new Mischief(command, TimeSpan.Zero, 0));

    public void RepeatNextAnswer(string name, string? command = null) =>
        Make(name, new Mischief(command, TimeSpan.Zero, 2));

    /// Nothing more happens to a player's answers of what was still to come.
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

    /// Ends a session with a word.
    public void SignOut(string name, string reason)
    {
        lock (Gate)
            SignedIn(name).Visit!.End(reason);
    }

    /// Ends a link without a word, as a torn cable does.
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
