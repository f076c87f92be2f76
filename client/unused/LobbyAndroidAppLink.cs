using Salon.Client.GameKit;

namespace Salon.Client.Session;

/// The hint beside the phone app's icon.
public sealed class LobbyAndroidAppLink : LinkTooltip;
