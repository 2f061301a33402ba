/*
 * Answers ChooseProfileRequest, with one status code for a choice that could not be saved.
 */
namespace com.stonecrow.vyr.messages;

public partial class ChooseProfileAnswer : ConfirmationMessage
{
    public const sbyte STATUS_COULD_NOT_SAVE = 1;

    public override int Type => MessageTypes.CHOOSE_PROFILE_ANSWER;
    public override int RequestType => MessageTypes.CHOOSE_PROFILE_REQUEST;
}
