namespace Salon.Net;

/// Why a link ended, as given by the "connectionLost" event. A server may give other reasons.
public static class LossReason
{
    public const string Manual = "manual";
    public const string SignedInElsewhere = "signed in elsewhere";
}
