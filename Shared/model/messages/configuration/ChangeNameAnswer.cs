/*
 * Answers ChangeNameRequest with a name, a flag for further changes and a reason code on refusal.
 */
namespace com.stonecrow.vyr.messages.configuration;

public partial class ChangeNameAnswer : ConfirmationMessage
{
    public const sbyte STATUS_COULD_NOT_BE_CHANGED = 1;
    /// <summary>
    /// Codes 2 to 5 match those of ApproveNameAnswer, but sensitive words are 9 here and 6 there,
    /// so read a status against its own class.
    /// </summary>
    public const sbyte STATUS_NOT_UNIQUE_NAME = 2;
    public const sbyte STATUS_NOT_VALID_LENGTH = 3;
    public const sbyte STATUS_NOT_VALID_CHAR_SYMBOLS = 4;
    public const sbyte STATUS_TO_MUCH_SPACES = 5;
    public const sbyte STATUS_NOT_ENOUGH_MONEY = 6;
    public const sbyte STATUS_RANK_TOO_LOW = 7;
    public const sbyte STATUS_MATCHED_TO_BATTLE = 8;
    public const sbyte STATUS_TO_SENSITIVEWORDS = 9;

    public override int Type => MessageTypes.CHANGE_NAME_ANSWER;
    public override int RequestType => MessageTypes.CHANGE_NAME_REQUEST;

    public string Name { get; set; }
    public bool MayChangeName { get; set; }
}
