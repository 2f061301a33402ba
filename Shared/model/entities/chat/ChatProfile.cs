namespace com.stonecrow.vyr.entities.chat;

public partial class ChatProfile : StoneCrowSerializable
{
    public DateTime Date { get; set; }
    public PublicProfile Profile { get; set; }
    public int Unread { get; set; }
}
