using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Session;

/// The lobby.
static class MainMenuScene
{
    public static void Build()
    {
        var canvas = Node.WithRect("Canvas");
        canvas.Add<CanvasScaler>();
        canvas.Add<Canvas>();
        var lobby = canvas.Add<LobbyScript>();
        lobby.playerName = Node.WithRect("PlayerName", canvas).Add<Label>();
        lobby.realChips = Node.WithRect("Balance", canvas).Add<Label>();
        lobby.catLayout = Node.WithRect("Categories", canvas);
        lobby.gameGrid = Node.WithRect("Grid", Node.WithRect("Panel", canvas));
        lobby._ScrollBar = Node.WithRect("ScrollBar", canvas).Add<ScrollBar>();
        lobby.pfCategory = Node.WithRect("CategoryTemplate", canvas);
        lobby.pfCategory.Add<CategoryBtnScript>();
        Node.WithRect("Text", lobby.pfCategory).Add<Label>();
        lobby.pfCategory.Active = false;
        lobby.pfGame = Node.WithRect("TileTemplate", canvas);
        Node.WithRect("Text", lobby.pfGame).Add<Label>();
        Node.WithRect("Click", lobby.pfGame);
        lobby.pfGame.Active = false;
        lobby.changepass = Node.WithRect("changepass", canvas);
        lobby.currentpassword = Node.WithRect("currentpassword", lobby.changepass).Add<TextField>();
        lobby.newpassword = Node.WithRect("newpassword", lobby.changepass).Add<TextField>();
        lobby.confirmnewpassword = Node.WithRect("confirmnewpassword", lobby.changepass).Add<TextField>();
        lobby.passupdatetext = Node.WithRect("passupdatetext", lobby.changepass).Add<Label>();
        lobby.changepass.Active = false;
        Node.WithRect("SoundBg", canvas).Add<LobbySfxManager>(sound =>
        {
            sound.Btn = Node.WithRect("SoundIcon", sound.Node).Add<Picture>();
            sound.maineMenuAudioSource = sound.Node.Add<AudioSource>();
        });
    }
}
