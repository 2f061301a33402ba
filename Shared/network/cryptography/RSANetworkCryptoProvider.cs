using System.Runtime.InteropServices;
using System.Threading.Tasks;
using Org.BouncyCastle.Crypto;
using Org.BouncyCastle.Crypto.Encodings;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Generators;
using Org.BouncyCastle.Crypto.Parameters;
using Org.BouncyCastle.Math;
using Org.BouncyCastle.Security;

namespace com.stonecrow.common.network.cryptography;

/// <summary>
/// The client's key pair, by which a server hands over the key of a connection. Its keys are so short that not every system's own
/// cryptography makes them.
/// </summary>
public sealed class RSANetworkCryptoProvider
{
    private const int KeySize = 512;
    private const int PrimeCertainty = 100;

    private static readonly BigInteger PublicExponent = BigInteger.ValueOf(65537);

    // The game goes on starting meanwhile.
    private readonly Task<AsymmetricCipherKeyPair> keys = Task.Run(GenerateKeys);
    private sbyte[] modulus;
    private sbyte[] exponent;

    /// <summary>The public key, big-endian and unsigned; the same arrays on every call.</summary>
    public void GetKey(out sbyte[] modulus, out sbyte[] exponent)
    {
        if (this.modulus == null)
        {
            var key = (RsaKeyParameters)keys.Result.Public;
            this.modulus = ToSigned(key.Modulus.ToByteArrayUnsigned());
            this.exponent = ToSigned(key.Exponent.ToByteArrayUnsigned());
        }
        modulus = this.modulus;
        exponent = this.exponent;
    }

    public byte[] Decrypt(sbyte[] buffer) =>
        Process(keys.Result.Private, isEncrypting: false, MemoryMarshal.AsBytes<sbyte>(buffer).ToArray());

    /// <summary>The server's half: encrypts a connection's key for the owner of the given public key.</summary>
    public static sbyte[] Encrypt(byte[] simmetricKey, sbyte[] modulus, sbyte[] exponent) =>
        ToSigned(Process(new RsaKeyParameters(false, ToNumber(modulus), ToNumber(exponent)), isEncrypting: true, simmetricKey));

    private static AsymmetricCipherKeyPair GenerateKeys()
    {
        var generator = new RsaKeyPairGenerator();
        generator.Init(new RsaKeyGenerationParameters(PublicExponent, new SecureRandom(), KeySize, PrimeCertainty));
        return generator.GenerateKeyPair();
    }

    private static byte[] Process(AsymmetricKeyParameter key, bool isEncrypting, byte[] bytes)
    {
        var cipher = new Pkcs1Encoding(new RsaBlindedEngine());
        cipher.Init(isEncrypting, key);
        return cipher.ProcessBlock(bytes, 0, bytes.Length);
    }

    private static sbyte[] ToSigned(byte[] bytes) => MemoryMarshal.Cast<byte, sbyte>(bytes).ToArray();

    private static BigInteger ToNumber(sbyte[] bytes) => new(1, MemoryMarshal.AsBytes<sbyte>(bytes));
}
