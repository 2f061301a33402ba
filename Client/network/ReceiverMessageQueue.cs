namespace com.stonecrow.common.network;

/// <summary>
/// Carries received messages to the main thread, in the order of their arrival, and knows the
/// number of the server's last numbered message.
/// </summary>
internal sealed class ReceiverMessageQueue
{
    private const int QueueCapacity = 16;

    private readonly Lock lockObject = new();
    private readonly Queue<Message> messageQueue = new(QueueCapacity);
    private volatile int lastReceivedServerSequenceNumber = Message.NOT_ENUMERATED_MESSAGE;

    /// <summary>What the sender acknowledges; -1 when there was none.</summary>
    public int LastReceivedServerSequenceNumber => lastReceivedServerSequenceNumber;

    public void AddMessage(Message message)
    {
        lock (lockObject)
        {
            TrackServerSequenceNumber(message);
            messageQueue.Enqueue(message);
        }
    }

    public Message? GetMessage()
    {
        lock (lockObject)
            return messageQueue.TryDequeue(out var message) ? message : null;
    }

    public Message? PeekMessage()
    {
        lock (lockObject)
            return messageQueue.TryPeek(out var message) ? message : null;
    }

    /// <summary>Drops what the server won't miss after a reconnection; numbered messages stay.</summary>
    public void DeleteNotEnumeratedMessages()
    {
        lock (lockObject)
        {
            for (int count = messageQueue.Count; count > 0; count--)
            {
                var message = messageQueue.Dequeue();
                if (message.ServerSequenceNumber != Message.NOT_ENUMERATED_MESSAGE)
                    messageQueue.Enqueue(message);
            }
        }
    }

    /// <summary>Forgets the messages and the number, for a new session. Tells whether there were any messages.</summary>
    public bool Clear()
    {
        lock (lockObject)
        {
            bool hadMessages = messageQueue.Count > 0;
            messageQueue.Clear();
            lastReceivedServerSequenceNumber = Message.NOT_ENUMERATED_MESSAGE;
            return hadMessages;
        }
    }

    private void TrackServerSequenceNumber(Message message)
    {
        int number = message.ServerSequenceNumber;
        if (number == Message.NOT_ENUMERATED_MESSAGE)
            return;

        int last = lastReceivedServerSequenceNumber;
        if (last != Message.NOT_ENUMERATED_MESSAGE && number != last + 1)
        {
            string messageClass = message.GetType().Name;
            SCDebug.Error("MessageClass == " + messageClass + " tostring=" + message + "MsgType=" + message.Type);
            SCDebug.Error("Inconsistent server sequence number of the received message", new ClientEventPairList(0)
            {
                { CEParamNameS.MessageClass, messageClass },
                { CEParamNameI.MsgType, message.Type },
                { CEParamNameI.SequenceNumberLast, last },
                { CEParamNameI.SequenceNumberNew, number },
            });
        }
        lastReceivedServerSequenceNumber = number;
    }
}
