namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatJoinRequest : Message
{
    public override int Type => 1480;
}
