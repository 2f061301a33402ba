/*
 * Carries the results of one battle as plain data. Sides can appear as Player1 and Player2 or
 * grouped in Alliances, and nothing here keeps the two in step.
 */
namespace com.stonecrow.vyr.entities;

public partial class PublicBattleResults : Entity
{
    public override int EntityType => EntityTypes.PUBLIC_BATTLE_RESULTS;

    public int BattleType { get; set; }
    public MissionDescription Description { get; set; }
    public PublicBattleSideResults Player1 { get; set; }
    public PublicBattleSideResults Player2 { get; set; }
    public List<PublicAllianceResults> Alliances { get; set; }
    public DateTime Date { get; set; }
    public int Duration { get; set; }
    public bool ReplayAvailable { get; set; }
}
