using Salon.Engine;

namespace Salon.Client.WheelCricket;

/// Which of the two teams plays. The choice is saved on this machine, for both cricket tables.
public abstract class TeamSelector : Component
{
    const string Preference = "Teamselected";

    public KCGameManager logicHolder = null!;
    public List<TeamData> teamData = [];
    public TeamDataHolders DataHolder = new();

    /// Called with the team that is now on the table.
    public event Action<int>? Shown;

    public int currentSelectedTeam
    {
        get => Preferences.GetInt(Preference) == 1 ? 1 : 0;
        set
        {
            Preferences.Set(Preference, value);
            Preferences.Save();
        }
    }

    public bool CanSwitch => !logicHolder.bIsWheelRotating && BetsAllowSwitch;

    protected abstract bool BetsAllowSwitch { get; }

    public string[] GiveTeamPlayerName() => teamData[currentSelectedTeam].playerNames;

    public void CheckTeam() => MakeTeamVisible(currentSelectedTeam);

    public void TeamSwitch()
    {
        if (!CanSwitch)
        {
            Log.Info(logicHolder.bIsWheelRotating ? "Wheel Rotating Not Possible To change Team" : "Not Possible To change Team");
            return;
        }
        currentSelectedTeam = 1 - currentSelectedTeam;
        CheckTeam();
    }

    public void MakeTeamVisible(int index)
    {
        Dress(teamData[index]);
        Shown?.Invoke(index);
    }

    protected override void OnEnable() => CheckTeam();

    protected virtual void Dress(TeamData team)
    {
        DataHolder.SetBottomImgs(team.BottomImgSprite);
        DataHolder.SetBtnBlinker(team.BtnSprites, team.highLightSprite);
        DataHolder.CloseChildHistory();
    }
}

/// Switches while the table is empty, and changes names and lights.
public sealed class KCTeamSelector : TeamSelector
{
    protected override bool BetsAllowSwitch => logicHolder.totalBet == 0;
}

/// Switches while new bets are on the table, and also changes portraits, wheel and flag.
public sealed class KCTeamSelectorTimer : TeamSelector
{
    protected override bool BetsAllowSwitch => logicHolder.ShowsBetButtons;

    protected override void Dress(TeamData team)
    {
        DataHolder.otherScript.AssignData([.. team.playerImgSprites, .. DataHolder.otherScript.Textures]);
        DataHolder.SetPlayerImgs(team.playerImgSprites);
        DataHolder.SetWheelFlagImgs(team.WheelSprite, team.flagSprite);
        base.Dress(team);
    }
}
