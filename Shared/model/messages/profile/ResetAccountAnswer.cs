/*
 * Answers ResetAccountRequest and marks itself terminal when the reset succeeds.
 */
namespace com.stonecrow.vyr.messages;

public partial class ResetAccountAnswer : ConfirmationMessage
{
    public const sbyte STATUS_LEADER_CANT_LEAVE = 1;
    public const sbyte STATUS_EXCEPTION = 2;

    public override int Type => MessageTypes.RESET_ACCOUNT_ANSWER;
    public override int RequestType => MessageTypes.RESET_ACCOUNT_REQUEST;

    /// <summary>
    /// Status 1 or 2 gives false, so a refused reset is not terminal.
    /// </summary>
    public override bool Terminal => Status == 0;
}
