namespace Salon.Art.Gallery;

static class SheetScene
{
    public static byte[] Paint(float density, string folder)
    {
        using var sheet = new Tabletop(1280, 720, density);
        return sheet.Png();
    }
}
