using Salon.Engine;

namespace Salon.Client.Trials;

/// Y starts an animation on the picture, U selects the next animation, I restores the first picture.
public sealed class TestCode : Component
{
    /// States of the animator on its node.
    public List<string> animControllerArray = [];

    /// The picture that the animations change.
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
