namespace Salon.Client.Skins;

public static class LobbyRules
{
    public static JoinPhase Join(float elapsed) => JoinPhases.After(elapsed);

    /// When an item of a cascade starts, or -1 for items that aren't part of it.
    public static float Stagger(int index, float start, float step, int cap) => index < 0 || index >= cap ? -1 : start + index * step;

    /// Where the balance's count starts: at the shown balance, otherwise at that of the last visit, otherwise at 0.
    public static double CountFrom(double shown, bool hasLast, double last) =>
        !double.IsNaN(shown) ? shown : hasLast && !double.IsNaN(last) ? last : 0;

    /// The crash game opens as a page, without a room.
    public static bool IsWebGame(string roomId) =>
        roomId.Equals("Tamber", StringComparison.OrdinalIgnoreCase) || roomId.Equals("Hexmoor", StringComparison.OrdinalIgnoreCase);
}
