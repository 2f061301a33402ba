/*
 * Explains a unit by its price, fighting figures, weapons and mines. Initiate does the whole
 * refresh: speed and armor type come from the first state, armor and sight are joined from both,
 * and the weapons of all states go to the base class. The remark goes into the description and
 * also into the hint on sight. LayOut comes last, after the mine rows have got a mine or null.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

public sealed class GUIMainUnitInfo : GUIMainTypeInfo
{
    private const int PositionText = 687, AmbushText = 688, FieldText = 689, DivedText = 690, SightText = 706;

    [FromTemplate] private UILabel m_labelSpeedValue = null!, m_labelViewValue = null!, m_labelAlimentValue = null!;
    [FromTemplate] private GUIHintable m_viewHint = null!;

    /// <summary>Of the units that lay them.</summary>
    [FromTemplate] private GUIMainMinesInfo[] m_minesInfo = null!;

    public UnitType? UnitPrototype { get; private set; }

    public void Initiate(UnitType unit)
    {
        UnitPrototype = unit;
        SceneObject.SetActive(true);
        // The unit must have at least one state. RemarkOn takes the first case that fits, and its
        // submarine case stands before the one for several states.
        var (state, remark) = (unit.States[0], RemarkOn(unit));
        ShowText(unit.Name, unit.Description, remark);
        ShowBasics(unit.Life, OfBothStates(unit, each => each.Armor), state.ArmorType, unit.Price, unit.TimeTrain);
        m_labelSpeedValue.Text = Text(GUIMainUpgradeHelperFunctions.UnitSpeedToCellsPerMin(state));
        m_labelViewValue.Text = OfBothStates(unit, each => each.Sight);
        m_viewHint.SetReplacer($"{Texts.Get(SightText)}\n{remark}".Trim());
        // Points for all units made at once: 2 points each and a Create_count of 3 give 6.
        m_labelAlimentValue.Text = Text(unit.Cp * unit.Create_count);
        ShowWeapons(unit.States.SelectMany(each => each.Weapons ?? []));
        var mines = MinesOf(unit).ToList();
        foreach (var (index, row) in m_minesInfo.Index())
            row.Initiate(mines.ElementAtOrDefault(index));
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

    /// <summary>A unit that takes up a position has two figures where they differ. The second state of a plane is that on its airfield, which doesn't count.</summary>
    private static string OfBothStates(UnitType unit, Func<UnitStateType, int> read) =>
        string.Join('/', unit.States.Take(IsPlane(unit) ? 1 : 2).Select(read).Distinct());

    /// <summary>
    /// Decides how many states OfBothStates reads. Armor 4 and 6 gives 4/6, two equal values give
    /// one, and a plane with 4 and 6 gives only 4.
    /// </summary>
    private static bool IsPlane(UnitType unit) => (unit.States[0].Spec & UnitStateSpecType.SPEC_AIRCRAFT_REBASE) != 0;

    /// <summary>
    /// The Id alone decides. For a unit that is neither of these two the result is empty, and each
    /// mine row gets null.
    /// </summary>
    private static IEnumerable<MineType> MinesOf(UnitType unit) => ClientMainContext.MinePrototypes.Where(mine => unit.Id switch
    {
        UnitType.UNIT_ID_ARMADILLO => mine.Category != UnitType.UNIT_CATEGORY_SHIP,
        UnitType.UNIT_ID_CAYMAN => mine.Category == UnitType.UNIT_CATEGORY_SHIP,
        _ => false,
    });
}
