/*
 * Asks for the next profile level; NextProfileLevelAnswer gives the outcome.
 */
namespace com.stonecrow.vyr.messages.levels;

public partial class NextProfileLevelRequest : Message
{
    public override int Type => MessageTypes.NEXT_PROFILE_LEVEL_REQUEST;
}
