using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatPostList : OutgoingMessage
{
    public override int Type => 1488;

    public List<LanguageChatPost> Posts { get; set; }
}
