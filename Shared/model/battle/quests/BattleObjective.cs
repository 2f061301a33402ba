/*
 * Holds one objective of a battle: its type, its state and the id of its text. A new one is open
 * and primary without being told so, because STATE_OPEN and OBJECTIVE_TYPE_PRIMARY are both zero.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class BattleObjective : Entity
{
    public const sbyte OBJECTIVE_TYPE_PRIMARY = 0;
    public const sbyte OBJECTIVE_TYPE_SECONDARY = 1;
    public const sbyte OBJECTIVE_TYPE_QUICK = 2;
    public const sbyte STATE_OPEN = 0;
    public const sbyte STATE_ACHIEVED = 1;

    /// <summary>The text above the announcement of a new primary objective.</summary>
    public const int OBJECTIVE_HEADER = 5250;

    public override int EntityType => 80;

    public sbyte State { get; set; }
    public int StrId { get; set; }
    public sbyte Type { get; set; }

    public override string ToString() =>
        $"BattleObjective{{type={Type}, state={State}, str_id={StrId}}} Entity{{id={Id}}}";
}
