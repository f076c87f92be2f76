/*
 * Holds two modals of the sign-in: a newly built question before quitting, and the classic update
 * panel, adopted if there is one. The constructor prepares both; AskToQuit opens the first, while
 * PlaceUpdate only positions the second, which the session opens. The classic buttons keep their
 * work: QuitNow invokes the classic exit button, and the update buttons are only restyled.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The question before quitting, and the classic update panel in the Mirel look.
sealed class LoginDialogs
{
    static readonly Vector2 UpdateSize = new(520, 300), top = new(0.5f, 1), middle = new(0.5f);

    readonly ClassicLogin classic;
    readonly MirelButton quitStay;

    public LoginDialogs(ClassicLogin classic, NodeRect overlay)
    {
        this.classic = classic;
        updateModal = classic.Updating is { } panel ? BuildUpdateModal(panel) : null;
        quitModal = MirelModal.Create(overlay, new(480, 260), "Exit the game?");
        var text = MirelWidgets.Label(
            "Text", quitModal.Body, "Do you want to close the game?", MirelTheme.Body, MirelTheme.TextSecondary, Anchor.MiddleCenter);
        MirelWidgets.Stretch(text.Rect, 0, 64, 0, 0);
        quitStay = AddChoice("Stay", MirelButtonKind.Secondary, MirelIcon.None, Vector2.Zero, quitModal.Close);
        Keys.Chain([quitStay.Button, AddChoice("Exit", MirelButtonKind.Danger, MirelIcon.Close, Vector2.UnitX, QuitNow).Button]);
    }

    public MirelModal quitModal { get; }
    public MirelModal? updateModal { get; }

    public void AskToQuit()
    {
        quitModal.Open();
        Keys.Offer(quitStay.Button);
    }

    /// On the stage if it fits there, otherwise in the middle of the screen.
    public void PlaceUpdate(float stageCentre, float left, float cardLeft)
    {
        if (updateModal is null)
            return;
        // Half the panel is 260 wide. With a stage centre of 400, left at 100 and the card at 700,
        // it spans 140 to 660 and fits, as the limit is 676. With the card at 680 the limit is
        // 656, and the panel goes to the middle.
        if (stageCentre - UpdateSize.X / 2 >= left && stageCentre + UpdateSize.X / 2 <= cardLeft - 24)
            MirelWidgets.Place(updateModal.Panel, new(0, 0.5f), middle, new(stageCentre, 0), UpdateSize);
        else
            MirelWidgets.Centre(updateModal.Panel, Vector2.Zero, UpdateSize);
    }

    MirelButton AddChoice(string word, MirelButtonKind kind, MirelIcon icon, Vector2 corner, Action chosen)
    {
        var choice = MirelButton.Create(quitModal.Body, kind, word, new(180, 56), icon);
        choice.Node.Name = word;
        // The corner serves as anchor and pivot: (0, 0) puts Stay flush with the body's bottom
        // left, (1, 0) puts Exit flush with its bottom right.
        MirelWidgets.Place(choice.Rect, corner, corner, Vector2.Zero, new(180, 56));
        HitPad.Add(choice.Rect, new(180, 72));
        choice.Button.Clicked.Add(chosen);
        return choice;
    }

    void QuitNow()
    {
        MirelAudio.Click(0.35f);
        // Looked up at the click, so that the classic button's own handlers run; Game.Quit is the
        // way out without that button.
        if (classic.exitButton is { } exit)
            exit.Clicked.Invoke();
        else
            Game.Quit();
    }

    MirelModal BuildUpdateModal(Node panel)
    {
        var session = classic.Session;
        ClassicLook.Hide(panel, "Label", "Rule");
        var modal = MirelModal.Adopt(panel.Rect!, UpdateSize, "Update available");
        // Does nothing, so a request to close is ignored and the player has to use the panel's
        // buttons.
        modal.CloseRequest = () => { };
        if ((session.updateslabel ?? panel.Child("updatelabel"))?.Get<Label>() is { } text)
        {
            MirelWidgets.Restyle(text, MirelTheme.Body, MirelTheme.TextSecondary, Anchor.MiddleCenter);
            MirelWidgets.Place(text.Rect, top, middle, new(0, -142), new(440, 84));
        }
        AdoptUpdateButton(session.buttonok ?? panel.Child("ok"), MirelButtonKind.Foil, "Update now");
        AdoptUpdateButton(session.quitapp ?? panel.Child("quitapp"), MirelButtonKind.Secondary, "Quit");
        return modal;
    }

    static void AdoptUpdateButton(Node? node, MirelButtonKind kind, string word)
    {
        // Without a Button there is nothing to adopt, and the panel does without that choice.
        if (node?.Get<Button>() is not { } button)
            return;
        MirelWidgets.Place(button.Rect, top, middle, new(0, -218), new(220, 60));
        MirelButton.Adopt(button, ClassicLook.RemoveLook(button), kind, word);
    }
}
