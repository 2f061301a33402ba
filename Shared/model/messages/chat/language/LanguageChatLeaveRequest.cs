namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatLeaveRequest : Message
{
    public override int Type => 1482;
}
