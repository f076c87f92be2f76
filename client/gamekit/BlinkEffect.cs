using Salon.Engine;

namespace Salon.Client.GameKit;

/// Lets a picture change between its own sprite and another one.
public class BlinkEffect : Component
{
    public bool m_autoBlink;
    public Sprite? m_highlightSprite;
    public float m_blinkTime = 0.4f;

    protected Picture? m_Image;
    protected Sprite? m_normalSprite;
    bool m_blinking;
    float m_blinkTimer;

    public void StartBlinkEffect() => m_blinking = true;

    public void StopBlinkEffect()
    {
        m_blinking = false;
        if (m_Image is not null)
            m_Image.Sprite = m_normalSprite;
    }

    protected override void OnCreate()
    {
        m_Image = Node.Get<Picture>();
        m_normalSprite = m_Image?.Sprite;
    }

    protected override void OnFrame()
    {
        if (m_Image is null || !(m_autoBlink || m_blinking))
            return;
        m_blinkTimer += Time.Delta;
        if (m_blinkTimer < m_blinkTime)
            return;
        m_blinkTimer = 0;
        m_Image.Sprite = m_Image.Sprite == m_normalSprite ? m_highlightSprite : m_normalSprite;
    }
}
