namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatJoinRequest : Message
{
    public override int Type => 1380;
}
