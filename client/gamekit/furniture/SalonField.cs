/*
 * Builds a text field and swaps its painted frame when editing starts or ends: OnFrame compares
 * the field's state with lit and calls Show only on a change.
 */
using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// The look of the game's text fields.
public sealed class SalonField : Component
{
    const float Inset = 16;

    /// The dots of a password are below the centre of the capitals.
    const float DotsDrop = 1;

    [NotCopied] bool lit;

    public static TextField Add(Node parent, string name, string placeholder, TextKind kind = TextKind.Standard)
    {
        var node = Node.WithRect(name, parent);
        node.Add<Picture>();
        var field = node.Add<TextField>();
        field.Kind = kind;
        field.Transition = Transition.None;
        field.CaretColor = Words.IconInk;
        field.CaretWidth = 1.5f;
        field.SelectionColor = Palette.Gold500.ToColor().WithAlpha(0.45f);
        field.Placeholder = node.AddWords("Placeholder", Words.Text, Words.QuietInk.WithAlpha(0.6f), placeholder, Anchor.MiddleLeft);
        field.Placeholder.Rect.Stretch(Inset, 0, Inset, 0);
        field.TextLabel = node.AddWords("Text", kind == TextKind.Password ? Words.Dots : Words.Text, Words.ValueInk, "", Anchor.MiddleLeft);
        // An inset on one edge moves the text's middle by half as much, hence twice DotsDrop to
        // shift the dots by 1.
        field.TextLabel.Rect.Stretch(Inset, kind == TextKind.Password ? 2 * DotsDrop : 0, Inset, 0);
        node.Add<SalonField>();
        return field;
    }

    /// <summary>
    /// Paints once unasked, since lit already starts as false and OnFrame would see no change.
    /// </summary>
    protected override void OnCreate() => Show(false);

    protected override void OnFrame()
    {
        var editing = Node.Get<TextField>()!.Editing;
        if (editing != lit)
            Show(editing);
    }

    void Show(bool lit)
    {
        this.lit = lit;
        var size = Rect.PaintedSize();
        // The callback captures the parameter, not the field, so a later repaint at another
        // density keeps the look that the name promises.
        Node.Get<Picture>()!
            .ShowPainted(Painted.Get($"field {size.Width} × {size.Height} {lit}", density => FieldPainter.Paint(size, lit, density)));
    }
}
