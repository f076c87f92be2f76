using Salon.Engine;

namespace Salon.Client.Wheel;

/// A cell of the results strip. The strip draws it.
public class HistoryCell : Component;
