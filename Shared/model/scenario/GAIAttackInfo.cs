/*
 * Carries the state of one attack as data alone: its route, its units and its arrival counters,
 * with ArrivedPos at -1 until it is set.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.gai;

public partial class GAIAttackInfo : StoneCrowSerializable
{
    public int Arrived { get; set; }
    public int ArrivedPos { get; set; } = -1;
    public int Count { get; set; }
    public GAICommandRoute Route { get; set; }
    public int Tick { get; set; }
    public List<Unit> Units { get; set; }
    public List<Unit> UnitsToFollow { get; set; }
}
