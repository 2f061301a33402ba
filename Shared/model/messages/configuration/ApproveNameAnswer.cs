/*
 * Answers ApproveNameRequest with a name and, on refusal, a reason code.
 */
namespace com.stonecrow.vyr.messages.configuration;

public partial class ApproveNameAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NOT_UNIQUE_NAME = 2;
    public const sbyte STATUS_NOT_VALID_LENGTH = 3;
    public const sbyte STATUS_NOT_VALID_CHAR_SYMBOLS = 4;
    public const sbyte STATUS_TO_MUCH_SPACES = 5;
    /// <summary>
    /// The codes here belong to this answer: 6 means sensitive words, while in ChangeNameAnswer 6
    /// means not enough money.
    /// </summary>
    public const sbyte STATUS_TO_SENSITIVEWORDS = 6;

    public override int Type => MessageTypes.APPROVE_NAME_ANSWER;
    public override int RequestType => MessageTypes.APPROVE_NAME_REQUEST;

    public string Name { get; set; }
}
