namespace Salon.Client.Session;

/// The crash game runs as a page of its own, without a room. There is no view for it yet.
public static class TamberInAppController
{
    public static void Open() => ComingSoonOverlay.Show("Tamber");
}
