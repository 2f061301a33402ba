/*
 * Describes a kind of daily task by its category, difficulty and texts, the levels and ranks it is
 * meant for, its target value and its rewards.
 */
namespace com.stonecrow.vyr.entities;

public partial class DailyType : Entity
{
    public override int EntityType => 51;

    public sbyte Category { get; set; }
    public string Desc { get; set; }
    public sbyte Difficulty { get; set; }
    public sbyte Fract { get; set; }
    public int GiveC { get; set; }
    public int GiveG { get; set; }
    public int GiveT { get; set; }
    public string Icon { get; set; }
    public short LevelMax { get; set; }
    /// <summary>
    /// An sbyte, so it ends at 127, while LevelMax is a short; RankMin and RankMax differ likewise.
    /// </summary>
    public sbyte LevelMin { get; set; }
    public string[] Location { get; set; }
    public int Param { get; set; }
    public int Probability { get; set; }
    public short RankMax { get; set; }
    public sbyte RankMin { get; set; }
    public sbyte Subtype { get; set; }
    public int Type { get; set; }
    public int Value { get; set; }
    public int Xp { get; set; }
}
