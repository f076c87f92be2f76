using System.Numerics;

namespace Salon.Engine;

public enum PictureStyle { Simple, Sliced, Tiled, Filled }
public enum FillKind { Horizontal, Vertical, Radial }

/// A sprite in a rectangle; without one, a plain coloured rectangle.
public sealed partial class Picture : Graphic
{
    Sprite? sprite;
    PictureStyle style;
    FillKind fill = FillKind.Radial;
    float fillAmount = 1, pixelsPerUnitMultiplier = 1;
    bool keepsAspect, fillsCenter = true, clockwise = true;

    public Sprite? Sprite { get => sprite; set => Set(ref sprite, value); }
    public PictureStyle Style { get => style; set => Set(ref style, value); }
    public FillKind FillKind { get => fill; set => Set(ref fill, value); }
    /// 0..1, for the style Filled. Radial fills start at the top.
    public float FillAmount { get => fillAmount; set => Set(ref fillAmount, Math.Clamp(value, 0, 1)); }
    public bool FillsClockwise { get => clockwise; set => Set(ref clockwise, value); }
    public bool KeepsAspect { get => keepsAspect; set => Set(ref keepsAspect, value); }
    /// Sliced: whether the middle is drawn too.
    public bool FillsCenter { get => fillsCenter; set => Set(ref fillsCenter, value); }
    /// Sliced and tiled: higher makes borders and tiles smaller.
    public float PixelsPerUnitMultiplier { get => pixelsPerUnitMultiplier; set => Set(ref pixelsPerUnitMultiplier, value); }

    /// Where the sprite's own alpha is below it, the pointer goes through, whatever the colour's alpha. 0: the whole rectangle counts.
    public float HitThreshold { get; set; }

    public override Texture? Texture => sprite?.Texture;

    public void SetNativeSize()
    {
        if (sprite is not null)
            Rect.Size = sprite.Size;
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MeshChanged();
    }
}

/// A whole texture, or a part of it by texture coordinates from the lower left; may repeat.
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

/// Takes the pointer and draws nothing.
public class HitArea : Graphic
{
    protected internal override void Fill(MeshBuilder mesh) { }
}
