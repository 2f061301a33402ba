namespace com.stonecrow.vyr.entities.chat;

public abstract partial class ChatPost : Entity
{
    public DateTime Date { get; set; }
    public string Text { get; set; }
}
