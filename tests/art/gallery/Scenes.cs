/*
 * Lists the gallery's scenes; Program runs them in this order and uses each name as filter and as
 * file name, so two equal names would overwrite one picture.
 */
using Salon.Client.Art;

namespace Salon.Art.Gallery;

static class Scenes
{
    public static IEnumerable<(string Name, Func<float, string, byte[]> Paint)> All =>
    [
        ("roulette", RouletteScene.Untimed),
        ("roulette-timed", RouletteScene.Timed),
        ("american", RouletteScene.American),
        ("sheet", SheetScene.Paint),
        ("cards", CardScene.Paint),
        ("cards-large", CardScene.Large),
        ("dice", DiceScene.Paint),
        ("wheels", WheelScene.Paint),
        ("posters", PosterScene.Paint),
    ];
}
