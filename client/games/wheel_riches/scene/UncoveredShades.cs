using Salon.Client.Art;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelRiches;

namespace Salon.Client.WheelRiches;

/// While the pointer is on a colour or a half, the numbers that it doesn't cover go dark: the tablets are so bright that a
/// light round the others would hardly be seen.
sealed class UncoveredShades : Component
{
    const float Depth = 0.62f, FadeSeconds = 0.14f;

    WheelOfRichesLogic table = null!;
    WheelSpot[] groups = [];
    Picture[] shades = [];

    public static void Add(Node board, WheelOfRichesLogic table) => board.AddPoint("Shades").Add<UncoveredShades>(all =>
    {
        all.table = table;
        all.groups = [.. table.dictBetRegions[RichesBoard.Outside]];
        all.shades = [.. Enumerable.Range(0, RichesBoard.Numbers).Select(all.AddShade)];
    });

    /// All numbers except 0 have the same shape as 1.
    Picture AddShade(int number)
    {
        var like = Math.Min(number, 1);
        var drawing = Drawings.Get($"riches shade {like}", RichesPlan.Cell(like), canvas =>
        {
            using var tablet = RichesPrint.Tablet(like);
            canvas.Fill(tablet, Palette.Hex(0x14071F));
        });
        var shade = Node.AddPoint("Place", RichesPlan.Cell(number).Location - RichesPlan.Cell(like).Location).AddDrawing("Shade", drawing);
        shade.DrawnAlpha = 0;
        return shade;
    }

    protected override void OnLateFrame()
    {
        var isGroupLit = table.TakesBets && Array.Exists(groups, static group => group.Light!.IsHovered);
        for (var number = 0; number < shades.Length; number++)
        {
            var wanted = isGroupLit && !table.betRegions[number].Light!.IsHovered ? Depth : 0;
            shades[number].DrawnAlpha = Maths.MoveTowards(shades[number].DrawnAlpha, wanted, Depth * Time.Delta / FadeSeconds);
            shades[number].Enabled = shades[number].DrawnAlpha > 0;
        }
    }
}
