/*
 * Explains a building at one chosen level: its figures, what it yields, its weapons, the units it
 * trains and the research that still opens it. Initiate takes the building, fills the availability
 * panel and the level buttons, and hands over to SelectLevel for the rest. A click on a level
 * button also ends in SelectLevel, so both paths give the same refresh and raise the same event.
 * The smaller panels and icons keep no link back to the page and get what they need as arguments.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

public sealed class GUIMainBuildingInfo : GUIMainTypeInfo
{
    /// <summary>
    /// m_labelViewValue shows the size, such as 3x2. m_labelAlimentValue shows Energy but never
    /// less than 0; a level with -50 reads 0 here, and its 50 appears in m_panelProduces.
    /// </summary>
    [FromTemplate] private UILabel m_labelViewValue = null!, m_labelAlimentValue = null!;
    [FromTemplate] private GUIMainUpgradeBuildingInfoProducesPanel m_panelProduces = null!;
    [FromTemplate] private GUIMainUpgradeBuildingAvailabilityPanel m_availabilityPanel = null!;
    [FromTemplate] private GUIMainUpgradeInfoNotFulfilled m_panelResearch = null!;
    [FromTemplate] private GUIMainUpgradeBuildingInProgress m_panelBuildingInProgress = null!;
    [FromTemplate] private SceneObject m_unitsPanel = null!, m_unitsLabel = null!, unit = null!;

    private CellList<GUIMainUpgradeUnitIconButton> m_units = null!;

    public event Action<int>? LevelSelected;

    [field: FromTemplate] public GUIMainUpgradeBuildingLevelsPanel LevelsPanel { get; private set; } = null!;

    public BuildingType? BuildingPrototype { get; private set; }
    public int SelectedLevel { get; private set; }

    /// <param name="forcedLastLevel">Another building than before begins with the last level that the player may build, instead of its first.</param>
    public void Initiate(BuildingType building, bool forcedLastLevel = false)
    {
        // The comparison has to come before BuildingPrototype is overwritten. The same building
        // keeps its chosen level, and forcedLastLevel then has no effect. With levels open, open,
        // closed the search gives index 1; with none open it gives -1, which Math.Max turns into
        // 0.
        if (building != BuildingPrototype)
            SelectedLevel = forcedLastLevel ? Math.Max(0, building.Levels.FindLastIndex(level => level.Available != BuildingLevelType.NOT_AVAILABLE)) : 0;
        BuildingPrototype = building;
        SceneObject.SetActive(true);
        m_availabilityPanel.Initiate(building);
        // Show stores the availability that the buttons read when SelectLevel marks one of them,
        // so it must come first.
        LevelsPanel.Show(building);
        SelectLevel(SelectedLevel);
    }

    /// <summary>
    /// Needs a building set by Initiate and an index within its Levels. LevelSelected is raised
    /// last, when the page already shows the new level.
    /// </summary>
    public void SelectLevel(int index)
    {
        SelectedLevel = index;
        var (building, level) = (BuildingPrototype!, BuildingPrototype!.Levels[index]);
        ShowText(building.Name, building.Description, "");
        ShowBasics(level.Life, Text(level.Armor), level.ArmorType, level.Price, level.TimeConstr);
        (m_labelViewValue.Text, m_labelAlimentValue.Text) = ($"{building.W}x{building.H}", Text(Math.Max(0, (int)level.Energy)));
        LevelsPanel.SelectButton(index);
        m_panelProduces.Initiate(building, index);
        ShowWeapons(level.Weapons ?? []);
        // The list comes from the last level, so units that only later levels train are shown too,
        // but dim.
        ShowUnits(building.Levels[^1].Barracks ?? [], level.Barracks ?? []);
        ShowResearch(building);
        LayOut();
        LevelSelected?.Invoke(index);
    }

    protected override void OnCreated()
    {
        m_units = new(unit);
        unit.SetActive(false);
    }

    /// <summary>Those of higher levels are dim. Missiles have no page of their own.</summary>
    private void ShowUnits(List<UnitType> all, List<UnitType> current)
    {
        m_unitsPanel.SetActive(all.Count > 0);
        m_unitsLabel.SetActive(all.Count > 0);
        m_units.Fill(all, (icon, type) => icon.Initiate(type, current.Contains(type), Upgrades.IsOpenTo(type)));
    }

    /// <summary>That which opens the building, until it is done.</summary>
    private void ShowResearch(BuildingType building)
    {
        var opening = UpgradesHelper.FindOpeningOf(building);
        // A building without an opening upgrade counts as completed. At most one of the two panels
        // gets the upgrade; the other, or both once it is completed, get null.
        var state = opening == null ? ResearchState.Completed : UpgradesHelper.GetUpgradeLevelState(opening);
        m_panelResearch.Show(state == ResearchState.NotFulfilled ? opening : null);
        m_panelBuildingInProgress.Show(state == ResearchState.InProgress ? opening : null);
    }
}

/// <summary>What the building gives to its side; hidden when that is nothing.</summary>
public sealed class GUIMainUpgradeBuildingInfoProducesPanel : SceneComponent
{
    [FromTemplate] private UILabel m_labelHQResValue = null!, m_labelHQCpValue = null!, m_labelPowerValue = null!, m_labelSupplyValue = null!, m_labelConstructValue = null!;
    [FromTemplate] private SceneObject m_resTrans = null!, m_cpTrans = null!, m_powerTrans = null!, m_supplyTrans = null!, m_constructTrans = null!;
    [FromTemplate] private UIGrid m_paramaterGrid = null!;

    /// <summary>
    /// A null value hides an item, so each call below decides both whether the item shows and what
    /// it says.
    /// </summary>
    public void Initiate(BuildingType building, int level)
    {
        var faction = MainUI.Player.Fraction;
        var isHeadquarters = building.Type == BuildingType.BU_TYPE_HQ;
        SetItem(m_resTrans, m_labelHQResValue, isHeadquarters ? GUIMainUpgradeHelperFunctions.HQCIncome(faction, level).ToStringNoGc() : null);
        SetItem(m_cpTrans, m_labelHQCpValue, isHeadquarters ? GUIMainUpgradeHelperFunctions.HQCommandPoints(faction, level).ToStringNoGc() : null);
        // Negative Energy is output: -50 shows as 50, while 0 or more hides the item.
        SetItem(m_powerTrans, m_labelPowerValue, building.Levels[level].Energy < 0 ? (-building.Levels[level].Energy).ToStringNoGc() : null);
        SetItem(m_supplyTrans, m_labelSupplyValue, building.Type == BuildingType.BU_TYPE_SUPPLY_DEPOT ? FixedTexts.Format(Measures.PerMinute, faction.IncomeScBase) : null);
        SetItem(m_constructTrans, m_labelConstructValue, building.Type == BuildingType.BU_TYPE_CONSTR_YARD ? FixedTexts.Format(Measures.Cells, faction.ConstrRadius) : null);
        // Must follow the SetItem calls, as it reads their result. m_cpTrans needs no check,
        // because it is shown under the same condition as m_resTrans.
        SceneObject.SetActive(new[] { m_resTrans, m_powerTrans, m_supplyTrans, m_constructTrans }.Any(item => item.ActiveSelf));
        m_paramaterGrid.Reposition();
    }

    private static void SetItem(SceneObject item, UILabel label, string? value)
    {
        item.SetActive(value != null);
        label.Text = value ?? "";
    }
}

/// <summary>How many of the building may stand, by the level of the headquarters; hidden when there is no limit.</summary>
public sealed class GUIMainUpgradeBuildingAvailabilityPanel : SceneComponent
{
    private const int HelpText = 2260;

    /// <summary>For the levels of the headquarters.</summary>
    [FromTemplate] private UILabel[] m_countValues = null!;

    /// <summary>Only the first level is built anew, so that its limits are those of all.</summary>
    public void Initiate(BuildingType building)
    {
        var limits = building.Levels[0].HqCount;
        SceneObject.SetActive(limits != null);
        // A label's place in the array is the headquarters level it stands for, so HqCount needs
        // an entry for each label. Without limits the labels are emptied.
        foreach (var (level, label) in m_countValues.Index())
            label.Text = limits?[level].ToStringNoGc() ?? "";
    }

    private void OnHelpClick() => MainUI.Hint(Texts.Get(HelpText));
}

/// <summary>A unit that the building trains, dim while it needs a higher level. It leads to the unit's own research.</summary>
public sealed class GUIMainUpgradeUnitIconButton : SceneComponent
{
    private const int NoResearchText = 42100;

    [FromTemplate] private UISprite m_sprite = null!;
    [FromTemplate] private Tween m_shadowTweener = null!;

    private UnitType m_unit = null!;
    private bool m_canMoveTo;

    /// <summary>
    /// The two flags are independent: a dim icon can still lead to its research, and a clear one
    /// may give only the hint.
    /// </summary>
    public void Initiate(UnitType unit, bool isClear, bool canMoveTo)
    {
        (m_unit, m_canMoveTo, m_sprite.SpriteName) = (unit, canMoveTo, GUIUtils.ModelNameToSpriteName(unit.ModelName));
        m_shadowTweener.Play(!isClear);
    }

    private void OnClick()
    {
        if (m_canMoveTo)
            GUIMainWindowHelper.SelectMainMenu(["upgrade", "unit", m_unit.Id.ToStringNoGc()]);
        else
            MainUI.Hint(Texts.Get(NoResearchText));
    }
}
