namespace Salon.Client.Art.Sounds;

/// One bar's bass notes and the chords of the right hand.
sealed record Bar(int Root, int Fifth, params int[][] Chords);

/// Number: from 1, as the beat.
readonly record struct MelodyNote(int Number, double Beat, double Beats, int Note);

/// 24 bars in ABA form. They start on the second degree of the scale, so that the end leads back to the start.
static class LobbyScore
{
    static readonly Bar[] home =
    [
        new(31, 38, [58, 62, 65, 69]),                     // Gm9
        new(36, 31, [58, 62, 65, 69], [58, 62, 64, 69]),   // C9sus, C13
        new(41, 36, [57, 60, 64, 67]),                     // Fmaj9
        new(38, 33, [57, 60, 65, 67]),                     // Dm11
        new(34, 41, [57, 60, 62, 65]),                     // B flat maj9
        new(34, 39, [55, 58, 61, 65], [55, 60, 61, 65]),   // B flat m6, E flat 13
        new(33, 40, [55, 60, 62, 64]),                     // Am11
        new(38, 33, [55, 57, 60, 64], [57, 60, 63, 66]),   // D9sus, D7b9: climbs back to where the hand began
    ];

    static readonly Bar[] away =
    [
        new(34, 41, [57, 60, 62, 65]),                     // B flat maj9, where one expects Gm
        new(33, 40, [55, 58, 61, 65]),                     // A7b9b13
        new(38, 33, [53, 57, 60, 64]),                     // Dm9
        new(31, 38, [53, 57, 59, 64]),                     // G13
        new(36, 31, [53, 57, 58, 62]),                     // C9sus
        new(36, 31, [52, 55, 58, 61], [55, 58, 61, 64]),   // C7b9, climbing
        new(33, 40, [55, 60, 62, 64]),                     // Am11
        new(32, 38, [56, 59, 62, 65], [59, 62, 65, 68]),   // A flat dim, climbing
    ];

    public static readonly Bar[] Bars = [.. home, .. away, .. home];

    public static readonly MelodyNote[] Melody =
    [
        new(2, 4, 0.6, 67), new(2, 4.64, 0.4, 69),
        new(3, 1, 1.6, 72), new(3, 2.64, 0.4, 74), new(3, 3, 2, 69),
        new(4, 3, 0.6, 67), new(4, 3.64, 0.4, 69), new(4, 4, 1, 72),
        new(5, 1, 1.6, 74), new(5, 2.64, 0.4, 76), new(5, 3, 2, 72),
        new(6, 2, 1, 73), new(6, 3, 1, 72), new(6, 4, 1, 70),
        new(7, 1, 3, 72),
        new(8, 3, 0.6, 69), new(8, 3.64, 1.4, 66),

        new(9, 1, 2.6, 81), new(9, 3.64, 1.4, 77),
        new(10, 1, 2, 77), new(10, 3, 2, 76),
        new(11, 1, 3.5, 76),
        new(12, 1, 2, 76), new(12, 3, 2, 74),
        new(13, 1, 1.6, 74), new(13, 2.64, 0.4, 72), new(13, 3, 2, 69),
        new(14, 2, 1, 70), new(14, 3, 2, 73),
        new(15, 1, 3.5, 72),
        new(16, 1, 2, 71), new(16, 3, 1, 74), new(16, 4, 1, 77),

        new(17, 1, 2.6, 81), new(17, 3.64, 1.4, 77),
        new(18, 1, 2, 74), new(18, 4, 0.6, 67), new(18, 4.64, 0.4, 69),
        new(19, 1, 1.6, 72), new(19, 2.64, 0.4, 74), new(19, 3, 2, 69),
        new(20, 3, 0.6, 72), new(20, 3.64, 0.4, 74), new(20, 4, 1, 77),
        new(21, 1, 1.6, 81), new(21, 2.64, 0.4, 79), new(21, 3, 2, 77),
        new(22, 2, 1, 73), new(22, 3, 1, 72), new(22, 4, 1, 70),
        new(23, 1, 1.6, 72), new(23, 2.64, 0.4, 69), new(23, 3, 3, 67),
    ];
}
