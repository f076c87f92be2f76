namespace Salon.Net;

/// Why a link ended, as the "connectionLost" event tells it. A server may give others.
public static class LossReason
{
    public const string Manual = "manual";
    public const string SignedInElsewhere = "signed in elsewhere";
}
