/*
 * Tone of a sign-in message in LoginStatusInfo; Trust is the zero value.
 */
namespace Salon.Client.Mirel.Core;

public enum StatusTone
{
    Trust,
    Progress,
    Error,
    Warn,
    Info,
    Success,
}
