namespace Salon.Engine;

public enum TextKind { Standard, Password, Whole, Decimal }

/// A line of text that the player writes.
public sealed partial class TextField : Control
{
    public const char Mask = '\u2022';

    string text = "";

    /// Set by code, too, it tells the Changed listeners.
    public string Text { get => text; set => SetText(value ?? "", tell: true); }
    public TextKind Kind { get; set; }
    public int MostCharacters { get; set; }
    public bool ReadOnly { get; set; }
    /// Shows what is written; its colour, font and size are the text's.
    public Label? TextLabel { get; set; }
    /// Shown while the field is empty.
    public Graphic? Placeholder { get; set; }
    public Color CaretColor { get; set; } = Color.White;
    public float CaretWidth { get; set; } = 1;
    public float CaretBlinksPerSecond { get; set; } = 0.85f;
    public Color SelectionColor { get; set; } = Color.Hex(0xA8CEFF, 0.75f);

    public bool Editing { get; private set; }
    public int Caret { get; set; }
    /// The selection's other end.
    public int SelectionEnd { get; set; }

    public Signal<string> Changed { get; } = new();
    /// On leaving the field, by Enter, Escape, Tab or a click elsewhere.
    public Signal<string> EditEnded { get; } = new();
    /// Enter was pressed in it.
    public Signal<string> Submitted { get; } = new();

    public void SetQuietly(string value) => SetText(value, tell: false);
}
