/*
 * Keeps what a side's strategy grants it in a battle and how far that has been used. For infantry,
 * planes and the construction site, a Free flag says that the perk is granted and a Create or
 * Build flag that it has been given. The sets of ids start empty, so they match nothing until they
 * are filled.
 */
using com.stonecrow.common;

namespace com.stonecrow.vyr.entities.battle;

public partial class StrategyInfo : StoneCrowSerializable
{
    public bool BuildFreeConstructionSite { get; set; }
    public int ConstructionSiteDefaultPrice { get; set; }
    public int ConstructionSiteId { get; set; } = -1;
    public bool CreateInfantryOneLevel { get; set; }
    public bool CreatePlaneThreeLevel { get; set; }
    public bool CreatePlaneTwoLevel { get; set; }
    public SkillEffection EnergyEnsure { get; set; }
    public OrderedSet<int> EnergyEnsureBuildingIds { get; set; } = [];
    public bool EnergyEnsureEffected { get; set; }
    public OrderedSet<int> EnergyEnsureRealBuildingIds { get; set; } = [];
    /// <summary>
    /// Far ahead until the guarantee starts; meanwhile the empty EnergyEnsureRealBuildingIds keeps
    /// it without effect.
    /// </summary>
    public int EnergyEnsureStopTick { get; set; } = 9999999;
    public bool FreeConstructionSite { get; set; }
    public bool FreeInfantryOneLevel { get; set; }
    public bool FreePlaneThreeLevel { get; set; }
    public bool FreePlaneTwoLevel { get; set; }
    public SkillEffection IncreaseCost { get; set; }
    public int IncreaseCostTimeTick { get; set; } = -1;
    public OrderedSet<int> InfantryIds { get; set; } = [];
    public int InfantryNum { get; set; }
    public int InterceptProb { get; set; }
    public OrderedSet<int> PlaneThreeIds { get; set; } = [];
    public int PlaneThreeNum { get; set; }
    public OrderedSet<int> PlaneTwoIds { get; set; } = [];
    public int PlaneTwoNum { get; set; }
    public bool RadioIntercept { get; set; }
}
