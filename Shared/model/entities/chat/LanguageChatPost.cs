namespace com.stonecrow.vyr.entities.chat;

public partial class LanguageChatPost : CommonChatPost
{
    public int Language { get; set; }
}
