namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>The tree of one type: its model in the middle, its slots around it, and lines between them.</summary>
public sealed class GUIMainUpgradesReconstructor : SceneComponent
{
    private const float UsualHeight = 720;

    [FromTemplate] private GUIMainUpgradeAnchor[] m_slotsAnchors = null!;
    [FromTemplate] private GUIMainUpgradeLinesController m_linesController = null!;
    [FromTemplate] private SceneObject m_stage = null!, turn = null!;

    private GUIMainUpgradeEntityContainer m_unitContainer = null!;

    public Prototype? Prototype { get; private set; }

    public void Initiate(Prototype prototype)
    {
        Prototype = prototype;
        var upgrades = UpgradesHelper.UpgradesOf(prototype);
        foreach (var (place, anchor) in m_slotsAnchors.Index())
        {
            anchor.Initiate(upgrades.ElementAtOrDefault(place));
            m_linesController.Show(place, anchor.Upgrade != null);
        }
        m_unitContainer.Initiate(prototype);
        ClearSelection();
    }

    public void Redraw() => Array.ForEach(m_slotsAnchors, anchor => anchor.ReDraw());

    public void SelectAnchor(GUIMainUpgradeAnchor chosen)
    {
        foreach (var anchor in m_slotsAnchors)
            anchor.Select(anchor == chosen, isShaded: anchor != chosen);
        m_linesController.SelectSlot(Array.IndexOf(m_slotsAnchors, chosen));
    }

    public void ClearSelection()
    {
        Array.ForEach(m_slotsAnchors, anchor => anchor.Select(false, isShaded: false));
        m_linesController.ResetAllLines();
    }

    /// <summary>Shows for a moment where a level is researched.</summary>
    public void Blink(GUIMainUpgradeAnchor anchor)
    {
        anchor.Blink();
        m_linesController.SelectSlot(Array.IndexOf(m_slotsAnchors, anchor));
    }

    public GUIMainUpgradeAnchor? GetUpgradeAnchorByUpgradeLevel(UpgradeLevel level) =>
        Array.Find(m_slotsAnchors, anchor => anchor.Upgrade?.Levels.Contains(level) == true);

    public GUIMainUpgradeAnchor? GetUpgradeAnchorBySlot(int slot) => Array.Find(m_slotsAnchors, anchor => anchor.Upgrade?.Slot == slot);

    /// <summary>Of a building's model.</summary>
    public void SelectBuildingLevel(int level) => m_unitContainer.SetLevel(level);

    protected override void OnCreated()
    {
        m_unitContainer = SceneObject.Clone(m_stage, null, false).GetComponent<GUIMainUpgradeEntityContainer>()!;
        PointerListener.Of(turn).Drag = (_, way) => m_unitContainer.Turn(way.X);
    }

    protected override void OnEnabled()
    {
        m_unitContainer.SetActive(true);
        Display.Resized += FitLines;
        FitLines();
    }

    protected override void OnDisabled()
    {
        Display.Resized -= FitLines;
        if (m_unitContainer != null)
            m_unitContainer.SetActive(false);
    }

    /// <summary>The slots lie at the page's foot, the model in the middle of what is left above them.</summary>
    private void FitLines() => m_linesController.SetOffset((int)(UIRoot.Main!.ActiveHeight - UsualHeight) / 2);
}

/// <summary>The place of one slot, and whether it is the chosen one.</summary>
public sealed class GUIMainUpgradeAnchor : SceneComponent
{
    [FromTemplate] private GUIMainUpgradeItem m_activeItem = null!;

    private bool m_isSelected;

    /// <summary>None where the type has no research for this place.</summary>
    public Upgrade? Upgrade { get; private set; }

    /// <summary>The next one to be researched, or the last.</summary>
    public UpgradeLevel ActiveUpgradeLevel => UpgradesHelper.CalculateActiveUpgradeLevel(Upgrade!);

    public void Initiate(Upgrade? upgrade)
    {
        Upgrade = upgrade;
        m_activeItem.SetActive(upgrade != null);
    }

    public void Select(bool isSelected, bool isShaded)
    {
        m_isSelected = isSelected;
        ReDraw();
        m_activeItem.MakeShaded(isShaded);
    }

    public void ReDraw()
    {
        if (Upgrade != null)
            m_activeItem.Initiate(Upgrade, ActiveUpgradeLevel, m_isSelected);
    }

    public void Blink() => m_activeItem.Blink();
}
