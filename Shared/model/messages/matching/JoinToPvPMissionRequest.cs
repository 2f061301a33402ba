/*
 * Asks to join a PvP battle on a given mission, unlike JoinPvpPlayersRequest, which sends no
 * mission.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class JoinToPvPMissionRequest : Message
{
    public override int Type => MessageTypes.JOIN_PVP_MISSION_REQUEST;

    public MissionDescription Mission { get; set; }
    public int Players { get; set; }
}
