/*
 * Switches off a scene's root canvases and the buttons wired to LobbySfxManager on construction,
 * and switches them on again in Restore. Both lists are taken once, so canvases added later are
 * not covered.
 */
using Salon.Engine;

namespace Salon.Client.Skins;

/// The classic canvases of a scene while a skin replaces them: invisible and not clickable, but still working.
sealed class HiddenCanvases
{
    readonly List<Canvas> hidden;
    readonly List<Button> soundOriginals;

    public HiddenCanvases(Scene scene)
    {
        hidden = Find.AllByType<Canvas>().FindAll(canvas => canvas.IsRoot && canvas.Node.Scene == scene);
        // Only buttons enabled now are kept, so Restore doesn't enable one that was already off.
        soundOriginals =
            [.. Buttons.Where(button => button.Enabled && button.Clicked.Wired.Any(listener => listener.Target is LobbySfxManager))];
        // Keyboard focus must not stay on a button about to be disabled.
        if (soundOriginals.Exists(button => button.Node == Selection.Current))
            Selection.Current = null;
        Show(false);
    }

    public IEnumerable<Button> Buttons => hidden.SelectMany(canvas => canvas.Node.GetAllInChildren<Button>(hidden: true));

    public void Restore() => Show(true);

    void Show(bool on)
    {
        foreach (var canvas in hidden)
        {
            var group = canvas.Node.GetOrAdd<FadeGroup>();
            canvas.Enabled = group.Interactable = group.TakesPointer = on;
        }
        soundOriginals.ForEach(button => button.Enabled = on);
    }
}
