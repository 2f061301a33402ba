namespace com.stonecrow.vyr.client.utils;

/// <summary>The form in which small records are stored: a letter, then their XML in Base64.</summary>
internal static class MarkedBase64
{
    private const string Mark = "A";

    public static string Encode<T>(T record) => Mark + ConvertUtils.ToBase64String(XmlUtils.SerializeToString(record, XmlUtils.SettingsCompactly));

    public static T Decode<T>(string text) => XmlUtils.DeserializeFromString<T>(ConvertUtils.FromBase64String(text[1..]));
}
