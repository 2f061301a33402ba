/*
 * Announces that a 2x2 battle or its invitation is off, with a reason code.
 */
namespace com.stonecrow.vyr.messages.worldwar2x2;

[TextAlone]
public partial class WorldWar2x2Cancel : OutgoingMessage
{
    /// <summary>
    /// Zero is a real reason, so a message whose reason was never set reads as a cancelled invite.
    /// </summary>
    public const sbyte REASON_CANCEL_INVITE = 0;
    public const sbyte REASON_CANCEL_MATCHING = 1;
    public const sbyte REASON_REFUSE_INVITE = 2;
    public const sbyte REASON_EXCEPTION = 3;
    public const sbyte REASON_NOT_READY_FOR_BATTLE = 4;
    public const sbyte REASON_NO_OPPONENT_FOUND = 5;
    public const sbyte REASON_TIMEOUT = 6;

    public WorldWar2x2Cancel()
    {
    }

    public WorldWar2x2Cancel(sbyte reason)
    {
        Reason = reason;
    }

    public override int Type => MessageTypes.WW_2X2_CANCEL;

    /// <summary>
    /// The text form looks up constants by this prefix, so new reasons need it too.
    /// </summary>
    [Text(Constants = "REASON_")] public sbyte Reason { get; set; }
}
