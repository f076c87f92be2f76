using Salon.Engine;

namespace Salon.Client.Trials;

/// Y lets the picture follow an animation, U takes the next animation, I brings the first picture back.
public sealed class TestCode : Component
{
    /// States of the animator on its node.
    public List<string> animControllerArray = [];

    /// What the animations draw on.
    public Picture? ren;

    Picture? img;
    Animator? anim;
    Sprite? oldSprite;
    int index;
    bool isAnimate;

    protected override void OnStart()
    {
        (img, anim) = (Node.Get<Picture>(), Node.Get<Animator>());
        oldSprite = img?.Sprite;
    }

    protected override void OnLateFrame()
    {
        isAnimate ^= Input.WentUp(Key.Y);
        if (Input.WentUp(Key.I))
            img?.Sprite = oldSprite;
        if (ren is null || img is null || animControllerArray.Count == 0 || !isAnimate)
            return;
        if (Input.WentUp(Key.U))
        {
            anim?.Play(animControllerArray[index]);
            index = (index + 1) % animControllerArray.Count;
        }
        img.Sprite = ren.Sprite;
    }
}
