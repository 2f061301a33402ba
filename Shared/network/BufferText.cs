/*
 * Turns bytes into readable text, either as a bracketed list of decimal numbers or as Base64
 * passed through ConvertUtils; no bytes give [] in the lists.
 */
using System.Text;
using com.stonecrow.common.utils;

namespace com.stonecrow.common.network;

/// <summary>Texts of buffers for logs and errors.</summary>
internal static class BufferText
{
    public static string Unsigned(ReadOnlySpan<byte> bytes)
    {
        // Up to three digits and a two-character separator per byte, plus the brackets, so the
        // builder needn't grow.
        var text = new StringBuilder("[", bytes.Length * 5 + 2);
        for (var i = 0; i < bytes.Length; i++)
        {
            text.Append(i == 0 ? "" : ", ").Append(bytes[i]);
        }
        return text.Append(']').ToString();
    }

    public static string Signed(ReadOnlySpan<byte> bytes)
    {
        var text = new StringBuilder("[", bytes.Length * 5 + 2);
        for (var i = 0; i < bytes.Length; i++)
        {
            // Byte 255 shows as -1.
            text.Append(i == 0 ? "" : ", ").Append((sbyte)bytes[i]);
        }
        return text.Append(']').ToString();
    }

    public static string Base64(ReadOnlySpan<byte> bytes) => ConvertUtils.ToFormatBase64String(Convert.ToBase64String(bytes));
}
