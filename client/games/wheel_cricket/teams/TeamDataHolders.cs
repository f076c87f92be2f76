using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.WheelCricket;

/// The places that show the chosen team.
public sealed class TeamDataHolders
{
    public BingoAtlas otherScript = null!;
    public Picture[] playerImgs = [], BottomImgs = [];
    public KCBlinkEffect[] BtnBlinkers = [];
    public Picture wheelImg = null!, flagImg = null!;
    public RowList historyHolderParent = null!;

    public void SetPlayerImgs(Sprite[] totalSprites)
    {
        foreach (var (picture, sprite) in playerImgs.Zip(totalSprites))
            picture.Sprite = sprite;
    }

    public void SetBottomImgs(Sprite bottomSprite)
    {
        foreach (var band in BottomImgs)
            band.Sprite = bottomSprite;
    }

    public void SetWheelFlagImgs(Sprite wheelSprite, Sprite flagSprite)
    {
        wheelImg.Sprite = wheelSprite;
        flagImg.Sprite = flagSprite;
    }

    public void SetBtnBlinker(Sprite normalSprite, Sprite highLightSprite)
    {
        foreach (var blinker in BtnBlinkers)
            blinker.SetMyBlinkSprites(normalSprite, highLightSprite);
    }

    /// Its rows name the players of the team that has left.
    public void CloseChildHistory() => historyHolderParent.Clear();
}
