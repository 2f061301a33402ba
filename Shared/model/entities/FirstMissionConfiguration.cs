/*
 * Bundles what the first mission needs: the battle and its description, the boosts, the persons
 * and the id of the player's own side.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.entities;

public partial class FirstMissionConfiguration : StoneCrowSerializable
{
    public Battle Battle { get; set; }
    public BattleMissionDescription BattleDescription { get; set; }
    public List<BoostType> Boosts { get; set; }
    public int OwnSideId { get; set; }
    public List<Person> Persons { get; set; }
}
