namespace com.stonecrow.vyr.entities.chat;

public partial class ChatRoom : Entity
{
    public override int EntityType => 14;
}
