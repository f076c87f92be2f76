using Salon.Engine;

namespace Salon.Client.DiceColor;

/// A row of the last results. No scene uses it: the strip draws its rows itself.
public sealed class DiceColorResult : Component;
