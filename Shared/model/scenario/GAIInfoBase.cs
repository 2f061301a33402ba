/*
 * Holds what the computer opponent keeps for one of its bases, from gather points and routes to
 * standing orders. GAICommandArmySet and GAICommandAttackSet write the orders here. They also
 * stamp TickArmy and TickAttack with the script's tick.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.gai;

public partial class GAIInfoBase : StoneCrowSerializable
{
    /// <summary>
    /// These kinds index both Attack and TickAttack, so a new kind needs a higher
    /// ATTACK_INTERVAL_COUNT and one more initial value in each array.
    /// </summary>
    public const int ATTACK_INTERVAL_LAND = 0;
    public const int ATTACK_INTERVAL_WATER = 1;
    public const int ATTACK_INTERVAL_FIGHTER = 2;
    public const int ATTACK_INTERVAL_BOMBER = 3;
    public const int ATTACK_INTERVAL_NUCLEAR = 4;
    public const int ATTACK_INTERVAL_COUNT = 5;

    public GAICommandArmySet Army { get; set; }
    public int[] Attack { get; set; } = [-1, -1, -1, -1, -1];
    public bool[] Built { get; set; }
    public GAICommandGatherPoint GatherLand { get; set; }
    public GAICommandGatherPoint GatherWater { get; set; }
    public bool Intrusion { get; set; }
    public int Postpone { get; set; }
    public List<GAICommandRoute> RoutesFighter { get; set; } = [];
    public List<GAICommandRoute> RoutesLand { get; set; } = [];
    public List<GAICommandRoute> RoutesMixed { get; set; } = [];
    public List<GAICommandRoute> RoutesWater { get; set; } = [];
    public int TickArmy { get; set; }
    public int[] TickAttack { get; set; } = [0, 0, 0, 0, 0];
}
