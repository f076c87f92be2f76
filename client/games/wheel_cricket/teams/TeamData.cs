using Salon.Engine;

namespace Salon.Client.WheelCricket;

/// BtnSprites and highLightSprite: the light round a player's field, and its brighter look. BottomImgSprite: the band
/// that bears his name.
public sealed record TeamData(
    string teamName,
    Sprite[] playerImgSprites,
    Sprite BtnSprites,
    Sprite highLightSprite,
    Sprite BottomImgSprite,
    Sprite WheelSprite,
    Sprite flagSprite,
    string[] playerNames);
