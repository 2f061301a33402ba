/*
 * Fills a type's tree and keeps slots, lines and model in step. Initiate gives the anchors their
 * upgrades first, because clearing the selection and redrawing both read them. Later, Redraw
 * refreshes progress and keeps the selection, while the select methods change slots and lines
 * together. The model stands on a separately cloned stage, which is shown and hidden along with
 * this component.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>The tree of one type: its model in the middle, its slots around it, and lines between them.</summary>
public sealed class GUIMainUpgradesReconstructor : SceneComponent
{
    /// <summary>
    /// The position in this array is also the index of the line that leads to the slot, so both
    /// arrays must keep the same order.
    /// </summary>
    [FromTemplate] private GUIMainUpgradeAnchor[] m_slotsAnchors = null!;
    [FromTemplate] private GUIMainUpgradeCircleAnchor m_linesAnchor = null!;
    [FromTemplate] private SceneObject m_stage = null!, turn = null!;

    /// <summary>For a building that can't be built before its research.</summary>
    [FromTemplate] private SceneObject m_labelNotResearched = null!;

    private GUIMainUpgradeEntityContainer m_unitContainer = null!;

    public Prototype? Prototype { get; private set; }

    public void Initiate(Prototype prototype)
    {
        Prototype = prototype;
        // Pairs by position and stops at the shorter side. An anchor left over keeps its former
        // upgrade, and one that never had any can't be drawn.
        foreach (var (anchor, upgrade) in m_slotsAnchors.Zip(UpgradesHelper.UpgradesOf(prototype)))
            anchor.Initiate(upgrade);
        m_unitContainer.Initiate(prototype);
        ClearSelection();
        Redraw();
    }

    public void Redraw()
    {
        Array.ForEach(m_slotsAnchors, anchor => anchor.ReDraw());
        m_linesAnchor.Initiate(MainUI.Player.ActiveUpgrades.Find(running => Upgrades.IsLevelOf(Prototype!, running.Upgrade.Id)));
        // Stays hidden for units, for buildings that no research opens, and once the opening level
        // has any state other than NotFulfilled.
        m_labelNotResearched.SetActive(Prototype is BuildingType building && UpgradesHelper.FindOpeningOf(building) is { } opening
            && UpgradesHelper.GetUpgradeLevelState(opening) == ResearchState.NotFulfilled);
    }

    public void SelectAnchor(GUIMainUpgradeAnchor chosen)
    {
        foreach (var anchor in m_slotsAnchors)
            anchor.Select(anchor == chosen, isShaded: anchor != chosen);
        m_linesAnchor.HighlightSlot(Array.IndexOf(m_slotsAnchors, chosen));
    }

    public void ClearSelection()
    {
        Array.ForEach(m_slotsAnchors, anchor => anchor.Select(false, isShaded: false));
        m_linesAnchor.ClearAllHighlights();
    }

    /// <summary>Shows for a moment where a level is researched.</summary>
    public void Blink(GUIMainUpgradeAnchor anchor)
    {
        anchor.Blink();
        m_linesAnchor.HighlightSlot(Array.IndexOf(m_slotsAnchors, anchor));
    }

    public GUIMainUpgradeAnchor? GetUpgradeAnchorByUpgradeLevel(UpgradeLevel level) =>
        Array.Find(m_slotsAnchors, anchor => anchor.Upgrade.Levels.Contains(level));

    /// <summary>
    /// Goes by the upgrade's own Slot number, which needn't be the anchor's position in the array.
    /// </summary>
    public GUIMainUpgradeAnchor? GetUpgradeAnchorBySlot(int slot) => Array.Find(m_slotsAnchors, anchor => anchor.Upgrade.Slot == slot);

    /// <summary>Of a building's model.</summary>
    public void SelectBuildingLevel(int level) => m_unitContainer.SetLevel(level);

    public void ShowStage(bool isShown)
    {
        // Tolerates a call before OnCreated has made the stage.
        if (m_unitContainer != null)
            m_unitContainer.SetActive(isShown);
    }

    protected override void OnCreated()
    {
        // The clone has no parent, so it doesn't follow this component's visibility by itself;
        // OnEnabled and OnDisabled pass it on.
        m_unitContainer = SceneObject.Clone(m_stage, null, false).GetComponent<GUIMainUpgradeEntityContainer>()!;
        PointerListener.Of(turn).Drag = (_, way) => m_unitContainer.Turn(way.X);
    }

    protected override void OnEnabled() => ShowStage(true);

    protected override void OnDisabled() => ShowStage(false);
}

/// <summary>The place of one slot, and whether it is the chosen one.</summary>
public sealed class GUIMainUpgradeAnchor : SceneComponent
{
    [FromTemplate] private GUIMainUpgradeItem m_activeItem = null!;

    /// <summary>
    /// Remembered so that a plain ReDraw, after progress for instance, keeps the slot's selection.
    /// </summary>
    private bool m_isSelected;

    public Upgrade Upgrade { get; private set; } = null!;

    public void Initiate(Upgrade upgrade) => Upgrade = upgrade;

    public void Select(bool isSelected, bool isShaded)
    {
        // Must be set before ReDraw, which hands it to the item.
        m_isSelected = isSelected;
        ReDraw();
        m_activeItem.MakeShaded(isShaded);
    }

    public void ReDraw() => m_activeItem.Initiate(Upgrade, UpgradesHelper.CalculateActiveUpgradeLevel(Upgrade), m_isSelected);

    public void Blink() => m_activeItem.Blink();
}
