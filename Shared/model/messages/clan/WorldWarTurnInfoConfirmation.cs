/*
 * Sends a WorldWarTurn under the code that WorldWarTurnInfoAnswer names as its RequestType.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

[TextFields]
public partial class WorldWarTurnInfoConfirmation : Message
{
    public override int Type => MessageTypes.WORLD_WAR_TURN_INFO_CONFIRM;

    public WorldWarTurn Turn { get; set; }
}
