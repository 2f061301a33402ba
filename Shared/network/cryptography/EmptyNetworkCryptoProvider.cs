/*
 * Stands in the place of a cipher so that callers need no special case: both directions copy count
 * bytes on and return what Read reports.
 */
namespace com.stonecrow.common.network.cryptography;

/// <summary>Passes everything through: what a connection has until its keys are exchanged.</summary>
public sealed class EmptyNetworkCryptoProvider : AbstractNetworkCryptoProvider
{
    /// <summary>
    /// It has no state, so connections and threads can share it.
    /// </summary>
    public static readonly EmptyNetworkCryptoProvider Instance = new();

    private EmptyNetworkCryptoProvider()
    {
    }

    public override bool IsEnabled => false;

    public override int Encrypt(ClientByteBuffer inputBuffer, ClientExpandableByteBuffer outputBuffer, int count) =>
        inputBuffer.Read(outputBuffer, count);

    public override int Decrypt(ClientByteBuffer inputBuffer, ClientExpandableByteBuffer outputBuffer, int count) =>
        inputBuffer.Read(outputBuffer, count);
}
