/*
 * Polls for the reward flag that RecruitingUpdateAnswer returns; declares no fields.
 */
namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitingUpdateRequest : Message
{
    public override int Type => MessageTypes.RECRUITING_UPDATE_REQUEST;
}
