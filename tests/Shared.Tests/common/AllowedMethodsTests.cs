/*
 * Checks that AllowedMethods runs only delegates listed in its table, found by a text such as
 * "ui.shop.Shop:Open", with arguments converted from text. The constructor builds a table whose
 * delegates write to the shared list called, so a test sees what ran and with which values. One
 * test covers successful calls; the other goes through the reasons for refusal and compares the
 * logged text. The log is shared, so the class belongs to the "log" collection, whose tests xUnit
 * doesn't run in parallel.
 */
using com.stonecrow.common.logging;
using com.stonecrow.common.utils;
using com.stonecrow.vyr.entities.tms;

[Collection("log")]
public class AllowedMethodsTests
{
    private readonly List<object?> called = [];
    private readonly AllowedMethods methods;

    public AllowedMethodsTests()
    {
        // Some entries exist to cause conflicts: Twice has two overloads that both accept "1", and
        // Page stands in two namespaces, so its short name is ambiguous.
        methods = new AllowedMethods(
            new AllowedMethod("ui.shop", "Shop", "Open", () => called.Add("open")),
            new AllowedMethod("ui.shop", "Shop", "Show", (byte id, DebugLevel level) => called.AddRange([id, level])),
            new AllowedMethod("ui.shop", "Shop", "List", (int[] ids, List<string> names) => called.AddRange([ids, names])),
            new AllowedMethod("ui.shop", "Shop", "Fail", new Action(() => throw new InvalidOperationException("boom"))),
            new AllowedMethod("ui.shop", "Shop", "Twice", (int a) => called.Add(a)),
            new AllowedMethod("ui.shop", "Shop", "Twice", (string a) => called.Add(a)),
            new AllowedMethod("ui.old", "Page", "Open", () => called.Add("old")),
            new AllowedMethod("ui.new", "Page", "Open", () => called.Add("new")));
    }

    private static TMSMethodArgument Text(string? value) => new TMSMethodPrimitiveArgument { Value = value };

    private static TMSMethodArgument Texts(params string[]? values) => new TMSMethodListArgument { Values = values };

    [Fact]
    public void Runs_what_the_table_holds()
    {
        // Spaces around the parts are ignored. The namespace may be left out when the type name is
        // unique, and null arguments count as none.
        Assert.True(methods.Invoke(" ui.shop . Shop : Open ", null));
        Assert.True(methods.Invoke("Shop:Open", []));
        Assert.True(methods.Invoke("ui.new.Page:Open", null));
        Assert.Equal(["open", "open", "new"], called);
        called.Clear();
        Assert.True(methods.Invoke("Shop:Show", [Text(" 7 "), Text("Info")]));
        // An enum argument may be given as a name or a number: "4" becomes DebugLevel.Error.
        Assert.True(methods.Invoke("Shop:Show", [Text("8"), Text("4")]));
        Assert.Equal([(byte)7, DebugLevel.Info, (byte)8, DebugLevel.Error], called);
        called.Clear();
        Assert.True(methods.Invoke("Shop:List", [Texts("1", "2"), Texts("a", "b")]));
        // A list argument without values arrives as null, while one empty string stays a list with
        // one item.
        Assert.True(methods.Invoke("Shop:List", [Texts(null), Texts("")]));
        Assert.Equal([new[] { 1, 2 }, new List<string> { "a", "b" }, null, new List<string> { "" }], called);
    }

    /// <summary>
    /// Enum names are matched by case, so "info" fails. "300" is a number but too large for a byte,
    /// which gives a different message from "x". A null argument is refused, unlike a list argument
    /// whose Values are null.
    /// </summary>
    public static TheoryData<string?, TMSMethodArgument?[]?, string> Failures => new()
    {
        { " ", null, "Method name is null or empty" },
        { "Shop.Open", null, "Invalid method name" },
        { "System.Environment:Exit", [Text("1")], "Type is not found" },
        { "Page:Open", null, "Found too many types" },
        { "Shop:Open", [Text("1")], "Method is not found" },
        { "Shop:Twice", [Text("1")], "Was found two suitable method" },
        { "Shop:Show", [Text("1"), null], "Argument is null" },
        { "Shop:Show", [Text("x"), Text("Info")], "Failed to convert the value of the argument" },
        { "Shop:Show", [Text("1"), Text("info")], "Failed to convert the value of the argument" },
        { "Shop:Show", [Texts("1"), Text("Info")], "Failed to convert the value of the argument" },
        { "Shop:List", [Texts("1", "x"), Texts()], "Failed to convert the value of the argument" },
        { "Shop:List", [Text("1"), Texts()], "Failed to convert the value of the argument" },
        { "Shop:Show", [Text("300"), Text("Info")], "Unhandled exception during convert the value of the argument" },
        { "Shop:Fail", null, "Invoke method exception" },
    };

    [Theory, MemberData(nameof(Failures))]
    public void Logs_why_it_runs_nothing(string? name, TMSMethodArgument?[]? args, string reason)
    {
        using var capture = new LogCapture();
        Assert.False(methods.Invoke(name, args));
        Assert.Equal("InvokeStaticMethod::" + reason, capture.Last.Short);
        // Holds for Fail too, as its delegate throws before it records anything. A bad second
        // argument must also stop the call, though the first was converted.
        Assert.Empty(called);
    }
}
