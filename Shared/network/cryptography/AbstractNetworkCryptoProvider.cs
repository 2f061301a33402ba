namespace com.stonecrow.common.network.cryptography;

/// <summary>
/// The cipher of a connection. Encrypting and decrypting may run at the same time on two threads.
/// Both take bytes at the input's position, move it past them, append the result to the output
/// and return how many bytes they appended.
/// </summary>
public abstract class AbstractNetworkCryptoProvider
{
    /// <summary>Whether the provider changes the data at all.</summary>
    public abstract bool IsEnabled { get; }

    public abstract int Encrypt(ClientByteBuffer inputBuffer, ClientExpandableByteBuffer outputBuffer, int count);

    public abstract int Decrypt(ClientByteBuffer inputBuffer, ClientExpandableByteBuffer outputBuffer, int count);
}
