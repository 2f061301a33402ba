/*
 * Reads a serialized AICommCRC back and compares it with the order it was made from. Check tests
 * the side and the message type first, then has the body decoded and compared field by field.
 * Every mismatch is thrown as an SCException and caught in Check, so the first one ends the test,
 * is logged, and leaves the caller undisturbed.
 */
using System.Buffers.Binary;

namespace com.stonecrow.common.network;

/// <summary>
/// Checks that a digest order says on the wire what it says here, because a wrong digest ends a
/// battle. It reports what it finds and never stops a message.
/// </summary>
internal static class DigestOrderTest
{
    private const int MessageType = 5701;
    private const int SideIdMax = 10;

    public static void Check(AICommCRC order, ClientByteBuffer payload)
    {
        try
        {
            // Accepts 0 to 10; -1 or 11 is reported before the payload is looked at.
            if (order.SideId is < 0 or > SideIdMax)
                throw Failure("Invalid SideId", CEParamNameI.SideId, order.SideId);
            byte[] bytes = payload.GetBuffer();
            // The type is the big-endian int right behind the header. A buffer too short for it
            // makes the read throw, which is logged like a mismatch.
            int messageType = BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(NetworkSettings.HeaderLength));
            if (messageType != MessageType)
                throw Failure("Invalid message type", CEParamNameI.MsgType, messageType);
            const int bodyStart = NetworkSettings.HeaderLength + sizeof(int);
            // The body's length is taken from payload.Length, not from the array's, so bytes of
            // the array beyond the message aren't decoded. Of a message with 40 bytes behind the
            // header, 4 are the type and 36 the body.
            Compare(order, Decode(new ClientRangeByteBuffer(bytes, bodyStart, payload.Length - bodyStart)));
        }
        catch (Exception e)
        {
            SCDebug.Exception(e);
        }
    }

    private static AICommCRC Decode(IClientBuffer body)
    {
        try
        {
            return SerializationHelpers.DeserializeMessage<AICommCRC>(body);
        }
        catch (Exception e)
        {
            // Wrapped, so that the log tells a body that can't be read from one that reads back
            // with other values.
            throw new SCException("Invalid AICommCRC serialization",
                new ClientEventPairList(0) { { CEParamNameS.Error, "Deserialization failed" } }, e);
        }
    }

    private static void Compare(AICommCRC order, AICommCRC copy)
    {
        // A field without a line here can differ unnoticed, so a new field of the order needs its
        // own.
        Compare(nameof(order.CrcEconomic), order.CrcEconomic, copy.CrcEconomic);
        Compare(nameof(order.CrcTactic), order.CrcTactic, copy.CrcTactic);
        Compare(nameof(order.Tick), order.Tick, copy.Tick);
        Compare(nameof(order.SenderTick), order.SenderTick, copy.SenderTick);
        Compare(nameof(order.GraphicsTick), order.GraphicsTick, copy.GraphicsTick);
        Compare(nameof(order.SideId), order.SideId, copy.SideId);
        Compare(nameof(order.ServerSequenceNumber), order.ServerSequenceNumber, copy.ServerSequenceNumber);
        Compare(nameof(order.ClientSequenceNumber), order.ClientSequenceNumber, copy.ClientSequenceNumber);
    }

    private static void Compare(string fieldName, int value, int decoded)
    {
        // Contents holds both values, the order's first: 7 that comes back as 9 gives "7 -> 9".
        if (value != decoded)
            throw new SCException("Invalid AICommCRC serialization", new ClientEventPairList(0)
            {
                { CEParamNameS.Error, "Comparison failed" },
                { CEParamNameS.FieldName, fieldName },
                { CEParamNameS.Contents, value + " -> " + decoded },
            });
    }

    private static SCException Failure(string error, CEParamNameI name, int value) =>
        new("Invalid AICommCRC serialization", new ClientEventPairList(0) { { CEParamNameS.Error, error }, { name, value } });
}
