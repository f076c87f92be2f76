namespace Salon.Engine;

/// Controls to try out: hover, press, Tab and arrow keys, typing, scrolling.
public sealed class ControlPage : ElementPage
{
    public override void Build(Node canvas)
    {
        var colors = ControlColors.Default with
        {
            Hovered = Color.Hex(0xFFE9B0),
            Pressed = Color.Hex(0x9A7A35),
            Selected = Color.Hex(0xFFF6DE),
        };
        for (var i = 0; i < 3; i++)
        {
            var cell = Cell(canvas, i == 2 ? "disabled" : "button", 40 + i * 180, 40, 150, 48);
            var face = Box(cell, "Button", 0, 0, 150, 48, Gold);
            var label = Text(face.Node, "DEAL", 0, 0, 150, 48, 16, "Montserrat-SemiBold");
            (label.Anchor, label.Color) = (Anchor.MiddleCenter, Color.Hex(0x201808));
            var count = 0;
            face.Node.Add<Button>(button => (button.Colors, button.Interactable) = (colors, i < 2))
                .Clicked.Add(() => label.Text = $"DEALT {++count}");
        }

        for (var i = 0; i < 2; i++)
        {
            var cell = Cell(canvas, i == 0 ? "toggle" : "toggle, on", 600 + i * 120, 40, 48, 48);
            var box = Box(cell, "Toggle", 0, 0, 48, 48, Dark);
            var toggle = box.Node.Add<Toggle>();
            toggle.Mark = Box(box.Node, "Mark", 12, 12, 24, 24, Gold);
            toggle.SetQuietly(i == 1);
        }

        TextKind[] kinds = [TextKind.Standard, TextKind.Password, TextKind.WholeNumber, TextKind.Decimal];
        foreach (var (row, kind) in kinds.Index())
            Field(Cell(canvas, $"field: {kind}", 40, 150 + row * 80, 330, 44), kind);

        List(Cell(canvas, "scroll view with bar", 440, 150, 330, 284));
    }

    static void Field(Node cell, TextKind kind)
    {
        var box = Box(cell, "Field", 0, 0, 330, 44, Dark).Node;
        var field = box.Add<TextField>(
            field => (field.Kind, field.CaretColor, field.CaretWidth, field.SelectionColor) = (kind, Gold, 2, Gold.WithAlpha(0.4f)));
        field.Placeholder = Text(box, "Write here", 14, 0, 302, 44);
        field.Placeholder.Color = Quiet.WithAlpha(0.6f);
        field.TextLabel = Text(box, "", 14, 0, 302, 44);
        if (kind == TextKind.Password)
            field.Text = "secret";
    }

    static void List(Node cell)
    {
        var window = Box(cell, "List", 0, 0, 314, 284, Dark).Node;
        window.Add<ClipArea>(clip => clip.Softness = new(0, 16));
        var view = window.Add<ScrollView>();
        var content = At(window, "Content", 0, 0, 314, 10);
        content.Add<LineLayout>(line => (line.IsVertical, line.FillsAcross, line.Padding) = (true, true, Inset.All(12)));
        content.Add<SizeFitter>().FitsHeight = true;
        for (var i = 1; i <= 40; i++)
            Text(content, $"Round {i}: {i * 17 % 37}", 0, 0, 100, 28);
        view.Content = content.Rect;
        var track = Box(cell, "Bar", 320, 0, 10, 284, Dark).Node;
        view.VerticalBar = track.Add<ScrollBar>();
        view.VerticalBar.Handle = Box(track, "Handle", 0, 0, 10, 10, Gold).Rect;
    }
}
