/*
 * Checks the rules that turn server texts, amounts, ids and widths into what the skins show. Each
 * test hands values straight to a static method and compares the result, so no client is started
 * and no time passes.
 */
using Salon.Client.Mirel.Core;
using Salon.Client.Skins;
using Salon.Engine;

namespace Salon.Client.Tests.Skins;

public class RulesTests
{
    /// <summary>
    /// Case and outer spaces are ignored. A network error takes its detail from the brackets,
    /// without brackets from the first line, and with empty ones from a fixed sentence. A text that
    /// fits no rule gives Unknown and not an error.
    /// </summary>
    [Theory]
    [InlineData(" \n", LoginState.Idle, null)]
    [InlineData("  please wait establishing a connection.. ", LoginState.Connecting, null)]
    [InlineData("Can't connect to server (Connection refused)!\nPlease check", LoginState.NetworkError, "Connection refused")]
    [InlineData("Can't connect to server! \n Please check", LoginState.NetworkError, "Can't connect to server!")]
    [InlineData("Can't connect to server ()", LoginState.NetworkError, "Check your internet connection.")]
    [InlineData("Maintenance until noon", LoginState.ServerUnavailable, null)]
    [InlineData("Network is not Responded Properly..Please try to login Again", LoginState.Timeout, null)]
    [InlineData("Login failed (error 99). Please try again", LoginState.SignInFailed, "Login failed (error 99). Please try again")]
    [InlineData("Something new", LoginState.Unknown, null)]
    public void A_status_text_is_parsed(string text, LoginState state, string? detail) =>
        Assert.Equal((state, detail), (LoginStatus.Map(text).State, LoginStatus.Map(text).Detail));

    /// <summary>
    /// The space from cardLeft to the right edge is 464 at widths 600 and 1000, and 580 at 1600, so
    /// it stops shrinking in narrow windows. The stage then begins at 40 (256 - 216 and 144 - 104),
    /// and at 600 it reaches 248, behind the card.
    /// </summary>
    [Theory]
    [InlineData(1000, 536, 256, 432)]
    [InlineData(1600, 1020, 506, 760)]
    [InlineData(600, 136, 144, 208)]
    public void The_sign_in_has_two_columns(float width, float cardLeft, float stageCentre, float diameter)
    {
        var layout = LoginMath.Compute(width);
        Assert.Equal((cardLeft, stageCentre, diameter), (layout.CardL, layout.Cx, layout.D));
    }

    /// <summary>
    /// Double spaces, line breaks, brackets, the final full stop and the # and quotation marks
    /// disappear, and two misspellings are corrected.
    /// </summary>
    [Fact]
    public void Notices_are_split_into_ticker_items() => Assert.Equal(
        [new MarqueeItem("NO CASH", "or prizes"), new("", "18+ ONLY"), new("", "Winnings are a surprise")],
        LoginMath.MarqueeItems("NO  CASH (or)\nprizes.", "18+ ONLY", LoginMath.Notices(" # \"Winings are a suprise\" #")));

    /// <summary>
    /// Halves are rounded away from zero (0.125 gives 0.13), whole results lose their decimals, and
    /// a tiny negative loses its sign. Abbreviations are cut off, not rounded: 1,999,999 gives
    /// 1.99M. B is the largest unit, so 1.5e12 becomes 1500B.
    /// </summary>
    [Theory]
    [InlineData(1234.5, "1,234.50", "1,234.50")]
    [InlineData(2.999, "3", "3")]
    [InlineData(0.125, "0.13", "0.13")]
    [InlineData(-0.004, "0", "0")]
    [InlineData(99_999.999, "100,000", "100,000")]
    [InlineData(-150_000, "-150,000", "-150K")]
    [InlineData(1_999_999, "1,999,999", "1.99M")]
    [InlineData(1.5e12, "1,500,000,000,000", "1500B")]
    [InlineData(double.NaN, "—", "—")]
    public void Amounts_are_written_in_full_or_abbreviated(double value, string full, string compact) =>
        Assert.Equal((full, compact), (BalanceFormat.Format(value), BalanceFormat.FormatCompact(value)));

    /// <summary>
    /// 1e400 is beyond the range of a double and must be refused, not read as infinity. The tuple
    /// is evaluated from left to right, so read is set before it is compared.
    /// </summary>
    [Theory]
    [InlineData(" $1,234.50 ", true, 1234.5)]
    [InlineData("1e400", false, 0)]
    [InlineData(null, false, 0)]
    public void A_written_amount_can_be_parsed(string? text, bool isRead, double value) =>
        Assert.Equal((isRead, value), (BalanceFormat.TryParse(text, out var read), read));

    /// <summary>
    /// Success is recognised by the colour in the tag, in either case, even when the words are
    /// unknown. Tags are then removed, and a text with nothing else gives null. "&lt;2" and "&lt;a
    /// b&gt;" are not tags and stay.
    /// </summary>
    [Theory]
    [InlineData("<b></b>", null, false, PasswordField.None)]
    [InlineData("<color=#11F02EFF>Successfully New Password Updated</color>", "Password updated.", true, PasswordField.None)]
    [InlineData("<COLOR=#11f02eff>Done</color>", "Done", true, PasswordField.None)]
    [InlineData("invalid old password", "The current password is incorrect.", false, PasswordField.Current)]
    [InlineData("Required to fill all Fields", "Please fill in all three fields.", false, PasswordField.EmptyOnes)]
    [InlineData("1 <2 <a b>", "1 <2 <a b>", false, PasswordField.None)]
    public void An_answer_to_a_password_change_is_parsed(string text, string? message, bool success, PasswordField marked) =>
        Assert.Equal((message, success, marked),
            PasswordStatus.Map(text) is var info ? (info.Message, info.Success, info.Fields) : default);

    /// <summary>
    /// A capital starts a new word, even straight after another capital, but a digit doesn't. Runs
    /// of underscores and hyphens become one space, and none is left at the ends.
    /// </summary>
    [Theory]
    [InlineData("SpecialAmRouletteTimer", "SPECIAL AM ROULETTE TIMER")]
    [InlineData("ERoulette36", "E ROULETTE36")]
    [InlineData("_dice__twister-", "DICE TWISTER")]
    public void A_rooms_id_is_turned_into_words(string id, string words) => Assert.Equal(words, RoomCopy.Humanise(id));

    /// <summary>
    /// Timer moves to the ribbon for some rooms but stays in the name of Cricket Timer. An unknown
    /// id is its own name and has no ribbon.
    /// </summary>
    [Theory]
    [InlineData("RouletteNeighboursMiniTimer", "Neighbours", "MINI TIMER")]
    [InlineData("DorarWheelTimer", "Dorar Wheel", "TIMER")]
    [InlineData("KivoCricketTimer", "Cricket Timer", null)]
    [InlineData("Unheard", "Unheard", null)]
    public void A_small_tile_has_a_name_and_maybe_a_ribbon(string id, string name, string? ribbon) =>
        Assert.Equal((name, ribbon), MirelLobbyTiles.SoonName(id));

    [Fact]
    public void Every_room_in_the_catalogue_has_a_title() =>
        Assert.Equal(["Tamber", "Blackjack"], Skinned.AllRooms.Split('`').Where(id => ModernTheme.GameName(id) == id));
}
