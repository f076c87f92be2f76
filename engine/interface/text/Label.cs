namespace Salon.Engine;

public enum Anchor { UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight }

/// A line of a label: its first character in the text, and its place in the rectangle's own coordinates.
public readonly record struct TextLine(int FirstCharacter, float Width, float Top, float Height);

/// Text. One quad for each visible character, none for white space; measuring and drawing share one layout.
public sealed partial class Label : Graphic
{
    string text = "";
    string? drawn;
    Font? font;
    float size = 20, tracking, lineSpacing = 1, bestFitMin = 10, bestFitMax = 40;
    Anchor anchor = Anchor.MiddleCenter;
    bool wraps = true, cuts, rich = true, bestFit, tabularDigits;

    public string Text { get => text; set => SetText(ref text, value ?? ""); }
    /// Shown instead of the text: a number that is counting up, or "" if something else shows the value. Null shows the text.
    public string? Drawn { get => drawn; set => SetText(ref drawn, value); }
    /// Null for the default font.
    public Font? Font { get => font; set => SetText(ref font, value); }
    /// In canvas units.
    public float Size
    {
        get => size;
        set
        {
            shaped &= tracking == 0 || size == value;
            Set(ref size, value);
        }
    }

    /// Extra space between letters, in canvas units.
    public float Tracking { get => tracking; set => SetText(ref tracking, value); }
    public float LineSpacing { get => lineSpacing; set => Set(ref lineSpacing, value); }
    public Anchor Anchor { get => anchor; set => Set(ref anchor, value); }
    /// Wraps lines at the rectangle's width; otherwise they extend beyond it.
    public bool Wraps { get => wraps; set => Set(ref wraps, value); }
    /// Drops lines that don't fit the rectangle's height.
    public bool Cuts { get => cuts; set => Set(ref cuts, value); }
    /// Reads <color=#RRGGBBAA> and <b>. Turn it off for text from outside.
    public bool Rich { get => rich; set => SetText(ref rich, value); }
    /// Uses the largest size between BestFitMin and BestFitMax that fits.
    public bool BestFit { get => bestFit; set => Set(ref bestFit, value); }
    public float BestFitMin { get => bestFitMin; set => Set(ref bestFitMin, value); }
    public float BestFitMax { get => bestFitMax; set => Set(ref bestFitMax, value); }
    /// Makes all digits equally wide, for numbers that roll or are in columns.
    public bool TabularDigits { get => tabularDigits; set => SetText(ref tabularDigits, value); }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        arranged = false;
        MeshChanged();
    }

    /// For properties that affect the letters themselves.
    void SetText<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        shaped = arranged = false;
        MeshChanged();
    }
}
