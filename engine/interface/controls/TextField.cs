namespace Salon.Engine;

public enum TextKind { Standard, Password, WholeNumber, Decimal }

/// A single-line text input.
public sealed partial class TextField : Control
{
    public const char Mask = '\u2022';

    static TextField? lastEdited;

    static TextField() => Statics.OnReset(() => (lastEdited, IsTypedOn) = (null, false));

    /// The player has typed since editing ended in the last field. Those letters are lost.
    internal static bool IsTypedOn { get; set; }

    string text = "";

    /// Setting it from code also raises Changed.
    public string Text { get => text; set => SetText(value ?? "", tell: true); }
    public TextKind Kind { get; set { field = value; ShowText(); } }
    /// 0: no limit.
    public int MaxCharacters { get; set; }
    public bool ReadOnly { get; set; }
    /// If true, the click that starts editing selects all text, and the arrow keys leave the field while all of it is selected.
    public bool IsTypedOver { get; set; }
    /// If true, a click elsewhere only ends editing if it selects another control.
    public bool KeepsKeyboard { get; set; }
    /// Whether the player has written all of the text. False while anything is left of a text that was set from code.
    public bool IsOwnText { get; private set; } = true;
    /// Shows the text, in its own colour, font and size.
    public Label? TextLabel { get; set { field = value; ShowText(); } }
    /// Shown while the field is empty.
    public Graphic? Placeholder { get; set { field = value; ShowText(); } }
    public Color CaretColor { get; set; } = Color.White;
    public float CaretWidth { get; set; } = 1;
    public float CaretBlinksPerSecond { get; set; } = 0.85f;
    public Color SelectionColor { get; set; } = Color.Hex(0xA8CEFF, 0.75f);

    [field: NotCopied] public bool Editing { get; private set; }
    public int Caret { get; set => field = Math.Clamp(value, 0, text.Length); }
    /// The other end of the selection.
    public int SelectionEnd { get; set => field = Math.Clamp(value, 0, text.Length); }

    public Signal<string> Changed { get; } = new();
    /// Raised when editing ends: by Enter, Escape, Tab or a click elsewhere.
    public Signal<string> EditEnded { get; } = new();
    /// Raised by Enter.
    public Signal<string> Submitted { get; } = new();

    public void SetQuietly(string value) => SetText(value ?? "", tell: false);

    void SetText(string value, bool tell)
    {
        if (MaxCharacters > 0 && value.Length > MaxCharacters)
            value = value[..MaxCharacters];
        if (value == text)
            return;
        text = value;
        IsOwnText = text == "";
        Caret = Math.Min(Caret, text.Length);
        SelectionEnd = Math.Min(SelectionEnd, text.Length);
        ShowText();
        if (tell)
            Changed.Invoke(text);
    }

    /// Starts editing, with all text selected.
    public void BeginEdit()
    {
        if (!CanInteract)
            return;
        if (Selection.Current != Node)
            Selection.Current = Node;
        if (Editing)
            return;
        Editing = true;
        (lastEdited, IsTypedOn) = (this, false);
        (Caret, SelectionEnd) = (text.Length, 0);
        CaretMoved();
    }

    /// Ends editing and keeps the text.
    public void EndEdit()
    {
        if (!Editing)
            return;
        Editing = false;
        ShowText();
        ShowCaret();
        EditEnded.Invoke(text);
    }

    /// Gives the keyboard back to a player who pressed Enter too early and has gone on typing, so that the rest doesn't land in
    /// another field. Only for fields that keep the keyboard.
    public static void ResumeTyping()
    {
        if (IsTypedOn && lastEdited is { KeepsKeyboard: true } field)
            field.BeginEdit();
    }

    internal override void EnabledChanged(bool on)
    {
        base.EnabledChanged(on);
        if (on)
            return;
        EndEdit();
        if (lastEdited == this)
            lastEdited = null;
    }
}
