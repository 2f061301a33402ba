namespace com.stonecrow.vyr.messages.authorization;

public partial class ReadyToActAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.READY_TO_ACT_ANSWER;
    public override int RequestType => MessageTypes.READY_TO_ACT_REQUEST;
}
