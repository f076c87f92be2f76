using System.Text.RegularExpressions;
using Salon.Engine;

namespace Salon.Client.Slot;

/// Keeps signs, decimal points and a lone zero out of the step field.
public sealed partial class ValidatorInput : Component
{
    public ThreeReelSlotManager manager = null!;

    public TextField Field => Node.Get<TextField>()!;

    protected override void OnCreate() => Field.Changed.Add(Check);

    /// Setting the shortened text calls this again, until the rest is allowed.
    void Check(string text)
    {
        if (text == "0")
        {
            Field.Text = "";
            manager.ShowAlertBox("In start zero is not allowed!!");
        }
        else if (!allowedPattern().IsMatch(text))
            Field.Text = text[..^1];
    }

    [GeneratedRegex("^[a-zA-Z0-9 ]*$")]
    private static partial Regex allowedPattern();
}
