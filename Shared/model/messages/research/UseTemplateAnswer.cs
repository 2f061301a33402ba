/*
 * Answers UseTemplateRequest through the status alone.
 */
namespace com.stonecrow.vyr.messages;

public partial class UseTemplateAnswer : ConfirmationMessage
{
    /// <summary>
    /// The three codes separate a failed save, an unknown template and a null profile.
    /// </summary>
    public const sbyte STATUS_SAVE_PROFILE_TEMPLATE_ERROR = 1;
    public const sbyte STATUS_TEMPLATE_NOT_FOUND = 2;
    public const sbyte STATUS_PROFILE_IS_NULL = 3;

    public override int Type => MessageTypes.USE_TEMPLATE_ANSWER;
    public override int RequestType => MessageTypes.USE_TEMPLATE_REQUEST;
}
