/*
 * Shows a button for each gallery page in a scrolling grid that a search field narrows. Register
 * makes the list, the pages and the bar known as scenes. When the list's scene is built, Fill
 * creates the buttons once; after that Arrange only hides, shows and moves them.
 */
using Salon.Engine;

namespace Salon.App;

/// The list of all pages, with a search field.
sealed class GalleryScene : Component
{
    public const string SceneName = "Gallery";

    const float RowHeight = 50, ColumnWidth = 306;
    const int Columns = 4;

    /// <summary>
    /// Static, so the search outlives the scene: coming back from a page shows the same selection.
    /// </summary>
    static string sought = "";

    readonly List<(GalleryPage Page, Button Button)> entries = [];
    NodeRect list = null!;

    public static void Register()
    {
        Scenes.Register(SceneName, Build, onStage: false);
        Pages.Register();
        GalleryBar.Register();
    }

    static void Build()
    {
        var canvas = Pages.Canvas(Color.Hex(0x141316));
        canvas.Add<GalleryScene>().Fill(canvas);
    }

    void Fill(Node canvas)
    {
        var title = Node.WithRect("Title", canvas);
        title.Rect!.At(24, 20, 260, 48);
        GalleryButtons.AddText(title, "GALLERY", 28, Color.Hex(0xE3C58A), "Cinzel-Bold").Anchor = Anchor.MiddleLeft;

        var viewport = Node.WithRect("Pages", canvas);
        viewport.Rect!.Stretch(20, 10, 0, 84);
        viewport.Add<ClipArea>();
        viewport.Add<HitArea>();
        var content = Node.WithRect("List", viewport);
        list = content.Rect!;
        viewport.Add<ScrollView>(view => view.Content = list);
        // The buttons are all made at 0, 0; Arrange gives them their places.
        foreach (var page in Pages.All)
            entries.Add((page, GalleryButtons.Add(content, $"{page.Group} · {page.Name}", 0, 0, () => GalleryBar.Show(page))));

        AddSearch(canvas);
        // Needed here because the field gets its text before its Changed event is wired.
        Arrange(sought);
    }

    void AddSearch(Node canvas)
    {
        var box = Node.WithRect("Search", canvas);
        box.Rect!.At(300, 22, 420, 44);
        box.Add<Picture>(picture => picture.Color = Color.Hex(0x2A282E));
        var field = box.Add<TextField>();
        field.Transition = Transition.None;
        field.TextLabel = GalleryButtons.AddText(box, "", 18, Color.Hex(0xF4EEE2), "Montserrat-Medium");
        field.TextLabel.Anchor = Anchor.MiddleLeft;
        field.Placeholder = GalleryButtons.AddText(box, "Search", 18, Color.Hex(0xCFC6B4, 0.5f), "Montserrat-Medium");
        ((Label)field.Placeholder).Anchor = Anchor.MiddleLeft;
        field.SetQuietly(sought);
        field.Changed.Wire(Arrange);
        // Enter opens the first page still shown. If none is, Find returns a default tuple whose
        // Button is null, and nothing happens.
        field.Submitted.Wire(_ => entries.Find(entry => entry.Button.Node.Active).Button?.Press());
    }

    /// Shows the pages whose names contain the text, row by row.
    void Arrange(string text)
    {
        sought = text;
        var shown = 0;
        foreach (var (page, button) in entries)
        {
            // Compares with the scene name, so a group's name finds all its pages.
            var fits = Pages.SceneOf(page).Contains(text, StringComparison.OrdinalIgnoreCase);
            button.Node.Active = fits;
            // The arguments are evaluated from left to right, so column and row both use the count
            // before it is raised. With shown at 5, x is 1 * 306 + 8 = 314 and y is 1 * 50 + 8 =
            // 58.
            if (fits)
                button.Rect.At(shown % Columns * ColumnWidth + 8, shown++ / Columns * RowHeight + 8, button.Rect.Width, button.Rect.Height);
        }
        // Rounds up to whole rows: 5 pages need (5 + 3) / 4 = 2 rows, a height of 116.
        list.At(0, 0, Columns * ColumnWidth, (shown + Columns - 1) / Columns * RowHeight + 16);
    }
}
