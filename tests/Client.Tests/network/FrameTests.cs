/*
 * Checks the cipher on its own and then the whole way of a message through FrameWriter and
 * FrameReader. A frame is a four-byte big-endian length, a four-byte message type and the body;
 * compression touches only the body, while encryption also hides the type. The reader has to undo
 * the steps in the reverse order of the writer: decrypt, read the type, unzip, deserialize. Both
 * sides need the same list of compressed types and the same key.
 */
using com.stonecrow.common.network;
using com.stonecrow.common.network.cryptography;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.configuration;
using com.stonecrow.vyr.messages.special;

namespace Client.Tests.Networking;

public class FrameTests
{
    private const int MaxLength = 1000;

    [Fact]
    public void CipherPadsToBlocksAndRefusesDamage()
    {
        var provider = new DESNetworkCryptoProvider(DESNetworkCryptoProvider.GenerateKey());
        for (int length = 0; length <= 24; length++)
        {
            byte[] data = Enumerable.Range(1, length).Select(i => (byte)i).ToArray();
            var encrypted = new ClientExpandableByteBuffer(0, MaxLength);
            var decrypted = new ClientExpandableByteBuffer(0, MaxLength);
            // Padding is added even to whole blocks: 7 bytes become 8, but 8 bytes become 16.
            // Lengths 0 to 24 cover each remainder and several whole blocks.
            Assert.Equal(8 * (length / 8 + 1), provider.Encrypt(new ClientByteBuffer(data), encrypted, length));
            // Encrypt leaves the position behind the bytes it wrote, so it goes back to the start
            // before they are read.
            encrypted.Position = 0;
            Assert.Equal(length, provider.Decrypt(encrypted, decrypted, encrypted.Length));
            decrypted.Position = 0;
            Assert.Equal(data, decrypted.ToArray());
        }
        // 12 bytes are no whole number of 8-byte blocks.
        Assert.ThrowsAny<Exception>(() => provider.Decrypt(new ClientByteBuffer(12), new ClientExpandableByteBuffer(0, MaxLength), 12));
        Assert.ThrowsAny<Exception>(() =>
            provider.Decrypt(new ClientByteBuffer(new byte[16]), new ClientExpandableByteBuffer(0, MaxLength), 16));
    }

    /// <summary>What other programs make of this key and text.</summary>
    [Fact]
    public void CipherIsThatOfOtherPrograms()
    {
        var encrypted = new ClientExpandableByteBuffer(0, MaxLength);
        new DESNetworkCryptoProvider(Convert.FromHexString("133457799BBCDFF1"))
            .Encrypt(new ClientByteBuffer(Convert.FromHexString("0123456789ABCDEF")), encrypted, 8);
        encrypted.Position = 0;
        // The 8 bytes of text give 16 here, because the second block is padding only.
        Assert.Equal("85E813540F0AB405FDF2E174492922F8", Convert.ToHexString(encrypted.ToArray()));
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void FrameCarriesAMessage(bool isCompressed, bool isEncrypted)
    {
        var types = new ZippetMessageTypes();
        // The list decides whether Compress and Unzip do anything, so the test can make the same
        // calls in all four cases.
        types.Replace(isCompressed ? [MessageTypes.CHANGE_NAME_REQUEST] : []);
        using var writer = new FrameWriter(types, MaxLength);
        using var reader = new FrameReader(types, MaxLength);
        if (isEncrypted)
            writer.CryptoProvider = reader.CryptoProvider = new DESNetworkCryptoProvider(DESNetworkCryptoProvider.GenerateKey());

        var buffer = FrameWriter.CreateBuffer(0, MaxLength);
        FrameWriter.Serialize(new ChangeNameRequest { Name = new string('a', 400) }, ThreadSafeSerializationManager.CreateOrdinal(), buffer);
        writer.Begin(buffer);
        writer.Compress();
        writer.Encrypt();
        var frame = writer.Complete();

        // The length does not count its own four bytes.
        Assert.Equal(frame.Count - 4, frame[0] << 24 | frame[1] << 16 | frame[2] << 8 | frame[3]);
        // The type 1062 is 4 * 256 + 38, so the bytes are 0, 0, 4, 38. They stay readable in a
        // frame that is compressed but not encrypted.
        Assert.Equal(!isEncrypted, frame[4..8].SequenceEqual(new byte[] { 0, 0, 1062 >> 8, 1062 & 255 }));
        // 400 equal letters shrink far below 200 bytes; uncompressed they alone exceed it.
        Assert.Equal(isCompressed, frame.Count < 200);
        // The reader gets the frame without its length prefix.
        reader.Received.Write(frame.Array!, 4, frame.Count - 4);
        reader.Decrypt();
        reader.ReadType();
        reader.Unzip();
        var message = (ChangeNameRequest)reader.Deserialize(ThreadSafeSerializationManager.CreateOrdinal());
        reader.CheckEnd();
        Assert.Equal(new string('a', 400), message.Name);
    }

    /// <summary>
    /// The name alone fills the 1000 bytes, so no room is left for the type that precedes it.
    /// </summary>
    [Fact]
    public void MessageThatIsTooLongIsRefused() => Assert.Throws<NetworkSerializationException>(() => FrameWriter.Serialize(
        new ChangeNameRequest { Name = new string('a', MaxLength) },
        ThreadSafeSerializationManager.CreateOrdinal(),
        FrameWriter.CreateBuffer(0, MaxLength)));
}
