using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Bingo;

/// Reels that scroll a texture and change it as they go. They tell the same draw as the falling strips, so the scene keeps
/// their views switched off.
public abstract class TextureReels : Component
{
    const float m_fSpeed = 60;

    public Vector2 uvAnimationRate = new(1, 0);
    public Texture[] textures = [];

    Vector2 uvoffset;

    protected BingoGameLogic m_oBingoGameLogic { get; private set; } = null!;

    protected override void OnCreate() => m_oBingoGameLogic = Find.ByName("BingoGameLogic")!.Get<BingoGameLogic>()!;

    protected IEnumerator<Wait> Spin(TextureView reel, double seconds, int face, float offset)
    {
        for (double time = 0; time <= seconds; time += Time.Delta)
        {
            uvoffset += uvAnimationRate * Time.Delta * m_fSpeed;
            if (uvoffset.Y >= textures.Length)
                uvoffset.Y = 0;
            if (reel.Enabled)
                Show(reel, Math.Max(0, (int)uvoffset.Y), uvoffset);
            yield return Wait.Frame;
        }
        Show(reel, face, new(0, offset));
    }

    void Show(TextureView reel, int face, Vector2 offset)
    {
        reel.Shown = textures.ElementAtOrDefault(face);
        reel.Part = new(offset.X, offset.Y, 1, 1);
    }
}

/// The five numbers. Face n - 1 shows n; the five after them are the letters.
public sealed class AnimateTexture : TextureReels
{
    public const int Numbers = 25;

    public TextureView[] Results = [];

    public void Play()
    {
        foreach (var (column, number) in m_oBingoGameLogic.Drawn.Index())
        {
            var face = number == 0 ? Numbers + column : number - 1;
            StartRoutine(Spin(Results[column], BingoPlan.StopsAfter(column), face, face + 1));
        }
    }
}

/// The bonus: face 0 is plain, face 1 the bonus.
public sealed class Jackpot : TextureReels
{
    public TextureView Result = null!;

    public void play()
    {
        var face = m_oBingoGameLogic.m_sBonus == "true" ? 1 : 0;
        StartRoutine(Spin(Result, 3.1, face, face));
    }
}
