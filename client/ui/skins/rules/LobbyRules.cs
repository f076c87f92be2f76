namespace Salon.Client.Skins;

public static class LobbyRules
{
    public static JoinPhase Join(float elapsed) => JoinPhases.After(elapsed);

    /// When an item of a cascade begins; -1 for those that take no part.
    public static float Stagger(int index, float start, float step, int cap) => index < 0 || index >= cap ? -1 : start + index * step;

    /// Where the balance's count begins: at what is shown, else at what the last visit knew, else at nothing.
    public static double CountFrom(double shown, bool hasLast, double last) =>
        !double.IsNaN(shown) ? shown : hasLast && !double.IsNaN(last) ? last : 0;

    /// The crash game opens as a page, without a room.
    public static bool IsWebGame(string roomId) =>
        roomId.Equals("Tamber", StringComparison.OrdinalIgnoreCase) || roomId.Equals("Hexmoor", StringComparison.OrdinalIgnoreCase);
}
