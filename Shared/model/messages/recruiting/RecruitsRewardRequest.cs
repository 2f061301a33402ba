/*
 * Starts the reward exchange answered by RecruitsRewardAnswer; declares no fields.
 */
namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitsRewardRequest : Message
{
    public override int Type => MessageTypes.RECRUITS_REWARD_REQUEST;
}
