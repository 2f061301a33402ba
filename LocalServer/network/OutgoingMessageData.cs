using System.Buffers.Binary;
using com.stonecrow.common.network;

namespace LocalServer.Transport;

/// <summary>
/// A message in its written form. When it has to be sent again, these same bytes go out: the codec
/// remembers what it has written and would write it differently the second time.
/// </summary>
internal sealed class OutgoingMessageData(
    int messageType, int serverSequenceNumber, ClientByteBuffer serialized, int acknowledgementPosition)
{
    public const int Unnumbered = -1;

    private readonly byte[] bytes = serialized.GetBuffer();

    public int MessageType => messageType;

    public int ServerSequenceNumber => serverSequenceNumber;

    public int Length { get; } = serialized.Length;

    /// <summary>A view of its own, because a connection that is given up may still be reading too.</summary>
    public ClientByteBuffer CreateView() => new(bytes, Length);

    /// <summary>Only the acknowledgement changes from one sending to the next.</summary>
    public void SetAcknowledgement(int clientSequenceNumber) =>
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(acknowledgementPosition), clientSequenceNumber);
}
