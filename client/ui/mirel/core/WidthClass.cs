/*
 * Names four classes of width; Compact is the zero value.
 */
namespace Salon.Client.Mirel.Core;

public enum WidthClass
{
    Compact,
    Narrow,
    Regular,
    Wide,
}
