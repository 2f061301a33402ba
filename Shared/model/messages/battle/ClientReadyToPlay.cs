namespace com.stonecrow.vyr.messages;

public partial class ClientReadyToPlay : Message
{
    public override int Type => MessageTypes.CLIENT_READY_TO_PLAY;
}
