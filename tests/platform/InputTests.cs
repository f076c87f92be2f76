/*
 * Plays with a real window through synthetic mouse and keyboard events and checks the lines that
 * TriedWindow prints in answer. A test sends commands with Do, then blocks in WaitFor until the
 * expected line comes. Absence is checked only after a later event has been printed or some time
 * has passed, because output arrives with a delay. Tests that change the keyboard layout or the
 * mouse buttons start a screen of their own, as such settings hold for the whole display and would
 * disturb the tests that share one.
 */
namespace Salon.Platform.Tests;

[Collection(OnScreen.Name)]
public sealed class InputTests(VirtualScreen bare, ManagedScreen managed) : ScreenTests(bare)
{
    [Fact]
    public void Even_the_shortest_click_counts()
    {
        using var window = Open();
        // Press and release are 4 ms apart, so both can fall between two frames. Reading only the
        // button's state once per frame would miss such a click.
        CheckClicks(window, 20, click => $"mousemove {900 + click} 300 mousedown 1 sleep 0.004 mouseup 1");
    }

    [Fact]
    public void Under_a_window_manager_each_of_200_clicks_arrives_once()
    {
        using var window = Open(managed);
        window.Do("mousemove 900 400");
        CheckClicks(window, 200, _ => "click 1");
    }

    /// Each click must arrive exactly once. One by one: on a busy machine, a window manager itself loses some of a fast series.
    static void CheckClicks(StartedProgram window, int count, Func<int, string> make)
    {
        for (var click = 1; click <= count; click++)
        {
            window.Do(make(click));
            window.WaitFor($"click {click}");
        }
        // Gives a click that was counted twice the time to be printed before its absence is
        // checked.
        Thread.Sleep(200);
        Assert.DoesNotContain($"click {count + 1}", window.Lines);
    }

    [Fact]
    public void A_drag_goes_on_outside_of_the_window()
    {
        using var window = Open(managed);
        window.Do("mousemove 900 300 mousedown 1 mousemove 1000 300 sleep 0.5 mousemove 1700 300");
        // Printed only while the left button is held and the pointer is right of the stage, so it
        // proves that motion outside still reaches the program.
        window.WaitFor("dragged out");
        window.Do("mouseup 1 mousemove 900 300 click 1");
        window.WaitFor("click 1");
    }

    [Fact]
    public void Swapped_mouse_buttons_click_once()
    {
        using var screen = new VirtualScreen();
        using var window = Open(screen.Name);
        // Swaps the outer buttons: physical button 3 now acts as the left one, and 1 as the right
        // one.
        window.Run("xmodmap", "-e", "pointer = 3 2 1");
        for (var click = 1; click <= 5; click++)
        {
            window.Do($"mousemove {900 + click} 300 mousedown 3 sleep 0.004 mouseup 3");
            window.WaitFor($"click {click}");
        }
        // Must come before the next press, which is meant to print exactly this line.
        Assert.DoesNotContain("right click", window.Lines);
        window.Do("mousedown 1 sleep 0.004 mouseup 1");
        window.WaitFor("right click");
        Assert.DoesNotContain("click 6", window.Lines);
    }

    [Fact]
    public void What_is_typed_while_the_program_hangs_arrives_complete_and_in_order()
    {
        using var window = Open();
        // The stopped process reads nothing, so the events pile up. The click that gives the field
        // the focus waits in the same queue as the letters and must take effect before them.
        window.Signal("STOP");
        window.Do("mousemove 900 800 click 1 type --delay 5 Rouge_17_aabbccddeeffgghhiijj");
        window.Do("key Return");
        window.Signal("CONT");
        window.WaitFor("text Rouge_17_aabbccddeeffgghhiijj");
    }

    /// <summary>
    /// A number is the keycode of a physical key, so 24 is Q in the us layout and A in the fr one.
    /// Where the layout puts no Latin letter or digit on the key, a Latin name is still expected:
    /// Digit2 for é, V for a Greek letter. Num Lock stays on once pressed, so its case has to be
    /// the last.
    /// </summary>
    [Fact]
    public void Keys_follow_the_keyboard_layout()
    {
        using var screen = new VirtualScreen();
        using var window = Open(screen.Name);
        (string Layout, string Keys, string Name)[] cases =
        [
            ("us", "24", "Q"), ("fr", "24", "A"), ("fr", "11", "Digit2"), ("cz", "12", "Digit3"), ("us(dvorak)", "60", "V"),
            ("gr", "55", "V"), ("de", "91", "Delete"), ("de", "83", "Left"), ("de", "Num_Lock key 91", "PadPoint"),
        ];
        foreach (var (layout, keys, name) in cases)
        {
            window.Run("setxkbmap", layout);
            window.Do($"key {keys}");
            window.WaitFor($"key {name}");
        }
    }

    [Fact]
    public void AltGr_is_no_Alt()
    {
        using var screen = new VirtualScreen();
        using var window = Open(screen.Name);
        window.Run("setxkbmap", "de");
        // Enter is pressed while AltGr is down. Enter isn't delivered while Alt is held, so its
        // arrival shows that AltGr doesn't count as Alt.
        window.Do("keydown ISO_Level3_Shift key Return keyup ISO_Level3_Shift");
        window.WaitFor("key Enter");
        Assert.DoesNotContain("key Alt", window.Lines);
    }

    [Fact]
    public void No_key_stays_held_after_switching_windows()
    {
        using var window = Open(managed);
        window.Do("keydown alt");
        window.WaitFor("key Alt");
        // The second window takes the focus while Alt is down, so the release goes there and the
        // first window never hears of it.
        using var other = Open(managed);
        other.Do("keyup alt");
        Activate(window);
        // With Alt held, the game wouldn't get it.
        window.Do("key Return");
        window.WaitFor("key Enter");
    }

    [Fact]
    public void Switching_windows_ends_a_press_without_a_click()
    {
        using var window = Open(managed);
        window.Do("mousemove 900 300 mousedown 1 sleep 0.2");
        using var other = Open(managed);
        other.Do("mouseup 1");
        Activate(window);
        // Serves as a marker: once the right click is printed, a left click wrongly made from the
        // interrupted press would have been printed before it.
        window.Do("click 3");
        window.WaitFor("right click");
        Assert.DoesNotContain("click 1", window.Lines);
        window.Do("click 1");
        window.WaitFor("click 1");
    }

    /// An X error, which by default ends the program.
    [Fact]
    public void Copied_text_can_be_asked_for_by_a_program_that_vanishes()
    {
        using var window = Open();
        window.Do("mousemove 900 800 click 1 type Rouge");
        window.Do("key ctrl+a key ctrl+c sleep 0.3");
        // While the program is stopped, xclip asks for the copied text and is killed after half a
        // second. On waking, the program has to answer a window that no longer exists. The pause
        // before this leaves time for the copying itself.
        window.Signal("STOP");
        window.Run("sh", "-c", "timeout -s KILL 0.5 xclip -o -selection clipboard || true");
        window.Signal("CONT");
        window.Do("key ctrl+v key Return");
        window.WaitFor("text Rouge");
    }
}
