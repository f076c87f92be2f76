using Salon.Engine;

namespace Salon.Client.GameKit;

/// Makes a picture alternate between its own sprite and another one, or a rail button shine on and off.
public class BlinkEffect : Component
{
    public bool m_autoBlink;
    public Sprite? m_highlightSprite;
    public float m_blinkTime = 0.4f;

    protected Picture? m_Image;
    protected Sprite? m_normalSprite;
    RailButton? button;
    bool m_blinking, isLit;
    float m_blinkTimer;

    public void StartBlinkEffect() => m_blinking = true;

    public void StopBlinkEffect()
    {
        m_blinking = false;
        Light(false);
    }

    protected override void OnCreate()
    {
        m_Image = Node.Get<Picture>();
        m_normalSprite = m_Image?.Sprite;
        button = RailButton.Of(Node);
    }

    protected override void OnFrame()
    {
        if (!(m_autoBlink || m_blinking))
            return;
        m_blinkTimer += Time.Delta;
        if (m_blinkTimer < m_blinkTime)
            return;
        m_blinkTimer = 0;
        Light(!isLit);
    }

    void Light(bool lit)
    {
        isLit = lit;
        m_Image?.Sprite = lit ? m_highlightSprite : m_normalSprite;
        button?.Shines = lit;
    }
}
