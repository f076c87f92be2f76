/*
 * Shows the desktop panel and hides the Android one on creation, without asking which platform it
 * runs on; a panel that is null is skipped.
 */
using Salon.Engine;

namespace Salon.Client.GameKit.Cameras;

public sealed class CameraProjection : Component
{
    public Node? AndroidPanel, DesktopPanel;

    protected override void OnCreate()
    {
        AndroidPanel?.Active = false;
        DesktopPanel?.Active = true;
    }
}

/// Only holds the effects of a table's border.
public sealed class BorderScaleForAndroid : Component
{
    public Node[] smallBorder = [], bigBorder = [];
    public Node? ContinueEffect;
}
