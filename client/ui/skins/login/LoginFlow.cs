/*
 * Polls the classic session and turns what it finds into a LoginStatusInfo for the card. Each Tick
 * follows new attempts and label texts, checks for an accepted sign-in, lets the watchdog give up
 * and ends hints, while Listen connects the player's input. A change of state goes through Apply,
 * which keeps cur, the card, the sounds and the intro in step. Hints are the exception: they
 * borrow the status slot and leave cur alone.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Follows the session through an attempt to sign in, and shows its progress on the card.
sealed class LoginFlow
{
    const double HintTime = 2.5;
    const float ClickVolume = 0.35f;

    readonly ClassicLogin classic;
    readonly LoginScreen screen;
    readonly LoginCard card;
    readonly LoginIntro intro;
    readonly LoginFocus focus;
    readonly LoginWatchdog watchdog = new();
    SignInAttempt attempt;
    string lastLabel;
    double? hintUntil;
    bool writing, hasEntered;

    public LoginFlow(ClassicLogin classic, LoginScreen screen, LoginIntro intro)
    {
        (this.classic, this.screen, card, this.intro) = (classic, screen, screen.Card, intro);
        (attempt, lastLabel, focus) = (classic.Session.Attempt, classic.ErrorLabel.Text, new(classic));
        Listen();
        Apply(FirstStatus(), quietly: true);
        focus.Begin();
    }

    /// The state that the card shows.
    public LoginStatusInfo cur { get; private set; } = LoginStatus.Idle;

    bool Entering => cur.State == LoginState.Entering;

    public void Tick()
    {
        // Once the session or its label is gone, the state falls back to Idle a single time and
        // the rest of the tick is skipped.
        if (classic.Session.IfAlive() is null || classic.ErrorLabel.IfAlive() is null)
        {
            if (cur.State != LoginState.Idle)
                Apply(LoginStatus.Idle);
            return;
        }
        if (Keys.EnterWentDown && MirelModal.Top is null && !cur.Busy)
            MirelAudio.Click(ClickVolume);
        // Comes before CheckEntering, which needs the current attempt and a reset hasEntered.
        FollowSession();
        CheckEntering();
        if (watchdog.Check(cur.State, classic.IsLinked) is { } late)
            GiveUp(late);
        if (Time.RealNow >= hintUntil)
            EndHint();
        UpdateCta();
        focus.KeepSelection(cur.Busy);
    }

    void Listen()
    {
        foreach (var field in (MirelField[])[card.userField, card.passField])
            field.UserEdited += _ => OnUserEdited();
        card.passField.Eye!.Clicked.Add(() => MirelAudio.Click(ClickVolume));
        card.Checkbox?.HintRequested += ShowHint;
        classic.Remember?.Changed.Add(_ => OnRememberChanged());
        classic.Submit.Clicked.Add(OnSubmitClicked);
    }

    LoginStatusInfo FirstStatus()
    {
        var told = Explain(LoginStatus.Map(lastLabel));
        if (told.State != LoginState.Idle || !MirelSession.SessionLostNotice)
            return told;
        // Line breaks become spaces, so that a farewell set in several lines can still equal the
        // message.
        var farewell = classic.Card.Child("farewell")?.Get<Label>()?.Text.Replace('\n', ' ');
        return farewell == LoginStatus.SignedInElsewhere.Message ? LoginStatus.SignedInElsewhere : LoginStatus.SessionLost;
    }

    void FollowSession()
    {
        if (attempt != classic.Session.Attempt)
            BeginAttempt();
        if (classic.ErrorLabel.Text != lastLabel)
            OnLabel();
    }

    void BeginAttempt()
    {
        // The same message may follow from this attempt, too.
        (attempt, hasEntered, lastLabel) = (classic.Session.Attempt, false, "");
        watchdog.AttemptBegins();
        card.passField.ResetEye();
        screen.Dialogs.quitModal.Close();
        focus.AttemptBegins();
    }

    /// <summary>
    /// Remembers the full text, as FollowSession compares with it, but maps the cut one. A text
    /// that maps to Idle leaves the card as it is.
    /// </summary>
    void OnLabel()
    {
        lastLabel = classic.ErrorLabel.Text;
        var info = LoginStatus.Map(StatusSlots.Cut(lastLabel));
        if (info.State != LoginState.Idle)
            Apply(Explain(info));
    }

    void GiveUp(LoginStatusInfo late)
    {
        attempt.IsLate = true;
        Apply(late);
    }

    LoginStatusInfo Explain(LoginStatusInfo info)
    {
        if (info.State != LoginState.NetworkError)
            return info;
        // Recorded before the message is chosen, so that the error counts even if the house
        // trouble takes its place.
        var isSecond = MirelSession.RecordNetworkError();
        if (screen.HouseTrouble is { } trouble)
            return info with { Message = StatusSlots.Cut(trouble), Detail = null };
        return isSecond ? LoginStatus.ServerUnavailable : info;
    }

    void Apply(LoginStatusInfo info, bool quietly = false)
    {
        // Asks about the old state, so it must come before cur is replaced: on leaving Entering,
        // the curtain has to lift again.
        if (Entering)
            intro.ComeBack();
        if (info.Tone == StatusTone.Progress)
            info.Message = card.FitLine(info.Message);
        // Compares with the old cur, too: the same error applied twice in a row sounds only once.
        if (info.Tone == StatusTone.Error && !quietly && (cur.Tone, cur.Message) != (info.Tone, info.Message))
            MirelAudio.Error(0.45f);
        (cur, hintUntil) = (info, null);
        watchdog.StateBegins();
        // A field that shakes while it is still dropping in would end up in the wrong place.
        if (info.Fields != FieldMark.None)
            intro.CompleteMotion(badgeToo: false);
        card.Show(info);
        if (info.RestoreUsername && !attempt.HasNewName && classic.userInput.Text != attempt.Entered.Name)
            RestoreUsername();
        if (info.Shake)
            intro.Shake();
        UpdateCta();
    }

    void RestoreUsername()
    {
        // Makes OnUserEdited return at once; otherwise an edit event from this assignment could
        // clear the errors and replace the status that Apply is just showing.
        writing = true;
        classic.userInput.Text = attempt.Entered.Name;
        classic.userInput.Caret = classic.userInput.SelectionEnd = classic.userInput.Text.Length;
        writing = false;
    }

    void CheckEntering()
    {
        // IsAccepted may hold for many ticks, but the steps below run once for each attempt;
        // BeginAttempt resets hasEntered.
        if (!attempt.IsAccepted || hasEntered)
            return;
        hasEntered = true;
        SkinLog.Progress("login: entering");
        intro.CompleteMotion(badgeToo: true);
        Apply(LoginStatus.Entering(classic.Session.userID));
        MirelSession.UserSignedOut = false;
        intro.LeaveForLobby();
    }

    void UpdateCta()
    {
        // Set before Link, which reads Interactable to decide what Tab can reach.
        classic.Submit.Interactable = focus.IsFilled && !cur.Busy && cur.Cta != CtaMode.Dormant;
        focus.Link();
    }

    /// The button's own handler has already run. If it started an attempt, the card is busy in the same frame.
    void OnSubmitClicked()
    {
        MirelAudio.Click(ClickVolume);
        FollowSession();
    }

    void OnUserEdited()
    {
        if (writing)
            return;
        card.userField.ClearError();
        card.passField.ClearError();
        // Typing takes an error or a warning back to Idle. Trust and Progress stay, and only a
        // hint shown over them ends early.
        if (cur.Tone is not (StatusTone.Trust or StatusTone.Progress))
            Apply(LoginStatus.Idle);
        else if (hintUntil is not null)
            EndHint();
    }

    void ShowHint()
    {
        MirelAudio.Click(ClickVolume);
        if (cur.Busy)
            return;
        // Goes to the slot without touching cur, so that EndHint can show cur again. A hint shown
        // at 10 s ends with the first tick from 12.5 s on.
        card.Slot.Show(LoginStatus.RememberHint, instant: false);
        hintUntil = Time.RealNow + HintTime;
    }

    void EndHint()
    {
        hintUntil = null;
        card.Slot.Show(cur, instant: false);
    }

    /// The session toggles it, too.
    void OnRememberChanged()
    {
        // The selection serves as the sign that the player did it; without it the change stays
        // silent.
        if (Selection.Current == classic.Remember!.Node)
            MirelAudio.Click(ClickVolume);
    }
}
