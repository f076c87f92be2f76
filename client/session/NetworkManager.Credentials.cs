using Salon.Engine;

namespace Salon.Client.Session;

/// The sign-in screen's fields, and the remembered credentials.
public sealed partial class NetworkManager
{
    public TextField userName = null!;
    public TextField password = null!;
    public Toggle rememberMeToggle = null!;
    public Label errorLabel = null!;

    /// The parts of the notice about an available update.
    public Node? updateslabel;
    public Node? buttonok;
    public Node? quitapp;

    public Node? showupdates;
    public Node? loginbutton;

    /// The remembered credentials that were filled in.
    public string OriginalUser = "";
    public string Originalpass = "";

    /// How the guest of this machine has signed in, if he was the last player. He doesn't know his password.
    static SignInAttempt? guest;

    /// The house has refused the password. Typing it again leaves Remember me as it is.
    bool isPasswordRefused;

    /// Runs before the screen is first shown.
    protected override void OnCreate()
    {
        showupdates = Find.ByTag("Disable");
        takeUpdates();
    }

    void StartSignInScreen()
    {
        loginbutton = Find.ByTag("Ticket");

        userName.Text = password.Text = "";
        rememberMeToggle.Interactable = false;
        foreach (var field in (TextField[])[userName, password])
            field.Changed.Add(_ => OnInputChanged());
        userName.Changed.Add(OnUserChanged);
        password.Changed.Add(OnPassChanged);

        var (name, secret, isRemembered) =
            guest?.Entered ?? (Preferences.GetString("userID"), RememberedPassword(), Preferences.GetInt("remember") == 1);
        userName.Text = name;
        password.Text = secret;
        OriginalUser = userName.Text;
        Originalpass = password.Text;
        if (isRemembered)
            rememberMeToggle.On = true;
    }

    /// Remembers what the player has signed in with for the next start, or forgets it.
    public void RememberMe()
    {
        var (name, secret, isOn) = Attempt.Entered;
        if (isOn && Secrets.Seal(secret) is { } hidden)
            Remember(name, hidden);
        // A guest leaves another player's account remembered.
        else if (guest is null || Preferences.GetString("userID") == name)
        {
            Preferences.Delete("userID");
            Preferences.Delete("passWord");
            Preferences.Delete("remember");
        }
        Preferences.Save();
    }

    static void Remember(string name, string hidden)
    {
        Preferences.Set("userID", name);
        Preferences.Set("passWord", hidden);
        Preferences.Set("remember", 1);
    }

    /// Updates the password for signing in again, and that of a remembered account. Saves the name with it, as another window
    /// may have remembered another player meanwhile.
    void RememberChange(string changed)
    {
        Attempt.Entered = Attempt.Entered with { Password = changed };
        var hidden = Secrets.Seal(changed) ?? "";
        if (Preferences.GetString("userID") == userID)
            Remember(userID, hidden);
        if (Preferences.GetString(StraightToTable.GuestName) == userID)
            Preferences.Set(StraightToTable.GuestPassword, hidden);
        Preferences.Save();
    }

    static string RememberedPassword()
    {
        var kept = Preferences.GetString("passWord");
        if (kept == "" || Secrets.IsSealed(kept))
            return Secrets.Open(kept) ?? "";
        // Earlier versions stored it in plain text.
        if (Secrets.Seal(kept) is { } hidden)
        {
            Preferences.Set("passWord", hidden);
            Preferences.Save();
        }
        return kept;
    }

    void OnInputChanged() => rememberMeToggle.Interactable = userName.Text != "" && password.Text != "";

    void OnUserChanged(string text)
    {
        Attempt.HasNewName |= !Attempt.IsOver;
        if (text == OriginalUser)
            return;
        rememberMeToggle.On = false;
        // What was filled in belongs to the old name. Another one would open an account whose password the player doesn't know.
        if (!password.IsOwnText)
            password.Text = "";
    }

    void OnPassChanged(string text)
    {
        Attempt.HasNewPassword |= !Attempt.IsOver;
        if (text != Originalpass && !isPasswordRefused)
            rememberMeToggle.On = false;
    }

    public void checkNowNet()
    {
        takeUpdates();
        if (loginbutton is { Alive: true })
            loginbutton.Active = true;
    }

    public void takeUpdates()
    {
        if (showupdates is { Alive: true })
            showupdates.Active = false;
    }
}
