namespace Salon.Client.Art.Sounds;

/// What the room is made of. Real chips ring at 3.7 kHz: here the band from 2 to 5 kHz, where ears tire first, is left nearly empty.
static class Materials
{
    public static readonly Body
        Lacquer = new(17, (405, 0.8), (880, 1), (1490, 0.8), (2350, 0.25)),
        Latch = new(26, (186, 0.7), (362, 1), (745, 0.8), (1410, 0.4)),
        Clay = new(42, (1040, 0.7), (1370, 0.9), (1730, 1), (5300, 1.2), (6500, 1), (7900, 0.9), (9800, 0.6)),
        Cloth = new(9, (158, 0.8), (287, 1), (490, 0.6), (860, 0.25)),
        TableEdge = new(60, (262, 0.8), (590, 1), (1010, 0.5), (1620, 0.2)),
        Skin = new(24, (147, 0.8), (235, 1), (315, 0.7), (430, 0.6), (590, 0.4)),
        Coin = new(420, (1180, 0.1), (5480, 1), (9170, 0.7), (12700, 0.35)),
        Card = new(10, (510, 1), (1180, 0.8), (6100, 0.5)),
        BrassFret = new(130, (1270, 0.6), (1840, 1), (5350, 0.5), (7700, 0.35)),
        Mahogany = new(32, (232, 0.8), (418, 1), (655, 0.6), (1050, 0.3)),
        Leather = new(14, (330, 0.5), (720, 1), (1280, 0.8), (1900, 0.4), (5600, 0.25)),
        Ivory = new(34, (910, 0.7), (1460, 1), (1880, 0.8), (5700, 0.5), (7300, 0.3));
}
