/*
 * Delivers the outcome of a PvP battle: client statistics, base experience figures, the mission
 * description and public results, plus identifying numbers for the battle.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.messages;

public partial class PvPBattlePointsMessage : OutgoingMessage
{
    public override int Type => MessageTypes.PVP_BATTLE_POINTS;

    public PvPClientStatistics PvpClientStatistics { get; set; }
    /// <summary>
    /// Null until assigned, as no constructor here creates the dictionary.
    /// </summary>
    public OrderedDictionary<int, int> BaseExperiences { get; set; }
    public MissionDescription Description { get; set; }
    public int BattleType { get; set; }
    public PublicBattleResults BattleResults { get; set; }
    [Text(TextKind.Hidden)] public int Difficulty { get; set; }
    [Text(TextKind.Hidden)] public int BattleId { get; set; }
}
