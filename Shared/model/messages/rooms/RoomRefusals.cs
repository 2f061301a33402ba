namespace com.stonecrow.vyr.messages;

/// <summary>Why an operation on a room is refused, by the error of its answer.</summary>
public static class RoomRefusals
{
    public const string NoRoom = "100100", RoomIsGone = "100101", Full = "100102", AlreadyInside = "100103";

    /// <summary>Somebody sits there, or isn't free to come.</summary>
    public const string NotFree = "100104";

    /// <summary>Whoever is ready keeps his seat.</summary>
    public const string Ready = "100105";

    public const string NoRight = "100106", NotAllReady = "100107", Closed = "100111", NotNow = "100113";
}
