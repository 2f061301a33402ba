/*
 * Answers SkirmishInfoRequest with the skirmish's information and a profile specific to
 * skirmishes, not a PublicProfile.
 */
using com.stonecrow.vyr.entities.skirmish;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishInfoAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.SKIRMISH_INFO_ANSWER;
    public override int RequestType => MessageTypes.SKIRMISH_INFO_REQUEST;

    public SkirmishInfo Info { get; set; }
    public SkirmishProfile Profile { get; set; }
}
