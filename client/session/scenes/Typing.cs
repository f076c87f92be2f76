using Salon.Engine;

namespace Salon.Client.Session;

static class Typing
{
    /// Offers the keyboard to a field. A player who is typing keeps it: the rest of his password must not land elsewhere.
    public static void EditUnlessTyping(this TextField field)
    {
        if (Selection.Current?.Get<TextField>() is not { Editing: true })
            field.BeginEdit();
    }
}
