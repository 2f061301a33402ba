/*
 * Checks helpers for text, time, encryption, scene parts, map files and technical messages. Money
 * and time texts are assembled from localized units, so the constructor first puts those few
 * strings into the static ClientContext.Localization. The remaining tests are mostly tables of
 * input and expected output, and the rows at the limits define the behaviour. Only the test that
 * hides scene parts starts a headless engine.
 */
using System.Numerics;
using com.stonecrow.common.logging;
using com.stonecrow.common.utils;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using Engine;

[Collection("engine")]
public class ClientUtilsTests
{
    public ClientUtilsTests()
    {
        // Ids 93 to 96 are the patterns for days, hours, minutes and seconds, and 100015 is the
        // sign that follows shortened amounts of money.
        ClientContext.Localization.CurrentStrings = new() { [93] = "{0}d", [94] = "{0}h", [95] = "{0}m", [96] = "{0}s", [100015] = "W" };
    }

    /// <summary>
    /// Amounts below 100,000 are written out. From there on they are divided by 10,000 and cut, not
    /// rounded: 2,147,483,647 gives 214748W.
    /// </summary>
    [Theory]
    [InlineData(99_999, "99999")]
    [InlineData(-5, "-5")]
    [InlineData(100_000, "10W")]
    [InlineData(int.MaxValue, "214748W")]
    public void Money(int money, string expected) => Assert.Equal(expected, Utils.FormatMoney(money));

    /// <summary>
    /// The second number limits how many units are shown: 90,061 is 1d 1h 1m 1s and is cut after
    /// two, three or four of them. Units of zero are left out, but not by a simple count: 86,465
    /// with three gives 1d1m without its 5 seconds, while 86,405 with two gives 1d5s. A negative
    /// time gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(86_400, 1, "1d")]
    [InlineData(86_400, 2, "1d")]
    [InlineData(90_061, 2, "1d1h")]
    [InlineData(90_061, 3, "1d1h1m")]
    [InlineData(90_061, 4, "1d1h1m1s")]
    [InlineData(86_465, 3, "1d1m")]
    [InlineData(86_405, 2, "1d5s")]
    [InlineData(11_045, 2, "3h4m")]
    [InlineData(245, 2, "4m5s")]
    [InlineData(-1, 2, "")]
    public void Remaining_time(long seconds, int showCount, string expected) => Assert.Equal(expected, Utils.GetRemainTime(seconds, showCount));

    /// <summary>
    /// The last row shows that a closing tag that was cut short is removed too.
    /// </summary>
    [Theory]
    [InlineData("[ff0000]Hello[-]", "Hello")]
    [InlineData("Hello", "Hello")]
    [InlineData("Hello[-", "Hello")]
    public void Text_without_colour(string text, string expected) => Assert.Equal(expected, Utils.RemoveTextColor(text));

    [Fact]
    public void Digests_and_encrypts()
    {
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", Utils.GetStringMd5("abc"));
        // The text mixes ASCII and Chinese characters, so the expected value also fixes how
        // characters are turned into bytes.
        Assert.Equal("QncB1C0rHQoZ1eRiPM4dsZtRi9pNrp7sqvX76cFXvrrIHXL6", Convert.ToBase64String(Utils.XXteaEncrypt("Hello World! 你好，中国！", "1234567890")!));
        Assert.Empty(Utils.XXteaEncrypt("", "k")!);
        Assert.Equal([1, 2, -3], Utils.SplitToListInt("1, 2,-3", ','));
        // Spaces around a number are accepted, but an empty item is an error and is not skipped.
        Assert.Throws<FormatException>(() => Utils.SplitToListInt("1,,2", ','));
    }

    [Fact]
    public void Hides_without_deactivating()
    {
        using var host = EngineHost.Headless();
        var transform = new SceneObject("part").Transform;
        Utils.SetUIEnable(transform, false);
        // Hiding moves the part far away on all three axes, so showing it again needs the position
        // to return to. SetUIEnable2 hides by scaling to zero instead.
        Assert.Equal(new Vector3(10000), transform.LocalPosition);
        Utils.SetUIEnable(transform, true, new Vector3(1, 2, 3));
        Assert.Equal(new Vector3(1, 2, 3), transform.LocalPosition);
        Utils.SetUIEnable2(transform, false);
        Assert.Equal(Vector3.Zero, transform.LocalScale);
        Assert.Equal(new Recti(0, 0, 1280, 720), ScreenUtils.GetScreenRect());
    }

    [Fact]
    public void Names_files_of_maps_and_kinds_of_missions()
    {
        // The folder is given once with a closing slash and once without; the result has a single
        // slash in both cases.
        Assert.Equal("maps/m1/minimap", MissionUtils.GetMinimapFilename("maps/m1/"));
        Assert.Equal("maps/m1/s.xml", MissionUtils.GetGaiFilename("maps/m1", "s"));
        Assert.Equal("m1", MissionUtils.CorrectMapFilename("maps/m1", "maps/"));
        Assert.Equal("other/m1", MissionUtils.CorrectMapFilename("other/m1", "maps/"));
        Assert.Equal([1, 2], Enumerable.Range(0, 12).Where(type => MissionUtils.IsMissionPvE(new MissionDescription { Type = type })));
    }

    /// <summary>
    /// A version is taken out only when it is unambiguous: with two candidates, as in "8.1 9.0",
    /// the text stays as it is.
    /// </summary>
    [Theory]
    [InlineData("Android OS 9 _API-28_", "9")]
    [InlineData("iOS 12.1", "12.1")]
    [InlineData("8.1 9.0", "8.1 9.0")]
    [InlineData(" 7.0 ", "7.0")]
    [InlineData("", "")]
    public void Version_of_the_system(string text, string expected) => Assert.Equal(expected, SCSystemInfo.NormalizeOSVersion(text));

    /// <summary>
    /// ErrorOnly shows a short form and Fully adds the details; for an exception these are its type
    /// and its second text, S. An unconfirmed message has no short form, so ErrorOnly leaves the
    /// line empty.
    /// </summary>
    public static TheoryData<ExplanatoryDebugInfo, string> Lines => new()
    {
        { ExplanatoryDebugInfo.CSMessage(EDIPInputStyle.ErrorOnly, DebugLevel.Error, typeof(string)), "CSCode: Error" },
        { ExplanatoryDebugInfo.CSMessage(EDIPInputStyle.Fully, DebugLevel.Error, typeof(string)), "CSCode: Error\nMessage: String" },
        { ExplanatoryDebugInfo.CSError(EDIPInputStyle.Never, DebugLevel.Error), "" },
        { ExplanatoryDebugInfo.Exception(EDIPInputStyle.ErrorOnly, new SCException("M", "S")), "Exception: SCException" },
        { ExplanatoryDebugInfo.Exception(EDIPInputStyle.Fully, new SCException("M", "S")), "SCException: S" },
        { ExplanatoryDebugInfo.NotConfirmedMessage(EDIPInputStyle.ErrorOnly, new LoginAnswer()), "" },
        { ExplanatoryDebugInfo.NotConfirmedMessage(EDIPInputStyle.Fully, new LoginAnswer()), "LoginAnswer.Status: STATUS_CONFIRMED (0)" },
    };

    [Theory, MemberData(nameof(Lines))]
    public void Technical_line_of_a_dialog(ExplanatoryDebugInfo info, string expected)
    {
        Assert.Equal(expected, info.ToString());
        // An empty line must not leave a trailing line break behind the dialog's text.
        Assert.Equal(expected == "" ? "1d" : "1d\n" + expected, DebugUtils.FormatDebugInfo("1d", info));
    }
}
