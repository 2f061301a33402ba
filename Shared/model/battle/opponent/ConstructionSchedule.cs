/*
 * Carries a list of construction commands together with flags, tick values and a state as plain
 * serializable data. It holds no logic, so the code that uses it must keep the values consistent.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public partial class ConstructionSchedule : StoneCrowSerializable
{
    /// <summary>Ticks without construction after a building of the base was destroyed.</summary>
    public const int DAMAGE_DELAY = 600;

    public bool AutoPlace { get; set; }
    public bool Broken { get; set; }
    public bool Finished { get; set; }
    public int Interval { get; set; }
    public int Postpone { get; set; }
    public List<GAICommandConstruction> Schedule { get; set; } = [];
    public sbyte State { get; set; }
    public int Tick { get; set; }
}
