namespace com.stonecrow.vyr.messages.authorization;

public partial class ReadyToActRequest : Message
{
    public override int Type => MessageTypes.READY_TO_ACT_REQUEST;
}
