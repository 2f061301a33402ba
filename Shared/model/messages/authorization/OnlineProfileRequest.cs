namespace com.stonecrow.vyr.messages;

public partial class OnlineProfileRequest : Message
{
    public override int Type => MessageTypes.ONLINE_PROFILE_REQUEST;
}
