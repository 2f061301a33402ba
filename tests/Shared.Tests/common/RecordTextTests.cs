/*
 * Checks that records survive a round trip through XML text and that JSON field errors come out as
 * one exception type. The XML tests serialize small nested records and read them back, including a
 * derived type named inside the XML. The JSON test also reads the log, so the class joins the
 * "log" collection, whose members don't run beside other tests.
 */
using System.Text.Json.Nodes;
using com.stonecrow.common.utils;

[Collection("log")]
public class RecordTextTests
{
    /// <summary>
    /// Public because XML serialization only handles public types. Properties left null produce no
    /// element, which keeps the expected text short.
    /// </summary>
    public class Record
    {
        public string? Text { get; set; }
        public List<Record>? Items { get; set; }
    }

    public class SpecialRecord : Record
    {
        public int Number { get; set; }
    }

    [Fact]
    public void Records_survive_as_one_line_of_xml()
    {
        var xml = XmlUtils.SerializeToString(new Record { Items = [new Record { Text = "a<b" }] }, XmlUtils.SettingsCompactly);
        Assert.Equal("<Record><Items><Record><Text>a&lt;b</Text></Record></Items></Record>", xml);
        Assert.Equal("a<b", XmlUtils.DeserializeFromString<Record>(xml).Items![0].Text);

        // XML parsers turn a raw carriage return and line feed into a single line feed, so the
        // text survives only if the carriage return is written escaped.
        xml = XmlUtils.SerializeToString(new Record { Text = "line\r\nline\n" }, XmlUtils.SettingsCompactly);
        Assert.Equal("line\r\nline\n", XmlUtils.DeserializeFromString<Record>(xml).Text);
        Assert.Throws<ArgumentNullException>("stringXml", () => XmlUtils.DeserializeFromString<Record>(null));
        Assert.Throws<InvalidOperationException>(() => XmlUtils.DeserializeFromString<Record>("<Record>"));
    }

    [Fact]
    public void Further_types_may_stand_for_their_base()
    {
        const string xml = "<Record xmlns:xsi='http://www.w3.org/2001/XMLSchema-instance'><Items><Record xsi:type='SpecialRecord'><Number>5</Number></Record></Items></Record>";
        // The element is still named Record and xsi:type picks the class, which the serializer can
        // resolve only because SpecialRecord is passed as a further type.
        var record = XmlUtils.DeserializeFromString<Record>(xml, [typeof(SpecialRecord)]);
        Assert.Equal(5, Assert.IsType<SpecialRecord>(record.Items![0]).Number);
    }

    [Fact]
    public void A_wrong_field_of_json_is_one_kind_of_error()
    {
        // Must exist before the failing calls, since the messages are read from it afterwards.
        using var capture = new LogCapture();
        var json = (JsonObject)JsonNode.Parse("""{"a":1,"b":"x"}""")!;
        Assert.Equal(1, JsonUtils.GetFieldValue(json, "a", value => (int)value));
        var missing = Assert.Throws<JsonUtils.InvalidFieldValue>(() => JsonUtils.GetFieldValue(json, "c", value => (int)value));
        Assert.Equal("c", missing.FieldName);
        Assert.EndsWith("(fieldName=c)", missing.Message);
        Assert.Equal("Field is not found (fieldName=c)", capture.Last.Message);
        // The field exists but the converter throws on a string; the caller sees the same
        // exception type as for a missing field, and only the log tells the two apart.
        Assert.Throws<JsonUtils.InvalidFieldValue>(() => JsonUtils.GetFieldValue(json, "b", value => (int)value));
        Assert.StartsWith("Exception while converting field type (fieldName=b, fieldObjType=String)", capture.Last.Message);
    }
}
