namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>What is still missing to open the next episode. It appears when the server has counted the stars.</summary>
public sealed class GUIMainStrategicMapLockInfo : RightPanelElement
{
    private const int MissionsText = 1747, StarsText = 1748;

    [FromTemplate] private UILabel m_item1Text = null!;
    [FromTemplate] private SceneObject m_item1Check = null!;
    [FromTemplate] private UILabel m_item2Text = null!;
    [FromTemplate] private SceneObject m_item2Check = null!;
    [FromTemplate] private UIProgressBar m_progress = null!;
    [FromTemplate] private UILabel m_awardValue = null!;
    [FromTemplate] private UILabel m_awardMax = null!;
    [FromTemplate] private GUIMainActionButton m_beginButton = null!;

    public override void Show()
    {
        EventManager.AddListener(EventID.GetMission, RefreshView);
        BattleTabProxy.SendGetMissionCurr();
    }

    public override void Hide(bool instantly = false)
    {
        base.Hide(instantly);
        EventManager.SafeRemoveListener(EventID.GetMission, RefreshView);
    }

    public void RefreshView(Dictionary<string, object?>? args)
    {
        var episode = MapContext.War.EpisodeLock;
        var (stars, needed) = (GUIMainStrategicMapRegionLockIndicator.GetStars(), GUIMainStrategicMapRegionLockIndicator.GetUnlockStars());
        (m_awardValue.Text, m_awardMax.Text) = ($"{stars}", $"/{needed}");
        m_item1Text.Text = Texts.Format(MissionsText, episode.MissionCurr, episode.MissionTotal);
        m_item1Check.SetActive(episode.MissionCurr >= episode.MissionTotal);
        m_item2Text.Text = Texts.Format(StarsText, needed);
        m_item2Check.SetActive(stars >= needed);
        m_progress.Value = needed < 1 ? 1 : (float)stars / needed;
        if (GUIMainStrategicMapWindow.IsPvpAvailable)
            m_beginButton.Show(MainUI.Map.ChangeToPvp);
        else
            m_beginButton.ShowHiddenWithAction(MainUI.Map.SelectPVPAction.OnClick);
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntMissionOpen);
        base.Show();
    }

    protected override void OnDestroyed() => EventManager.SafeRemoveListener(EventID.GetMission, RefreshView);
}
