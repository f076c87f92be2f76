/*
 * Builds the button that calls OddEvenBet with its parity, taking place and colours from the look
 * and its dimness from the table.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// ALL ODD or ALL EVEN. It is dim if it would place no chips.
static class ParityButton
{
    public static Button Add(Node stage, WheelLook look, OneWheelTable table, bool odd)
    {
        var place = odd ? look.OddButton : look.EvenButton;
        var button = SalonButton.Add(stage, odd ? "AllOdd" : "AllEven", "");
        // The look gives the centre, so half of the 112 by 40 size is subtracted: a centre of
        // (500, 600) puts the corner at (444, 580).
        button.Rect.At(place.X - 56, place.Y - 20, 112, 40);
        button.Clicked.Wire(() => table.OddEvenBet(odd));
        button.ReleasesEnter();
        var face = ButtonFace.Of(button.Node);
        var words = face.Node.AddWords("Words", new TextStyle(TextStyle.Strong, 13, 0.6f), Words.ButtonInk, odd ? "ALL ODD" : "ALL EVEN");
        words.Wraps = false;
        words.Rect.Stretch(left: 22);
        face.AddMark(words);
        face.Node.AddPoint("Mark", new(17, 20)).AddDrawing("Diamond", Diamond(look, odd));
        // A function rather than a value, so that the face can follow TakesChips as it changes.
        face.IsDimmed = () => !table.TakesChips;
        // A look without parity buttons still gets one, but hidden.
        button.Node.Active = look.HasParityButtons;
        return button;
    }

    static Sprite Diamond(WheelLook look, bool odd) => Drawings.Get($"{look.Name} parity {odd}", Shapes.Around(0, 0, 10), canvas =>
    {
        using var mark = Shapes.Diamond(0, 0, 8);
        canvas.Fill(mark, Ink.Down(-20, 8, look.Enamel(odd ? 1 : 2)));
        canvas.Stroke(mark, Palette.Gold300, 1.2f);
    });
}
