/*
 * Checks the extension methods for callbacks, lists, dictionaries, text, casts and enum
 * attributes. Much of it concerns failure: which default comes back, what is logged, and whether
 * the exception names the index, key or types involved. The callback test reads the captured log,
 * so the class runs in the "log" collection; the private enum Age serves the attribute test.
 */
using System.Threading;
using System.ComponentModel;
using System.Text;
using com.stonecrow.common.logging;
using com.stonecrow.common.utils;
using com.stonecrow.extensions;

[Collection("log")]
public class ExtensionsTests
{
    [Fact]
    public void A_failing_callback_is_logged_and_ends_the_call()
    {
        using var capture = new LogCapture();
        var calls = 0;
        Action<int> handlers = _ => calls++;
        handlers += _ => throw new InvalidOperationException("boom");
        handlers += _ => calls++;
        handlers.SCSafeInvoke(1);
        // The handlers run in order and the second one throws, so the third is never reached. The
        // exception goes to the log and not to the caller.
        Assert.Equal(1, calls);
        Assert.Equal(DebugLevel.Error, Assert.Single(capture.Entries).Level);

        Assert.Equal(5, ((Func<int>?)null).SCSafeInvoke(5, "port"));
        // Still one entry: a missing callback gives the default silently, while a throwing one
        // gives it and logs the word passed along.
        Assert.Single(capture.Entries);
        Func<int> broken = () => throw new InvalidOperationException();
        Assert.Equal(5, broken.SCSafeInvoke(5, "port"));
        Assert.Equal("port", capture.Last.Parameters!.GetPairValue("SpecifyingError"));
    }

    [Fact]
    public void Wrong_indexes_and_keys_are_named()
    {
        // A List and an array must fail with the same message, though they are different
        // implementations of IList.
        IList<int>[] lists = [new List<int> { 1, 2, 3 }, new[] { 1, 2, 3 }];
        foreach (var list in lists)
        {
            Assert.Equal("Argument is out of range (index=3, count=3).", Assert.Throws<ArgumentOutOfRangeException>(() => list.GetValueEx(3)).Message);
            Assert.Equal("Argument is out of range (index=-1, count=3).", Assert.Throws<ArgumentOutOfRangeException>(() => list.SetValueEx(-1, 0)).Message);
            Assert.Equal(9, list.GetValueExSafe(3, 9));
        }

        var map = new OrderedDictionary<int, string> { [7] = "x" };
        Assert.Equal("x", map.GetValueEx(7));
        // Key 7 stands at position 0, so this also shows that the number is taken as a key and not
        // as a position.
        Assert.Equal("The key is not found in the dictionary (key='0').", Assert.Throws<KeyNotFoundException>(() => map.GetValueEx(0)).Message);
        Assert.Equal("An element with the same key already exists in the dictionary (key='7').",
            Assert.Throws<ArgumentException>(() => map.AddValueEx(7, "y")).Message);
        Assert.Equal("d", map.GetValueExSafe(8, "d"));
    }

    [Fact]
    public void Texts_accept_missing_values()
    {
        Assert.Equal("null", ((string?)null).ToStringNullable());
        Assert.Equal("null", ((int[]?)null).ToCollectionCountNullable());
        Assert.Equal("[null, a]", new HashSet<string?> { null, "a" }.ToFormattedString());
        Assert.Equal("[]", new HashSet<string>().ToFormattedString());
        Assert.Equal("Error (4)", DebugLevel.Error.ToFormattedEnum());
        // A number without a member in the enum is printed alone.
        Assert.Equal("9", ((DebugLevel)9).ToFormattedEnum());
        // Never started and without a name; the id is written in hexadecimal.
        var thread = new Thread(() => { });
        Assert.Equal("NotSpecified@" + thread.ManagedThreadId.ToString("X"), thread.ToThreadFullNameNullable());
        // A delimiter is skipped while the builder is empty, so "!" is missing. Only the first
        // letter is lowered: "ABc" becomes "aBc".
        Assert.Equal(", aBc", new StringBuilder().AppendDelimiter("!").Append(", ").AppendLowerCamelCase("ABc").ToString());
        Assert.False(TripleBoolean.None.ToBool());
    }

    [Fact]
    public void A_wrong_cast_names_both_types()
    {
        // Null passes any cast to a reference type; only a real object of the wrong type fails.
        Assert.Null(Extensions.Cast<string>(null));
        var error = Assert.Throws<InvalidCastException>(() => Extensions.Cast<string>(1));
        Assert.Equal("Invalid cast type (expectedClass=String, actualClass=Int32)", error.Message);
        Assert.NotNull(error.InnerException);
    }

    [Fact]
    public void Finds_attributes_of_members()
    {
        Assert.Equal("old", Age.Old.GetAttributeOfType<DescriptionAttribute>().Description);
        Assert.Null(Age.New.GetAttributeOfType<DescriptionAttribute>());
        // A member without the attribute gives null, but a value that is no member at all throws.
        Assert.Throws<ArgumentException>(() => ((Age)9).GetAttributeOfType<DescriptionAttribute>());
    }

    private enum Age
    {
        New,
        [Description("old")] Old,
    }
}
