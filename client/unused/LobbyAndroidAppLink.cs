using Salon.Client.GameKit;

namespace Salon.Client.Session;

/// The hint beside the icon of the telephone app.
public sealed class LobbyAndroidAppLink : LinkTooltip;
