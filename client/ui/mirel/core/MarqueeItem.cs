namespace Salon.Client.Mirel.Core;

/// One notice of the ticker: a gold lead-in and its text. Either may be empty.
public sealed record MarqueeItem(string Caps, string Body);
