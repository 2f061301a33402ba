/*
 * Server message that joins a PvE mission's description with the client statistics for it; the PvP
 * counterpart uses type 2501.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.messages;

public partial class PvEBattlePointsMessage : OutgoingMessage
{
    public override int Type => 2500;

    public MissionDescription Description { get; set; }
    public PvEClientStatistics PveClientStatistics { get; set; }
}
