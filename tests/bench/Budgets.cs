/*
 * AtMost and AtLeast only choose the comparison, in which a figure equal to its limit passes and
 * NaN misses. Tell writes the aligned line and gathers the verdict that becomes the program's exit
 * code.
 */
namespace Salon.Bench;

/// Prints each figure next to its budget, and remembers whether one was missed.
static class Budgets
{
    public static bool AreMet { get; private set; } = true;

    public static void AtMost(string what, double figure, double most, string unit, string remark = "") =>
        Tell(what, figure, unit, figure <= most, $"at most {most}", remark);

    public static void AtLeast(string what, double figure, double least, string unit, string remark = "") =>
        Tell(what, figure, unit, figure >= least, $"at least {least}", remark);

    static void Tell(string what, double figure, string unit, bool isMet, string budget, string remark)
    {
        // One miss keeps this false for the rest of the run.
        AreMet &= isMet;
        var written = figure.ToString(figure < 10 ? "0.##" : "0");
        Console.WriteLine($"{what,-48}{written,7} {unit,-3}{budget,-14}{(isMet ? "" : "MISSED"),-8}{remark}");
    }
}
