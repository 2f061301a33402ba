/*
 * Reads the member "a" from JSON through Number, Flag and Text, with rows for numbers, texts,
 * booleans, null and a missing member.
 */
using System.Text.Json.Nodes;
using com.stonecrow.common.utils;

public class JsonMembersTests
{
    [Theory]
    [InlineData("""{"a": 7}""", 7, false, "7")]
    [InlineData("""{"a": " -3 "}""", -3, false, " -3 ")]
    [InlineData("""{"a": 2.0}""", 2, false, "2")]
    [InlineData("""{"a": 4000000000}""", 0, false, "4000000000")]
    [InlineData("""{"a": true}""", 0, true, "True")]
    [InlineData("""{"a": "TRUE"}""", 0, true, "TRUE")]
    [InlineData("""{"a": null}""", -1, false, "")]
    [InlineData("{}", -1, false, "")]
    [InlineData("null", -1, false, "")]
    public void Members_are_read_through_their_text(string json, int number, bool flag, string text)
    {
        // The JSON text "null" parses to a null reference, so the last row calls the three readers
        // on null.
        var record = JsonNode.Parse(json);
        Assert.Equal((number, flag, text), (record.Number("a"), record.Flag("a"), record.Text("a")));
    }
}
