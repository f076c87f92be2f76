using Salon.Engine;

namespace Salon.Client.WheelCricket;

/// BtnSprites and highLightSprite are the light round a player's field and its brighter look. BottomImgSprite is the band
/// with the player's name.
public sealed record TeamData(
    string teamName,
    Sprite[] playerImgSprites,
    Sprite BtnSprites,
    Sprite highLightSprite,
    Sprite BottomImgSprite,
    Sprite WheelSprite,
    Sprite flagSprite,
    string[] playerNames);
