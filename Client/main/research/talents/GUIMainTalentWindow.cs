/*
 * Runs the talent page, whose whole picture follows from the half shown, the zoom toggle, the tree
 * that is large and the chosen talent. Handlers change one of these and call Redraw, which draws
 * the points, then the trees, then the panels beside them through ShowChosen. While the page is
 * enabled, Research.Changed calls Redraw too, so a point learned or forgotten appears without the
 * panels drawing it themselves. Cells of the trees and the panel of the chosen talent call back
 * into this window to select a talent, to close the figures or to find the tree on view.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The page of the talents: three trees of one half, or one of them large, and beside them the chosen talent.</summary>
public sealed class GUIMainTalentWindow : GUIMainAbstractWindow, ILinkTarget
{
    /// <summary>
    /// Index in m_telentTreeList of the tree drawn while zoomed; indexes 0 to 2 are the small trees
    /// of the half.
    /// </summary>
    private const int LargeTree = 3;
    private const int RulesTitleText = 270000, RulesText = 100031, ResetTitleText = 100039, ResetText = 100040;
    private const string RemainingText = "剩余点数：{0}";

    [FromTemplate] private UILabel labelProgramName = null!, remainPointLabel = null!, labelFightPoint = null!, labelBuildPoint = null!;
    [FromTemplate] private UIToggle togFightUnit = null!, togBuildUnit = null!, togZoom = null!;
    [FromTemplate] private UISprite fightRed = null!, buildRed = null!, spProgram = null!;
    [FromTemplate] private SceneObject btnPre = null!, btnNext = null!, linesGo = null!;
    [FromTemplate] private List<GUITalentTreeWindow> m_telentTreeList = null!;
    [FromTemplate] private GUITalentMaxUnitInfo m_guiTelentMaxUnitInfo = null!;
    [FromTemplate] private GUITalentChangePlanInfo m_guiTelentSelectProgramInfo = null!;
    [FromTemplate] private GUIMainUnitInfo m_GUIMainUnitInfo = null!;
    [FromTemplate] private GUIMainBuildingInfo m_GUIMainBuildingInfo = null!;
    [FromTemplate] private UIToggle m_btnCheck = null!;

    private TalentUnitType m_CurrentTelentUnitType = TalentUnitType.FIGHT_UNIT;
    /// <summary>
    /// Position within the half, from 0 to MaxTree - 1, of the tree that the zoomed view draws. It
    /// has no effect on the small trees.
    /// </summary>
    private int m_largeTree;

    [field: FromTemplate] public GUITalentUpgradePoint GUITelentUpgradePoint { get; private set; } = null!;

    /// <summary>Null while none is chosen.</summary>
    public TalResMeta? CurrentTalResMeta { get; private set; }

    /// <summary>The one furthest down in the trees that has points, or the first one.</summary>
    private TalResMeta MaxTalResMeta
    {
        // Row counts first, then the later tree, then the column: a talent with points in row 4 of
        // the first tree beats one in row 2 of the third. With no points spent, MaxBy gets an
        // empty sequence and returns null, so the first talent stands in; the half must therefore
        // have at least one.
        get
        {
            var talents = Enumerable.Range(0, TalentUtils.MaxTree).SelectMany(index => TalentUtils.GetTalResMetasByType(TalentUtils.TreeOf(m_CurrentTelentUnitType, index))).ToList();
            return talents.Where(talent => TalentUtils.GetPointLevel(talent) > 0).MaxBy(talent => (talent.row, talent.type, talent.col)) ?? talents[0];
        }
    }

    protected override bool HasHelp => true;

    /// <summary>As analytics call the points of this half.</summary>
    private string TrackedPoints => m_CurrentTelentUnitType == TalentUnitType.FIGHT_UNIT ? CustomEvent.unitPoint : CustomEvent.buildPoint;

    private static ResearchPushes Research => MainUI.Screen.Research;

    /// <summary>
    /// Shared by the panels and cells of the page, so that their reports go out under one event.
    /// The value must not be null, since ToString is called on it.
    /// </summary>
    public static void Track(string name, object value, Dictionary<string, object>? extra = null) =>
        MainTracking.Report("panel_talent_event_id", name, value.ToString()!, extra);

    /// <summary>"unit" or "bld" for its half.</summary>
    public void FollowLink(string[] selectors)
    {
        // Expects at least one selector. Here just the toggle is turned; the change of half is the
        // work of ShowHalf, which the toggle handlers call.
        var half = selectors[0] switch
        {
            "unit" => togFightUnit,
            "bld" => togBuildUnit,
            _ => null,
        };
        if (half != null)
            half.Value = true;
        else
            SCDebug.Error("Wrong upgrade category selector: " + selectors[0], "Wrong upgrade category selector");
    }

    public override void OnActivated()
    {
        // The half and the zoom outlive a visit to the page, while the plan window and the chosen
        // talent do not.
        m_guiTelentSelectProgramInfo.SetActive(false);
        CurrentTalResMeta = null;
        Redraw();
    }

    public override void OnClickHelp()
    {
        TrackSpent("panel_see_help_info");
        // The points are counted anew when the callback runs, not taken over from the report of
        // the opening.
        MainUI.Screen.CommonRuleWindow.ShowRule(RulesTitleText, RulesText, () => TrackSpent("panel_close_see_help_info"));
    }

    public override void BackPage()
    {
        TrackSpent("panel_exit_talent");
        base.BackPage();
    }

    public void SelectTelentTreeItem(TalResMeta talent)
    {
        // The check toggle is left as it is, so with the figures open a click on another talent
        // leads ShowChosen to the figures of that one.
        CurrentTalResMeta = talent;
        Redraw();
    }

    /// <summary>Returns from the figures of a type to the talent.</summary>
    /// <returns>False when they aren't shown.</returns>
    public bool CloseFigures()
    {
        // Read before Reset, as the caller needs to know what was on view until now: a cell takes
        // a point only if this returns false.
        var wereShown = m_btnCheck.Value;
        m_btnCheck.Reset();
        return wereShown;
    }

    /// <summary>The tree in which the talent is to be seen now.</summary>
    public GUITalentTreeWindow FindTree(TalResMeta talent) =>
        togZoom.Value ? m_telentTreeList[LargeTree] : m_telentTreeList[(int)talent.type - (int)TalentUtils.TreeOf(talent.unitType, 0)];

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            Research.Changed += Redraw;
    }

    protected override void OnDisabled()
    {
        // Research is reached through the screen, so without one there is nothing to unsubscribe
        // from. If OnEnabled skipped the subscription because the context was warm, the removal
        // simply does nothing.
        if (ClientMainContext.Screen != null)
            Research.Changed -= Redraw;
    }

    private void OnTogFightUnitChange() => ShowHalf(togFightUnit, TalentUnitType.FIGHT_UNIT);

    private void OnTogBuildUnitChange() => ShowHalf(togBuildUnit, TalentUnitType.BUILD_UNIT);

    private void TrackSpent(string name) => Track(name, TalentUtils.SpentPoints(m_CurrentTelentUnitType));

    private void ShowHalf(UIToggle toggle, TalentUnitType half)
    {
        // Turning one toggle on can turn the other off, and the one that went off must not switch
        // anything. A click on the half already shown ends here too and so keeps the chosen
        // talent.
        if (!toggle.Value || m_CurrentTelentUnitType == half)
            return;
        (m_CurrentTelentUnitType, m_largeTree, CurrentTalResMeta) = (half, 0, null);
        // Has to be asked before the zoom is turned off below. The half and the cleared choice are
        // set earlier still, because OnTogZoomChange reads both.
        if (togZoom.Value)
            Track("switch_tab_in_big_scale_model", half);
        TrackSpent(half == TalentUnitType.FIGHT_UNIT ? "panel_unit_tab_click" : "panel_building_tab_click");
        togZoom.Value = false;
        // An open plan window is filled again, as it would otherwise go on listing plans of the
        // half just left.
        if (m_guiTelentSelectProgramInfo.SceneObject.ActiveSelf)
            m_guiTelentSelectProgramInfo.Show(half);
        Redraw();
    }

    private void OnTogZoomChange()
    {
        // Zooming opens the tree of the chosen talent, or the first one without a choice. If the
        // half begins with tree 4, a talent of tree 5 gives 5 - 4 = 1, the second tree.
        m_largeTree = CurrentTalResMeta == null ? 0 : CurrentTalResMeta.type - TalentUtils.TreeOf(m_CurrentTelentUnitType, 0);
        Track(togZoom.Value ? "open_big_scale_model" : "close_big_scale_model", TalentUtils.SpentPoints(m_CurrentTelentUnitType),
            new() { ["currentTelentUnitType"] = m_CurrentTelentUnitType, [TrackedPoints] = TalentUtils.AvailablePoints(m_CurrentTelentUnitType) });
        Redraw();
    }

    private void OnClickBtnPre() => Turn(-1);

    private void OnClickBtnNext() => Turn(1);

    /// <summary>
    /// Relies on Redraw for the range: it hides the previous button at 0 and the next button at
    /// MaxTree - 1. The choice is dropped because the chosen talent belongs to the tree being left.
    /// </summary>
    private void Turn(int step)
    {
        m_largeTree += step;
        CurrentTalResMeta = null;
        Redraw();
    }

    private void OnClickChangeProgram()
    {
        m_guiTelentSelectProgramInfo.Show(m_CurrentTelentUnitType);
        Track("open_talent_custom_plan_window", GetCurrentSkill(), new() { ["curretProgameName"] = labelProgramName.Text });
    }

    /// <summary>
    /// Nothing is forgotten until the dialog runs the callback, which reads the half at that
    /// moment.
    /// </summary>
    private void OnClickResetPoint() => MainUI.Screen.GUICommonDialog.Show(Texts.Get(ResetTitleText), Texts.Get(ResetText), () =>
    {
        Research.ForgetAll((int)m_CurrentTelentUnitType);
        Track("sure_reset_talent_point", GetCurrentSkill());
    });

    /// <summary>
    /// The points of the trees in their order, such as "12,5,0".
    /// </summary>
    private string GetCurrentSkill() =>
        string.Join(',', Enumerable.Range(0, TalentUtils.MaxTree).Select(index => TalentUtils.GetTalentPointBySubType(TalentUtils.TreeOf(m_CurrentTelentUnitType, index))));

    private void Redraw()
    {
        // Changes of research can arrive while the page is not active; they may be skipped, since
        // OnActivated draws everything again.
        if (!IsActive)
            return;
        ShowPoints();
        btnPre.SetActive(togZoom.Value && m_largeTree > 0);
        btnNext.SetActive(togZoom.Value && m_largeTree < TalentUtils.MaxTree - 1);
        linesGo.SetActive(!togZoom.Value);
        // Emptied ahead of the loop, in which a tree writes numbers just for rows where it has a
        // talent. Clearing afterwards would wipe what the trees wrote. The argument true includes
        // inactive rows.
        foreach (var line in linesGo.GetComponentsInChildren<TalentLeftPointItem>(true))
            line.Clear();
        foreach (var (index, tree) in m_telentTreeList.Index())
        {
            // Zoomed, only index 3 is active; otherwise indexes 0 to 2 are. A tree that is off is
            // not updated, so its cells may hold old locks, which is why callers go through
            // FindTree.
            tree.SetActive(togZoom.Value == (index == LargeTree));
            if (tree.SceneObject.ActiveSelf)
                tree.UpdateInfo(TalentUtils.TreeOf(m_CurrentTelentUnitType, index == LargeTree ? m_largeTree : index), CurrentTalResMeta);
        }
        ShowChosen();
    }

    private void ShowPoints()
    {
        // The labels and dots of both halves are kept up to date, while everything below concerns
        // the half on view.
        ShowPoints(TalentUnitType.FIGHT_UNIT, labelFightPoint, fightRed);
        ShowPoints(TalentUnitType.BUILD_UNIT, labelBuildPoint, buildRed);
        // Escaped so that characters in a plan's name are shown and not read as markup.
        labelProgramName.Text = TextMarkup.Escape(TalentUtils.GetPlanInUse(m_CurrentTelentUnitType).Name);
        spProgram.SpriteName = m_CurrentTelentUnitType == TalentUnitType.FIGHT_UNIT ? "top_ic_soldier" : "top_ic_architecture";
        // With 30 points available and 12 spent this shows 18, while the label of the half reads
        // "12/30".
        remainPointLabel.Text = FixedTexts.Format(
            RemainingText, TalentUtils.AvailablePoints(m_CurrentTelentUnitType) - TalentUtils.SpentPoints(m_CurrentTelentUnitType));
    }

    private static void ShowPoints(TalentUnitType half, UILabel label, UISprite dot)
    {
        label.Text = $"{TalentUtils.SpentPoints(half)}/{TalentUtils.AvailablePoints(half)}";
        dot.SetActive(TalentUtils.HasPointsLeft(half));
    }

    private void ShowChosen()
    {
        // Leads to one of three views: the summary of the half with no talent chosen, the upgrade
        // panel with one chosen, or its figures when the check toggle is on as well.
        m_guiTelentMaxUnitInfo.SetActive(CurrentTalResMeta == null);
        m_btnCheck.SetActive(CurrentTalResMeta != null);
        GUITelentUpgradePoint.SetActive(CurrentTalResMeta != null && !m_btnCheck.Value);
        // Both are hidden first, because ShowFigures fills at most one of them and the other may
        // be left from the talent before.
        m_GUIMainUnitInfo.SetActive(false);
        m_GUIMainBuildingInfo.SetActive(false);
        if (CurrentTalResMeta == null)
        {
            // Turns the toggle off along with the choice, so that the next talent starts with its
            // upgrade panel.
            CloseFigures();
            m_guiTelentMaxUnitInfo.UpdateInfo(m_CurrentTelentUnitType);
            m_guiTelentMaxUnitInfo.SetMaxTalentMeta(MaxTalResMeta);
            return;
        }
        // Needed even while the figures hide the panel: the panel acts on the talent it was last
        // given.
        GUITelentUpgradePoint.UpdateInfo(CurrentTalResMeta);
        if (m_btnCheck.Value)
            ShowFigures(TalentUtils.GetEmberTypeByTalresMeta(CurrentTalResMeta));
    }

    private void ShowFigures(Prototype? type)
    {
        // For null, or a type that is neither building nor unit, both figure panels stay hidden.
        if (type is BuildingType building)
            m_GUIMainBuildingInfo.Initiate(building);
        else if (type is UnitType unit)
            m_GUIMainUnitInfo.Initiate(unit);
    }

    private void OnClickBtnCheck()
    {
        if (CurrentTalResMeta == null)
            return;
        // Reports the opening of the figures, not their closing; the view is brought up to date in
        // both cases.
        if (m_btnCheck.Value)
            Track("see_unit_build_property", CurrentTalResMeta.id,
                new() { ["lockState"] = FindTree(CurrentTalResMeta).GetLockState(CurrentTalResMeta), [TrackedPoints] = TalentUtils.GetPointLevel(CurrentTalResMeta) });
        ShowChosen();
    }
}
