using Salon.Engine.Pages;

namespace Salon.Client.Crash;

/// Hears where the page wants to go. Only the page that is shown gives commands, and no other address is ever loaded.
public sealed class AndroidWebViewClientProxy(TamberInAppController controller)
{
    /// Whether the address was a command.
    public bool shouldOverrideUrlLoading(PageView view, string? url)
    {
        if (url is null || !url.StartsWith("qel://", StringComparison.OrdinalIgnoreCase))
            return false;
        if (controller.Shows(view))
            controller.OnNativeCommand(url);
        return true;
    }
}
