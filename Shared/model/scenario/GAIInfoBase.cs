using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.gai;

public partial class GAIInfoBase : StoneCrowSerializable
{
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
