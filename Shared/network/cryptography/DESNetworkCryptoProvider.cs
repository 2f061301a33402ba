using System.Security.Cryptography;

namespace com.stonecrow.common.network.cryptography;

/// <summary>
/// DES in ECB mode with PKCS#7 padding, as the protocol asks. It keeps honest peers in step and
/// hides nothing from an attacker: treat the channel as open.
/// </summary>
public sealed class DESNetworkCryptoProvider : AbstractNetworkCryptoProvider
{
    private const int BlockSize = 8;

    private readonly ICryptoTransform encryptor;
    private readonly ICryptoTransform decryptor;

    public DESNetworkCryptoProvider(byte[] simmetricKey)
    {
        using var des = DES.Create();
        des.Mode = CipherMode.ECB;
        // The padding is done here, so that whole payloads pass in one step and without garbage.
        des.Padding = PaddingMode.None;
        des.Key = simmetricKey;
        encryptor = des.CreateEncryptor();
        decryptor = des.CreateDecryptor();
    }

    public override bool IsEnabled => true;

    /// <summary>A new random key; never one of those that DES refuses as weak.</summary>
    public static byte[] GenerateKey()
    {
        using var des = DES.Create();
        des.GenerateKey();
        return des.Key;
    }

    public override int Encrypt(ClientByteBuffer inputBuffer, ClientExpandableByteBuffer outputBuffer, int count)
    {
        CheckAvailable(inputBuffer, count);
        int padding = BlockSize - count % BlockSize;
        int length = count + padding;
        int start = outputBuffer.Position;
        outputBuffer.EnsureCapacity(start + length);
        inputBuffer.Read(outputBuffer, count);
        for (int i = 0; i < padding; i++)
            outputBuffer.WriteByte((byte)padding);

        byte[] output = outputBuffer.GetBuffer();
        encryptor.TransformBlock(output, start, length, output, start);
        return length;
    }

    /// <summary>Decrypts in place, so the input's bytes are gone afterwards.</summary>
    public override int Decrypt(ClientByteBuffer inputBuffer, ClientExpandableByteBuffer outputBuffer, int count)
    {
        CheckAvailable(inputBuffer, count);
        if (count == 0 || count % BlockSize != 0)
            throw new CryptographicException("Invalid length of encrypted data (" + count + ")");

        byte[] input = inputBuffer.GetBuffer();
        int start = inputBuffer.Position;
        decryptor.TransformBlock(input, start, count, input, start);
        int length = count - GetPadding(input, start + count);
        outputBuffer.Write(input, start, length);
        inputBuffer.Position = start + count;
        return length;
    }

    private static void CheckAvailable(ClientByteBuffer inputBuffer, int count)
    {
        if (inputBuffer.DataAvailable < count)
            throw new Exception("Not enough data in buffer.");
    }

    private static int GetPadding(byte[] bytes, int end)
    {
        int padding = bytes[end - 1];
        if (padding is < 1 or > BlockSize || bytes.AsSpan(end - padding, padding).ContainsAnyExcept((byte)padding))
            throw new CryptographicException("Invalid padding of encrypted data");
        return padding;
    }
}
