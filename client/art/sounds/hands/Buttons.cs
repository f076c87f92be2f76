namespace Salon.Client.Art.Sounds;

static class Buttons
{
    public static Wave Click(Random chance) => new Stage(0.08)
        .Add(Materials.Lacquer.Vary(chance).Strike(chance.Near(0.0008, 0.12)), room: 0.08)
        .Add(Rubbed.Noise(chance, 0.012, u => 0.05 * Math.Sin(Math.PI * u), _ => 1500), room: 0)
        .Hear();

    /// The main button goes down, and its latch clicks in.
    public static Wave Heart(Random chance) => new Stage(0.25)
        .Add(Materials.Latch.Vary(chance).Strike(0.0018), 0, 0.8)
        .Add(Cloth.Pat(chance), 0.001, 0.6)
        .Add(Materials.Latch.Vary(chance).Strike(0.0010, 1.25), chance.Near(0.055, 0.08), 0.5)
        .Hear();

    /// The round's clock: wood, alternately high and low, with a soft beat under the last seconds.
    public static Wave Tick(bool low, bool late)
    {
        var wood = Materials.Lacquer with { Swings = 30 };
        var stage = new Stage(0.2).Add(wood.Strike(0.0005, low ? 1.15 : 1.36), 0, 0.7, low ? 0.08 : -0.08);
        if (late)
            stage.Add(Materials.Skin.Strike(0.004), 0, 0.8);
        return stage.Hear();
    }

    /// Two strokes on a drum, the second lower.
    public static Wave War(Random chance) => new Stage(1)
        .Add(Materials.Skin.Strike(0.0025), 0, 0.7, -0.15, 0.3)
        .Add(Materials.Skin.Strike(0.0020, 0.89), chance.Near(0.21, 0.05), 1, 0.15, 0.3)
        .Hear();
}
