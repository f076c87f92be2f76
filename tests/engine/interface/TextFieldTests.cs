namespace Salon.Engine.Tests;

public class TextFieldTests
{
    static TextField Field(Node root, string name, float y, float width = 300, TextKind kind = TextKind.Standard)
    {
        var box = root.Box(name, 20, y, width, 40, new(0.2f, 0.2f, 0.2f));
        var field = box.Node.Add<TextField>(f => f.Kind = kind);
        field.Placeholder = box.Node.Text("Write here", 10, 5, width - 20, 30).Set(l => l.Anchor = Anchor.MiddleLeft);
        field.TextLabel = box.Node.Text("", 10, 5, width - 20, 30).Set(l => l.Anchor = Anchor.MiddleLeft);
        return field;
    }

    static (InterfaceScene, TextField) One(TextKind kind = TextKind.Standard, float width = 300)
    {
        TextField field = null!;
        var host = new InterfaceScene(root => field = Field(root, "name", 20, width, kind));
        host.Click("name");
        return (host, field);
    }

    /// "Control+A x" selects everything and types a letter.
    static void Press(TestHost host, string keys)
    {
        foreach (var stroke in keys.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = stroke.Split('+');
            if (parts[^1].Length == 1 && parts.Length == 1)
                host.Type(stroke);
            else
                host.Press(Enum.Parse<Key>(parts[^1]), [.. parts[..^1].Select(Enum.Parse<Key>)]);
        }
    }

    [Fact]
    public void A_player_can_sign_in_with_the_keyboard()
    {
        var told = new List<string>();
        TextField name = null!, word = null!;
        using var host = new InterfaceScene(root =>
        {
            name = Field(root, "name", 20);
            word = Field(root, "word", 80, kind: TextKind.Password);
            name.Changed.Add(told.Add);
            name.EditEnded.Add(text => told.Add("left " + text));
            word.Submitted.Add(text => told.Add("sent " + text));
        });
        name.Text = "x";
        Assert.False(name.Editing || name.Placeholder!.Enabled);

        host.Press(Key.Tab);
        host.Type("Ann <b>");
        host.Press(Key.Tab);
        host.Type("Se cret");
        Assert.Equal(("Ann <b>", "•••••••"), (TestHost.Text("name"), word.TextLabel!.Text));
        host.Press(Key.Enter);
        Assert.Equal(["x", "A", "An", "Ann", "Ann ", "Ann <", "Ann <b", "Ann <b>", "left Ann <b>", "sent Se cret"], told);
        Assert.False(word.Editing);
        word.Kind = TextKind.Standard;
        Assert.Equal("Se cret", word.TextLabel.Text);
    }

    [Theory]
    [InlineData("", "one two|")]
    [InlineData("Left Left x", "one tx|wo")]
    [InlineData("Control+Left x", "one x|two")]
    [InlineData("Home Control+Right Delete", "one |wo")]
    [InlineData("Shift+Home x", "x|")]
    [InlineData("Shift+Left Shift+Left Backspace", "one t|")]
    [InlineData("Control+Backspace", "one |")]
    [InlineData("Control+A Control+X Control+V Control+V", "one twoone two|")]
    [InlineData("Control+A Left x", "x|one two")]
    [InlineData("Home Shift+Control+Right Control+C End Control+V", "one twoone |")]
    public void Keys_move_the_caret_select_and_type(string keys, string result)
    {
        var (host, field) = One();
        using var _ = host;
        host.Type("one two");
        Press(host, keys);
        Assert.Equal(result, field.Text.Insert(field.Caret, "|"));
    }

    [Theory]
    [InlineData(TextKind.WholeNumber, "-1a2.5-", "-125")]
    [InlineData(TextKind.Decimal, "1.2.5x", "1.25")]
    [InlineData(TextKind.Standard, "a\tb\nc", "abc")]
    public void Each_kind_of_field_accepts_only_its_characters_even_from_the_clipboard(TextKind kind, string written, string text)
    {
        var (host, field) = One(kind);
        using var _ = host;
        Clipboard.Text = written;
        host.Press(Key.V, Key.Control);
        Assert.Equal(text, field.Text);

        field.MaxCharacters = 3;
        field.Text = "";
        host.Press(Key.V, Key.Control);
        Assert.Equal(text[..3], field.Text);
    }

    [Fact]
    public void Passwords_can_not_be_copied_and_read_only_texts_can_not_be_changed()
    {
        var (host, field) = One(TextKind.Password);
        using var _ = host;
        host.Type("secret");
        host.Press(Key.A, Key.Control);
        host.Press(Key.C, Key.Control);
        Assert.Equal("", Clipboard.Text);
        (field.Kind, field.ReadOnly) = (TextKind.Standard, true);
        host.Press(Key.X, Key.Control);
        Assert.Equal(("secret", "secret"), (Clipboard.Text, field.Text));
    }

    [Fact]
    public void The_mouse_sets_the_caret_and_selects()
    {
        var (host, field) = One();
        using var _ = host;
        host.Type("one two three");
        host.Seconds(1);
        var middle = field.TextLabel!.Lines[0].Width / 2;
        host.Click(new System.Numerics.Vector2(30 + middle, 680));
        Assert.InRange(field.Caret, 5, 8);
        host.Click(new System.Numerics.Vector2(30 + middle, 680));
        Assert.Equal("two", field.Text[field.SelectionEnd..field.Caret]);
        host.Seconds(1);
        host.Drag("name", new(-200, 0));
        Assert.Equal((0, 13), (field.Caret, field.SelectionEnd));
        host.Click(new System.Numerics.Vector2(600, 100));
        Assert.False(field.Editing);
    }

    [Fact]
    public void A_long_text_scrolls_with_its_caret()
    {
        var (host, field) = One(width: 120);
        using var _ = host;
        host.Type("abcdefghijklmnopqrstuvwxyz");
        Assert.EndsWith("z", field.TextLabel!.Text);
        Assert.True(field.TextLabel.PreferredWidth <= field.TextLabel.Rect.Width);
        host.Press(Key.Home);
        Assert.StartsWith("a", field.TextLabel.Text);
        host.Press(Key.End);
        host.Press(Key.Enter);
        Assert.StartsWith("a", field.TextLabel.Text);
    }

    [Fact]
    public void A_held_Enter_submits_once_and_lets_the_player_type_on()
    {
        var (host, field) = One(TextKind.Password);
        using var _ = host;
        var sent = new List<string>();
        field.Submitted.Add(text =>
        {
            sent.Add(text);
            field.Text = "";
        });
        host.Type("wrong");
        InputFeed.Key(Key.Enter, true);
        host.Step();
        field.BeginEdit();
        InputFeed.Repeat(Key.Enter);
        InputFeed.Key(Key.Enter, false);
        host.Step();
        host.Type("right");
        host.Press(Key.Enter);
        Assert.Equal(["wrong", "right"], sent);
    }

    [Fact]
    public void A_copied_field_has_its_own_caret_and_label()
    {
        var (host, field) = One();
        using var _ = host;
        host.Type("one");
        var copy = field.Node.Copy(field.Node.Parent, "second");
        copy.Rect!.AnchoredPosition += new System.Numerics.Vector2(0, -100);
        host.Click("second");
        host.Type("two");

        Assert.Equal(("one", "onetwo"), (field.TextLabel!.Text, copy.Get<TextField>()!.TextLabel!.Text));
        Assert.Equal(["second Input Caret"], copy.Children.Where(child => child.Get<CaretView>() is not null).Select(child => child.Name));
        copy.Active = false;
        Assert.Null(Selection.Current);
    }

    [Fact]
    public void The_caret_blinks_after_the_last_letter()
    {
        var (host, field) = One();
        using var _ = host;
        field.CaretColor = new(1, 0, 0);
        field.CaretWidth = 2;
        host.Type("WWW");
        var x = (int)(30 + field.TextLabel!.PreferredWidth);
        bool IsLit() => Enumerable.Range(x - 2, 5).Any(at => TestHost.Paint()[at, 40].R > 0.9f && TestHost.Paint()[at, 40].G < 0.1f);

        Assert.True(IsLit());
        host.Seconds(0.7);
        Assert.False(IsLit());
        host.Press(Key.Escape);
        Assert.False(IsLit());
    }

    [Fact]
    public void Keys_that_add_nothing_leave_the_text_as_it_is()
    {
        TextField field = null!;
        using var host = new InterfaceScene(root => field = Field(root, "name", 20));
        host.Press(Key.Tab);
        host.Type("secret");
        host.Press(Key.Enter);
        host.Type(" ");
        host.Press(Key.Enter);
        Assert.Equal((0, 6), (field.SelectionEnd, field.Caret));
        Clipboard.Text = "";
        host.Press(Key.V, Key.Control);
        field.Kind = TextKind.WholeNumber;
        host.Type("x");
        Assert.Equal("secret", field.Text);
    }

    [Fact]
    public void A_very_long_text_can_be_pasted()
    {
        var (host, field) = One();
        using var _ = host;
        Clipboard.Text = new('x', 60_000);
        var start = TimeProvider.System.GetTimestamp();
        host.Press(Key.V, Key.Control);
        host.Press(Key.Home);
        Assert.Equal(60_000, field.Text.Length);
        Assert.InRange(TimeProvider.System.GetElapsedTime(start).TotalSeconds, 0, 5);
    }

    [Fact]
    public void A_field_that_keeps_the_keyboard_loses_it_only_to_another_control()
    {
        TextField name = null!;
        using var host = new InterfaceScene(root =>
        {
            name = Field(root, "name", 20).Set(field => field.KeepsKeyboard = true);
            Field(root, "word", 80);
            root.Box("eye", 400, 20, 40, 40, Color.White).Node.Add<Button>().Navigation.Automatic = false;
        });
        host.Click("name");
        host.Type("ac");
        host.Press(Key.Left);
        host.Click("eye");
        host.Click(new System.Numerics.Vector2(600, 100));
        host.Type("b");
        Assert.Equal("abc", name.Text);
        host.Click("word");
        host.Type("d");
        Assert.Equal("abc", name.Text);
    }

    [Theory]
    [InlineData("x", false)]
    [InlineData("Control+A Control+V", true)]
    [InlineData("Backspace Control+V", false)]
    [InlineData("Control+Backspace x", true)]
    public void A_field_knows_whether_anything_is_left_of_a_given_text(string keys, bool isOwn)
    {
        var (host, field) = One();
        using var _ = host;
        Clipboard.Text = "pasted";
        field.Text = "given";
        host.Press(Key.End);
        Press(host, keys);
        Assert.Equal(isOwn, field.IsOwnText);
        field.Text = "new";
        Assert.False(field.IsOwnText);
    }

    [Fact]
    public void A_field_that_is_too_narrow_for_a_letter_can_be_typed_into()
    {
        var (host, field) = One(width: 22);
        using var _ = host;
        var told = "";
        field.Changed.Add(text => told = text);
        host.Type("ab");
        Assert.Equal("ab", told);
    }
}
