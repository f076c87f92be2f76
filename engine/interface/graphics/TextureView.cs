namespace Salon.Engine;

/// A whole texture, or a part of it given by texture coordinates from the lower left; it may repeat.
public sealed class TextureView : Graphic
{
    Texture? shown;
    Area part = new(0, 0, 1, 1);

    public Texture? Shown { get => shown; set { shown = value; MeshChanged(); } }
    public Area Part { get => part; set { part = value; MeshChanged(); } }
    public override Texture? Texture => shown;
    internal override PixelFit PixelFit => PixelFit.Edges;

    protected internal override void Fill(MeshBuilder mesh) =>
        mesh.AddQuad(Rect.Area, Color, new(part.Left, 1 - part.Bottom), new(part.Right, 1 - part.Top));
}

/// Takes pointer events but draws nothing.
public class HitArea : Graphic
{
    protected internal override void Fill(MeshBuilder mesh) { }
}
