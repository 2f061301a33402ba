/*
 * Encrypts bytes by packing them into little-endian words, appending the byte length, mixing all
 * words in place and unpacking them again. Empty data gives an empty result.
 */
using System.Buffers.Binary;

namespace com.stonecrow.common.utils;

/// <summary>The block cipher XXTEA over a whole text, whose length travels inside as the last word.</summary>
internal static class XXTea
{
    private const uint Delta = 0x9E3779B9;
    private const int KeyLength = 16;

    public static byte[] Encrypt(byte[] data, byte[] key)
    {
        if (data.Length == 0)
            return [];
        // Resizing replaces only the local reference, so the caller's array stays as it was;
        // longer keys are cut, shorter ones filled with zeros.
        Array.Resize(ref key, KeyLength);
        var length = data.Length;
        // Rounds up to whole words: 5 bytes become 8, and the length word makes the result 12.
        Array.Resize(ref data, (length + 3) / 4 * 4);
        uint[] words = [.. ToWords(data), (uint)length];
        Encrypt(words, ToWords(key));

        var result = new byte[words.Length * 4];
        for (var i = 0; i < words.Length; i++)
            BinaryPrimitives.WriteUInt32LittleEndian(result.AsSpan(i * 4), words[i]);
        return result;
    }

    private static void Encrypt(uint[] words, uint[] key)
    {
        var last = words.Length - 1;
        var z = words[last];
        var sum = 0u;
        // Shorter texts get more rounds: 3 words take 6 + 17 = 23.
        for (var round = 6 + 52 / words.Length; round > 0; round--)
        {
            sum += Delta;
            var e = sum >> 2 & 3;
            for (var p = 0; p <= last; p++)
            {
                var y = words[p < last ? p + 1 : 0];
                z = words[p] += ((z >> 5 ^ y << 2) + (y >> 3 ^ z << 4)) ^ ((sum ^ y) + (key[p & 3 ^ e] ^ z));
            }
        }
    }

    private static uint[] ToWords(byte[] bytes)
    {
        var words = new uint[bytes.Length / 4];
        for (var i = 0; i < words.Length; i++)
            words[i] = BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(i * 4));
        return words;
    }
}
