/*
 * Names the typefaces; their values index MirelTheme's font arrays, so order matters.
 */
namespace Salon.Client.Mirel;

public enum MirelFace
{
    Display,
    DisplaySemi,
    Body,
    BodyStrong,
}
