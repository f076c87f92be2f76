namespace Salon.Engine;

public enum PictureStyle { Simple, Sliced, Tiled, Filled }
public enum FillKind { Horizontal, Vertical, Radial }

/// A sprite in a rectangle; without a sprite, a plain coloured rectangle.
public sealed partial class Picture : Graphic
{
    Sprite? sprite;
    [NotCopied] Sprite? stateSprite;
    [NotCopied] int filledVersion;
    PictureStyle style;
    FillKind fill = FillKind.Radial;
    float fillAmount = 1, pixelsPerUnitMultiplier = 1;
    bool keepsAspect, covers, fillsCenter = true;

    public Sprite? Sprite { get => sprite; set => Set(ref sprite, value); }
    /// Replaces the sprite while a control is in one of its states.
    internal Sprite? StateSprite { get => stateSprite; set => Set(ref stateSprite, value); }
    public PictureStyle Style { get => style; set => Set(ref style, value); }
    public FillKind FillKind { get => fill; set => Set(ref fill, value); }
    /// 0..1, for the style Filled. Radial fills start at the top.
    public float FillAmount { get => fillAmount; set => Set(ref fillAmount, Math.Clamp(value, 0, 1)); }
    public bool KeepsAspect { get => keepsAspect; set => Set(ref keepsAspect, value); }
    /// Fills the whole rectangle without distortion, cropping the sprite.
    public bool Covers { get => covers; set => Set(ref covers, value); }
    /// For the style Sliced: whether to draw the middle.
    public bool FillsCenter { get => fillsCenter; set => Set(ref fillsCenter, value); }
    /// For the styles Sliced and Tiled: higher values make borders and tiles smaller.
    public float PixelsPerUnitMultiplier { get => pixelsPerUnitMultiplier; set => Set(ref pixelsPerUnitMultiplier, value); }

    public override Texture? Texture => Drawn?.Texture;

    Sprite? Drawn => stateSprite ?? sprite;

    internal override bool IsMeshValid => filledVersion == (Drawn?.Version ?? 0);

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MeshChanged();
    }
}
