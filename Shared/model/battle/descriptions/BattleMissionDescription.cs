/*
 * Carries the set-up of a battle as plain data: its type, its mission and its alliances, each of
 * which lists its players in a BattleAllianceDescription.
 */
namespace com.stonecrow.vyr.entities.battle.descriptions;

public partial class BattleMissionDescription : Entity
{
    public override int EntityType => 84;

    public List<BattleAllianceDescription> AllianceDescriptions { get; set; }
    public int BattleType { get; set; }
    public double BattleTypeCoefficient { get; set; }
    public bool ExactMission { get; set; }
    public ResourceInfo GaiResource { get; set; }
    public MissionDescription MissionDescription { get; set; }
    public int PlayersConfiguration { get; set; }
}
