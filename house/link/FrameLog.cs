/*
 * Turns a message into one line of log text: its kind, names and command, then its parameters.
 * Describe blanks the secrets in a copy, searching nested objects and the objects in arrays.
 */
using Salon.Net;

namespace Salon.GameServer;

/// Formats frames for a log, without any passwords.
static class FrameLog
{
    const string Blank = "***";
    static readonly HashSet<string> Secrets = new(StringComparer.OrdinalIgnoreCase)
    {
        "pass", "password", "UP", "NP1", "NP2",
    };

    public static string Describe(TransportMessage message)
    {
        // The message's Password isn't among these parts, so a login shows only who signs in.
        var text = string.Join(' ', new[] { message.Kind.ToString(), message.UserName, message.RoomName, message.Cmd }
            .Where(part => !string.IsNullOrEmpty(part)));
        return message.Params is null ? text : $"{text} {WithoutSecrets(message.Params).GetDump()}";
    }

    static NetObject WithoutSecrets(NetObject parameters)
    {
        // The copy matters: the same message is still to be sent or obeyed, with its real values.
        var shown = parameters.DeepCopy();
        BlankIn(shown);
        return shown;
    }

    static void BlankIn(INetObject shown)
    {
        foreach (var key in shown.GetKeys())
        {
            // The key decides before the type does, and case makes no difference.
            if (Secrets.Contains(key))
                shown.PutUtfString(key, Blank);
            else if (shown.GetClass(key) is INetObject child)
                BlankIn(child);
            else if (shown.GetClass(key) is INetArray children)
                children.OfType<INetObject>().ToList().ForEach(BlankIn);
        }
    }
}
