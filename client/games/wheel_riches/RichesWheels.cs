/*
 * Offers this game's table entry, with its scene builder and poster.
 */
using Salon.Client.GameKit;

namespace Salon.Client.WheelRiches;

public static class RichesWheels
{
    public static TableEntry[] Tables => [new("WheelOfRiches", RichesScene.Build, RichesPoster.Poster)];
}
