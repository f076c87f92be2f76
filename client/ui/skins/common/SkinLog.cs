/*
 * Logs the skins' progress and errors, and turns a thrown exception into a return value so that
 * the caller can carry on.
 */
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

static class SkinLog
{
    /// Logged in development only.
    public static void Progress(string step, string remark = "")
    {
        if (Game.InDevelopment)
            Log.Info($"[Mirel] {step} {MirelSession.Stamp}{remark}");
    }

    /// Returns the exception, or null.
    public static Exception? Try(Action work)
    {
        try
        {
            work();
            return null;
        }
        catch (Exception e)
        {
            return e;
        }
    }

    /// <summary>
    /// Accepts null, so the result of Try can be passed straight in.
    /// </summary>
    public static void Error(Exception? error)
    {
        if (error is not null)
            Log.Error(error.ToString());
    }
}
