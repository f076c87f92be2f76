/*
 * Gives sic bo its own types for shared table parts, which the scene attaches by type.
 */
using Salon.Client.Dice;
using Salon.Client.GameKit;

namespace Salon.Client.DiceSicBo;

public sealed class SicboBetRegionChipScript : BetRegionChipScript;

public sealed class SicboUiView : UiView;

public sealed class SicboUiElement : UiElement;

public sealed class SicboDiceRollScript : DiceRollScript;

public sealed class SicBoAndroidAppLink : LinkTooltip;
