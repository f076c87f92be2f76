using Salon.Engine;

namespace Salon.Client.Bingo;

/// Does nothing: falling strips show the draw, instead of a scrolling texture for each letter.
public sealed class AnimateTexture : Component;

/// Does nothing either: the bonus has a falling strip, too.
public sealed class Jackpot : Component;
