/*
 * Shows a unit or a building as a list of captioned figures and a list of arms, both kept by
 * GUIMainTypeInfo. A derived page stores its type, calls Show with the figures, fills Arms and
 * lists of its own, and ends with LayOut. The building page does this in SelectLevel, which serves
 * a newly opened building as well as a click on a level button. OnCreated creates the cell lists,
 * so it has to run before any Initiate.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>Explains one type by the figures that battles use, with all that the player has learned.</summary>
public abstract class GUIMainTypeInfo : SceneComponent
{
    protected const int LifeText = 620, ArmorText = 621, CostText = 625, TimeText = 624;

    [FromTemplate] private UILabel m_labelName = null!, m_labelDescription = null!;
    [FromTemplate] private SceneObject figure = null!, weapon = null!;
    [FromTemplate] private UITable m_uiTable = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;

    private CellList<InfoFigure> m_figures = null!;

    protected CellList<GUIMainArmsInfo> Arms { get; private set; } = null!;

    /// <summary>
    /// An override has to call this, or m_figures and Arms stay null and Show fails.
    /// </summary>
    protected override void OnCreated()
    {
        (m_figures, Arms) = (new(figure), new(weapon));
        figure.SetActive(false);
        weapon.SetActive(false);
    }

    protected void Show(int name, int description, string remark, IEnumerable<Figure> figures)
    {
        (m_labelName.Text, m_labelDescription.Text) = (Texts.Get(name), $"{Texts.OrNothing(description)} {remark}".Trim());
        m_figures.Fill(figures, (cell, entry) => cell.Show(entry));
    }

    /// <summary>After all parts have been filled.</summary>
    protected void LayOut()
    {
        m_uiTable.Reposition();
        m_scrollView.ResetPosition();
    }

    /// <summary>
    /// Kinds 0 to 2 give texts 629 to 631, so kind 1 with armor 4/6 reads 4/6 and then text 630 in
    /// brackets. armor is an object so that both a number and a joined text fit.
    /// </summary>
    protected static string KindOfArmor(int kind, object armor) => $"{armor} ({Texts.Get(629 + kind)})";
}

public sealed class GUIMainUnitInfo : GUIMainTypeInfo
{
    private const int SpeedText = 622, SightText = 623, PointsText = 626;
    private const int PositionText = 687, AmbushText = 688, FieldText = 689, DivedText = 690;

    public UnitType? UnitPrototype { get; private set; }

    public void Initiate(UnitType unit)
    {
        UnitPrototype = unit;
        SceneObject.SetActive(true);
        // Speed and armor type come from the first state alone, which must exist. Armor and sight
        // are joined over the states: 4 and 6 read 4/6, and equal values appear once.
        var state = unit.States[0];
        Show(unit.Name, unit.Description, RemarkOn(unit),
        [
            new(LifeText, unit.Life),
            new(SpeedText, GUIMainUpgradeHelperFunctions.UnitSpeedToCellsPerMin(state)),
            new(ArmorText, KindOfArmor(state.ArmorType, OfBothStates(unit, each => each.Armor))),
            new(SightText, OfBothStates(unit, each => each.Sight)),
            new(CostText, unit.Price),
            new(PointsText, unit.Cp * unit.Create_count),
            new(TimeText, GUIUtils.FormatLocalizedTime(GUIUtils.ConvertTicksToSeconds(unit.TimeTrain))),
        ]);
        var weapons = unit.States.SelectMany(each => each.Weapons ?? []).Distinct();
        // Weapons and mines share one list, weapons first. Prototype is only their common element
        // type, so the test inside picks the Initiate that fits.
        Arms.Fill(weapons.Concat<Prototype>(MinesOf(unit)), (row, arm) =>
        {
            if (arm is MineType mine)
                row.Initiate(mine);
            else
                row.Initiate((WeaponType)arm);
        });
        LayOut();
    }

    /// <summary>What its figures alone don't tell.</summary>
    private static string RemarkOn(UnitType unit) => unit.Type switch
    {
        UnitType.UNIT_TYPE_SHIELD or UnitType.UNIT_TYPE_FOG or UnitType.UNIT_TYPE_BUFF => Texts.Get(FieldText),
        UnitType.UNIT_TYPE_SNIPER => Texts.Get(AmbushText),
        _ when unit.Id == UnitType.UNIT_ID_SUBMARINE => Texts.Get(DivedText),
        _ when unit.States.Count > 1 && unit.Category != UnitType.UNIT_CATEGORY_AIRCRAFT => Texts.Get(PositionText),
        _ => "",
    };

    /// <summary>A unit that takes up a position has two figures where they differ.</summary>
    private static string OfBothStates(UnitType unit, Func<UnitStateType, int> read) => string.Join('/', unit.States.Select(read).Distinct());

    /// <summary>
    /// UNIT_ID_CAYMAN gets the mines of the ship category and UNIT_ID_ARMADILLO the others. Any
    /// other unit gets none, so its list holds weapons only.
    /// </summary>
    private static IEnumerable<MineType> MinesOf(UnitType unit) => ClientMainContext.MinePrototypes.Where(mine => unit.Id switch
    {
        UnitType.UNIT_ID_ARMADILLO => mine.Category != UnitType.UNIT_CATEGORY_SHIP,
        UnitType.UNIT_ID_CAYMAN => mine.Category == UnitType.UNIT_CATEGORY_SHIP,
        _ => false,
    });
}

public sealed class GUIMainBuildingInfo : GUIMainTypeInfo
{
    private const int SizeText = 627, EnergyText = 628, IncomeText = 679, RadiusText = 680, PointsText = 626, LevelText = 2261;

    [FromTemplate] private SceneObject levels = null!, level = null!, units = null!, unit = null!;

    private CellList<GUIMainUpgradeBuildingLevelButton> m_levels = null!;
    private CellList<GUIMainUpgradeUnitIconButton> m_units = null!;

    public event Action<int>? LevelSelected;

    public BuildingType? BuildingPrototype { get; private set; }
    public int SelectedLevel { get; private set; }

    public void Initiate(BuildingType building)
    {
        // Compared before BuildingPrototype changes. The same building keeps its level, while
        // another starts at 0, as the old index might lie beyond its levels.
        SelectedLevel = building == BuildingPrototype ? SelectedLevel : 0;
        BuildingPrototype = building;
        SceneObject.SetActive(true);
        SelectLevel(SelectedLevel);
    }

    /// <summary>
    /// Runs for Initiate and for the level buttons alike, and refills the buttons too, because the
    /// mark on the chosen one moves. It needs a building set before and an index within its Levels.
    /// </summary>
    public void SelectLevel(int index)
    {
        SelectedLevel = index;
        var (building, current) = (BuildingPrototype!, BuildingPrototype!.Levels[index]);
        Show(building.Name, building.Description, "",
        [
            new(LifeText, current.Life),
            new(ArmorText, KindOfArmor(current.ArmorType, current.Armor)),
            new(SizeText, $"{building.W}x{building.H}"),
            new(CostText, current.Price),
            new(TimeText, GUIUtils.FormatLocalizedTime(GUIUtils.ConvertTicksToSeconds(current.TimeConstr))),
            .. Produces(building, current, index),
        ]);
        levels.SetActive(building.Levels.Count > 1);
        // entry belongs to each call of the lambda, so every button's action keeps its own index.
        // The caption counts from 1, the index from 0.
        m_levels.Fill(building.Levels.Index(), (button, entry) =>
            button.Show(Texts.Format(LevelText, entry.Index + 1), entry.Index == index, () => SelectLevel(entry.Index)));
        // The last level gives the list of units, and those that the current level lacks are dim.
        // Without Barracks the Contains call yields null, which the comparison with true turns
        // into dim.
        var trained = building.Levels[^1].Barracks ?? [];
        units.SetActive(trained.Count > 0);
        m_units.Fill(trained, (icon, type) => icon.Initiate(type, current.Barracks?.Contains(type) == true));
        Arms.Fill((current.Weapons ?? []).Distinct(), (row, arm) => row.Initiate(arm));
        LayOut();
        // Raised last, so that listeners find the page filled and SelectedLevel set.
        LevelSelected?.Invoke(index);
    }

    protected override void OnCreated()
    {
        // Creates the lists for figures and arms, which SelectLevel needs as much as the two made
        // here.
        base.OnCreated();
        (m_levels, m_units) = (new(level), new(unit));
        level.SetActive(false);
        unit.SetActive(false);
    }

    /// <summary>
    /// Only the headquarters figures use index; the rest go by Energy or by the faction. An Energy
    /// of -50 reads 50 for headquarters and power stations, where the sign is dropped, but 0 in the
    /// last case, where only positive values count. Supply depots and construction yards get no
    /// energy line. An active profile must exist.
    /// </summary>
    private static Figure[] Produces(BuildingType building, BuildingLevelType current, int index)
    {
        var faction = ClientContext.ActiveProfile!.Fraction;
        return building.Type switch
        {
            BuildingType.BU_TYPE_HQ =>
            [
                new(IncomeText, GUIMainUpgradeHelperFunctions.HQCIncome(faction, index)),
                new(PointsText, GUIMainUpgradeHelperFunctions.HQCommandPoints(faction, index)),
                new(EnergyText, Math.Abs((int)current.Energy)),
            ],
            BuildingType.BU_TYPE_POWER_STATION => [new(EnergyText, Math.Abs((int)current.Energy))],
            BuildingType.BU_TYPE_SUPPLY_DEPOT => [new(IncomeText, FixedTexts.Format("{0}/分钟", faction.IncomeScBase))],
            BuildingType.BU_TYPE_CONSTR_YARD => [new(RadiusText, FixedTexts.Format("{0}格", faction.ConstrRadius))],
            _ => [new(EnergyText, Math.Max(0, (int)current.Energy))],
        };
    }
}

/// <summary>Shows the building at one of its levels.</summary>
public sealed class GUIMainUpgradeBuildingLevelButton : SceneComponent
{
    [FromTemplate] private UILabel label = null!;
    [FromTemplate] private UISprite chosen = null!;

    private Action m_onClick = null!;

    /// <summary>
    /// The button knows neither building nor level; a click runs the action given with the last
    /// Show.
    /// </summary>
    public void Show(string caption, bool isChosen, Action onClick)
    {
        (label.Text, m_onClick) = (caption, onClick);
        chosen.SetActive(isChosen);
    }

    private void OnClick() => m_onClick();
}

/// <summary>A unit that the building trains, dim while it needs a higher level. It leads to the unit's own page.</summary>
public sealed class GUIMainUpgradeUnitIconButton : SceneComponent
{
    [FromTemplate] private UISprite m_sprite = null!;

    private UnitType m_unit = null!;

    /// <summary>
    /// A dim icon has an alpha of 0.35 but still answers clicks, since OnClick doesn't depend on
    /// isClear.
    /// </summary>
    public void Initiate(UnitType unit, bool isClear)
    {
        (m_unit, m_sprite.SpriteName, m_sprite.Alpha) = (unit, GUIUtils.ModelNameToSpriteName(unit.ModelName), isClear ? 1 : 0.35f);
    }

    private void OnClick() => GUIMainWindowHelper.SelectMainMenu(["upgrade", "unit", m_unit.Id.ToString(CultureInfo.InvariantCulture)]);
}
