namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatJoinRequest : Message
{
    public override int Type => 1405;
}
