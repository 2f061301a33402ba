namespace com.stonecrow.common.network;

/// <summary>The steps of the receiving thread.</summary>
internal enum ReceiverState
{
    NotStarted = 0,
    Starting = 1,
    Started = 2,
    ResetBuffers = 3,
    Idle = 4,
    IterationStarted = 5,
    ReadingHeader = 6,
    DeserializationHeader = 7,
    ReadingBody = 8,
    DecryptionBody = 9,
    DeserializationType = 10,
    UnZippingBody = 11,
    DeserializationBody = 12,
    MessageDeserialized = 13,
    IterationCompleted = 14,
    Terminated = 15,
    Exception = 16,
}
