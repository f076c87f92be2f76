using Salon.Engine;

namespace Salon.Client.DiceColor;

/// A row of the last results, which their strip draws itself.
public sealed class DiceColorResult : Component;
