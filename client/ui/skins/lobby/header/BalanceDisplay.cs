/*
 * Shows the points balance and animates its changes. Poll reads the balance and hands a new one to
 * ShowBalance, which picks a starting number, chooses a text size and format that fit both ends of
 * the count, and runs the tween through SetBalanceText. Later changes also flash the ring, and
 * gains float up from a second label. BuildBalance must come before Poll, as it creates the
 * labels. NaN stands for an unknown balance throughout.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The player's points. The number counts up or down to each new balance; a change flashes, and a gain floats up.
sealed class BalanceDisplay(Component skin, LobbyScript lobby, NetworkManager? nm)
{
    const float RingAlpha = 0.3f, SmallSize = 22;
    /// A gain floats up to the line under the header, never over the number.
    const float GainRise = 24;

    Label balanceValue = null!, deltaText = null!;
    Picture balanceRing = null!;
    Vector2 gainPlace;
    /// <summary>
    /// balanceTarget is the balance last read. balanceShown is the number on display, which lags
    /// behind it while a count is running.
    /// </summary>
    double balanceTarget = double.NaN, balanceShown = double.NaN;
    bool balanceCompact;
    Tween? countTween, flashSeq, deltaSeq;

    /// Returns its left edge.
    public float BuildBalance(NodeRect header, float right, float cy, bool compact)
    {
        var (width, height) = compact ? (220, 56) : (260, 60);
        var box = MirelLobbyUi.Rect("Balance", header, right - width, cy - height / 2, width, height);
        balanceRing = MirelLobbyUi.Plate(box, 10, MirelTheme.Surface2, RingAlpha);
        MirelLobbyUi.Image("Chip", box, MirelArt.PointsChip, Color.White, 14, height / 2 - 18, 36, 36);
        MirelLobbyUi.Text("Caption", box, "POINTS", MirelTheme.Label, MirelTheme.TextMuted, Anchor.UpperRight, 60, 4, width - 76, 18);
        balanceValue = MirelLobbyUi.Text(
            "Value", box, "", MirelTheme.Numeric, Color.White, Anchor.LowerRight, 60, height - 35, width - 76, 34);
        MirelFx.Foil(balanceValue, 1);
        // Starts 48 below the box's lower edge and rises 24, so it ends 24 below that edge.
        deltaText = MirelLobbyUi.Text(
            "Gain", box, "", MirelTheme.BtnS, MirelTheme.Gold100, Anchor.UpperRight, 60, height + 2 * GainRise, width - 76, 24);
        (gainPlace, deltaText.Node.Active) = (deltaText.Rect.AnchoredPosition, false);
        // Measuring leaves a trial text in the label, so SetBalanceText has to follow. After a
        // rebuild this restores the number shown before.
        FitBalance(balanceTarget, balanceTarget);
        SetBalanceText(balanceShown);
        return right - width;
    }

    public void Poll()
    {
        var balance = ReadBalance();
        // Equals treats NaN as equal to NaN. With != an unknown balance would count as new at each
        // poll.
        if (!balance.Equals(balanceTarget))
            ShowBalance(balance);
    }

    /// <summary>
    /// The network manager's balance comes first. Without one, the lobby's label is parsed, and a
    /// text that does not parse gives NaN.
    /// </summary>
    double ReadBalance() => nm?.HouseBalance ?? (BalanceFormat.TryParse(lobby.realChips?.Text, out var written) ? written : double.NaN);

    void ShowBalance(double balance)
    {
        // Also true when a balance returns after being unknown. Such a change counts up without a
        // flash or a floating gain.
        var isFirst = double.IsNaN(balanceTarget);
        balanceTarget = balance;
        countTween?.Kill();
        if (double.IsNaN(balance))
        {
            SetBalanceText(balance);
            return;
        }
        // Reads the remembered balance, so it must run before RememberBalance overwrites it.
        var from = LobbyRules.CountFrom(balanceShown, MirelSession.HasBalance, MirelSession.LastBalance);
        MirelSession.RememberBalance(balance);
        FitBalance(balance, from);
        SetBalanceText(from);
        if (from == balance)
            return;
        // The tween runs from 0 to 1 and is scaled to the distance: from 100 to 250, half way
        // shows 175. The last step writes the exact balance, free of rounding left over from the
        // float.
        countTween = Tweens.To(skin, () => 0f, t => SetBalanceText(from + (balance - from) * t), 1, isFirst ? 0.7 : 0.6)
            .Eased(Ease.OutCubic).RealTime().Then(() => SetBalanceText(balance));
        if (isFirst)
            return;
        flashSeq?.Kill();
        // A flash cut short may have left any opacity, so the ring is put back to its resting
        // value first.
        balanceRing.Color = MirelTheme.Gold300.WithAlpha(RingAlpha);
        flashSeq = Fades.RealSequence(balanceRing).Append(balanceRing.FadeTo(1, 0.25)).Append(balanceRing.FadeTo(RingAlpha, 0.45));
        if (from < balance)
            FloatGain(balance - from);
    }

    /// In full if both ends of the count fit, otherwise abbreviated.
    void FitBalance(double value, double start)
    {
        // Rounds as SetBalanceText will, so the width measured is the width shown: with a target
        // of 500, a start of 99.6 is measured as 100.
        start = double.IsInteger(value) ? Math.Round(start) : start;
        balanceCompact = !FitsAt(BalanceFormat.Format(value), BalanceFormat.Format(start));
        // Called for its effect on the label's size. If even the short form is too wide, the size
        // stays at SmallSize.
        if (balanceCompact)
            FitsAt(BalanceFormat.FormatCompact(value), BalanceFormat.FormatCompact(start));
    }

    bool FitsAt(string value, string start)
    {
        // Tries the larger size first and leaves the label at the first size where both texts fit.
        foreach (var size in (ReadOnlySpan<float>)[MirelTheme.Numeric.Size, SmallSize])
        {
            balanceValue.Size = size;
            if (Fits(start) && Fits(value))
                return true;
        }
        return false;
    }

    bool Fits(string text)
    {
        // The label itself is the ruler, so its text is overwritten here and the caller must set
        // the real one afterwards.
        balanceValue.Text = text;
        return MirelTracking.Width(balanceValue) <= balanceValue.Rect.Width;
    }

    /// When the new balance is whole, the count shows whole numbers only.
    void SetBalanceText(double shown)
    {
        // The unrounded number is kept, so a count that is interrupted can go on from its true
        // position.
        balanceShown = shown;
        shown = double.IsInteger(balanceTarget) ? Math.Round(shown) : shown;
        balanceValue.Text = balanceCompact ? BalanceFormat.FormatCompact(shown) : BalanceFormat.Format(shown);
    }

    void FloatGain(double delta)
    {
        // One label serves all gains. A new gain stops the old float and resets place and colour,
        // which that float had moved and faded.
        deltaSeq?.Kill();
        var gain = deltaText;
        (gain.Text, gain.Color, gain.Rect.AnchoredPosition, gain.Node.Active) =
            (BalanceFormat.FormatDelta(delta), MirelTheme.Gold100, gainPlace, true);
        deltaSeq = Fades.RealSequence(gain)
            .Append(gain.Rect.AnchoredTo(gainPlace + new Vector2(0, GainRise), 0.9).Eased(Ease.OutCubic))
            .Join(gain.FadeTo(0, 0.9).Eased(Ease.InQuad))
            .Then(() => gain.Node.Active = false);
    }
}
