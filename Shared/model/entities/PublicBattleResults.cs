/*
 * Summarises a battle: date, duration, mission and results, nested as alliances and then sides.
 */
namespace com.stonecrow.vyr.entities;

public partial class PublicBattleResults : Entity
{
    public override int EntityType => 73;

    public List<PublicAllianceResults> Alliances { get; set; }
    public int BattleType { get; set; }
    public DateTime Date { get; set; }
    public MissionDescription Description { get; set; }
    public int Duration { get; set; }
    /// <summary>
    /// Same type as the entries in PublicAllianceResults.Sides, but reachable without walking
    /// Alliances.
    /// </summary>
    public PublicBattleSideResults Player1 { get; set; }
    public PublicBattleSideResults Player2 { get; set; }
    public bool ReplayAvailable { get; set; }
}
