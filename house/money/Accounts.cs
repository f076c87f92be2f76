namespace Salon.GameServer;

/// Opens accounts and checks passwords. Hashing is slow, so never sign a player in while holding the house's gate.
public sealed class Accounts(Ledger ledger, Passwords passwords, decimal firstChips)
{
    const int LongestName = 64;

    /// Returns the account's name: case and surrounding spaces make no difference.
    public static string Named(string name) => name.Trim().ToLowerInvariant();

    /// Returns false if the text contains half a surrogate pair, which JSON can carry but UTF-8 can't.
    public static bool IsText(string text)
    {
        for (var i = 0; i < text.Length; i++)
        {
            if (char.IsSurrogatePair(text, i))
                i++;
            else if (char.IsSurrogate(text[i]))
                return false;
        }
        return true;
    }

    public static bool IsName(string name) => name.Length is > 0 and <= LongestName && !name.Any(char.IsControl) && IsText(name);

    /// Checks the password. The first sign-in under a new name opens an account, unless the client has disconnected by
    /// then.
    public SignInCode SignIn(string name, string password, CancellationToken gone = default)
    {
        if (!IsName(name))
            return SignInCode.UnknownName;
        if (password.Length == 0 || !IsText(password))
            return SignInCode.WrongPassword;
        if (ledger.SecretOf(name) is null)
        {
            var secret = passwords.Hash(password);
            gone.ThrowIfCancellationRequested();
            if (ledger.OpenAccount(name, secret, firstChips))
                return SignInCode.Welcome;
        }
        return Passwords.Matches(password, ledger.SecretOf(name)!) ? SignInCode.Welcome : SignInCode.WrongPassword;
    }

    public PasswordChangeCode ChangePassword(string name, string? old, string? chosen, string? repeated)
    {
        if (string.IsNullOrEmpty(old) || string.IsNullOrEmpty(chosen) || string.IsNullOrEmpty(repeated) || !IsText(chosen))
            return PasswordChangeCode.FieldMissing;
        if (!IsText(old) || !Passwords.Matches(old, ledger.SecretOf(name)!))
            return PasswordChangeCode.WrongOldPassword;
        if (chosen != repeated)
            return PasswordChangeCode.RepeatDiffers;
        ledger.ChangeSecret(name, passwords.Hash(chosen));
        return PasswordChangeCode.Changed;
    }
}

public enum SignInCode : short
{
    Welcome = 0,
    UnknownName = 2,
    WrongPassword = 3,
    Banned = 4,
    AlreadySignedIn = 6,
    OldVersion = 28,
    AskAdministrator = 32,
}

public enum PasswordChangeCode
{
    Changed = 1,
    RepeatDiffers = 40,
    WrongOldPassword = 42,
    FieldMissing = 501,
}
