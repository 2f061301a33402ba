namespace com.stonecrow.vyr.messages;

public static class ReleaseProtocol
{
    /// <summary>Servers refuse clients whose protocol is too old or too new for them.</summary>
    public const int PROTOCOL_VERSION = 146;
}
