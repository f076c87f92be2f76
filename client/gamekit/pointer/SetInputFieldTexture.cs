using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

/// Gives a field's caret the plain material, once the field has created it.
public sealed class SetInputFieldTexture : Component
{
    public TextField? inputField;

    protected override void OnStart() => StartRoutine(Dress());

    IEnumerator<Wait> Dress()
    {
        yield return Wait.Frame;
        inputField ??= Node.Get<TextField>();
        inputField?.Node.Child(inputField.Name + " Input Caret")?.Get<Graphic>()?.Material = Material.Plain;
    }
}
