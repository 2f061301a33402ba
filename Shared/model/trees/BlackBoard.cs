/*
 * Holds what a side's tree and its subtrees share: the battle, the side, the variables and the
 * script commands by configuration number. BehaviorAct fills it before the tree starts, and each
 * pass updates its lists of running nodes.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt;

public partial class BlackBoard : Entity
{
    public override int EntityType => 1671;

    public Battle Battle { get; set; }
    public OrderedDictionary<int, List<GAICommand>> BonusChestConfigs { get; set; } = [];
    public OrderedDictionary<int, List<GAICommand>> CheckPointConfigs { get; set; } = [];
    public OrderedDictionary<int, List<GAICommand>> Constructions { get; set; } = [];
    /// <summary>
    /// Nodes add themselves here when they end a tick still running. A pass clears the list first
    /// and swaps it with LastRunningNodes at its end.
    /// </summary>
    public List<BaseNode> CurrRunningNodes { get; set; } = [];
    public OrderedDictionary<string, SharedVariable> DynamicVariables { get; set; } = [];
    public List<CheckPoint> GlobalActivatedCheckPoints { get; set; } = [];
    /// <summary>
    /// Between passes these are the nodes still running; the next pass closes those it doesn't
    /// reach. For a saved battle initSnapshot collects them anew.
    /// </summary>
    public List<BaseNode> LastRunningNodes { get; set; } = [];
    public OrderedDictionary<int, List<GAICommand>> Routes { get; set; } = [];
    public BattleSide Side { get; set; }
    public OrderedDictionary<int, List<GAICommand>> TroopCutes { get; set; } = [];
    public OrderedDictionary<int, List<GAICommand>> TroopDrops { get; set; } = [];
    public OrderedDictionary<int, List<GAICommand>> TroopEvacuates { get; set; } = [];
    public OrderedDictionary<int, List<GAICommand>> TroopMoves { get; set; } = [];

    /// <summary>The commands with a configuration number, absent if there are none. Numbers below 1 stand for 1.</summary>
    public static List<GAICommand> getConfiguration(OrderedDictionary<int, List<GAICommand>> configs, SharedInt id) =>
        configs.GetValueOrDefault(Math.Max(id.Value, 1));
}
