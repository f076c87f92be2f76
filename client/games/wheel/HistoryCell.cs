using Salon.Engine;

namespace Salon.Client.Wheel;

/// A cell of the results strip, which the strip draws itself.
public class HistoryCell : Component;
