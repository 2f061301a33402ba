/*
 * Checks how loading tips are parsed from localized strings and in which order they are given out.
 * The parser is tried alone on good and bad texts; the choice runs through the client's current
 * strings, which the test replaces for a while.
 */
using com.stonecrow.vyr.config;
using Engine;
using static com.stonecrow.vyr.gui.loadingwindow.GUILoadingWindow;

namespace Client.Tests.Gui;

[Collection("engine")]
public sealed class LoadingTipTests
{
    /// <summary>
    /// Keys are put in lower case, and "txt" takes all the rest, including "=" and ";". A text
    /// without a key is stored under "=default".
    /// </summary>
    [Theory]
    [InlineData("FR=2; txt=a=b;c;", "[fr, 2] [txt, a=b;c;]")]
    [InlineData(" 3601-3700 ", "[=default, 3601-3700]")]
    [InlineData("fr=1;;txt=a", "Unexpected char ';'")]
    [InlineData("=x", "Key is null or empty")]
    [InlineData("fr=", "Unexpected end of string")]
    [InlineData("fr= ;txt=a", "Value is null or empty")]
    [InlineData("fr=1=2", "Unexpected char '='")]
    [InlineData("fr=1;oops", "Excess characters at the end of the string")]
    public void A_tip_is_read_or_its_mistake_named(string text, string outcome)
    {
        string? read = null;
        // A parser that throws leaves "read" null, so the message is compared instead.
        var mistake = Record.Exception(() => read = string.Join(' ', TipLoader.GetParams(text)));
        Assert.Equal(outcome, read ?? mistake!.Message);
    }

    [Fact]
    public void Every_tip_that_suits_is_shown_before_one_comes_again()
    {
        using var host = EngineHost.Headless();
        var texts = ClientContext.Localization.CurrentStrings;
        ClientContext.Localization.CurrentStrings = new()
        {
            [3600] = "range=1-6", [1] = "txt=all", [2] = "fr=2;txt=own", [3] = "fr=1;txt=other", [4] = "lvl=5;txt=reached", [5] = "lvl=6;txt=later",
        };
        // For faction 2 at level 5 three tips suit, so six draws make two full rounds.
        var tips = Enumerable.Range(0, 6).Select(_ => TipLoader.GetNextTip(2, 5)!.Text).ToList();
        // Put back before the check, so that a failed one does not leave these strings to other
        // tests.
        ClientContext.Localization.CurrentStrings = texts;

        Assert.All(tips.Chunk(3), round => Assert.Equal(["all", "own", "reached"], round.Order()));
    }
}
