/*
 * Gives chips a highlight and animations. ChangeAlphaValue only raises the shared flag, and a
 * chip's picture follows when isClickedButton is called on that chip.
 */
using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

/// Shows or hides a chip's highlight according to a flag that all chips share.
public sealed class ChipImageAlphaChange : Component
{
    static bool isClicked;

    public Picture imgAlpha = null!;

    static ChipImageAlphaChange() => Statics.OnReset(() => isClicked = false);

    public void ChangeAlphaValue() => isClicked = true;
    public void isClickedButton() => imgAlpha.Color = Color.White.WithAlpha(isClicked ? 1 : 0);

    protected override void OnStart()
    {
        // Any chip that starts lowers the flag for all of them.
        isClicked = false;
        isClickedButton();
    }
}

/// <summary>
/// Without an Animator on the node, these calls do nothing.
/// </summary>
public sealed class ChipsAnim : Component
{
    public void OnMouseHover(bool hover) => Node.Get<Animator>()?.SetFlag("OnHover", hover);
    public void OnMouseSelected(string anim) => Node.Get<Animator>()?.Play(anim);
    public void OnMouseDeSelected(string anim) => OnMouseSelected(anim);
}
