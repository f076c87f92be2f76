/*
 * Turns character, key and repeat events into caret moves and edits of the text. The event
 * overload of TakeKey sorts them: characters go to Insert, Control combinations first to
 * TakeShortcut, and the remaining presses to the key switch, where false leaves the key to the
 * caller. Insert and Delete both end in Replace, which stores the text, collapses the selection
 * and raises Changed. Caret is the end that moves and SelectionEnd the end that stays, in either
 * order, so the text is sliced with SelectedFrom and SelectedTo.
 */
namespace Salon.Engine;

/// Keyboard input: keys, characters, clipboard.
public sealed partial class TextField : ISubmit
{
    bool HasSelection => Caret != SelectionEnd;
    int SelectedFrom => Math.Min(Caret, SelectionEnd);
    int SelectedTo => Math.Max(Caret, SelectionEnd);

    /// Enter on the selected field starts editing. Space doesn't, as it would replace the text.
    public void OnSubmit()
    {
        if (!Input.WentDown(Key.Space))
            BeginEdit();
    }

    /// Returns whether the field has used the key.
    internal bool TakeKey(in InputFeed.Event next)
    {
        if (next.Kind == InputFeed.Kinds.Text)
            Insert(((char)next.Code).ToString());
        else if (!next.Down)
            return false;
        else if (Input.Held(Key.Control) && !Input.Held(Key.Alt) && TakeShortcut((Key)next.Code))
            return true;
        else if (next.Kind == InputFeed.Kinds.Repeat && (Key)next.Code is Key.Enter or Key.PadEnter)
            // A held Enter submits only once. It may have been pressed in another field.
            return true;
        else
            return TakeKey((Key)next.Code);
        return true;
    }

    /// <summary>
    /// False sends the key on to the plain key switch, so that Control with an arrow, Backspace or
    /// Delete still works there, by whole words.
    /// </summary>
    bool TakeShortcut(Key key)
    {
        switch (key)
        {
            case Key.A:
                (SelectionEnd, Caret) = (0, text.Length);
                CaretMoved();
                return true;
            case Key.C or Key.X when HasSelection && Kind != TextKind.Password:
                Clipboard.Text = text[SelectedFrom..SelectedTo];
                // There is a selection here, so Delete ignores its argument. In a read-only field
                // it does nothing, and cutting only copies.
                if (key == Key.X)
                    Delete(Caret);
                return true;
            case Key.V:
                Insert(Clipboard.Text ?? "");
                return true;
            default:
                return key is Key.C or Key.X;
        }
    }

    bool TakeKey(Key key)
    {
        switch (key)
        {
            // An empty text also counts as fully selected (0 == 0), so the arrows leave an empty
            // field too.
            case Key.Left or Key.Right or Key.Up or Key.Down when IsTypedOver && SelectedTo - SelectedFrom == text.Length:
                return false;
            case Key.Left:
                // With a selection and no Shift, the arrow only collapses it to its left end
                // instead of moving a further step.
                MoveTo(HasSelection && !Input.Held(Key.Shift) ? SelectedFrom : Before(Caret));
                return true;
            case Key.Right:
                MoveTo(HasSelection && !Input.Held(Key.Shift) ? SelectedTo : After(Caret));
                return true;
            case Key.Home or Key.Up:
                MoveTo(0);
                return true;
            case Key.End or Key.Down:
                MoveTo(text.Length);
                return true;
            case Key.Backspace:
                Delete(Before(Caret));
                return true;
            case Key.Delete:
                Delete(After(Caret));
                return true;
            case Key.Enter or Key.PadEnter:
                Submitted.Invoke(text);
                EndEdit();
                return true;
            case Key.Escape:
                EndEdit();
                return true;
            default:
                // Other keys count as used even if they do nothing here, so that typing doesn't
                // trigger actions elsewhere. Tab is left to the caller.
                return key != Key.Tab;
        }
    }

    void MoveTo(int place)
    {
        Caret = place;
        // With Shift held, SelectionEnd stays as the anchor and the selection grows or shrinks
        // with the caret.
        if (!Input.Held(Key.Shift))
            SelectionEnd = place;
        CaretMoved();
    }

    /// <summary>
    /// Without a selection, the stretch between the caret and `to` is selected first and then
    /// removed: in "abc" with the caret at 2, Backspace passes 1, which leaves "ac" and the caret
    /// at 1.
    /// </summary>
    void Delete(int to)
    {
        if (ReadOnly)
            return;
        if (!HasSelection)
            SelectionEnd = to;
        Replace(text.Remove(SelectedFrom, SelectedTo - SelectedFrom), SelectedFrom);
    }

    /// Replaces the selection with what the text's kind and length allow. If that is nothing, the selection stays.
    void Insert(string written)
    {
        if (ReadOnly)
            return;
        // Characters are judged one by one against those already accepted, so a paste is filtered
        // rather than refused: "1.2.3" put into an empty Decimal field becomes "1.23".
        var start = new char[SelectedFrom + written.Length];
        text.CopyTo(0, start, 0, SelectedFrom);
        var rest = text.AsSpan(SelectedTo);
        var length = SelectedFrom;
        foreach (var character in written)
            if (Allows(start.AsSpan(0, length), character, rest))
                start[length++] = character;
        if (length > SelectedFrom)
            Replace(string.Concat(start.AsSpan(0, length), rest), length);
    }

    void Replace(string whole, int caret)
    {
        var isNew = whole != text;
        // Must come before the assignment below, as it compares the selection with the length of
        // the old text. The setters of Caret and SelectionEnd clamp to the new text, so they
        // follow it.
        IsOwnText |= SelectedTo - SelectedFrom == text.Length || whole == "";
        text = whole;
        // Set the caret before raising Changed: a listener may set another text.
        SelectionEnd = Caret = caret;
        CaretMoved();
        if (isNew)
            Changed.Invoke(text);
    }

    /// <summary>
    /// `before` and `after` are what will surround the character, without the selection, so
    /// replaced text doesn't count towards the limit. Control characters such as pasted line breaks
    /// are dropped.
    /// </summary>
    bool Allows(ReadOnlySpan<char> before, char character, ReadOnlySpan<char> after)
    {
        if (char.IsControl(character) || MaxCharacters > 0 && before.Length + after.Length >= MaxCharacters)
            return false;
        return Kind switch
        {
            TextKind.WholeNumber or TextKind.Decimal when character == '-' => before.Length == 0 && !after.StartsWith('-'),
            TextKind.WholeNumber => char.IsAsciiDigit(character),
            TextKind.Decimal => char.IsAsciiDigit(character) || character == '.' && !before.Contains('.') && !after.Contains('.'),
            _ => true,
        };
    }

    /// One character back; with Control, to the start of the word. In a password, to the start of the text, so as not to reveal its words.
    int Before(int place)
    {
        if (!Input.Held(Key.Control))
            return Math.Max(0, place - 1);
        if (Kind == TextKind.Password)
            return 0;
        // From the end of "one two ", this skips the space to 7, and the next loop stops at 4,
        // where "two" starts.
        while (place > 0 && char.IsWhiteSpace(text[place - 1]))
            place--;
        while (place > 0 && !char.IsWhiteSpace(text[place - 1]))
            place--;
        return place;
    }

    int After(int place)
    {
        if (!Input.Held(Key.Control))
            return Math.Min(text.Length, place + 1);
        if (Kind == TextKind.Password)
            return text.Length;
        // Skips the word before the space, the reverse of Before, so it lands on the start of the
        // next word: from 0 in "one two" to 4.
        while (place < text.Length && !char.IsWhiteSpace(text[place]))
            place++;
        while (place < text.Length && char.IsWhiteSpace(text[place]))
            place++;
        return place;
    }
}
