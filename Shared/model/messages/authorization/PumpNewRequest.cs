namespace com.stonecrow.vyr.messages.authorization;

public partial class PumpNewRequest : Message
{
    public override int Type => MessageTypes.PUMP_NEW_REQUEST;
}
