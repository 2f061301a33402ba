/*
 * Asks to join a mission as type 2600, with difficulty and player count, and is confirmed by type
 * 2601.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class JoinToPvEMissionRequest : Message
{
    public override int Type => 2600;

    public sbyte Difficulty { get; set; }
    public MissionDescription Mission { get; set; }
    public int Players { get; set; }
}
