/*
 * Asks for the recruiting summary, with Page choosing the profiles listed.
 */
namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitingInfoRequest : Message
{
    public override int Type => MessageTypes.RECRUITING_INFO_REQUEST;

    public int Page { get; set; }
}
