/*
 * Draws one tree of talents as a fixed grid of cells and handles the clicks on them.
 * GUITalentTreeWindow.UpdateInfo makes the cells once, hides them all, then gives each talent its
 * cell by row and column, with the points counted so far. From these the cell works out its two
 * locks, which later decide whether a point may be taken and what a refusal says. A first click on
 * a cell selects its talent through the main window, and a second one asks the upgrade panel for a
 * point.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>One tree of talents, a cell for each place.</summary>
public sealed class GUITalentTreeWindow : SceneComponent
{
    /// <summary>
    /// Text of tree 1; the others follow in the order of the enum, so tree 4 has 100027.
    /// </summary>
    private const int FirstTreeText = 100024;

    /// <summary>
    /// Filled row by row; FindItem computes places from this order.
    /// </summary>
    private readonly List<TalentTreeItem> m_telentTreeItem = [];

    [FromTemplate] private UILabel labelTitle = null!;
    [FromTemplate] private UIGrid rootGrid = null!;
    [FromTemplate] private SceneObject itemTemplate = null!;
    [FromTemplate] private SceneObject linesGo = null!;
    [FromTemplate] private int MaxRow = 8, MaxCol = 3;

    /// <summary>
    /// The talents of the latest UpdateInfo, kept for the flashing of unfilled rows.
    /// </summary>
    private List<TalResMeta> m_talResMetaList = [];

    public void UpdateInfo(TalentSubType tree, TalResMeta? chosen)
    {
        // Must come first, since FindItem would find no cells otherwise.
        CreateTelentTree();
        m_talResMetaList = TalentUtils.GetTalResMetasByType(tree);
        var lines = linesGo.GetComponentsInChildren<TalentLeftPointItem>(true);
        var sumLevel = 0;
        // Cells are reused when the tree changes, so one without a talent in the new tree would go
        // on showing the old one.
        m_telentTreeItem.ForEach(item => item.Hide());
        foreach (var talent in m_talResMetaList)
        {
            // The talent's own points are already in the number its cell gets: after 5 points in
            // row 1, a talent in row 2 with 1 point receives at least 6.
            sumLevel += TalentUtils.GetPointLevel(talent);
            // The list goes row by row, so the sum holds all that stands above.
            FindItem(talent).UpdateInfo(talent, chosen == talent, sumLevel);
            // Rows count from 1 and lines from 0. A row beyond the lines present is passed over,
            // and talents of the same row write to the same line.
            if (lines.Length >= talent.row)
                lines[talent.row - 1].Show(talent.openPoint);
        }
        // After the loop the sum is the total of the tree.
        labelTitle.Text = $"{Texts.Get(FirstTreeText + (int)tree - 1)} ({sumLevel})";
    }

    /// <summary>True when it can take a point; otherwise it says why not.</summary>
    public bool CheckTalentCanUpdate(TalResMeta talent)
    {
        // The answer dates from the latest UpdateInfo, so ask the tree on view. Whether the half
        // has points left is not part of it; TalentAdd checks that before.
        var item = FindItem(talent);
        if (!item.canUpgrade)
            item.CannotUpgradePlayEffect();
        return item.canUpgrade;
    }

    public void PlayContribEffect(TalResMeta talent) => FindItem(talent).Flash();

    public string GetLockState(TalResMeta talent) => FindItem(talent).LockState;

    /// <summary>Flashes what could still take the points that a row waits for.</summary>
    public void PlayBeforeLevelNotFullEffect(int row)
    {
        // Full talents are left out, as they can't help to reach the number that the row waits
        // for.
        foreach (var talent in m_talResMetaList.Where(talent => talent.row < row && TalentUtils.GetPointLevel(talent) < talent.MaxPhase))
            PlayContribEffect(talent);
    }

    /// <summary>
    /// Rows and columns count from 1: with 3 columns, row 3 and column 2 give (3 - 1) * 3 + 2 - 1 =
    /// 7.
    /// </summary>
    private TalentTreeItem FindItem(TalResMeta talent) => m_telentTreeItem[(talent.row - 1) * MaxCol + talent.col - 1];

    private void CreateTelentTree()
    {
        if (m_telentTreeItem.Count > 0)
            return;
        for (var index = 0; index < MaxRow * MaxCol; index++)
        {
            var item = LoomTools.AddChild(rootGrid.SceneObject, itemTemplate)!;
            item.Name = "item" + index;
            m_telentTreeItem.Add(item.GetComponent<TalentTreeItem>()!);
        }
        itemTemplate.SetActive(false);
        // Laid out once, before UpdateInfo hides the empty places, so the talents keep their
        // positions in the grid.
        rootGrid.Reposition();
    }
}

/// <summary>A talent in its tree. A second click on the chosen one takes a point.</summary>
public sealed class TalentTreeItem : SceneComponent
{
    private const string FullLine = "line_01", OpenLine = "line_02";
    private const int RowLockedText = 30106, PrerequisiteText = 30107;

    [FromTemplate] private GUIMainTalentWindow m_GUIMainTelentWindow = null!;
    [FromTemplate] private GUITalentTreeWindow guiTalentTreeWindow = null!;
    [FromTemplate] private UISprite iconUnit = null!, spBg = null!, spLine = null!, spLock = null!, chosen = null!;
    [FromTemplate] private UILabel labelPhase = null!;
    [FromTemplate] private TweenPlayer spBackEffect = null!;

    /// <summary>The height of a line over a whole cell, and over the gap between two.</summary>
    [FromTemplate] private int m_split1 = 65, m_split2 = 13;

    private TalResMeta currentTalResMeta = null!;
    /// <summary>
    /// The first lock holds while too few points are spent in the tree, the second while the
    /// required talent isn't full. Either one blocks the cell.
    /// </summary>
    private bool levelLock, contribLock;

    /// <summary>
    /// False for a full talent as well, so it doesn't tell by itself that the cell is locked.
    /// </summary>
    public bool canUpgrade { get; private set; }

    /// <summary>As analytics call it.</summary>
    public string LockState => levelLock || contribLock ? MainTracking.Locked : "unlocked";

    public void Hide() => SceneObject.SetActive(false);

    public void UpdateInfo(TalResMeta talent, bool isChosen, int spentSoFar)
    {
        currentTalResMeta = talent;
        SceneObject.SetActive(true);
        var points = TalentUtils.GetPointLevel(talent);
        (spBg.SpriteName, iconUnit.SpriteName) = (TalentUtils.GetItemQualityIconName(talent.quality), talent.icon);
        labelPhase.Text = $"[{(points > 0 ? "EED236" : "FFFFFF")}]{points}/{talent.MaxPhase}";
        chosen.SetActive(isChosen);
        // Has to run before the locks are read below, because it sets contribLock.
        ShowLine();
        // With openPoint 5, a sum of 4 locks the cell and a sum of 5 opens it.
        levelLock = spentSoFar < talent.openPoint;
        spLock.SetActive(levelLock || contribLock);
        iconUnit.Alpha = levelLock || contribLock ? 0.5f : 1;
        canUpgrade = !levelLock && !contribLock && points < talent.MaxPhase;
    }

    public void Flash() => spBackEffect.Play(true);

    public void CannotUpgradePlayEffect()
    {
        Flash();
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntRegionClose);
        // If both locks hold, the missing points are named first. A full talent without a lock
        // gets just the flash and the sound.
        if (levelLock)
        {
            MainUI.Say(Texts.Format(RowLockedText, currentTalResMeta.openPoint));
            guiTalentTreeWindow.PlayBeforeLevelNotFullEffect(currentTalResMeta.row);
        }
        else if (contribLock && TalentUtils.GetTalResMetaByID(currentTalResMeta.contrib) is { } needed)
        {
            MainUI.Say(Texts.Format(PrerequisiteText, needed.Name, needed.MaxPhase));
            PlayAllContribEffect(needed);
        }
    }

    private void PlayAllContribEffect(TalResMeta? needed)
    {
        // Follows the chain of required talents and stops at the first full one. If A needs B at
        // 1/3 and B needs C at 3/3, only B flashes. Cells are found by row and column alone, so
        // the chain has to stay within this tree.
        for (; needed != null && TalentUtils.GetPointLevel(needed) < needed.MaxPhase; needed = TalentUtils.GetTalResMetaByID(needed.contrib))
            guiTalentTreeWindow.PlayContribEffect(needed);
    }

    private void ShowLine()
    {
        var needed = TalentUtils.GetTalResMetaByID(currentTalResMeta.contrib);
        spLine.SetActive(needed != null);
        // A required talent must be full, not merely begun: 2 of 3 points still lock this one.
        contribLock = needed != null && TalentUtils.GetPointLevel(needed) < needed.MaxPhase;
        if (needed == null)
            return;
        // Rows between the two talents are counted whole, gaps once more than these. With the
        // default heights, neighbouring rows give 13, and a distance of 3 gives 65 * 2 + 13 * 3 =
        // 169.
        var distance = currentTalResMeta.row - needed.row;
        spLine.SpriteName = contribLock ? OpenLine : FullLine;
        (spLine.Width, spLine.Height) = (contribLock ? 4 : 6, distance < 2 ? m_split2 : m_split1 * (distance - 1) + m_split2 * distance);
    }

    private void OnClick()
    {
        // Compares references, so the trees must hand out the same object for a talent on each
        // redraw.
        if (m_GUIMainTelentWindow.CurrentTalResMeta == currentTalResMeta)
        {
            // Who reads its figures first returns to the talent.
            if (!m_GUIMainTelentWindow.CloseFigures())
                m_GUIMainTelentWindow.GUITelentUpgradePoint.TalentAdd(false);
            return;
        }
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntRegionClose);
        GUIMainTalentWindow.Track("select_talent_item", currentTalResMeta.id, new() { ["lockState"] = LockState });
        m_GUIMainTelentWindow.SelectTelentTreeItem(currentTalResMeta);
    }
}

/// <summary>How many points a row of all trees needs. A click explains it.</summary>
public sealed class TalentLeftPointItem : SceneComponent
{
    private const int OpenText = 30111, NeedsText = 30106;

    [FromTemplate] private UILabel label = null!;

    /// <summary>
    /// Null while no talent has given the row a number; a click then does nothing.
    /// </summary>
    private int? Point;

    public void Clear()
    {
        Point = null;
        label.Text = "";
    }

    public void Show(int point)
    {
        Point = point;
        label.Text = point.ToString();
    }

    private void OnClick()
    {
        // Zero is a real value here and has its own text, as such a row is open from the start.
        if (Point is { } point)
            MainUI.Say(point == 0 ? Texts.Get(OpenText) : Texts.Format(NeedsText, point));
    }
}
