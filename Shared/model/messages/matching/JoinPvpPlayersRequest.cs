/*
 * Asks to join a PvP battle by player count, without naming a mission.
 */
namespace com.stonecrow.vyr.messages;

public partial class JoinPvpPlayersRequest : Message
{
    public override int Type => MessageTypes.JOIN_PVP_PLAYERS_REQUEST;

    public int Players { get; set; }
    [Text(TextKind.Hidden)] public sbyte DebugState { get; set; }
}
