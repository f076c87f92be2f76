/*
 * Tells the wheel code how the cricket table looks for one team. The team matters only to the
 * name, the disc and the signs; board, enamel and pointer are the same for both and come from
 * GroundBoard, PlayerCard and CricketWheel. PlanOf maps a bet spot to its place on the board and
 * its key.
 */
using Salon.Client.Art;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.WheelCricket;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// Emerald, with a mown oval. The wheel shows one team.
public sealed class CricketLook(Team team) : WheelLook
{
    public override string Name => "cricket " + team.Name;

    public override SKColor Felt => Felts.Emerald;

    public override int Fields => CricketBoard.Players;

    public override SKPoint Center => new(CricketWheel.X, CricketWheel.Y);

    public override float Radius => CricketWheel.Radius;

    public override float Hub => CricketWheel.Hub + 9;

    /// <summary>
    /// The middle of the red stitched ring that CricketWheel draws.
    /// </summary>
    public override float LampRadius => 194.5f;

    public override SKRect BoardBox => new(580, 306, 1240, 412);

    public override SKPoint OddButton => new(650, 422);

    public override SKPoint EvenButton => new(1170, 422);

    public override SKPoint AlertAt => new(915, 138);

    public override float WinShade => 0.3f;

    public override SKColor? Shade => PlayerCard.Shade;

    public override void Print(SKCanvas canvas) => GroundBoard.Print(canvas);

    /// The players' fields are separate pictures, since the team changes.
    public override void DrawBoard(SKCanvas canvas)
    {
        GroundBoard.Odd.Draw(canvas);
        GroundBoard.Even.Draw(canvas);
    }

    public override void DrawDisc(SKCanvas canvas) => CricketWheel.DrawDisc(canvas, team);

    public override void DrawLit(SKCanvas canvas) => CricketWheel.DrawLit(canvas);

    public override Painting PaintPointer(float density) => PaintAbove(density, CricketWheel.DrawPointer);

    public override Gradient Enamel(int number) => PlayerCard.Enamel(number);

    public override void DrawSign(SKCanvas canvas, int number)
    {
        // The clip stays on the canvas until the caller restores it. At this scale the bust runs
        // from about -16.6 to 30.9, so the head just fits and the chest is cut off at 17.
        canvas.ClipRect(new SKRect(-17, -17, 17, 17));
        canvas.Cricketer(team, number, 0, 4.5f, 0.44f, withGear: false);
    }

    /// <summary>
    /// Goes by the position alone, not the bet type, so Odd and Even must not equal any player's
    /// number.
    /// </summary>
    public override SpotPlan PlanOf(Spot spot)
    {
        var position = int.Parse(spot.Position);
        if (position == CricketBoard.Odd)
            return SpotPlan.Of(GroundBoard.Odd) with { Key = Key.O };
        if (position == CricketBoard.Even)
            return SpotPlan.Of(GroundBoard.Even) with { Key = Key.E };
        var box = PlayerCard.Box;
        // SKRect is a struct, so this moves a copy and leaves PlayerCard.Box alone.
        box.Offset(GroundBoard.Place(position));
        var plan = new SpotPlan(box, GroundBoard.Place(position) + PlayerCard.Seat(position), () => Shapes.Cut(box, 11));
        // Players 0 to 9 have their digit as key; 10 has none and takes T.
        return position < 10 ? plan.OnDigit(position) : plan with { Key = Key.T };
    }
}
