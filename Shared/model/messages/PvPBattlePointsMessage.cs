/*
 * Server message with the points of a PvP battle: the battle's id, type and difficulty, its public
 * results, client statistics and base experience values keyed by int.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.messages;

public partial class PvPBattlePointsMessage : OutgoingMessage
{
    public override int Type => 2501;

    public OrderedDictionary<int, int> BaseExperiences { get; set; }
    public int BattleId { get; set; }
    public PublicBattleResults BattleResults { get; set; }
    public int BattleType { get; set; }
    public MissionDescription Description { get; set; }
    public int Difficulty { get; set; }
    public PvPClientStatistics PvpClientStatistics { get; set; }
}
