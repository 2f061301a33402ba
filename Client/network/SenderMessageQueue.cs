namespace com.stonecrow.common.network;

/// <summary>
/// The outgoing side of a session. It numbers the messages that must arrive, keeps them until the
/// server has acknowledged them, holds them back while the session is broken and sends them again,
/// in order, when it is restored. Results are told outside the lock, so callbacks may send.
/// </summary>
internal sealed class SenderMessageQueue(NetworkSettings settings)
{
    private const int QueueCapacity = 16;

    private readonly object lockObject = new();
    private readonly Queue<SendMessageInfo> messageQueue = new(QueueCapacity);

    // Messages that were sent and not acknowledged, then those held back; by sequence number.
    private readonly List<SendMessageInfo> backupMessageQueue = new(QueueCapacity);
    private readonly ListParameterPool<SendMessageInfo> pool = new(0, 8, 2);

    private volatile SessionStatus sessionStatus = SessionStatus.Broken;
    private int nextClientSequenceNumber;
    private volatile int sendedClientSequenceNumber = -1;
    private int confirmationClientSequenceNumber = -1;

    public SessionStatus GetSessionStatus() => sessionStatus;

    public void SendMessageAsync(Message message) => EnqueueMessage(new SendMessageInfo(message, null));

    public ISendMessageAsyncResult SendMessageAsync(
        Message message, object? state, SendMessageAsyncCallbackDelegate? callback)
    {
        var result = new SendMessageAsyncResult(state, callback);
        EnqueueMessage(new SendMessageInfo(message, result));
        return result;
    }

    /// <summary>Takes the next message for sending, or null.</summary>
    public SendMessageInfo? GetMessage()
    {
        SendMessageInfo? info;
        lock (lockObject)
        {
            if (!messageQueue.TryDequeue(out info))
                return null;
            if (info.IsNumbered)
            {
                sendedClientSequenceNumber = info.Message.ClientSequenceNumber;
                Store(info);
            }
        }
        if (info.IsNumbered)
            info.NotifyAsyncResult(SendMessageAsyncResultStatus.Sent);
        else
            info.CompleteAsyncResult(SendMessageAsyncResultStatus.Sent);
        return info;
    }

    /// <summary>Returns when there may be a message, at the latest after the given time.</summary>
    public void WaitForMessage(int milliseconds)
    {
        lock (lockObject)
        {
            if (messageQueue.Count == 0)
                Monitor.Wait(lockObject, milliseconds);
        }
    }

    /// <summary>Ends a wait before its time.</summary>
    public void Wake()
    {
        lock (lockObject)
            Monitor.PulseAll(lockObject);
    }

    /// <summary>Keeps the numbered messages for the restored session and gives up those that can't wait.</summary>
    public void SessionBroken(SendMessageAsyncResultStatus resultStatus)
    {
        List<SendMessageInfo>? unnumbered = null;
        List<SendMessageInfo>? kept = null;
        lock (lockObject)
        {
            if (sessionStatus == SessionStatus.Broken)
                return;
            sessionStatus = SessionStatus.Broken;
            if (messageQueue.Count > 0)
            {
                unnumbered = Pop(messageQueue.Count);
                while (messageQueue.TryDequeue(out var info))
                {
                    if (info.IsNumbered)
                        Store(info);
                    else
                        unnumbered.Add(info);
                }
                if (backupMessageQueue.Count > 0)
                {
                    kept = Pop(backupMessageQueue.Count);
                    kept.AddRange(backupMessageQueue);
                }
                foreach (var info in unnumbered)
                {
                    if (IsNotSessioned(info.Message))
                        messageQueue.Enqueue(info);
                }
            }
        }
        SCDebug.Info("SenderMessageQueue.SessionBroken");

        if (unnumbered != null)
        {
            foreach (var info in unnumbered)
            {
                if (!IsNotSessioned(info.Message))
                    info.CompleteAsyncResult(resultStatus);
            }
            Push(unnumbered);
        }
        if (kept != null)
        {
            foreach (var info in kept)
                info.NotifyAsyncResult(resultStatus);
            Push(kept);
        }
    }

    /// <summary>Queues again what the server hasn't acknowledged.</summary>
    public void SessionRestored()
    {
        lock (lockObject)
        {
            if (sessionStatus == SessionStatus.Restored)
                return;
            sessionStatus = SessionStatus.Restored;
            foreach (var info in backupMessageQueue)
                messageQueue.Enqueue(info);
            backupMessageQueue.Clear();
            Monitor.PulseAll(lockObject);
        }
        SCDebug.Info("SenderMessageQueue.SessionRestored");
    }

    /// <summary>Applies the acknowledgement that a received message carries. Only the receiving thread calls it.</summary>
    public void SetConfirmedClientSequenceNumber(Message message)
    {
        int number = message.ClientSequenceNumber;
        if (number == Message.NOT_ENUMERATED_MESSAGE || IsNotSessioned(message))
            return;
        if (number < confirmationClientSequenceNumber)
            throw new NetworkSerializationException("Confirmation client sequence number less than the previous",
                DescribeNumbers(confirmationClientSequenceNumber, number));
        if (number < 1 || number > sendedClientSequenceNumber)
            throw new NetworkSerializationException("Inconsistent confirmation client sequence number" + message.Type,
                DescribeNumbers(sendedClientSequenceNumber, number));

        confirmationClientSequenceNumber = number;
        var confirmed = GetConfirmedMessages(number);
        if (confirmed == null)
            return;
        foreach (var info in confirmed)
            info.CompleteAsyncResult(SendMessageAsyncResultStatus.Delivered);
        Push(confirmed);
    }

    /// <summary>Forgets all messages without a word to anybody.</summary>
    public void Clear()
    {
        lock (lockObject)
        {
            messageQueue.Clear();
            backupMessageQueue.Clear();
        }
    }

    /// <summary>Gives up all messages. Numbers go on where they were.</summary>
    public void Reset()
    {
        List<SendMessageInfo> failed;
        lock (lockObject)
        {
            if (messageQueue.Count + backupMessageQueue.Count == 0)
                return;
            failed = Pop(messageQueue.Count + backupMessageQueue.Count);
            failed.AddRange(messageQueue);
            failed.AddRange(backupMessageQueue);
            messageQueue.Clear();
            backupMessageQueue.Clear();
        }
        foreach (var info in failed)
            info.CompleteAsyncResult(SendMessageAsyncResultStatus.Failed);
        Push(failed);
    }

    private void EnqueueMessage(SendMessageInfo info)
    {
        var message = info.Message;
        lock (lockObject)
        {
            if (!settings.NotEnumeratedMessageTypes.Contains(message.Type))
                message.ClientSequenceNumber = ++nextClientSequenceNumber;

            if (sessionStatus == SessionStatus.Restored || IsNotSessioned(message))
            {
                messageQueue.Enqueue(info);
                Monitor.PulseAll(lockObject);
                return;
            }
            if (info.IsNumbered)
                Store(info);
        }

        if (info.IsNumbered)
        {
            SCDebug.WarningFmt(
                "SenderMessageQueue::Sending numbered message has been postponed because session was not established: Message {0}[type={1}]: {2}",
                message.GetType().Name, message.Type, message);
            info.NotifyAsyncResult(SendMessageAsyncResultStatus.ConnectionError);
        }
        else
        {
            SCDebug.WarningFmt("SenderMessageQueue::Not numbered message will not be sent because session was not established: Message {0}[type={1}]: {2}",
                message.GetType().Name, message.Type, message);
            info.CompleteAsyncResult(SendMessageAsyncResultStatus.ConnectionError);
        }
    }

    private void Store(SendMessageInfo info)
    {
        int number = info.Message.ClientSequenceNumber;
        if (backupMessageQueue.Count > 0 && backupMessageQueue[^1].Message.ClientSequenceNumber != number - 1)
            SCDebug.Error("Inconsistent client sequence number in storing message",
                DescribeNumbers(backupMessageQueue[^1].Message.ClientSequenceNumber, number));
        backupMessageQueue.Add(info);
    }

    private List<SendMessageInfo>? GetConfirmedMessages(int number)
    {
        lock (lockObject)
        {
            int count = 0;
            while (count < backupMessageQueue.Count && backupMessageQueue[count].Message.ClientSequenceNumber <= number)
                count++;
            if (count == 0)
                return null;

            var confirmed = Pop(count);
            for (int i = 0; i < count; i++)
                confirmed.Add(backupMessageQueue[i]);
            backupMessageQueue.RemoveRange(0, count);
            return confirmed;
        }
    }

    private bool IsNotSessioned(Message message) => settings.NotSessionedMessageTypes.Contains(message.Type);

    private List<SendMessageInfo> Pop(int capacity)
    {
        lock (pool.SyncRoot)
            return pool.Pop(capacity);
    }

    private void Push(List<SendMessageInfo> list)
    {
        lock (pool.SyncRoot)
            pool.Push(list);
    }

    private static ClientEventPairList DescribeNumbers(int last, int next) => new(0)
    {
        { CEParamNameI.SequenceNumberLast, last },
        { CEParamNameI.SequenceNumberNew, next },
    };
}
