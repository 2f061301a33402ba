/*
 * Asks for a turn update by integer TurnId, not by entity.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarTurnUpdateRequest : Message
{
    public override int Type => MessageTypes.WORLD_WAR_TURN_UPDATE_REQUEST;

    public int TurnId { get; set; }
}
