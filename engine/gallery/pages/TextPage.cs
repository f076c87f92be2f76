namespace Salon.Engine;

public sealed class TextPage : ElementPage
{
    const string Sentence = "The wheel has <b>thirty-seven</b> pockets; all chips on the table are <color=#11F02EFF>counted</color>.";

    public override void Build(Node canvas)
    {
        var y = 30f;
        foreach (var font in new[] { "Cinzel-Bold", "Montserrat-Medium", "Oswald-SemiBold", "Roboto-Regular" })
            foreach (var size in new[] { 12, 16, 24 })
            {
                Text(canvas, $"{font} {size}: Place your bets, 17.50", 40, y, 560, size * 1.4f, size, font);
                y += size * 1.4f + 8;
            }

        for (var i = 0; i < 9; i++)
        {
            var cell = Cell(canvas, $"{(Anchor)i}", 660 + i % 3 * 196, 30 + i / 3 * 112, 184, 84);
            Box(cell, "Box", 0, 0, 184, 84, Dark);
            Text(cell, "Two lines\nof words", 0, 0, 184, 84, 14).Anchor = (Anchor)i;
        }

        var wrapped = Cell(canvas, "wrapped, with tags", 660, 380, 270, 100);
        Text(wrapped, Sentence, 0, 0, 270, 100, 16);
        for (var i = 0; i < 3; i++)
        {
            var fitted = Cell(canvas, "best fit", 950 + i * 100, 380, 60 + i * 15, 60);
            Box(fitted, "Box", 0, 0, 60 + i * 15, 60, Dark);
            Text(fitted, i == 1 ? "Take win" : "Deal", 0, 0, 60 + i * 15, 60).BestFit = true;
        }

        var shadow = Cell(canvas, "shadow", 40, 560, 260, 60);
        Text(shadow, "1,350.00", 0, 0, 260, 60, 48, "Cinzel-Bold")
            .Node.Add<Shadow>(effect => (effect.Color, effect.Distance) = (Color.Black, new(2, -2)));
        var outline = Cell(canvas, "outline", 330, 560, 260, 60);
        Text(outline, "COMING SOON", 0, 0, 260, 60, 34, "Oswald-Bold").Node.Add<Outline>(effect => effect.Color = Color.Hex(0xB21A31));
        var turned = Cell(canvas, "turned", 660, 560, 200, 60);
        Text(turned, "Neighbours", 0, 0, 200, 60, 24).Node.LocalRotation = Maths.Turn(12, System.Numerics.Vector3.UnitZ);
        var digits = Cell(canvas, "equal digits", 950, 560, 200, 60);
        for (var i = 0; i < 2; i++)
            Text(digits, i == 0 ? "1117.10" : "4085.90", 0, i * 30, 200, 30, 24, "Cinzel-Bold").TabularDigits = true;
    }
}
