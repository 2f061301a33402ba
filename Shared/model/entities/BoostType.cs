/*
 * Describes a kind of boost by its texts, rank and level, and by its effects, targets, times and
 * costs.
 */
using com.stonecrow.common;

namespace com.stonecrow.vyr.entities;

public partial class BoostType : Prototype
{
    public override int EntityType => 1;

    public sbyte[] Act { get; set; }
    public sbyte Atlas { get; set; }
    public sbyte Category { get; set; }
    public string Description { get; set; }
    public string EffectNew { get; set; }
    public short[][] Effects { get; set; }
    public string Icon { get; set; }
    public sbyte Level { get; set; }
    public string Name { get; set; }
    public sbyte Rank { get; set; }
    /// <summary>
    /// TacticsCost, Target and Time are strings beside the typed TacticsCosts, Targets and Times;
    /// setting one of a pair leaves the other as it was.
    /// </summary>
    public string TacticsCost { get; set; }
    public int[] TacticsCosts { get; set; }
    public string Target { get; set; }
    public OrderedDictionary<sbyte, OrderedSet<sbyte>> Targets { get; set; }
    public string Time { get; set; }
    public short[] Times { get; set; }
    public sbyte Type { get; set; }
}
