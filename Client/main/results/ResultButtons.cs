/*
 * Holds the extra buttons of a battle's result: replay, feedback form, video sharing and a
 * tester's action. The first three are handed a mission when shown and keep it for a later
 * OnClick, so Show or Initiate must come before the click. The tester's button needs no such call
 * and settles its own visibility when it is created.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>Plays a lost mission again. The server takes the new start for the answer to its result.</summary>
public sealed class GUIMainBattleResultsReplay : SceneComponent
{
    [FromTemplate] private GUIMainBattleResult m_battleResult = null!;

    private MissionDescription? m_mission;

    public void Show(MissionDescription mission)
    {
        m_mission = mission;
        SceneObject.SetActive(true);
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// The result window is closed before the battle restarts. The stored mission is only asserted
    /// here; RestartBattle takes no argument.
    /// </summary>
    public void OnClick()
    {
        m_battleResult.Close();
        SCDebug.AssertIsNotNull(m_mission);
        PVEBattleStarter.RestartBattle();
    }
}

/// <summary>Opens the feedback form for a mission in the browser.</summary>
public sealed class GUIMainBattleResultsReport : SceneComponent
{
    private MissionDescription? m_mission;

    public void Initiate(MissionDescription mission)
    {
        m_mission = mission;
        SceneObject.SetActive(true);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void OnClick()
    {
        SCDebug.AssertIsNotNull(m_mission);
        var url = $"{ClientConfiguration.MakerSiteUrl}/vyr3/vyr3_form.php?acc=0&miss={m_mission!.Id}&frac={MainUI.Player.Fraction.Id}&prof={MainUI.Player.Id}";
        DeviceInfo.OpenUrl(url);
        SCDebug.Debug($"GUIMainBattleResultsReport::url='{url}'");
    }
}

/// <summary>Offers to share the battle's video; dimmed while there is none.</summary>
public sealed class GUIMainBattleResultsShareVideo : SceneComponent
{
    private const int CaptionText = 616;
    private const float Dimmed = 0.4f;

    [FromTemplate] private UILabel m_labelCaption = null!;

    private MissionDescription? m_mission;

    public void Initiate(MissionDescription mission)
    {
        SceneObject.SetActive(true);
        bool hasVideo = ScreenRecorderHelper.HaveRecordedVideo;
        // The flag is read first and then cleared, so one recording is offered once: a second
        // Initiate without a new video finds false and dims the button.
        ScreenRecorderHelper.HaveRecordedVideo = false;
        m_labelCaption.Text = Texts.Get(CaptionText);
        (GetComponent<UIWidget>()!.Alpha, GetComponent<BoxCollider>()!.Enabled) = (hasVideo ? 1 : Dimmed, hasVideo);
        // Null exactly when the collider is disabled, which keeps clicks from reaching OnClick
        // without a mission.
        m_mission = hasVideo ? mission : null;
    }

    public void OnClick()
    {
        ScreenRecorderHelper.SetMetadata("rank", MainUI.Player.Rank.Id);
        ScreenRecorderHelper.SetMetadata("missionName", ClientMainContext.LocalizationContext.GetLocalizedMission(m_mission!).Name);
        ScreenRecorderHelper.SetMetadata("stars", MainUI.Player.Stars);
        ScreenRecorderHelper.ShowSharingModal();
    }
}

/// <summary>Lets a tester have a victory counted.</summary>
public sealed class GUIMainBattleGiveStarsAction : SceneComponent
{
    public void OnClick() => MainUI.Send(new DebugPvPWinRequest());

    /// <summary>
    /// IsTester is asked once, at creation; a later change neither shows nor hides the button.
    /// </summary>
    protected override void OnCreated() => SceneObject.SetActive(ClientContext.IsTester);
}
