using Salon.Engine;

namespace Salon.Client.Bingo;

/// Would turn a texture for each letter. The falling strips show the draw.
public sealed class AnimateTexture : Component;

/// The same for the bonus.
public sealed class Jackpot : Component;
