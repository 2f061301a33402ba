/*
 * Keeps a bar of buttons, one for each kind of unit that the side has available; a click selects
 * the units of that kind on the screen. Initiate builds a group per category and listens for
 * changes of the available types, which only set a flag; the next OnUpdate then lays the groups
 * out again. Each update also counts the own units on the screen into an array indexed by
 * normalized prototype id and hands it through the groups to the buttons, which redraw only when
 * their number differs.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui.unitselection;

/// <summary>A button for every kind of unit that the player can field, with the number of them on the screen.</summary>
public class GUIBattleQuickSelectionUnitsReconstructor : SceneComponent
{
    /// <summary>
    /// Normalized prototype ids index the count array, so they have to lie from 0 to 99.
    /// </summary>
    private const int KindCount = 100;

    /// <summary>
    /// Left to right. Each value that CategoryOf can give must be here, or the types of that
    /// category get no button.
    /// </summary>
    private static readonly int[] Categories = [0, 2, 3, 4, 5];

    [FromTemplate] private Transform m_anchor = null!;
    [FromTemplate] private GUIBattleQuickSelectionUnitsGroup m_group = null!;
    [FromTemplate] private int m_groupSpace;

    private readonly List<ClientUnit> m_units = new(200);
    private readonly int[] m_unitByType = new int[KindCount];
    private GUIBattleQuickSelectionUnitsGroup[] m_groups = [];
    private ClientBattleSideOwn? m_side;
    private bool m_isUnitPrototypesChanged = true;

    public void Initiate()
    {
        m_groups = Array.ConvertAll(Categories, AddGroup);
        m_side = OwnSide;
        m_side.OnAvailableUnitPrototypesChanged += OnUnitPrototypesChanged;
    }

    protected override void OnUpdate()
    {
        if (m_side == null)
            return;
        // Done here and not in the event, so several changes between two updates cost one layout.
        if (m_isUnitPrototypesChanged)
            Refill(m_side.AvailableUnitPrototypes.Keys);
        Array.Clear(m_unitByType);
        // GetSelectionUnits only appends, so m_units has to be empty here; it is cleared again
        // after the count.
        EntitySelectionHelper.GetSelectionUnits(static _ => true, static point => ScreenUtils.GetScreenRect().Contains(point), m_units);
        foreach (var unit in m_units)
            m_unitByType[EntityUtils.NormalizeFactlessPrototypeId(unit.Prototype.Id)]++;
        m_units.Clear();
        foreach (var group in m_groups)
            group.Reconstruct(m_unitByType);
    }

    protected override void OnDestroyed() => m_side?.OnAvailableUnitPrototypesChanged -= OnUnitPrototypesChanged;

    private void OnUnitPrototypesChanged() => m_isUnitPrototypesChanged = true;

    private GUIBattleQuickSelectionUnitsGroup AddGroup(int category)
    {
        var group = LoomTools.AddChild(m_anchor.SceneObject, m_group.SceneObject)!.GetComponent<GUIBattleQuickSelectionUnitsGroup>()!;
        (group.SceneObject.Name, group.Category) = ($"{m_group.Name}_{category}", category);
        return group;
    }

    /// <summary>Sets the groups side by side, centred, and shrinks them if there is too little room.</summary>
    private void Refill(IEnumerable<UnitType> types)
    {
        m_isUnitPrototypesChanged = false;
        var x = 0f;
        foreach (var group in m_groups)
        {
            group.Transform.LocalPosition = new Vector3(x, 0, 0);
            // A group without buttons gives 0 and takes up neither width nor a gap.
            if (group.Initiate(types) is > 0 and var groupWidth)
                x += groupWidth + m_groupSpace;
        }
        // Takes off the gap after the last group; with no buttons at all, the 1 keeps the divisor
        // below above zero. Widths of 200 and 100 with a gap of 20 give x = 340 and width = 320; a
        // widget 240 wide then gives a scale of 0.75 and an anchor at -120.
        var width = MathF.Max(1, x - m_groupSpace);
        var scale = MathF.Min(1, GetComponent<UIWidget>()!.Width / width);
        m_anchor.LocalScale = new Vector3(scale, scale, 1);
        m_anchor.LocalPosition = m_anchor.LocalPosition with { X = -width * scale / 2 };
    }
}

public class GUIBattleQuickSelectionUnitsGroup : SceneComponent
{
    /// <summary>Kinds with a fixed group. Any other joins the group of its category.</summary>
    private static readonly Dictionary<int, int[]> m_unitPrototypeByCategory = new()
    {
        [0] = [0, 1, 2],
        [2] = [10, 11, 15],
        [3] = [12, 16, 17],
        [4] = [20, 21, 22],
        [5] = [25, 26, 27],
    };

    [FromTemplate] private GUIBattleQuickSelectionUnitsButton m_button = null!;
    [FromTemplate] private int m_buttonWidth;

    private readonly List<GUIBattleQuickSelectionUnitsButton> m_buttons = [];

    public int Category { get; set; }

    /// <summary>Takes its share of the types, and gives the width that this needs.</summary>
    public int Initiate(IEnumerable<UnitType> types)
    {
        // Types that differ but share a normalized id get one button, which stands for the first
        // of them.
        var own = types.Where(type => CategoryOf(type) == Category).DistinctBy(KindOf).OrderBy(KindOf).ToList();
        // Buttons are added but not taken away: those beyond the present types get null below and
        // hide.
        while (m_buttons.Count < own.Count)
        {
            m_buttons.Add(LoomTools.AddChild(SceneObject, m_button.SceneObject)!.GetComponent<GUIBattleQuickSelectionUnitsButton>()!);
            // The count already includes the new button, so the first is centred at half a width
            // and the second at one and a half.
            m_buttons[^1].Transform.LocalPosition = new Vector3((m_buttons.Count - 0.5f) * m_buttonWidth, 0, 0);
        }
        for (var i = 0; i < m_buttons.Count; i++)
            m_buttons[i].Initiate(own.ElementAtOrDefault(i));
        return own.Count * m_buttonWidth;
    }

    public void Reconstruct(int[] unitByType)
    {
        foreach (var button in m_buttons)
            button.Reconstruct(unitByType);
    }

    private static int KindOf(UnitType type) => EntityUtils.NormalizeFactlessPrototypeId(type.Id);

    /// <summary>
    /// The table goes before the type's own category; category 3 is reached only through it.
    /// </summary>
    private static int CategoryOf(UnitType type)
    {
        foreach (var (category, kinds) in m_unitPrototypeByCategory)
            if (kinds.Contains(KindOf(type)))
                return category;
        return type.Category switch { UnitType.UNIT_CATEGORY_INFANTRY => 0, UnitType.UNIT_CATEGORY_AIRCRAFT => 4, UnitType.UNIT_CATEGORY_SHIP => 5, _ => 2 };
    }
}

/// <summary>A click selects the units of its kind on the screen; holding it tells what they are.</summary>
public class GUIBattleQuickSelectionUnitsButton : SceneComponent
{
    private const float HoldTime = 0.3f;
    /// <summary>
    /// No real count equals it, so the next Reconstruct writes the label and the state afresh.
    /// </summary>
    private const int Unknown = -1;

    [FromTemplate] private GUIButton m_button = null!;
    [FromTemplate] private UISprite m_spriteIcon = null!;
    [FromTemplate] private UILabel m_labelCount = null!;
    [FromTemplate] private SceneObject[] m_hideWidgets = [];
    [FromTemplate] private GUIBattleTutorialWidget m_tutorialWidget = null!;
    [FromTemplate] private string m_tutorialWidgetName = "";

    private UnitType? m_prototype;
    private int m_count;
    private bool m_isShowHint;

    public void Initiate(UnitType? prototype)
    {
        (m_prototype, m_count) = (prototype, Unknown);
        SceneObject.SetActive(prototype != null);
        if (prototype == null)
            return;
        m_spriteIcon.Atlas = Screen.AtlasActive;
        m_spriteIcon.SpriteName = GUIUtils.ModelNameToSpriteName(prototype.ModelName);
        SceneObject.Name = string.Format(m_tutorialWidgetName, EntityUtils.NormalizePrototypeId(prototype.Id));
        m_tutorialWidget.Names = [Name];
    }

    public void Reconstruct(int[] unitByType)
    {
        // Runs at every update, so an unchanged number ends it before a widget is touched.
        if (m_prototype == null || unitByType[EntityUtils.NormalizeFactlessPrototypeId(m_prototype.Id)] is var count && count == m_count)
            return;
        m_count = count;
        m_button.IsEnabled = count > 0;
        m_labelCount.Text = ConvertUtils.IntToStr(count);
        foreach (var widget in m_hideWidgets)
            widget.SetActive(count > 0);
    }

    protected override void OnDisabled() => CloseHint();

    private void OnButtonClick()
    {
        EntitySelectionHelper.SelectUnitsOfType(m_prototype!, Selection.SelectionMode == UnitSelectionMode.Add);
        // Add holds for one click; after that, selecting replaces again.
        Selection.SelectionMode = UnitSelectionMode.Replace;
        Counters.IncrementUnitSelectBottomCount();
    }

    private void OnPress(bool isDown)
    {
        // Press and release both come here: a release within HoldTime stops the routine before the
        // hint shows, a later one closes it.
        StopAllRoutines();
        CloseHint();
        if (isDown)
            StartRoutine(ShowHintSoon(m_prototype!));
    }

    private IEnumerator ShowHintSoon(UnitType prototype)
    {
        yield return Yielders.ForSeconds(HoldTime);
        // Without both texts there is no hint, and the press stays a click.
        if (!ClientContext.Localization.TryGetString(prototype.Name, out var name)
            || !ClientContext.Localization.TryGetString(prototype.Description, out var description))
            yield break;
        Pointer.CancelClick();
        Screen.HintWindow.Show(name, description);
        m_isShowHint = true;
    }

    private void CloseHint()
    {
        // The hint window is shared with others, so it is closed only if this button opened it.
        if (m_isShowHint && Screen != null)
            Screen.HintWindow.Close();
        m_isShowHint = false;
    }
}
