/*
 * Gives the wheel's frame running bulbs and keeps the lit pocket in step with the table. Every
 * late frame it compares the pocket to be lit with the one last shown, and on a change it renews
 * the lit field on the wheel and the lit number on the board.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelRiches;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// The bulbs of the rim, which run faster during a spin, and the winning pocket, which is lit on the wheel and on the board.
sealed class RichesLights : Component
{
    WheelOfRichesLogic table = null!;
    Picture field = null!, number = null!;
    Node litNumber = null!;
    /// <summary>
    /// The pocket last shown, or null while none is lit. It saves new drawings in frames without a
    /// change.
    /// </summary>
    int? shown;

    public static void Add(WheelStand stand, WheelOfRichesLogic table, Node board)
    {
        stand.Lights.Active = false;
        table.LightAnimation = null;
        RunningBulbs.Add(stand.Frame, RichesWheel.Radius, RichesLook.Bulbs, () => table.baseWheel.IsTurning);
        board.Add<RichesLights>(lights =>
        {
            lights.table = table;
            lights.field = stand.LitField;
            // Zero is just a first drawing, and stays hidden until a pocket is lit.
            lights.number = board.AddDrawing("LitNumber", NumberOf(0));
            lights.litNumber = board.AddFading("NumberIsLit", lights.number.Node);
            lights.litNumber.Active = false;
        });
    }

    protected override void OnLateFrame()
    {
        int? pocket = table.highlightBG!.Active ? table.baseWheel.NumberToStop : null;
        if (pocket == shown)
            return;
        shown = pocket;
        // A comparison with null is false, so the number goes off when no pocket is lit. A pocket
        // that isn't below Numbers lights the wheel's field but no number on the board.
        litNumber.Active = pocket < RichesBoard.Numbers;
        if (pocket is { } lit)
            Light(lit);
    }

    void Light(int lit)
    {
        Show(field, Drawings.Get($"riches field {lit}", new SKRect(-40, -RichesWheel.Rim - 20, 40, 20 - RichesWheel.Hub), canvas =>
            RichesWheel.DrawLit(canvas, lit)));
        if (litNumber.Active)
            Show(number, NumberOf(lit));
    }

    static Sprite NumberOf(int number) => Drawings.Get(
        $"riches number {number}", RichesPlan.Cell(number).Inset(-22), canvas => RichesPrint.DrawNumber(canvas, number, lit: true));

    /// <summary>
    /// Drawings differ in size, so the rectangle is fitted again after each change.
    /// </summary>
    static void Show(Picture picture, Sprite drawing)
    {
        picture.Sprite = drawing;
        picture.Rect.FitTo(drawing);
    }
}
