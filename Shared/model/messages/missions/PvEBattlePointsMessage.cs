/*
 * Delivers the outcome of a PvE battle as client statistics together with the description of the
 * mission played.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.messages;

public partial class PvEBattlePointsMessage : OutgoingMessage
{
    public override int Type => MessageTypes.PVE_BATTLE_POINTS;

    public PvEClientStatistics PveClientStatistics { get; set; }
    public MissionDescription Description { get; set; }
}
