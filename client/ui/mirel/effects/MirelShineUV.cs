using Salon.Engine;

namespace Salon.Client.Mirel;

/// For the shine over letters that are part of a larger picture, such as the badge's.
public sealed class MirelShineUV : PlaceUv;
