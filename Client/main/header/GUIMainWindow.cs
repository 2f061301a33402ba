using System.Net;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Header and menu, which stay while the pages change. It sends the commands that every visit of the scene begins with.</summary>
public sealed class GUIMainWindow : GUIMainAbstractWindow
{
    private enum IndulgeType { Notice = 1, Logout, WebPage }

    private readonly MessageListeners m_listeners = new();
    private Routine? m_commonInfo;

    /// <summary>What would only distract a new player from the guide.</summary>
    [FromTemplate] private SceneObject[] m_afterGuide = [];

    /// <summary>The last row of the menu, which moves with the others.</summary>
    [FromTemplate] private SceneObject m_passPlate = null!;
    [FromTemplate] private UILabel m_battlePassWeek = null!;

    [field: FromTemplate] public GUIMainPlayerResourcePanel PlayerResourcePanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainWindowProfileInfo ProfileInfo { get; private set; } = null!;

    public GUIInfoFeedReconstructor InfoFeed => ClientMainContext.Screen.CommonInfoWindow.InfoFeed;

    public int HeaderStringId { get; set; }

    public void Show() => SceneObject.SetActive(true);

    public void Hide() => SceneObject.SetActive(false);

    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        SCDebug.Info("GUIMainWindow awake");
        Dispatcher.SetMainView(this);
        NoticeUtils.ClearMailNotices();
        ClientMainContext.Screen.Build<TrevikNotice>("notice_strip", isShown: true);
        m_listeners.Add<PushIndulgePopup>(OnIndulgePopup);
        m_listeners.Add<GoToBattleNotification>(battle => MainTracking.GoToBattle("1", "2", battle.BattleId, battle.Host, battle.Port));
        EventManager.AddListener(EventID.RefreshBattlePassInfo, ShowWeek);
        ShowWeek(null);
    }

    protected override void OnFirstUpdate()
    {
        if (ClientMainContext.IsWarm)
            return;
        SDKCtrl.Instance!.enter_main_menu();
        // The connector drops its listeners with the scene.
        ClientMainContext.NetworkConnector.OnSessionEvent += OnSessionEvent;
        AskForCommonInfo();
        if (!TutorialMgr.IsFinishTutorial())
            ClientMainContext.Screen.StartRoutine(WaitForGuide());
        FirstTab().Toggle.Value = true;
    }

    protected override void OnDestroyed()
    {
        m_listeners.Clear();
        EventManager.SafeRemoveListener(EventID.RefreshBattlePassInfo, ShowWeek);
    }

    protected override void OnUpdate()
    {
        if (!ClientMainContext.IsWarm)
            ClientContext.NewMailManager.Update();
    }

    /// <summary>Whoever starts the game is shown his quests when there is a new one, or a reward to claim.</summary>
    private static GUIMainWindowTab FirstTab() =>
        ClientMainContext.StartMode == MainStartMode.Cold && TutorialMgr.IsFinishTutorial()
        && MainUI.Player.Quests.Exists(quest => quest.State is QuestStates.AVAILABLE or QuestStates.EXECUTED)
        && Dispatcher.GetMainWindowTab(GUIWindowType.Quests).IsAlive(out var quests) ? quests : Dispatcher.HomeWindow.WindowTab;

    private void ShowWeek(Dictionary<string, object?>? args)
    {
        var pass = BattlePassUtil.BattlePassInfos;
        m_passPlate.SetActive(pass != null);
        m_battlePassWeek.Text = FixedTexts.Format("第{0}周", pass?.week);
    }

    /// <summary>Commands aren't sent again after a cut, and neither the screen nor the player can do without these.</summary>
    private void OnSessionEvent(SessionEventType sessionEvent)
    {
        if (sessionEvent != SessionEventType.SessionRestored || m_commonInfo is { IsRunning: true })
            return;
        ClientContext.NewMailManager.ClearFastFish();
        AskForCommonInfo();
        TutorialMgr.SendProgress();
        GUIAbstractSettingsCentralPanel.SendObFlag();
        GUIMainFightSkillPanel.SendPlans();
        TalentUtils.SendTalentPlan(false);
    }

    /// <summary>The tabs are made all the same, as messages reach them. On the screen's object: the map hides this one.</summary>
    private IEnumerator WaitForGuide()
    {
        Array.ForEach(m_afterGuide, entry => entry.SetActive(false));
        while (!TutorialMgr.IsFinishTutorial())
            yield return null;
        foreach (var entry in m_afterGuide)
        {
            entry.SetActive(true);
            foreach (var tween in entry.GetComponentsInChildren<AlphaTween>())
                tween.Play();
        }
    }

    /// <summary>On the screen's object: this one may be hidden before the server is ready.</summary>
    private void AskForCommonInfo() => m_commonInfo = ClientMainContext.Screen.StartRoutine(SendCommonInfo());

    private static IEnumerator SendCommonInfo()
    {
        while (!ClientMainContext.NetworkConnector.CanSendCommonamd)
            yield return null;
        BackpackProxy.SendGetItemCooldown();
        TacticsProxy.SendGetBoostInfo();
        HeadProxy.InitMetas();
        HeadProxy.SendGetProfileInfo();
        MailProxy.SendGetMails();
        Module.ACTIVE_INFO();
        Module.GET_WHOLE_POINT_ACTIVITIES_INFO();
        SignIns.Ask();
        BattleTabProxy.SendGetPvePassMission();
    }

    /// <summary>The server says that the player has played long enough. Its text is only ever shown, never opened.</summary>
    private static void OnIndulgePopup(PushIndulgePopup popup)
    {
        var type = (IndulgeType)popup.IndulgeType;
        if (!Enum.IsDefined(type))
            return;
        var text = $"[{WebUtility.UrlDecode(popup.Title)}]{WebUtility.UrlDecode(popup.Content)}";
        ClientMainContext.Screen.DialogWindow.Show(text, GUIDialogWindowButtons.Ok, null, _ =>
        {
            if (type == IndulgeType.Logout)
                GUIMainSettingsCentralPanel.loginOut();
        });
    }
}

/// <summary>The dot that tells of a new frame for the portrait.</summary>
public sealed class GUIMainWindowProfile : SceneComponent
{
    [FromTemplate] private SceneObject m_redDot = null!;

    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        EventManager.AddListener(EventID.UpdateFrameRedDot, UpdateRedDot);
        UpdateRedDot(null);
    }

    protected override void OnDestroyed() => EventManager.SafeRemoveListener(EventID.UpdateFrameRedDot, UpdateRedDot);

    private void UpdateRedDot(Dictionary<string, object?>? args) => m_redDot.SetActive(HeadProxy.HasRedDotItem());
}

/// <summary>A sound that lasts as long as a number counts up.</summary>
internal sealed class CountingSound(SceneComponent owner, AudioFile.MainGUI sound)
{
    private Routine? m_routine;

    public void Play()
    {
        Stop();
        m_routine = owner.StartRoutine(PlaySound());
    }

    public void Stop() => owner.StopRoutine(m_routine);

    private IEnumerator PlaySound()
    {
        var playing = AudioHelper.PlaySound(sound);
        try
        {
            yield return Yielders.ForMilliseconds1500;
        }
        finally
        {
            if (playing != null)
                playing.Stop();
        }
    }
}
