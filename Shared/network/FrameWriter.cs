using System.Buffers.Binary;
using System.IO;
using com.stonecrow.common.logging;
using com.stonecrow.common.network.cryptography;
using com.stonecrow.common.utils;
using com.stonecrow.serialization;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.common.network;

/// <summary>
/// Turns a serialized message into a frame: its length, then type and body, compressed and encrypted
/// where the connection asks for it. Take the steps in the order in which they stand here. One thread
/// uses it at a time; only the cipher may be set from another.
/// </summary>
public sealed class FrameWriter : IDisposable
{
    private const int HeaderLength = NetworkSettings.HeaderLength;
    private const int TypeLength = sizeof(int);

    private readonly ZippetMessageTypes zippetMessageTypes;
    private readonly int maxLength;
    private ClientExpandableByteBuffer encrypted;
    private MemoryStream zipped;
    private byte[] scratch;
    private ClientByteBuffer payload;
    private volatile AbstractNetworkCryptoProvider cryptoProvider = EmptyNetworkCryptoProvider.Instance;

    /// <param name="maxLength">The greatest length of type and body, before and after their encryption.</param>
    public FrameWriter(ZippetMessageTypes zippetMessageTypes, int maxLength)
    {
        this.zippetMessageTypes = zippetMessageTypes;
        this.maxLength = maxLength;
    }

    /// <summary>The cipher of all frames that are encrypted from now on.</summary>
    public AbstractNetworkCryptoProvider CryptoProvider
    {
        set => cryptoProvider = value;
    }

    /// <summary>The length of type and body as they stand after the steps taken so far.</summary>
    public int PayloadLength => payload.Length - HeaderLength;

    private int MessageType => BinaryPrimitives.ReadInt32BigEndian(payload.GetBuffer().AsSpan(HeaderLength));

    /// <summary>A buffer for <see cref="Serialize"/> that takes messages up to the given length of type and body.</summary>
    public static ClientExpandableByteBuffer CreateBuffer(int capacity, int maxLength) =>
        new(Math.Min(capacity, maxLength), HeaderLength + maxLength);

    /// <summary>
    /// Writes type and body into the buffer, behind room for the length. Returns the position of the
    /// client sequence number.
    /// </summary>
    public static int Serialize(Message message, IClientMessageSerializer serializer, ClientExpandableByteBuffer buffer)
    {
        try
        {
            buffer.clear();
            WriteInt(buffer, 0);
            WriteInt(buffer, message.Type);
            return serializer.SerializeMessage(message, buffer, EmptySerializationLogger.instance);
        }
        catch (Exception e)
        {
            throw new NetworkSerializationException("Error while serializing a message", new ClientEventPairList(0)
            {
                { CEParamNameS.MessageClass, message.GetType().Name },
                { CEParamNameI.MsgType, message.Type },
            }, e);
        }
    }

    /// <summary>Begins a frame of a serialized message. The buffer belongs to the frame until the next one begins.</summary>
    public void Begin(ClientByteBuffer serialized) => payload = serialized;

    /// <summary>Compresses the body, if messages of its type travel compressed.</summary>
    public void Compress()
    {
        if (!zippetMessageTypes.Contains(MessageType))
            return;

        zipped ??= new MemoryStream(NetworkSettings.SenderZippedBufferDefaultCapacity);
        scratch ??= new byte[NetworkSettings.ZipIntermediateBufferSize];
        try
        {
            payload.Position = HeaderLength + TypeLength;
            zipped.SetLength(0);
            zipped.Write(payload.GetBuffer(), 0, payload.Position);
            ClientArrayUtils.ZipCompression(payload, zipped, scratch);
        }
        catch (Exception e)
        {
            throw new NetworkSerializationException("Error while zipping a message", DescribePayload(), e);
        }
        payload = new ClientByteBuffer(zipped.GetBuffer(), (int)zipped.Length);
    }

    /// <summary>Encrypts the whole payload, once the connection has a cipher.</summary>
    public void Encrypt()
    {
        var provider = cryptoProvider;
        if (!provider.IsEnabled)
            return;

        encrypted ??= CreateBuffer(NetworkSettings.SenderEncryptedBufferDefaultCapacity, maxLength);
        try
        {
            payload.Position = HeaderLength;
            encrypted.clear();
            encrypted.Write(payload.GetBuffer(), 0, HeaderLength);
            provider.Encrypt(payload, encrypted, payload.DataAvailable);
        }
        catch (Exception e)
        {
            throw new NetworkSerializationException("Error while encryption a message", DescribePayload(), e);
        }
        payload = encrypted;
    }

    /// <summary>Puts the length in front. The frame is valid until the next one begins.</summary>
    public ArraySegment<byte> Complete()
    {
        if (PayloadLength > maxLength)
            throw new NetworkSerializationException("Message is too long (length=" + PayloadLength + ")");
        byte[] frame = payload.GetBuffer();
        BinaryPrimitives.WriteInt32BigEndian(frame, PayloadLength);
        return new ArraySegment<byte>(frame, 0, payload.Length);
    }

    /// <summary>Gives back the memory that large messages have taken.</summary>
    public void ResetBuffers()
    {
        encrypted = null;
        zipped = null;
    }

    public void Dispose() => encrypted?.Dispose();

    private static void WriteInt(ClientByteBuffer buffer, int value)
    {
        Span<byte> bytes = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32BigEndian(bytes, value);
        foreach (byte b in bytes)
            buffer.WriteByte(b);
    }

    private ClientEventPairList DescribePayload() => new(0)
    {
        { CEParamNameS.MessageClass, MessageHelper.GetMessageClassName(MessageType) },
        { CEParamNameI.MsgType, MessageType },
        { CEParamNameI.DecryptedLength, PayloadLength },
    };
}
