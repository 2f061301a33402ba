/*
 * Encrypts bytes by padding them to whole 32-bit words, adding the true length as one more word
 * and mixing the array in place. Decrypt runs the same steps backwards, then uses the length word
 * both to cut off the padding and to reject bad input. Both directions must share Mix, the round
 * count and the key index, or nothing can be read back.
 */
using System.Buffers.Binary;

namespace com.stonecrow.common.utils;

/// <summary>The block cipher XXTEA over a whole text, whose length travels inside as the last word.</summary>
public static class XXTea
{
    private const uint Delta = 0x9E3779B9;
    private const int KeyLength = 16;

    public static byte[] Encrypt(byte[] data, byte[] key)
    {
        // Empty input skips the cipher and gets no length word.
        if (data.Length == 0)
            return [];
        // Short keys are filled up with zero bytes, longer ones cut; the caller's array keeps its
        // size.
        Array.Resize(ref key, KeyLength);
        var length = data.Length;
        // Rounds up to a multiple of 4: 5 bytes become 8, which with the length word makes 12
        // bytes of output.
        Array.Resize(ref data, (length + 3) / 4 * 4);
        uint[] words = [.. ToWords(data), (uint)length];
        Encrypt(words, ToWords(key));

        return ToBytes(words);
    }

    /// <summary>Null for what wasn't encrypted with that key.</summary>
    public static byte[] Decrypt(byte[] data, byte[] key)
    {
        if (data.Length < 8 || data.Length % 4 != 0)
            return null;
        Array.Resize(ref key, KeyLength);
        var words = ToWords(data);
        Decrypt(words, ToWords(key));
        var result = ToBytes(words);
        // For 12 decrypted bytes only lengths 5 to 8 pass, as padding never exceeds 3 bytes.
        return words[^1] <= result.Length - 4 && words[^1] > result.Length - 8 ? result[..(int)words[^1]] : null;
    }

    private static void Encrypt(uint[] words, uint[] key)
    {
        var last = words.Length - 1;
        var z = words[last];
        var sum = 0u;
        // Short arrays get more rounds: 3 words take 6 + 17 = 23.
        for (var round = 6 + 52 / words.Length; round > 0; round--)
        {
            sum += Delta;
            var e = sum >> 2 & 3;
            for (var p = 0; p <= last; p++)
            {
                var y = words[p < last ? p + 1 : 0];
                z = words[p] += Mix(y, z, sum, key[p & 3 ^ e]);
            }
        }
    }

    private static void Decrypt(uint[] words, uint[] key)
    {
        var last = words.Length - 1;
        var y = words[0];
        // Starts at the sum Encrypt ended with, wrapped to 32 bits, and so reaches 0 after equally
        // many rounds.
        for (var sum = (uint)(6 + 52 / words.Length) * Delta; sum != 0; sum -= Delta)
        {
            var e = sum >> 2 & 3;
            for (var p = last; p >= 0; p--)
            {
                var z = words[p > 0 ? p - 1 : last];
                y = words[p] -= Mix(y, z, sum, key[p & 3 ^ e]);
            }
        }
    }

    private static uint Mix(uint y, uint z, uint sum, uint key) => ((z >> 5 ^ y << 2) + (y >> 3 ^ z << 4)) ^ ((sum ^ y) + (key ^ z));

    private static byte[] ToBytes(uint[] words)
    {
        var bytes = new byte[words.Length * 4];
        for (var i = 0; i < words.Length; i++)
            BinaryPrimitives.WriteUInt32LittleEndian(bytes.AsSpan(i * 4), words[i]);
        return bytes;
    }

    private static uint[] ToWords(byte[] bytes)
    {
        var words = new uint[bytes.Length / 4];
        for (var i = 0; i < words.Length; i++)
            words[i] = BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(i * 4));
        return words;
    }
}
