/*
 * Holds the type, state and text id of one battle objective.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BattleObjective : Entity
{
    public override int EntityType => 80;

    public sbyte State { get; set; }
    public int StrId { get; set; }
    public sbyte Type { get; set; }
}
