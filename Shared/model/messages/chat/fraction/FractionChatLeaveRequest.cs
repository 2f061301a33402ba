namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatLeaveRequest : Message
{
    public override int Type => 1452;
}
