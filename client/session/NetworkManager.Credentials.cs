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

        userName.Text = Preferences.GetString("userID");
        password.Text = RememberedPassword();
        OriginalUser = userName.Text;
        Originalpass = password.Text;
        if (Preferences.GetInt("remember") == 1)
            rememberMeToggle.On = true;
    }

    /// Remembers what the player has signed in with for the next start, or forgets it.
    public void RememberMe()
    {
        var (name, secret, isOn) = Attempt.Entered;
        if (isOn && Secrets.Seal(secret) is { } hidden)
            Remember(name, hidden);
        else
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
        // It belongs to the remembered name. Another one would open an account whose password the player can't see.
        if (password.Text == Originalpass)
            password.Text = "";
    }

    void OnPassChanged(string text)
    {
        Attempt.HasNewPassword |= !Attempt.IsOver;
        if (text != Originalpass)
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
