/*
 * Numbers the kit's sounds; MirelAudio uses the values as cache slots, so they must stay gapless
 * from zero with Click first.
 */
namespace Salon.Client.Mirel;

public enum MirelSound
{
    Click,
    Bell,
    Error,
    Reveal,
    Intro,
    Settle,
    NoMoreBets,
    Collect,
    Win,
}
