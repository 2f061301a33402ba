/*
 * Describes one level of an upgrade: cost, time, experience and prerequisites by level, rank and
 * other upgrade levels.
 */
namespace com.stonecrow.vyr.entities;

public partial class UpgradeLevel : Entity
{
    public override int EntityType => 5;

    public int CoefRush { get; set; }
    public int ContribLevel { get; set; }
    public ProfileRank ContribRank { get; set; }
    public UpgradeLevel[] ContribUpl { get; set; }
    public int CostC { get; set; }
    public string Desc { get; set; }
    public string Name { get; set; }
    public int Stage { get; set; }
    public int Time { get; set; }
    /// <summary>
    /// An int, not a reference to the UnitType class.
    /// </summary>
    public int UnitType { get; set; }
    public int Xp { get; set; }
}
