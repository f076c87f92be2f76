namespace Salon.GameServer;

/// Who may sign in. Hashing is slow, so none of this may run while the house's gate is held.
public sealed class Accounts(Ledger ledger, Passwords passwords, decimal firstChips)
{
    const int LongestName = 64;

    /// However a name is written, it is one account.
    public static string Named(string name) => name.Trim().ToLowerInvariant();

    /// The first sign-in under a new name opens its account.
    public SignInCode SignIn(string name, string password)
    {
        if (name.Length is 0 or > LongestName || name.Any(char.IsControl))
            return SignInCode.UnknownName;
        if (password.Length == 0)
            return SignInCode.WrongPassword;
        if (ledger.SecretOf(name) is null && ledger.OpenAccount(name, passwords.Hash(password), firstChips))
            return SignInCode.Welcome;
        return Passwords.Matches(password, ledger.SecretOf(name)!) ? SignInCode.Welcome : SignInCode.WrongPassword;
    }

    public PasswordChangeCode ChangePassword(string name, string? old, string? chosen, string? repeated)
    {
        if (string.IsNullOrEmpty(old) || string.IsNullOrEmpty(chosen) || string.IsNullOrEmpty(repeated))
            return PasswordChangeCode.FieldMissing;
        if (!Passwords.Matches(old, ledger.SecretOf(name)!))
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
