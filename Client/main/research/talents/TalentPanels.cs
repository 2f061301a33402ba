/*
 * Fills the two panels beside the trees: one to give a point to the chosen talent or take it back,
 * one that sums up the half while none is chosen. The main window decides which is shown and hands
 * in the data through UpdateInfo. Plus and minus check the rules first and then ask the research
 * object to learn or forget a level. They don't redraw anything; the window does that when the
 * research reports a change, and calls UpdateInfo again.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The chosen talent: what its next level brings, and the buttons that give and take a point.</summary>
public sealed class GUITalentUpgradePoint : SceneComponent
{
    private const int NoPointsText = 30108, AllSpentText = 30109, NeededText = 42040;

    [FromTemplate] private GUIMainTalentWindow m_GUIMainTelentWindow = null!;
    [FromTemplate] private UILabel m_NameLabel = null!, m_DescLabel = null!, m_PointLabel = null!, m_nextLabel = null!;
    [FromTemplate] private UISprite m_spIconItem = null!, m_spIconItemBg = null!, m_btnMinLock = null!, m_btnAddLock = null!;
    [FromTemplate] private UIButton m_btnMin = null!, m_btnAdd = null!;
    [FromTemplate] private TweenPlayer spBackEffect = null!;

    /// <summary>
    /// Null until the first UpdateInfo, which must therefore precede any use of the buttons.
    /// </summary>
    private TalResMeta currenTalResMeta = null!;

    /// <summary>What plus brings: the next level, or the last one of a full talent.</summary>
    private UpgradeLevel CurrentUpgradeLevel => TalentUtils.CalculateNextUpgradeLevel(currenTalResMeta);

    public void UpdateInfo(TalResMeta talent)
    {
        // Assigned first, since CurrentUpgradeLevel and UpdateLevel read it.
        currenTalResMeta = talent;
        (m_NameLabel.Text, m_DescLabel.Text) = (talent.Name, Texts.Expand(CurrentUpgradeLevel.Desc));
        (m_spIconItem.SpriteName, m_spIconItemBg.SpriteName) = (talent.icon, TalentUtils.GetItemQualityIconName(talent.quality));
        UpdateLevel();
    }

    /// <summary>Takes one more point, or says why not.</summary>
    /// <param name="isBtn">By the button, not by a second click on the talent.</param>
    public void TalentAdd(bool isBtn)
    {
        var half = currenTalResMeta.unitType;
        // Points of the half are checked before the locks of the cell, so a player without points
        // hears about those even on a locked talent.
        if (!TalentUtils.HasPointsLeft(half))
        {
            AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntRegionClose);
            // Below MaxUnitPoint the half can still gain points, and the text says so little as
            // that none are left now; at the maximum they are all spent.
            MainUI.Say(TalentUtils.AvailablePoints(half) < TalentUtils.MaxUnitPoint ? NoPointsText : AllSpentText);
            TrackAdd(isBtn, false);
        }
        else if (m_GUIMainTelentWindow.FindTree(currenTalResMeta).CheckTalentCanUpdate(currenTalResMeta))
            MainUI.Screen.Research.Learn(CurrentUpgradeLevel, isLearned => TrackAdd(isBtn, isLearned));
        else
            TrackAdd(isBtn, false);
    }

    /// <summary>
    /// The lock state is read when the report is sent, which for a learned level is when Learn
    /// calls back.
    /// </summary>
    private void TrackAdd(bool isBtn, bool isDone) => GUIMainTalentWindow.Track(
        isBtn ? "click_add_icon_add_talent_piont" : "click_add_talent_piont", currenTalResMeta.id,
        new() { ["lockState"] = m_GUIMainTelentWindow.FindTree(currenTalResMeta).GetLockState(currenTalResMeta), ["talent_add_point_is_suc"] = isDone ? MainTracking.Yes : MainTracking.No });

    private void UpdateLevel()
    {
        var currentPoint = TalentUtils.GetPointLevel(currenTalResMeta);
        m_PointLabel.Text = $"{currentPoint}/{currenTalResMeta.MaxPhase}";
        // Hidden on a full talent, for which the description shows the last level and not a next
        // one.
        m_nextLabel.SetActive(currentPoint < currenTalResMeta.MaxPhase);
        SetBtnActive(m_btnMin, m_btnMinLock, currentPoint > 0);
        // Plus needs room in the talent and points in the half: at 2/5 with none left it is
        // closed. The locks of the cell aren't considered here but on the press, in TalentAdd.
        SetBtnActive(m_btnAdd, m_btnAddLock, currentPoint < currenTalResMeta.MaxPhase && TalentUtils.HasPointsLeft(currenTalResMeta.unitType));
    }

    /// <summary>A closed one can still be pressed, and then says why it is closed.</summary>
    private static void SetBtnActive(UIButton button, UISprite closed, bool isActive)
    {
        // Grey is just a look, so the click handlers have to check the conditions again.
        button.IsGreyed = !isActive;
        closed.SetActive(!isActive);
    }

    private void OnClickBtnAdd()
    {
        // Adds the flash of this panel; the refusal itself still comes from TalentAdd.
        if (TalentUtils.GetPointLevel(currenTalResMeta) >= currenTalResMeta.MaxPhase)
            spBackEffect.Play(true);
        TalentAdd(true);
    }

    private void OnClickBtnMin()
    {
        GUIMainTalentWindow.Track("click_minus_icon_add_talent_piont", currenTalResMeta.id);
        // Without points there is no active level, and the refusal gives no text. Otherwise the
        // topmost level may go if FindFaultWithout finds nothing wrong with the plan that remains.
        if (TalentUtils.CalculateActiveUpgradeLevel(currenTalResMeta) is not { } last)
            Refuse();
        else if (TalentUtils.FindFaultWithout(last) == TalentFault.None)
            MainUI.Screen.Research.Forget(last);
        else
        {
            Refuse();
            // One text for whatever fault was found.
            MainUI.Say(NeededText);
        }
    }

    /// <summary>
    /// Flashes both this panel and the cell in the tree on view.
    /// </summary>
    private void Refuse()
    {
        spBackEffect.Play(true);
        m_GUIMainTelentWindow.FindTree(currenTalResMeta).PlayContribEffect(currenTalResMeta);
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntRegionClose);
    }
}

/// <summary>While no talent is chosen: the plan in use, how its points are spread over the trees, and the type that stands furthest down in them.</summary>
public sealed class GUITalentMaxUnitInfo : SceneComponent
{
    private const int FirstTreeText = 100024;

    /// <summary>
    /// Ordered by the number of the tree less one, so the order of the enum must not change: tree 1
    /// has "ic_04", tree 4 "ic_01".
    /// </summary>
    private static readonly string[] badges = ["ic_04", "ic_05", "ic_06", "ic_01", "ic_02", "ic_03"];

    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private UISprite m_spIcon = null!, m_spIconBg = null!;
    [FromTemplate] private List<UILabel> m_PointLabels = null!, m_TalentName = null!;
    [FromTemplate] private List<UISprite> m_talentPointBg = null!;

    public static string BadgeOf(TalentSubType tree) => badges[(int)tree - 1];

    public void UpdateInfo(TalentUnitType half)
    {
        m_labelName.Text = TextMarkup.Escape(TalentUtils.GetPlanInUse(half).Name);
        // The three lists from the template need at least MaxTree entries each, in the order of
        // the trees within the half.
        for (var i = 0; i < TalentUtils.MaxTree; i++)
        {
            var tree = TalentUtils.TreeOf(half, i);
            m_PointLabels[i].Text = TalentUtils.GetTalentPointBySubType(tree).ToString();
            m_TalentName[i].Text = Texts.Get(FirstTreeText + (int)tree - 1);
            m_talentPointBg[i].SpriteName = BadgeOf(tree);
        }
    }

    /// <summary>
    /// Takes the background from the talent's own half. The talent may have no points, as the
    /// window passes the first one when nothing is spent.
    /// </summary>
    public void SetMaxTalentMeta(TalResMeta talent) =>
        (m_spIcon.SpriteName, m_spIconBg.SpriteName) = (talent.icon, talent.unitType == TalentUnitType.FIGHT_UNIT ? "right_ic_soldier" : "right_ic_architecture");
}
