namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The chosen talent: what its next level brings, and the buttons that give and take a point.</summary>
public sealed class GUITalentUpgradePoint : SceneComponent
{
    private const int NoPointsText = 30108, AllSpentText = 30109, NeededText = 42040;

    [FromTemplate] private GUIMainTalentWindow m_GUIMainTelentWindow = null!;
    [FromTemplate] private UILabel m_NameLabel = null!, m_DescLabel = null!, m_PointLabel = null!;
    [FromTemplate] private UISprite m_spIcon = null!, m_spIconItemBg = null!;
    [FromTemplate] private UIButton m_btnMin = null!, m_btnAdd = null!;
    [FromTemplate] private TweenPlayer spBackEffect = null!;

    private TalResMeta currenTalResMeta = null!;

    public void UpdateInfo(TalResMeta talent)
    {
        currenTalResMeta = talent;
        var points = TalentUtils.GetPointLevel(talent);
        m_NameLabel.Text = talent.Name;
        m_DescLabel.Text = Texts.Expand(TalentUtils.CalculateNextUpgradeLevel(talent).Desc);
        m_PointLabel.Text = $"{points}/{talent.MaxPhase}";
        (m_spIcon.SpriteName, m_spIconItemBg.SpriteName) = (talent.icon, TalentUtils.GetItemQualityIconName(talent.quality));
        m_btnMin.IsGreyed = points == 0;
        m_btnAdd.IsGreyed = points == talent.MaxPhase || !TalentUtils.HasPointsLeft(talent.unitType);
    }

    /// <summary>Takes one more point, or says why not.</summary>
    public void TalentAdd()
    {
        var half = currenTalResMeta.unitType;
        if (!TalentUtils.HasPointsLeft(half))
        {
            AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntRegionClose);
            MainUI.Screen.CommonMessageWindow.ShowMessage(TalentUtils.AvailablePoints(half) < TalentUtils.MaxUnitPoint ? NoPointsText : AllSpentText);
        }
        else if (m_GUIMainTelentWindow.FindTree(currenTalResMeta).CheckTalentCanUpdate(currenTalResMeta))
        {
            GUIMainTalentWindow.Track("click_add_talent_piont", currenTalResMeta.id);
            MainUI.Screen.Research.Learn(TalentUtils.CalculateNextUpgradeLevel(currenTalResMeta));
        }
    }

    private void OnClickBtnAdd() => TalentAdd();

    private void OnClickBtnMin()
    {
        if (TalentUtils.CalculateActiveUpgradeLevel(currenTalResMeta) is not { } last)
        {
            Refuse();
            return;
        }
        if (TalentUtils.FindFaultWithout(last) != TalentFault.None)
        {
            Refuse();
            MainUI.Screen.CommonMessageWindow.ShowMessage(NeededText);
            return;
        }
        GUIMainTalentWindow.Track("click_minus_icon_add_talent_piont", currenTalResMeta.id);
        MainUI.Screen.Research.Forget(last);
    }

    private void Refuse()
    {
        spBackEffect.Play(true);
        m_GUIMainTelentWindow.FindTree(currenTalResMeta).PlayContribEffect(currenTalResMeta);
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntRegionClose);
    }
}

/// <summary>While no talent is chosen: how the points are spread over the trees.</summary>
public sealed class GUITalentMaxUnitInfo : SceneComponent
{
    private const int FirstTreeText = 100024;

    private static readonly string[] badges = ["ic_04", "ic_05", "ic_06", "ic_01", "ic_02", "ic_03"];

    [FromTemplate] private List<UILabel> m_PointLabels = null!, m_TalentName = null!;
    [FromTemplate] private List<UISprite> m_talentPointBg = null!;

    public void UpdateInfo(TalentUnitType half)
    {
        for (var i = 0; i < TalentUtils.MaxTree; i++)
        {
            var tree = TalentUtils.TreeOf(half, i);
            m_PointLabels[i].Text = TalentUtils.GetTalentPointBySubType(tree).ToString();
            m_TalentName[i].Text = Texts.Get(FirstTreeText + (int)tree - 1);
            m_talentPointBg[i].SpriteName = badges[(int)tree - 1];
        }
    }
}
