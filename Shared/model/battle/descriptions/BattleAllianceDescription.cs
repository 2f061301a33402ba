/*
 * Describes one alliance of a battle by the list of its players.
 */
namespace com.stonecrow.vyr.entities.battle.descriptions;

public partial class BattleAllianceDescription : Entity
{
    public override int EntityType => 83;

    public List<Player> Players { get; set; }
}
