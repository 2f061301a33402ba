/*
 * Reports the outcome of setting the caller level and returns the level.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallerLevelAnswer : ConfirmationMessage
{
    public const sbyte STATUS_HAVE_NO_RIGHT = 1;
    /// <summary>
    /// Kept apart from the rights code so a bad value can be told from a forbidden sender.
    /// </summary>
    public const sbyte STATUS_LEVEL_OUT_OF_BOUNDS = 2;
    public const sbyte STATUS_EXCEPTION = 3;

    public override int Type => MessageTypes.CLAN_CALLER_LEVEL_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CALLER_LEVEL_REQUEST;

    public int Level { get; set; }
}
