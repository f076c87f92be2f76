/*
 * Gives the app link its own type; its behaviour comes from LinkTooltip.
 */
using Salon.Client.GameKit;

namespace Salon.Client.DiceTwister;

public sealed class DiceTwisterAndroidAppLink : LinkTooltip;
