/*
 * Encrypts and decrypts the data of a connection block by block with one 8-byte key. Encrypt
 * copies the plain bytes to the output, pads them and transforms them there; Decrypt transforms
 * the input where it lies, checks the padding and copies out the rest. Both directions share
 * Transform but not an engine.
 */
using System.Security.Cryptography;
using Org.BouncyCastle.Crypto;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Generators;
using Org.BouncyCastle.Crypto.Parameters;
using Org.BouncyCastle.Security;

namespace com.stonecrow.common.network.cryptography;

/// <summary>
/// DES in ECB mode with PKCS#7 padding, as the protocol asks. It keeps honest peers in step and
/// hides nothing from an attacker: treat the channel as open.
/// </summary>
public sealed class DESNetworkCryptoProvider : AbstractNetworkCryptoProvider
{
    private const int BlockSize = 8;
    private const int KeySize = 8;

    /// <summary>
    /// An engine is set up for one direction, and having two lets both directions run at the same
    /// time without a lock.
    /// </summary>
    private readonly DesEngine encryptor = new();
    private readonly DesEngine decryptor = new();

    public DESNetworkCryptoProvider(byte[] simmetricKey)
    {
        if (simmetricKey.Length != KeySize)
            throw new CryptographicException("Invalid length of a key (" + simmetricKey.Length + ")");
        var key = new KeyParameter(simmetricKey);
        encryptor.Init(true, key);
        decryptor.Init(false, key);
    }

    public override bool IsEnabled => true;

    /// <summary>A new random key; never one of those that are weak.</summary>
    public static byte[] GenerateKey()
    {
        var generator = new DesKeyGenerator();
        generator.Init(new KeyGenerationParameters(new SecureRandom(), KeySize * 8));
        return generator.GenerateKey();
    }

    public override int Encrypt(ClientByteBuffer inputBuffer, ClientExpandableByteBuffer outputBuffer, int count)
    {
        CheckAvailable(inputBuffer, count);
        // Always 1 to 8 bytes: a count of 13 gets 3 and becomes 16, while 16 gets a whole block of
        // 8 and becomes 24, so the reader finds padding in every case.
        int padding = BlockSize - count % BlockSize;
        int length = count + padding;
        int start = outputBuffer.Position;
        outputBuffer.EnsureCapacity(start + length);
        inputBuffer.Read(outputBuffer, count);
        for (int i = 0; i < padding; i++)
            outputBuffer.WriteByte((byte)padding);

        // The array is fetched after the writes, since growing may have replaced it.
        Transform(encryptor, outputBuffer.GetBuffer().AsSpan(start, length));
        return length;
    }

    /// <summary>Decrypts in place, so the input's bytes are gone afterwards.</summary>
    public override int Decrypt(ClientByteBuffer inputBuffer, ClientExpandableByteBuffer outputBuffer, int count)
    {
        CheckAvailable(inputBuffer, count);
        // Even empty data encrypts to one block, so a count of 0 can't come from Encrypt.
        if (count == 0 || count % BlockSize != 0)
            throw new CryptographicException("Invalid length of encrypted data (" + count + ")");

        byte[] input = inputBuffer.GetBuffer();
        int start = inputBuffer.Position;
        Transform(decryptor, input.AsSpan(start, count));
        // With a count of 16 and a last byte of 3, 13 bytes remain.
        int length = count - GetPadding(input, start + count);
        outputBuffer.Write(input, start, length);
        // Moves past the padding too, to where the next data begins.
        inputBuffer.Position = start + count;
        return length;
    }

    private static void Transform(DesEngine cipher, Span<byte> bytes)
    {
        // The length must be a multiple of 8, or the last slice throws; both callers see to that.
        for (; bytes.Length > 0; bytes = bytes[BlockSize..])
            cipher.ProcessBlock(bytes, bytes);
    }

    private static void CheckAvailable(ClientByteBuffer inputBuffer, int count)
    {
        if (inputBuffer.DataAvailable < count)
            throw new Exception("Not enough data in buffer.");
    }

    private static int GetPadding(byte[] bytes, int end)
    {
        int padding = bytes[end - 1];
        // The range is tested first, so the slice stays within the last block.
        if (padding is < 1 or > BlockSize || bytes.AsSpan(end - padding, padding).ContainsAnyExcept((byte)padding))
            throw new CryptographicException("Invalid padding of encrypted data");
        return padding;
    }
}
