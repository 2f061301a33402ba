using System.Globalization;
using System.Text;

namespace com.stonecrow.common.utils;

public static class ConvertUtils
{
    /// <summary>The runtime keeps the texts of small numbers, so these cost nothing.</summary>
    public static string IntToStr(int value) => value.ToString(CultureInfo.InvariantCulture);

    public static string ToHexString(byte[] bytes) => Convert.ToHexStringLower(bytes);

    public static string ToHexString(string str) => ToHexString(Encoding.UTF8.GetBytes(str));

    /// <summary>An odd digit at the end is ignored.</summary>
    public static string FromHexString(string hexString) =>
        Encoding.UTF8.GetString(Convert.FromHexString(hexString.AsSpan(0, hexString.Length & ~1)));

    /// <summary>Frames a text that is hexadecimal already.</summary>
    public static string ToFormatHexString(string str) => "Hex[" + str.Length + "]{" + str + "}";

    public static string ToBase64String(byte[] bytes) => Convert.ToBase64String(bytes);

    public static string ToBase64String(byte[] bytes, int offset, int length) => Convert.ToBase64String(bytes, offset, length);

    public static string ToBase64String(string str) => ToBase64String(Encoding.UTF8.GetBytes(str));

    public static string FromBase64String(string base64String) => Encoding.UTF8.GetString(Convert.FromBase64String(base64String));

    /// <summary>Frames a text that is Base64 already.</summary>
    public static string ToFormatBase64String(string str) => "Base64[" + str.Length + "]{" + str + "}";

    public static int ToInt(bool value) => value ? 1 : 0;

    public static sbyte ToSByte(bool value) => value ? (sbyte)1 : (sbyte)0;
}
