/*
 * Starts and ends editing with the field's selection and turns pointer positions into places in
 * the text. A press sets both ends of the selection, a drag then moves only Caret, and a repeated
 * click widens the selection to a word or everything. These handlers can each call BeginEdit,
 * since it changes nothing in a field that is already being edited.
 */
namespace Salon.Engine;

/// The pointer places the caret and selects text.
public sealed partial class TextField : IPointerClick, IBeginDrag, IDrag
{
    public override void OnSelected()
    {
        base.OnSelected();
        BeginEdit();
    }

    public override void OnDeselected()
    {
        base.OnDeselected();
        EndEdit();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        // Read before the calls below can start editing, or the first click would no longer be
        // told apart and would lose the selection of all text.
        var keepsAllSelected = IsTypedOver && !Editing;
        base.OnPointerDown(pointer);
        if (pointer.Button != MouseButton.Left || !CanInteract)
            return;
        BeginEdit();
        if (!keepsAllSelected)
            MoveTo(PlaceAt(pointer));
    }

    /// A double click selects a word, a triple click everything. A click sent by code only starts editing.
    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left)
            return;
        BeginEdit();
        // BeginEdit refuses when the field can't be interacted with, so Editing may still be false
        // here.
        if (pointer.Clicks < 2 || !Editing)
            return;
        (SelectionEnd, Caret) = (0, text.Length);
        if (pointer.Clicks == 2 && Kind != TextKind.Password)
        {
            var place = PlaceAt(pointer);
            (SelectionEnd, Caret) = (place, place);
            // In "one two", a click at place 5 moves SelectionEnd back to 4 and Caret on to 7.
            while (SelectionEnd > 0 && !char.IsWhiteSpace(text[SelectionEnd - 1]))
                SelectionEnd--;
            while (Caret < text.Length && !char.IsWhiteSpace(text[Caret]))
                Caret++;
        }
        CaretMoved();
    }

    public void OnBeginDrag(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left || !Editing)
            return;
        Caret = PlaceAt(pointer);
        CaretMoved();
    }

    int PlaceAt(PointerEvent pointer)
    {
        if (TextLabel is not { } label || label.Canvas is not { } canvas)
            return text.Length;
        // The label holds only the part from shownFrom on: if that is 10, its character 3 is place
        // 13 of the text.
        return Math.Min(text.Length, shownFrom + label.CharacterAt(canvas.ToLocal(label.Rect, pointer.Position).X));
    }
}
