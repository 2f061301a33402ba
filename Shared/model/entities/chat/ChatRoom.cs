/*
 * Gives the entity base the type number of a chat room and adds no state here.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class ChatRoom : Entity
{
    public override int EntityType => EntityTypes.CHAT_ROOM_TYPE;
}
