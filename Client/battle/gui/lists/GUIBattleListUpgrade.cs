/*
 * Lists the own buildings that are upgrading or could start now, and sends the order when one is
 * tapped. ListReconstruct collects, sorts and shows them; OnUpdate collects them again at short
 * intervals and rebuilds the list if the result differs. The items follow their own building for
 * level and progress between rebuilds. The static checks serve the list, the items' taps and the
 * question whether to show the upgrade button.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The own buildings that are being upgraded or could be at once.</summary>
public class GUIBattleListUpgrade : GUIBattleBuildingBoostList<GUIBattleListUpgradeItem>
{
    private const float CheckSeconds = 0.3f;

    [FromTemplate] private SceneObject m_rally = null!;
    [FromTemplate] private SceneObject m_title = null!;

    /// <summary>
    /// What the list was last built from, and a scratch list for the next check. Both keep the
    /// order of the side's buildings; sorting m_buildings in place would make the two differ
    /// without any real change.
    /// </summary>
    private readonly List<ClientBuilding> m_buildings = [], m_found = [];
    private float m_lastTime;

    public static bool IsBuildingUpgrading(ClientBuilding building) => building.Upgrading;

    /// <summary>
    /// A building at its top level has no next one and fails at that pattern; the conditions after
    /// it rely on next being set. Energy counts by the difference: with supply 100, demand 95 and a
    /// step from 10 to 20, the demand would be 95 + 20 - 10 = 105, which is too much. A next level
    /// that needs no energy passes whatever the supply.
    /// </summary>
    public static bool CanBuildingUpgrade(ClientBuilding building) =>
        building.Prototype.Category != BuildingType.BU_CATEGORY_QUEST
        && (building.States & ClientBuildingStates.Active) != 0
        && building.IsConnected
        && building.PrototypeLevelNext is { Available: BuildingLevelType.RESEARCHED } next
        && building.ProcessState == ClientBuildingProcessState.None
        && Hud.OwnSide.Gold >= next.Price
        && !IsEnergyShort(building.PrototypeLevel, next)
        && ClientBuildingHelper.IsAccessibleLevelPrototype(next);

    /// <summary>Whether the own side's supply would fall short with a building at the next level.</summary>
    public static bool IsEnergyShort(BuildingLevelType current, BuildingLevelType next) =>
        next.Energy > 0 && Hud.OwnSide.EnergySupply < Hud.OwnSide.EnergyDemand + next.Energy - current.Energy;

    /// <summary>
    /// Empties the given list first, so a caller can reuse it.
    /// </summary>
    public static void GetAllUpgradableBuildings(List<ClientBuilding> into)
    {
        into.Clear();
        foreach (ClientBuilding building in Hud.OwnSide.Buildings)
            if (IsListed(building))
                into.Add(building);
    }

    /// <summary>
    /// Stops at the first building that qualifies, without filling a list.
    /// </summary>
    public static bool CanShowUpgradeButton()
    {
        if (!Hud.Screen.UISwitcher.ButtonBuildingUpgrade)
            return false;
        foreach (ClientBuilding building in Hud.OwnSide.Buildings)
            if (IsListed(building))
                return true;
        return false;
    }

    public void ListReconstruct()
    {
        SetOpen(true);
        m_rally.SetActive(false);
        m_title.SetActive(true);
        GetAllUpgradableBuildings(m_buildings);
        int count = 0;
        // Sorted like the construction list, then from low to high level. OrderBy is stable, so
        // equal buildings keep the side's order and don't swap places on a rebuild.
        foreach (ClientBuilding building in m_buildings
            .OrderBy(building => GUIBattleListConstruction.BuildingTypeComparer.GetBuildingTypeOrderForSorting(building.Prototype))
            .ThenBy(building => building.UpgradeLevel))
            ShowItem(count++).Initiate(building);
        HideItemsFrom(count);
        Reposition();
    }

    public override void ListHide()
    {
        base.ListHide();
        m_rally.SetActive(true);
        m_title.SetActive(false);
    }

    /// <summary>
    /// Gold, energy and building states can change at any time, so the list is polled, at intervals
    /// of a bit over 0.3 s of real time rather than each frame.
    /// </summary>
    protected override void OnUpdate()
    {
        if (Clock.RealTime - m_lastTime <= CheckSeconds)
            return;
        m_lastTime = Clock.RealTime;
        GetAllUpgradableBuildings(m_found);
        if (!m_found.SequenceEqual(m_buildings))
            ListReconstruct();
    }

    private static bool IsListed(ClientBuilding building) => IsBuildingUpgrading(building) || CanBuildingUpgrade(building);
}

public class GUIBattleListUpgradeItem : SceneComponent
{
    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private UILabel m_labelEnergy = null!;
    [FromTemplate] private UILabel m_labelPrice = null!;
    [FromTemplate] private UISprite m_icoBuilding = null!;
    [FromTemplate] private GUIBattleTutorialWidget m_tutorialWidget = null!;
    [FromTemplate] private UIProgressBar m_sliderProgress = null!;

    /// <summary>
    /// The id is kept instead of the building, and looked up at each use, so that a destroyed
    /// building comes out as null.
    /// </summary>
    private int m_buildingId;
    private int m_currentLevel;

    /// <summary>None once it is destroyed, which the list learns a moment later.</summary>
    private ClientBuilding? Building => ClientBattleContext.Buildings.GetValueOrNull(m_buildingId) is { IsDead: false } building ? building : null;

    public void Initiate(ClientBuilding building)
    {
        m_buildingId = building.Id;
        m_currentLevel = building.UpgradeLevel;
        // An UpgradeLevel of 0 is written as 1.
        m_labelName.Text = FixedTexts.Format("{0} {1}级", Texts.Get(building.Prototype.Name), m_currentLevel + 1);
        if (building.PrototypeLevelNext is { } next)
        {
            // The extra energy over the present level: from 20 to 30 it is 10. The price is the
            // full one of the next level.
            m_labelEnergy.Text = GUIUtils.FormatEnergy(next.Energy - building.PrototypeLevel.Energy);
            m_labelPrice.Text = ConvertUtils.IntToStr(next.Price);
        }
        Hud.ShowModel(m_icoBuilding, building.Prototype.ModelName);
        m_tutorialWidget.NameAfter(EntityUtils.NormalizePrototypeId(building.Prototype.Id));
        m_sliderProgress.Value = 0;
    }

    /// <summary>
    /// Checked again here, because gold or state may have changed since the list was last built.
    /// </summary>
    public void OnClick()
    {
        ClientBuilding? building = Building;
        if (building != null && GUIBattleListUpgrade.CanBuildingUpgrade(building))
            AICommandHelper.SendBuildingUpgrade(building);
    }

    protected override void OnUpdate()
    {
        ClientBuilding? building = Building;
        if (building == null)
            return;
        // A new level changes name, price and energy, so the item is filled anew, which also sets
        // the bar back to 0.
        if (building.UpgradeLevel != m_currentLevel)
            Initiate(building);
        else if (building.Upgrading)
            m_sliderProgress.Value = building.Progress;
    }
}
