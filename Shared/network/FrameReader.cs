using System.Buffers.Binary;
using System.IO;
using com.stonecrow.common.logging;
using com.stonecrow.common.network.cryptography;
using com.stonecrow.common.utils;
using com.stonecrow.serialization;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.common.network;

/// <summary>
/// Turns the payload of a frame back into a message. The owner fills <see cref="Received"/>, then takes
/// the steps in the order in which they stand here. One thread uses it at a time; only the cipher may
/// be set from another. It never takes more memory than its greatest length for each of its buffers.
/// </summary>
public sealed class FrameReader : IDisposable
{
    private const int TypeLength = sizeof(int);

    private readonly ZippetMessageTypes zippetMessageTypes;
    private readonly int maxLength;
    private ClientExpandableByteBuffer decrypted;
    private ClientExpandableByteBuffer unzipped;
    private byte[] scratch;
    private ClientByteBuffer payload;
    private volatile AbstractNetworkCryptoProvider cryptoProvider = EmptyNetworkCryptoProvider.Instance;

    /// <param name="maxLength">The greatest length of a payload: received, decrypted and inflated.</param>
    public FrameReader(ZippetMessageTypes zippetMessageTypes, int maxLength)
    {
        this.zippetMessageTypes = zippetMessageTypes;
        this.maxLength = maxLength;
        Received = new ClientExpandableByteBuffer(
            Math.Min(NetworkSettings.ReceiverEncryptedBufferDefaultCapacity, maxLength), maxLength);
        payload = Received;
    }

    /// <summary>The payload as it came from the socket.</summary>
    public ClientExpandableByteBuffer Received { get; }

    /// <summary>The length of what the last step has left.</summary>
    public int PayloadLength => payload.Length;

    public int MessageType { get; private set; }

    /// <summary>The cipher of all payloads that are decrypted from now on.</summary>
    public AbstractNetworkCryptoProvider CryptoProvider
    {
        set => cryptoProvider = value;
    }

    public void Decrypt()
    {
        payload = Received;
        Received.Position = 0;
        var provider = cryptoProvider;
        if (!provider.IsEnabled)
            return;

        decrypted ??= new ClientExpandableByteBuffer(
            Math.Min(NetworkSettings.ReceiverDecryptedBufferDefaultCapacity, maxLength), maxLength);
        decrypted.clear();
        try
        {
            provider.Decrypt(Received, decrypted, Received.Length);
        }
        catch (Exception e)
        {
            throw new NetworkSerializationException("Error while decryption a data",
                new ClientEventPairList(0) { { CEParamNameI.EncryptedLength, Received.Length } }, e);
        }
        decrypted.Position = 0;
        payload = decrypted;
    }

    public void ReadType()
    {
        if (payload.Length < TypeLength)
            throw new NetworkSerializationException("Error while deserializing a message type", new ClientEventPairList(0)
            {
                { CEParamNameI.EncryptedLength, Received.Length },
                { CEParamNameI.DecryptedLength, payload.Length },
            });
        MessageType = BinaryPrimitives.ReadInt32BigEndian(payload.GetBuffer());
        payload.Position = TypeLength;
    }

    /// <summary>Inflates the body, if messages of its type travel compressed.</summary>
    public void Unzip()
    {
        if (!zippetMessageTypes.Contains(MessageType))
            return;

        unzipped ??= new ClientExpandableByteBuffer(
            Math.Min(NetworkSettings.ReceiverUnzippedBufferDefaultCapacity, maxLength), maxLength);
        scratch ??= new byte[NetworkSettings.ZipIntermediateBufferSize];
        unzipped.clear();
        try
        {
            using var zipped = new MemoryStream(payload.GetBuffer(), payload.Position, payload.DataAvailable, writable: false);
            ClientArrayUtils.ZipDecompress(zipped, unzipped, scratch);
        }
        catch (Exception e)
        {
            throw new NetworkSerializationException("Error while unzipping a message", new ClientEventPairList(0)
            {
                { CEParamNameI.MsgType, MessageType },
                { CEParamNameI.DecryptedLength, payload.Length },
            }, e);
        }
        unzipped.Position = 0;
        payload = unzipped;
    }

    public Message Deserialize(IClientMessageDeserializer deserializer)
    {
        try
        {
            return deserializer.DeserializeMessage(MessageType, payload, EmptySerializationLogger.instance);
        }
        catch (Exception e)
        {
            throw new NetworkSerializationException("Error while deserializing a message", new ClientEventPairList(0)
            {
                { CEParamNameI.MsgType, MessageType },
                { CEParamNameI.EncryptedLength, Received.Length },
                { CEParamNameI.Length, payload.Length },
            }, e);
        }
    }

    /// <summary>Fails when the message hasn't used its whole body.</summary>
    public void CheckEnd()
    {
        if (payload.DataAvailable > 0)
            throw new NetworkSerializationException("After deserialization remained unread data", new ClientEventPairList(0)
            {
                { CEParamNameS.MessageClass, MessageHelper.GetMessageClassName(MessageType) },
                { CEParamNameI.MsgType, MessageType },
                { CEParamNameI.Position, payload.Position },
                { CEParamNameI.Length, payload.Length },
            });
    }

    /// <summary>Gives back the memory that large messages have taken.</summary>
    public void ResetBuffers()
    {
        payload = Received;
        Received.clear();
        Received.Capacity = Math.Min(NetworkSettings.ReceiverEncryptedBufferDefaultCapacity, maxLength);
        decrypted = null;
        unzipped = null;
    }

    public void Dispose()
    {
        Received.Dispose();
        decrypted?.Dispose();
        unzipped?.Dispose();
    }
}
