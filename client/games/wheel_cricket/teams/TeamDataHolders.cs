/*
 * Puts a chosen team's sprites on the table's pictures and blinkers. TeamSelector calls the
 * setters from Dress on each change, and they overwrite what the last team left, so only the
 * history rows need clearing.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.WheelCricket;

/// Everything that shows the chosen team.
public sealed class TeamDataHolders
{
    public BingoAtlas otherScript = null!;
    public Picture[] playerImgs = [], BottomImgs = [];
    public KCBlinkEffect[] BtnBlinkers = [];
    public Picture wheelImg = null!, flagImg = null!;
    public RowList historyHolderParent = null!;

    public void SetPlayerImgs(Sprite[] totalSprites)
    {
        // Pairs by position and stops at the shorter list: with fewer sprites than pictures, the
        // last pictures keep the previous team's portraits.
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

    /// The rows name players of the previous team.
    public void CloseChildHistory() => historyHolderParent.Clear();
}
