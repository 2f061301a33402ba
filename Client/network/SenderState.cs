namespace com.stonecrow.common.network;

/// <summary>The steps of the sending thread.</summary>
internal enum SenderState
{
    NotStarted = 0,
    Starting = 1,
    Started = 2,
    ResetBuffers = 3,
    Idle = 4,
    CheckConnection = 5,
    IterationStarted = 6,
    SerializationBody = 7,
    ZippingBody = 8,
    EncryptionBody = 9,
    SerializationHeader = 10,
    SendMessage = 11,
    MessageSended = 12,
    MessageSendSuspended = 13,
    IterationCompleted = 14,
    Terminated = 15,
    Exception = 16,
}
