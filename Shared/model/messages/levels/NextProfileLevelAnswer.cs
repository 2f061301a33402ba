/*
 * Answers NextProfileLevelRequest by status alone; 1 means no further level.
 */
namespace com.stonecrow.vyr.messages.levels;

public partial class NextProfileLevelAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NO_NEXT_LEVEL = 1;

    public override int Type => MessageTypes.NEXT_PROFILE_LEVEL_ANSWER;
    public override int RequestType => MessageTypes.NEXT_PROFILE_LEVEL_REQUEST;
}
