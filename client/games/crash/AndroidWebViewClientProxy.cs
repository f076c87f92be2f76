using Salon.Engine.Pages;

namespace Salon.Client.Crash;

/// Handles the page's navigation. Only the displayed page can give commands, and no other address is ever loaded.
public sealed class AndroidWebViewClientProxy(TamberInAppController controller)
{
    /// Returns whether the address was a command.
    public bool shouldOverrideUrlLoading(PageView view, string? url)
    {
        if (url is null || !url.StartsWith("qel://", StringComparison.OrdinalIgnoreCase))
            return false;
        if (controller.Shows(view))
            controller.OnNativeCommand(url);
        return true;
    }
}
