/*
 * Builds the three faces on one body and fills in the one to be shown. Build makes them all once
 * and leaves them inactive; after that Apply switches one on and calls its ApplyTrust,
 * ApplyProgress or ApplyMessage. Pulse runs every frame and touches only the step that
 * ApplyProgress left in current. FitMessage picks the text size from the slot's width and hands
 * over to WrapMessage when no single line fits; it runs again when the slot's rectangle changes.
 */
using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// The slot's three faces, one of which is shown.
public sealed partial class MirelStatusSlot
{
    const float TextLeft = 46;
    const float TextRight = 12;
    const float Air = 2;

    Node trust = null!;
    Label trustText = null!;
    Picture trustL = null!;
    Picture trustR = null!;

    Node progress = null!;
    Label progressText = null!;
    readonly Picture[] steps = new Picture[3];

    /// The step with the pulsing mark, or -1.
    int current = -1;

    Node message = null!;
    Picture fill = null!;
    Picture bar = null!;
    Picture icon = null!;
    Label line1 = null!;
    Label line2 = null!;

    void Build()
    {
        body = MirelWidgets.Stretch(MirelWidgets.Rect("Body", Rect), 0);
        group = body.Node.Add<FadeGroup>(group => group.TakesPointer = false);
        trust = BuildTrust();
        progress = BuildProgress();
        message = BuildMessage();
        trust.Active = progress.Active = message.Active = false;
    }

    Node BuildTrust()
    {
        var face = MirelWidgets.Stretch(MirelWidgets.Rect("Trust", body), 0);
        trustText = MirelWidgets.Label("Text", face, "", MirelTheme.Eyebrow, MirelTheme.TextMuted, Anchor.MiddleCenter);
        MirelWidgets.Stretch(trustText.Rect, 0);
        trustL = MirelWidgets.Diamond(face, 6, MirelTheme.Gold300.WithAlpha(0.6f));
        trustR = MirelWidgets.Diamond(face, 6, MirelTheme.Gold300.WithAlpha(0.6f));
        return face.Node;
    }

    Node BuildProgress()
    {
        var face = MirelWidgets.Stretch(MirelWidgets.Rect("Progress", body), 0);
        for (int i = 0; i < steps.Length; i++)
        {
            steps[i] = MirelWidgets.Diamond(face, 10, Color.White);
            // The marks sit at x = -20, 0 and 20 from the middle and 7 below the upper edge, so
            // they end 12 below it and clear the text, which starts at 16.
            MirelWidgets.Place(steps[i].Rect, new(0.5f, 1), new(0.5f, 0.5f), new(20 * (i - 1), -7), new(10, 10));
        }
        progressText = MirelWidgets.Label("Text", face, "", MirelTheme.Body, MirelTheme.TextSecondary, Anchor.MiddleCenter);
        MirelWidgets.Stretch(progressText.Rect, 0, 0, 0, 16);
        return face.Node;
    }

    Node BuildMessage()
    {
        var face = MirelWidgets.Stretch(MirelWidgets.Rect("Message", body), 0);
        fill = MirelWidgets.Fill(face, 8, Color.Clear, "Fill");
        bar = MirelWidgets.Img("Bar", face, null, Color.White);
        MirelWidgets.Stretch(bar.Rect, 0, 8, 0, 8);
        bar.Rect.AnchorMax = new Vector2(0, 1);
        bar.Rect.OffsetMax = new Vector2(3, -8);
        icon = MirelWidgets.Icon(face, MirelIcon.Info, 20, Color.White);
        MirelWidgets.Place(icon.Rect, new(0, 0.5f), new(0.5f, 0.5f), new(26, 0), new(20, 20));
        line1 = MirelWidgets.Label("Line1", face, "", MirelTheme.Body, Color.White, Anchor.MiddleLeft);
        line2 = MirelWidgets.Label("Line2", face, "", MirelTheme.BodyS, MirelTheme.TextSecondary, Anchor.MiddleLeft);
        return face.Node;
    }

    /// <summary>
    /// Cases the text before measuring it, as the width decides where the diamonds go. A text 200
    /// wide puts their centres at 114 on either side, which leaves 11 between its end and a
    /// diamond's tip.
    /// </summary>
    void ApplyTrust(string text)
    {
        trustText.Text = MirelTheme.Eyebrow.Case(text)!;
        float x = MirelTracking.Width(trustText) / 2 + 14;
        MirelWidgets.Centre(trustL.Rect, new(-x, 0), new(6, 6));
        MirelWidgets.Centre(trustR.Rect, new(x, 0), new(6, 6));
    }

    /// <summary>
    /// Steps count from 1. With Step 2 the first mark is finished, the second pulses and the third
    /// is a faint ring; once Done is set the second is finished too and nothing pulses. Relies on
    /// Apply having reset current to -1.
    /// </summary>
    void ApplyProgress(Content content)
    {
        progressText.Text = content.Text;
        for (int i = 0; i < steps.Length; i++)
        {
            int step = i + 1;
            bool now = step == content.Step && !content.Done;
            bool finished = step < content.Step || step == content.Step && content.Done;
            var mark = steps[i];
            MirelWidgets.SetSprite(mark, finished ? MirelArt.FoilDiamond(10) : now ? MirelArt.Diamond(10) : MirelArt.DiamondRing(10, 1.5f));
            mark.Color = finished ? Color.White : MirelTheme.Gold300.WithAlpha(now ? 1 : 0.5f);
            // Undoes the alpha that Pulse may have left on this mark.
            mark.DrawnAlpha = 1;
            if (now)
                current = i;
        }
    }

    void Pulse()
    {
        if (current >= 0)
            steps[current].DrawnAlpha = 0.35f + 0.65f * Math.Clamp(MirelLiveClock.Value, 0, 1);
    }

    void ApplyMessage(Content content)
    {
        var (plate, accent, glyph, ink, usual) = content.Tone switch
        {
            StatusTone.Error => (MirelTheme.ErrorBg, MirelTheme.Error, MirelTheme.ErrorText, MirelTheme.ErrorText, MirelIcon.Error),
            StatusTone.Warn => (MirelTheme.WarnBg, MirelTheme.Warn, MirelTheme.Warn, MirelTheme.WarnText, MirelIcon.Warning),
            StatusTone.Success =>
                (MirelTheme.Live.WithAlpha(0.12f), MirelTheme.Live, MirelTheme.Live, MirelTheme.LiveText, MirelIcon.Check),
            _ => (MirelTheme.InfoBg, MirelTheme.Gold300, MirelTheme.Gold300, MirelTheme.TextSecondary, MirelIcon.Info),
        };
        fill.Color = plate;
        bar.Color = accent;
        icon.Color = glyph;
        icon.Sprite = MirelTheme.Icon(content.Icon == MirelIcon.None ? usual : content.Icon);
        // Has to be set before FitMessage, whose Restyle hands line1's present colour back to the
        // style.
        line1.Color = ink;
        line1.Text = content.Text;
        line2.Text = content.Detail ?? "";
        FitMessage();
    }

    void FitMessage()
    {
        // Takes back any growth from an earlier wrapped message; only WrapMessage adds it again.
        body.SizeDelta = Vector2.Zero;
        float width = Rect.Width - TextLeft - TextRight;
        MirelWidgets.Restyle(line2, MirelTheme.BodyS, MirelTheme.TextSecondary, Anchor.MiddleLeft);
        // Comes after Restyle, which turns wrapping on, and before the width is measured.
        line2.Wraps = false;
        // A detail that is empty or too wide is left out rather than wrapped.
        bool twoLines = line2.Text != "" && line2.PreferredWidth <= width;
        foreach (var style in (MirelTextStyle[])[MirelTheme.Body, MirelTheme.BodyS])
        {
            Restyle(style, wraps: false);
            if (line1.PreferredWidth > width)
                continue;
            line2.Node.Active = twoLines;
            // In a slot 48 high this gives the message 24 and the detail below it 21; a message
            // alone gets the full height.
            MirelWidgets.Stretch(line1.Rect, TextLeft, twoLines ? 23 : 0, TextRight, twoLines ? 1 : 0);
            MirelWidgets.Stretch(line2.Rect, TextLeft, 2, TextRight, 25);
            return;
        }
        WrapMessage();
    }

    /// A text too long for one line gets two, in the largest size that fits. For more lines the slot grows up to its limit,
    /// and the rest is cut off.
    void WrapMessage()
    {
        line2.Node.Active = false;
        MirelWidgets.Stretch(line1.Rect, TextLeft, 0, TextRight, 0);
        foreach (var style in (MirelTextStyle[])[MirelTheme.BodyS, MirelTheme.Micro])
        {
            Restyle(style, wraps: true);
            if (line1.PreferredHeight <= HeightOfTwoLines())
                return;
        }
        // Both sizes were too tall, so the smaller one stays and the body grows, not the slot's
        // own rectangle. Text 70 high in a slot of 48 needs 70 + 4 - 48 = 26 more, if Growth
        // allows it. Growth must not be negative, or Math.Clamp throws.
        body.SizeDelta = new(0, Math.Clamp(line1.PreferredHeight + 2 * Air - Rect.Height, 0, Growth));
    }

    void Restyle(MirelTextStyle style, bool wraps)
    {
        MirelWidgets.Restyle(line1, style, line1.Color, Anchor.MiddleLeft);
        line1.Wraps = wraps;
        line1.Cuts = wraps;
    }

    /// <summary>
    /// Measures a sample in line1 itself, so the result holds for the style set last and the call
    /// must follow Restyle. The extra 1 is slack for the comparison, and the real text is put back
    /// before returning.
    /// </summary>
    float HeightOfTwoLines()
    {
        string text = line1.Text;
        line1.Text = "Ag\nAg";
        float height = line1.PreferredHeight + 1;
        line1.Text = text;
        return height;
    }
}
