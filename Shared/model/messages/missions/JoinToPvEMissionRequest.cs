/*
 * Asks to join a PvE mission with a player count and a difficulty, which the PvP join requests
 * lack.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class JoinToPvEMissionRequest : Message
{
    public override int Type => MessageTypes.JOIN_PVE_MISSION_REQUEST;

    public MissionDescription Mission { get; set; }
    public int Players { get; set; }
    public sbyte Difficulty { get; set; }
}
