namespace com.stonecrow.vyr.entities.chat;

public partial class CountryChatPost : CommonChatPost
{
    public Country Country { get; set; }
}
