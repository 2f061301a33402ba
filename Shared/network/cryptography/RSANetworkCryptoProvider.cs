using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace com.stonecrow.common.network.cryptography;

/// <summary>The client's key pair, by which a server hands over the key of a connection.</summary>
public sealed class RSANetworkCryptoProvider : IDisposable
{
    private const int KeySize = 512;

    private readonly RSA rsa = RSA.Create(KeySize);
    private sbyte[] modulus;
    private sbyte[] exponent;

    /// <summary>The public key, big-endian and unsigned; the same arrays on every call.</summary>
    public void GetKey(out sbyte[] modulus, out sbyte[] exponent)
    {
        if (this.modulus == null)
        {
            var parameters = rsa.ExportParameters(false);
            this.modulus = MemoryMarshal.Cast<byte, sbyte>(parameters.Modulus).ToArray();
            this.exponent = MemoryMarshal.Cast<byte, sbyte>(parameters.Exponent).ToArray();
        }
        modulus = this.modulus;
        exponent = this.exponent;
    }

    public byte[] Decrypt(sbyte[] buffer) =>
        rsa.Decrypt(MemoryMarshal.AsBytes<sbyte>(buffer), RSAEncryptionPadding.Pkcs1);

    /// <summary>The server's half: encrypts a connection's key for the owner of the given public key.</summary>
    public static sbyte[] Encrypt(byte[] simmetricKey, sbyte[] modulus, sbyte[] exponent)
    {
        using var rsa = RSA.Create(new RSAParameters
        {
            Modulus = MemoryMarshal.AsBytes<sbyte>(modulus).ToArray(),
            Exponent = MemoryMarshal.AsBytes<sbyte>(exponent).ToArray(),
        });
        return MemoryMarshal.Cast<byte, sbyte>(rsa.Encrypt(simmetricKey, RSAEncryptionPadding.Pkcs1)).ToArray();
    }

    public void Dispose() => rsa.Dispose();
}
