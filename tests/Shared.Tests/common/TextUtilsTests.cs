/*
 * Checks the helpers that shorten texts, recognise HTML in raw bytes, strip characters and convert
 * between text, hex and Base64. Each test feeds literal inputs to static functions and shares no
 * state. Several rows sit right at a limit, where the outcome changes form.
 */
using System.Text;
using com.stonecrow.common.utils;

public class TextUtilsTests
{
    /// <summary>
    /// The dots count towards the limit, so 4 leaves room for one letter. Null stays null.
    /// </summary>
    [Theory]
    [InlineData("abcdef", 6, "abcdef")]
    [InlineData("abcdef", 4, "a...")]
    [InlineData("abcdef", 3, ".")]
    [InlineData("abcdef", 0, "")]
    [InlineData(null, 0, null)]
    public void Cuts_a_text(string? text, int maxLength, string? expected) =>
        Assert.Equal(expected, StringUtils.NormalizeStringLength(text, maxLength));

    /// <summary>
    /// With 60 in total, the 5 stays whole and the other two share the remaining 55, which gives 27
    /// each after rounding down. With 1000 only the item limit applies, so 60 becomes 50. A total
    /// of 1 can't give two texts a character each, and the list ends up empty.
    /// </summary>
    [Theory]
    [InlineData(new[] { 5, 40, 60 }, 50, 60, new[] { 5, 27, 27 })]
    [InlineData(new[] { 5, 40, 60 }, 50, 1000, new[] { 5, 40, 50 })]
    [InlineData(new[] { 40 }, 50, 30, new[] { 30 })]
    [InlineData(new[] { 5, 5 }, 50, 1, new int[0])]
    public void Long_texts_share_what_short_ones_leave(int[] lengths, int itemMax, int totalMax, int[] expected)
    {
        var texts = lengths.Select(length => new string('x', length)).ToList();
        StringUtils.NormalizeLengthItems(texts, itemMax, totalMax, i => texts[i], (i, text) => texts[i] = text);
        Assert.Equal(expected, texts.Select(text => text.Length));
    }

    [Theory]
    [InlineData("<!DOCTYPE html><p>", true)]
    [InlineData("x< HTML lang=en>", true)]
    [InlineData("</ html >", true)]
    [InlineData("<htmlx>", false)]
    [InlineData("{\"a\":1}", false)]
    public void Recognises_web_pages(string body, bool isHtml)
    {
        // Padding makes the page longer than both cuts: 8000 characters are kept of HTML, 400 of
        // anything else.
        var page = body + new string('x', 9000);
        Assert.Equal(isHtml, StringUtils.IsProviderHtml(Encoding.UTF8.GetBytes(page), out var text));
        Assert.Equal(page[..(isHtml ? 8000 : 400)], text);
        Assert.False(StringUtils.IsProviderHtml([], out text));
        Assert.Null(text);
    }

    [Fact]
    public void Removes_characters_and_converts()
    {
        const string plain = "abc";
        Assert.Equal(plain, StringUtils.RemoveAll("-a-b-c-", '-'));
        // With nothing to remove, the same string instance comes back.
        Assert.Same(plain, StringUtils.RemoveAll(plain, '-'));
        Assert.Equal("0aff", ConvertUtils.ToHexString([10, 255]));
        // The odd digit at the end is ignored: "ä" is the two bytes c3a4, and the extra 7
        // completes no byte.
        Assert.Equal("ä", ConvertUtils.FromHexString(ConvertUtils.ToHexString("ä") + "7"));
        Assert.Throws<FormatException>(() => ConvertUtils.FromHexString("zz"));
        Assert.Equal("ä", ConvertUtils.FromBase64String(ConvertUtils.ToBase64String("ä")));
        Assert.Equal("Base64[4]{w6Q=}", ConvertUtils.ToFormatBase64String(ConvertUtils.ToBase64String("ä")));
    }
}
