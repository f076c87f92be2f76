/*
 * Checks the three password entries and translates the panel's texts for display. Validate returns
 * the phrase for the first broken rule, and Map recognises the same constants, so its result can
 * be passed straight on. Map compares texts after StripTags has removed their markup, and builds
 * its answers with Ok and Error. No state is kept between calls.
 */
using System.Text;
using Salon.Client.Mirel.Core;

namespace Salon.Client.Skins;

/// The fields to mark as wrong; bit i belongs to field i.
[Flags]
public enum PasswordField { None = 0, Current = 1, New = 2, Confirm = 4, EmptyOnes = 8 }

public readonly record struct PasswordStatusInfo(string? Message, StatusTone Tone, MirelIcon Icon, PasswordField Fields, bool Success)
{
    /// <summary>
    /// A default value has no message, which is what makes Hidden invisible.
    /// </summary>
    public bool Visible => !string.IsNullOrEmpty(Message);
}

/// Maps the texts of the classic password panel to what the dialog shows.
public static class PasswordStatus
{
    const string NoCurrent = "Enter Current Password", TooShort = "Enter New Password Minimum 6 Characters";
    const string NoConfirmation = "Enter Confirm Password", Differs = "New Password and Confirm Password Need to be Same";

    public static PasswordStatusInfo Hidden => default;

    /// <summary>
    /// The colour case must look at raw, because StripTags has already removed the tag from t:
    /// "&lt;color=#11F02E&gt;Done&lt;/color&gt;" gives a success that reads "Done". There raw can't
    /// be null, since null ends in the first case. Unknown texts become errors that mark no field.
    /// </summary>
    public static PasswordStatusInfo Map(string? raw) => StripTags(raw).Trim() switch
    {
        "" => Hidden,
        var t when Starts(t, "Successfully New Password Updated") => Ok("Password updated."),
        var t when Starts(raw!.Trim(), "<color=#11F02E") => Ok(t),
        var t when Starts(t, NoCurrent) => Error("Enter your current password.", PasswordField.Current),
        var t when Starts(t, TooShort) => Error("The new password needs at least 6 characters.", PasswordField.New),
        var t when Starts(t, NoConfirmation) => Error("Confirm your new password.", PasswordField.Confirm),
        var t when Starts(t, Differs) || Starts(t, "Repeat Password Mismatched") =>
            Error("The new passwords don't match.", PasswordField.Confirm),
        var t when Starts(t, "Invalid Old Password") => Error("The current password is incorrect.", PasswordField.Current),
        var t when Starts(t, "Required to fill all Fields") => Error("Please fill in all three fields.", PasswordField.EmptyOnes),
        var t => Error(t, PasswordField.None),
    };

    /// The classic panel's text for the first broken rule, or null.
    public static string? Validate(string? current, string? newPassword, string? confirm) =>
        string.IsNullOrWhiteSpace(current) ? NoCurrent
        : (newPassword ?? "").Trim().Length < 6 ? TooShort
        : string.IsNullOrWhiteSpace(confirm) ? NoConfirmation
        : confirm != newPassword ? Differs
        : null;

    public static string StripTags(string? s)
    {
        var plain = new StringBuilder();
        // With a null s the comparison is false, so the result is an empty string.
        for (var i = 0; i < s?.Length; i++)
        {
            // Stays −1 when no ">" follows, and the "<" is then kept as ordinary text.
            var end = s[i] == '<' ? s.IndexOf('>', i + 1) : -1;
            // Jumping to the ">" drops the whole tag, as the loop then steps past it. "<b>Hi</b>"
            // becomes "Hi", but "<3 tries>" stays because a tag starts with a letter or slash.
            // "<new password>" stays too, as a space is accepted only after an "=".
            if (end >= 0 && IsTag(s, i + 1, end))
                i = end;
            else
                plain.Append(s[i]);
        }
        return plain.ToString();
    }

    /// from, end: the range between the angle brackets.
    public static bool IsTag(string s, int from, int end) =>
        from < end && (s[from] == '/' || char.IsLetter(s[from])) && !s[from..end].TakeWhile(c => c != '=').Any(char.IsWhiteSpace);

    public static bool Starts(string t, string prefix) => t.StartsWith(prefix, StringComparison.OrdinalIgnoreCase);

    public static PasswordStatusInfo Ok(string message) => new(message, StatusTone.Success, MirelIcon.Check, PasswordField.None, true);

    public static PasswordStatusInfo Error(string message, PasswordField fields) =>
        new(message, StatusTone.Error, MirelIcon.Error, fields, false);
}
