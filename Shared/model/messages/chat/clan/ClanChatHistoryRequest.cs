namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatHistoryRequest : Message
{
    public override int Type => 1403;

    public int MessageId { get; set; }
}
