/*
 * Describes one step of research by its cost, time, experience and requirements. Upgrade holds
 * these in its Levels array, and NewUpgradeLevel adds a finish time to one.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A level of an upgrade, or a phase of a talent.</summary>
[TextFields(nameof(CostC), nameof(Time), nameof(Xp), nameof(CoefRush), nameof(ContribUpl))]
public partial class UpgradeLevel : Entity
{
    public override int EntityType => EntityTypes.UPGRADE_LEVEL;

    public string Name { get; set; }
    public int UnitType { get; set; }
    public string Desc { get; set; }
    public int CostC { get; set; }
    public int Time { get; set; }
    public int Xp { get; set; }
    public int CoefRush { get; set; }
    /// <summary>
    /// Points to other levels of this same type, so following it may pass through several upgrades.
    /// </summary>
    [Text(TextKind.Id)] public UpgradeLevel[] ContribUpl { get; set; }
    public int ContribLevel { get; set; }
    public ProfileRank ContribRank { get; set; }
    public int Stage { get; set; }
}
