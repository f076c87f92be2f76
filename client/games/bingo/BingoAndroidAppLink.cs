/*
 * Behaves just as LinkTooltip does, under a type of its own.
 */
using Salon.Client.GameKit;

namespace Salon.Client.Bingo;

public sealed class BingoAndroidAppLink : LinkTooltip;
