/*
 * Checks how event parameters turn into text with a type number, and how they are printed,
 * searched and shortened. The collection initialisers call the Add overload that fits the
 * parameter's enum and the value, so each entry in Values tests another overload or conversion.
 * NormalizeParameters changes the pairs it is given, which makes the order of calls in the last
 * test matter.
 */
using com.stonecrow.common.logging;
using com.stonecrow.common.utils;
using com.stonecrow.vyr.entities;

public class EventPairTests
{
    private static readonly DateTime date = new(2020, 5, 6, 7, 8, 9, DateTimeKind.Utc);

    /// <summary>
    /// Text of 20000 characters is cut to 16380 plus three dots. ulong.MaxValue becomes "-1", as
    /// its bits are read as a signed number. A value passed as object gets its type from what it
    /// holds: a byte gives 2, a float 3.
    /// </summary>
    public static TheoryData<ClientEventPairList, string, int> Values => new()
    {
        { new() { { CEParamNameS.Url, (string?)null } }, "null", 1 },
        { new() { { CEParamNameS.Url, (object?)null } }, "null", 1 },
        { new() { { CEParamNameS.Url, new string('x', 20000) } }, new string('x', 16380) + "...", 1 },
        { new() { { CEParamNameS.Url, DebugLevel.Info } }, "Info", 1 },
        { new() { { CEParamNameS.Url, (object)(byte)7 } }, "7", 2 },
        { new() { { CEParamNameS.Url, (object)1.5f } }, "1.5", 3 },
        { new() { { CEParamNameI.Attempt, ulong.MaxValue } }, "-1", 2 },
        { new() { { CEParamNameF.ValueF, 0.1 } }, "0.1", 3 },
        { new() { { CEParamNameF.ValueF, 1e20 } }, "1E+20", 3 },
        { new() { { CEParamNameD.ClientTime, date } }, "2020.05.06 07:08:09", 4 },
        { new() { { CEParamNameB.Debug, true } }, "True", 5 },
    };

    [Theory, MemberData(nameof(Values))]
    public void Writes_values_as_text(ClientEventPairList list, string value, int type)
    {
        var pair = Assert.Single(list);
        Assert.Equal((value, type), (pair.Value, pair.Type));
    }

    [Fact]
    public void Prints_and_finds_parameters()
    {
        var list = new ClientEventPairList { { CEParamNameI.Attempt, 2 }, { CEParamNameS.Url, "x" }, { CEParamNameS.Url, "y" } };
        Assert.Equal("Attempt=2, Url='x', Url='y'", list.ToString());
        // A key may occur more than once, and the first one wins.
        Assert.Equal("x", list.GetPairValue(CEParamNameS.Url));
        Assert.Equal("", list.GetPairValueSafe(CEParamNameS.Error, ""));
        // Keys are matched by case, so "url" doesn't find Url.
        Assert.Equal("The key is not find (key=url)", Assert.Throws<ArgumentException>(() => list.GetPairValue("url")).Message);
    }

    [Fact]
    public void Shortens_keys_and_values_until_they_fit()
    {
        var pairs = new ClientEventPairList { new ClientEventPair(new string('k', 130), new string('a', 40), 1), new ClientEventPair("b", "12345", 1) };
        // The long key shrinks to 125 + 3 = 128 characters, which with "b" makes the 129 returned.
        // Of the 154 allowed, 25 remain for values: "12345" keeps its 5 and the other gets 20,
        // dots included.
        Assert.Equal(129, ClientStringUtils.NormalizeParameters(pairs, 100, 129 + 25));
        Assert.Equal(new string('k', 125) + "...", pairs[0].Key);
        Assert.Equal([new string('a', 17) + "...", "12345"], pairs.Select(pair => pair.Value));

        // The shortened keys alone need 129, so a limit of 100 can't be met.
        Assert.Contains("lengthMax=100", Assert.Throws<SCException>(() => ClientStringUtils.NormalizeParameters(pairs, 100, 100)).Message);
        // An empty key is refused even when there is plenty of room.
        pairs[1].Key = "";
        Assert.Throws<ArgumentException>(() => ClientStringUtils.NormalizeParameters(pairs, 100, 1000));
    }
}
