/*
 * Fixes the contract of the two containers that carry message parameters. NetObject keeps typed
 * values under string keys in the order they were first put, and NetArray keeps a list of such
 * objects in which null is allowed. Both hold references to what they are given, so independence
 * comes only from a deep copy. Getters are strict about types but lenient about absent keys.
 */
namespace Salon.Net.Tests;

public class ContainerTests
{
    [Fact]
    public void A_key_that_is_set_again_keeps_its_position_and_gets_the_new_value_and_type()
    {
        var bag = new NetObject();
        bag.PutInt("b", 1);
        bag.PutInt("a", 2);
        // Replaces both value and type of "b" in place, so it stays ahead of "a" and the size
        // remains 2.
        bag.PutDouble("b", 3.5);

        Assert.Equal(["b", "a"], bag.GetKeys());
        Assert.Equal(2, bag.Size());
        Assert.Equal(NetDataType.DOUBLE, bag.DataTypeOf("b"));
        Assert.Equal(3.5, bag.GetDouble("b"));
    }

    [Fact]
    public void Many_keys_are_found_and_stay_in_order()
    {
        // Enough keys to test lookup beyond a handful. Putting key50 again must neither move it
        // nor add an entry, and the search distinguishes upper and lower case.
        var names = Enumerable.Range(0, 100).Select(number => $"key{number}").ToArray();
        var bag = new NetObject();
        foreach (var name in names)
            bag.PutUtfString(name, name);
        bag.PutUtfString("key50", "again");

        Assert.Equal(names, bag.GetKeys());
        Assert.Equal("key7", bag.GetUtfString("key7"));
        Assert.Equal("again", bag.GetUtfString("key50"));
        Assert.Equal("key99", bag.GetUtfString("key99"));
        Assert.False(bag.ContainsKey("KEY7"));
    }

    [Fact]
    public void A_missing_key_returns_the_default_of_its_type()
    {
        var bag = new NetObject();

        Assert.False(bag.GetBool("x"));
        Assert.Equal(0, bag.GetInt("x"));
        Assert.Equal(0.0, bag.GetDouble("x"));
        Assert.Null(bag.GetUtfString("x"));
        Assert.Null(bag.GetIntArray("x"));
        Assert.Null(bag.GetNetObject("x"));
        Assert.Null(bag.GetClass("x"));
        // The getters answer an absent key with a default, but there is no default type, so this
        // one throws, with the key as its message.
        Assert.Equal("x", Assert.Throws<KeyNotFoundException>(() => bag.DataTypeOf("x")).Message);
    }

    [Fact]
    public void Numbers_are_never_converted()
    {
        var bag = new NetObject();
        bag.PutDouble("chips", 7);

        // Even a whole number such as 7 stays a double. Reading it with another type's getter is
        // an error that names the key and both types, where an absent key would quietly give 0.
        var error = Assert.Throws<InvalidCastException>(() => bag.GetInt("chips"));

        Assert.Equal("NetObject key 'chips' holds DOUBLE, requested INT", error.Message);
    }

    [Fact]
    public void A_null_key_is_rejected_and_changes_nothing()
    {
        var bag = new NetObject();

        Assert.Equal("key", Assert.Throws<ArgumentNullException>(() => bag.PutInt(null!, 1)).ParamName);
        // The key is checked before anything is stored.
        Assert.Equal(0, bag.Size());
    }

    [Fact]
    public void A_copy_shares_no_mutable_data()
    {
        int[] numbers = [1, 2];
        var bet = new NetObject();
        bet.PutInt("amount", 10);
        var bets = new NetArray();
        // The same bet is placed in the array and directly under "first", so the copy has to
        // detach it in both places.
        bets.AddNetObject(bet);
        bets.AddNetObject(null);
        var original = new NetObject();
        original.PutIntArray("numbers", numbers);
        original.PutNetArray("bets", bets);
        original.PutNetObject("first", bet);

        var copy = original.DeepCopy();
        // These changes come after the copy. The original shows the 99 because it holds the
        // caller's own array, while the copy keeps the 1.
        numbers[0] = 99;
        bet.PutInt("amount", 500);
        // Removes the null entry from the source list only; the copied list must still have it at
        // index 1.
        bets.RemoveElementAt(1);

        Assert.Equal([99, 2], original.GetIntArray("numbers")!);
        Assert.Equal([1, 2], copy.GetIntArray("numbers")!);
        Assert.Equal(10, copy.GetNetObject("first")!.GetInt("amount"));
        Assert.Equal(10, copy.GetNetArray("bets")!.GetNetObject(0)!.GetInt("amount"));
        Assert.Null(copy.GetNetArray("bets")!.GetNetObject(1));
        // Copying null gives null, so a caller need not check first.
        Assert.Null(NetObject.CopyOf(null));
        Assert.Null(NetArray.CopyOf(null));
    }

    [Fact]
    public void Dumps_show_type_and_value_on_one_line()
    {
        var child = new NetObject();
        child.PutInt("a", 5);
        child.PutUtfString("b", "x");
        var list = new NetArray();
        list.AddNetObject(child);
        list.AddNetObject(null);
        var bag = new NetObject();
        bag.PutNetArray("list", list);
        bag.PutNetArray("empty", new NetArray());
        bag.PutBool("on", true);
        bag.PutDouble("d", 0.1);
        bag.PutDoubleArray("da", [1.5, -2]);
        bag.PutUtfStringArray("sa", ["p", "q"]);
        // A null string still has its type, and the dump shows it as such.
        bag.PutUtfString("none", null);

        Assert.Equal("{ }", new NetObject().GetDump());
        // Entries appear in the order they were put, each closed by a semicolon. Items of a list
        // of objects are separated by a comma and a space, those of a plain array by a comma
        // alone, and an empty list is written without inner spaces.
        Assert.Equal(
            "{ list: (NET_ARRAY) [(NET_OBJECT) { a: (INT) 5; b: (UTF_STRING) x; }, (NET_OBJECT) null];"
            + " empty: (NET_ARRAY) []; on: (BOOL) True; d: (DOUBLE) 0.1; da: (DOUBLE_ARRAY) [1.5,-2];"
            + " sa: (UTF_STRING_ARRAY) [p,q]; none: (UTF_STRING) null; }",
            bag.GetDump());
    }

    [Fact]
    public void An_array_returns_copies_and_can_remove_its_objects()
    {
        var first = new NetObject();
        var second = new NetObject();
        var array = new NetArray();
        array.AddNetObject(first);
        array.AddNetObject(second);

        // One place longer than needed, to show that copying begins at the given index and leaves
        // the place before it null.
        var places = new object?[3];
        array.CopyTo(places, 1);

        Assert.Equal([first, second], array.Cast<object>());
        Assert.Equal([null, first, second], places);
        // Removing at an index outside the array returns null and changes nothing, whereas reading
        // at such an index throws.
        Assert.Null(array.RemoveElementAt(-1));
        Assert.Null(array.RemoveElementAt(2));
        Assert.Equal(2, array.Size());
        // Removal hands back the stored object itself, and the later ones move down: second is
        // then at 0, and index 1 no longer exists.
        Assert.Same(first, array.RemoveElementAt(0));
        Assert.Same(second, array.GetNetObject(0));
        Assert.Throws<ArgumentOutOfRangeException>(() => array.GetNetObject(1));
    }
}
