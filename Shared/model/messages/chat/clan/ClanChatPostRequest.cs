using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatPostRequest : Message
{
    public ClanChatPostRequest()
    {
    }

    public ClanChatPostRequest(PublicProfile receiver, string text)
    {
        Receiver = receiver;
        Text = text;
    }

    public override int Type => MessageTypes.CLAN_CHAT_POST_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Receiver { get; set; }
    public string Text { get; set; }
}
