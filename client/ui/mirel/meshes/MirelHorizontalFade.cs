/*
 * Draws a row of quads between stops, with the alpha blending from one stop to the next. Create
 * gives a plain coloured fade; CreateGround adds a texture, whose coordinates GroundUv takes from
 * the position on the screen and not from the rectangle. Those coordinates are fixed when Fill
 * runs, so OnLateFrame asks for a new mesh when the node's place has changed.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A horizontal gradient with stops. With a background it repeats, pixel for pixel,
/// the texture that covers the whole canvas behind it.
public sealed class MirelHorizontalFade : Graphic
{
    float[]? stops = [0, 1];
    float[]? alphas = [1, 0];
    Texture? groundTex;
    bool groundTiled;
    /// <summary>
    /// The Node.PlaceVersion for which OnLateFrame last asked for a mesh.
    /// </summary>
    int placeVersion;

    public override Texture? Texture => groundTex;

    public static MirelHorizontalFade Create(NodeRect parent, Color colour, float[]? stops, float[]? alphas) =>
        MirelWidgets.Rect("Fade", parent).Node.Add<MirelHorizontalFade>(fade =>
        {
            fade.TakesPointer = false;
            fade.Color = colour;
            fade.stops = stops;
            fade.alphas = alphas;
        });

    /// tiled: repeated at one texel per screen pixel; otherwise stretched over the canvas.
    public static MirelHorizontalFade CreateGround(NodeRect parent, Sprite? ground, bool tiled, float[]? stops, float[]? alphas)
    {
        var fade = Create(parent, Color.White, stops, alphas);
        fade.groundTex = ground?.Texture;
        fade.groundTiled = tiled;
        return fade;
    }

    public void Set(float[]? stops, float[]? alphas)
    {
        this.stops = stops;
        this.alphas = alphas;
        MeshChanged();
    }

    /// From the texture's lower left corner.
    public Vector2 GroundUv(float x, float y)
    {
        if (groundTex is null || Canvas is not { } canvas)
            return Vector2.Zero;
        var pixels = canvas.PixelArea;
        var onScreen = canvas.ToScreen(Node.ToWorld(new(x, y, 0))) - new Vector2(pixels.X, pixels.Y);
        // Tiled, pixel 300 on a texture 256 wide gives 1.17, so the texture must be set to repeat.
        // Stretched, pixel 960 of 1920 gives 0.5.
        return groundTiled
            ? onScreen / new Vector2(groundTex.Width, groundTex.Height)
            : new Vector2(Share(onScreen.X, pixels.Width), Share(onScreen.Y, pixels.Height));
    }

    protected override void OnLateFrame()
    {
        // A plain fade looks the same wherever it is, so only a textured one follows its place.
        if (groundTex is null || placeVersion == Node.PlaceVersion)
            return;
        placeVersion = Node.PlaceVersion;
        MeshChanged();
    }

    protected override void Fill(MeshBuilder mesh)
    {
        if (stops is null || alphas is null)
            return;
        var area = Rect.Area;
        // The shorter array decides; surplus entries in the other are ignored.
        int count = Math.Min(stops.Length, alphas.Length);
        for (int i = 0; i < count; i++)
        {
            // Clamping keeps each stop inside the rectangle but doesn't sort them, so they must be
            // given in ascending order.
            float x = area.Left + area.Width * Math.Clamp(stops[i], 0, 1);
            var colour = Color.WithAlpha(Color.A * alphas[i]);
            AddPoint(mesh, x, area.Bottom, colour);
            AddPoint(mesh, x, area.Top, colour);
            if (i == 0)
                continue;
            // Each stop adds two points, bottom then top. For i = 1 the triangles are 0, 1, 3 and
            // 3, 2, 0.
            int here = 2 * i;
            mesh.AddTriangle(here - 2, here - 1, here + 1);
            mesh.AddTriangle(here + 1, here, here - 2);
        }
    }

    void AddPoint(MeshBuilder mesh, float x, float y, Color colour)
    {
        var uv = GroundUv(x, y);
        // GroundUv counts upwards from the bottom, while the mesh's v runs the other way.
        mesh.Add(new Vector2(x, y), colour, new Vector2(uv.X, 1 - uv.Y));
    }

    static float Share(float part, float whole) => whole > 0 ? part / whole : 0;
}
