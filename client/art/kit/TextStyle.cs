using Salon.Engine.Text;

namespace Salon.Client.Art;

public readonly record struct TextStyle(string Font, float Size, float Tracking = 0, bool Tabular = false)
{
    public const string Display = "Cinzel-Bold", DisplayBlack = "Cinzel-Black",
        Body = "Montserrat-Medium", Strong = "Montserrat-SemiBold", Bold = "Montserrat-Bold", Extra = "Montserrat-ExtraBold";

    public FontFace Face => FontFiles.Load(Font);

    public float Width(string text) => GlyphRun.Width(Face, text, Size, Tracking, Tabular);
}
