/*
 * Reports that no battle service is available, tied through RequestType to JoinPvpPlayersRequest.
 */
namespace com.stonecrow.vyr.messages;

public partial class NoBattleServiceAvailableNotification : OutgoingMessage
{
    public override int Type => MessageTypes.NO_BATTLE_SERVICE_AVAILABLE;
    public override int RequestType => MessageTypes.JOIN_PVP_PLAYERS_REQUEST;
}
