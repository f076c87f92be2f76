namespace Salon.Client.Mirel.Core;

/// One notice of the ticker: a lead-in in gold and its text; either may be empty.
public sealed record MarqueeItem(string Caps, string Body);
