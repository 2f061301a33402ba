/*
 * Keeps the state of the platform sign-in and passes player, event and lifecycle reports to the
 * services. SCSocialProfileMorvent calls SetIsLogining and SetLoginCall when it asks for a login,
 * and setCurrentLoginRet when one succeeded; enter_main_menu then finishes the set-up once. Work
 * from other threads waits in queue until OnUpdate runs it on the main thread. Pausing schedules
 * reminders and resuming removes them. If the player returns while a login is unanswered,
 * AdaptIosNineNoCallBack starts a short wait that can end the login as failed.
 */
using System.Collections.Concurrent;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.platform;

/// <summary>The bridge to the platform's services: starts them, holds the account that has signed in, and reports events.</summary>
public partial class SDKCtrl : StagehandSingleton<SDKCtrl>
{
    public const string user_type_offical = "官方登陆";
    public const string user_type_pellum = "Pellum用户";
    public const string user_type_zemmo = "Zemmo用户";
    public const string user_type_guest = "游客用户";
    public const string user_type_Apple = "苹果用户";

    private const int ReminderTitleText = 210000;
    private const int ReminderText = 210001;
    private const int ReminderDays = 7;
    private const int NoTask = -1;
    private const float WaitTarnelTime = 2.5f;

    private static readonly int[] reminderHours = [12, 18];

    private readonly ConcurrentQueue<Action> queue = new();
    /// <summary>
    /// Answers GetUserId when no LoginRet is held, as after a sign-in with a developer's identity.
    /// </summary>
    private string m_userid = "";
    /// <summary>
    /// Lasts from the login request to the first return to the game after it; isLoginCall lasts
    /// until an answer arrives or the wait gives up.
    /// </summary>
    private bool isLogining;
    private bool isLoginCall;
    /// <summary>
    /// The scheduled failure, which an answer stops through SetLoginCall(false).
    /// </summary>
    private int taskid = NoTask;

    /// <summary>Null when no platform was asked.</summary>
    public LoginRet? currentLoginRet { get; private set; }

    /// <summary>A fixed text.</summary>
    public string user_type { get; private set; } = user_type_offical;

    public string? user_name { get; set; } = "";

    /// <summary>The main menu hasn't been reached since the last sign-in.</summary>
    public bool isNewLogin { get; private set; } = true;

    /// <summary>The platform to assume while nobody has signed in with one.</summary>
    public SocialPlatformType m_social_type { get; set; } = SocialPlatformType.GameCenter;

    /// <summary>For the parameters of one event after the other.</summary>
    public Dictionary<string, object> m_dicLogParams { get; } = [];

    public SafeWord m_safeWord { get; } = new();

    /// <summary>The talent that was clicked last is locked.</summary>
    public bool iSlocked { get; set; }

    public bool IsDirectMainClick { get; set; }

    public bool HasReportProfileSkill { get; set; }

    public static void TrackRoleFlow(List<object> args) => ZintraManager.TrackRoleFlow(args);

    public string GetUserId() => currentLoginRet?.open_id ?? m_userid;

    public string GetUseRoleId() => ClientContext.ActiveProfile?.Profile.Id.ToString() ?? "";

    /// <summary>
    /// The signed-in account decides; m_social_type is mapped only while currentLoginRet is null.
    /// By default that is GameCenter, hence Pellum.
    /// </summary>
    public ePlatform GetCurEPlatform() => currentLoginRet?.platform ?? m_social_type switch
    {
        SocialPlatformType.GameCenter => ePlatform.ePlatform_Pellum,
        SocialPlatformType.PlayGames => ePlatform.ePlatform_Zemmo,
        SocialPlatformType.Guest => ePlatform.ePlatform_Guest,
        SocialPlatformType.Apple => ePlatform.ePlatform_Apple,
        _ => ePlatform.ePlatform_None,
    };

    public int GetCurPlatform() => (int)GetCurEPlatform();

    public bool isAppleLogin() => GetCurEPlatform() == ePlatform.ePlatform_Apple;

    public bool isPellumorZemmoLogin() => GetCurEPlatform() is ePlatform.ePlatform_Pellum or ePlatform.ePlatform_Zemmo;

    public bool IsTarnelLogin() => currentLoginRet != null;

    public string GetOpenKey() => LoginCtrl.GetOpenKey(currentLoginRet);

    public string GetPF() => currentLoginRet?.pf ?? "";

    public string GetPFKey() => currentLoginRet?.pf_key ?? "";

    public string GetAcToken() => currentLoginRet?.GetAccessToken() ?? "";

    public void SetIsLogining(bool value)
    {
        isLogining = value;
        taskid = NoTask;
    }

    /// <summary>Whether the platform's answer is awaited. A late one still prevents the failure.</summary>
    public void SetLoginCall(bool value)
    {
        isLoginCall = value;
        if (value)
            return;
        TaskManager.Instance.StopTask(taskid);
        taskid = NoTask;
    }

    /// <param name="lrt">Null after a sign-in that no platform was asked for.</param>
    public void setCurrentLoginRet(LoginRet? lrt, string userID)
    {
        SCDebug.Info("currentLoginRet isNull : " + (lrt == null));
        currentLoginRet = lrt;
        isNewLogin = true;
        m_userid = userID;
        // Null or a platform without a case, such as ZemmoHall, keeps the text of the previous
        // sign-in.
        user_type = lrt?.platform switch
        {
            ePlatform.ePlatform_Pellum => user_type_pellum,
            ePlatform.ePlatform_Zemmo => user_type_zemmo,
            ePlatform.ePlatform_Guest => user_type_guest,
            ePlatform.ePlatform_Apple => user_type_Apple,
            _ => user_type,
        };
        // currentLoginRet and m_userid must be set by now, since DescribePlayer and InitRelation
        // read them.
        if (lrt != null)
            TrackOnLogin();
        initInfo();
        InitRelation();
    }

    /// <summary>Finishes setting up the services, once for each sign-in.</summary>
    public void enter_main_menu()
    {
        if (!isNewLogin)
            return;
        InitPallon();
        // A second report for the same sign-in: the first may have gone out before a profile was
        // active and then carried "0" for profile and rank.
        TrackOnLogin();
        initInfo();
        VoiceSDK.Init(GetUserId());
        InitRelation();
        GuildSDK.Init();
        // Set last, so a step that throws leaves the whole set-up to be repeated at the next
        // entry.
        isNewLogin = false;
    }

    /// <summary>Approves a text of the player. This edition approves all.</summary>
    public void GetMsgFormDunmere(string msg, Action<string> suc, Action<string>? fail) => suc(msg);

    /// <summary>From any thread. Runs on the main thread: at once if this is it, else in the next frame.</summary>
    public void PostAction(Action action)
    {
        // An action posted on the main thread overtakes those still in the queue.
        if (GameLoop.IsMainThread)
            action();
        else
            queue.Enqueue(action);
    }

    public void OnCreateCalendarEventResult(string paramstring)
    {
        // Expects an object such as {"moduleId":"a","id":3,"err":0,"eventId":"x"}; id and err must
        // be present, for null can't become an int.
        var result = JsonNode.Parse(paramstring)!;
        LuaManager.Instance.OnCreateCalendarEventResult((string)result["moduleId"]!, (int)result["id"]!, (int)result["err"]!, (string)result["eventId"]!);
    }

    public void TrackCustomEventFlow(string event_id, string event_param, string event_value = "", Dictionary<string, object>? dic = null)
    {
        // Without dic the event goes out with an empty dictionary: values put into m_dicLogParams
        // count only if it is passed as dic, and then it isn't cleared here.
        if (dic == null)
            m_dicLogParams.Clear();
        try
        {
            TrackCustomEventFlow(event_id, event_param, event_value, JsonMapper.ToJson(dic ?? m_dicLogParams));
        }
        catch (Exception error)
        {
            SCDebug.Error("dic TrackCustomEventFlow error=" + error);
        }
    }

    /// <summary>
    /// Lower priority settles a call whose fourth argument is a literal null, which fits both
    /// overloads: the one with the dictionary is taken.
    /// </summary>
    [System.Runtime.CompilerServices.OverloadResolutionPriority(-1)]
    public void TrackCustomEventFlow(string event_id, string event_param, string event_value, string exstr)
    {
        TrevikUtil.TrevikCustomEvent(event_id, event_param, event_value, exstr);
        SCDebug.Debug("TrackCustomEventFlow: " + event_id + ", " + event_param);
    }

    public void TrackOnLogin() => ZintraManager.TrackOnLogin(DescribePlayer());

    public void TrackonLogout()
    {
        if (ClientContext.ActiveProfile != null)
            ZintraManager.TrackonLogout(DescribePlayer());
    }

    public void TrackRoundFlow(List<object> args) => ZintraManager.TrackRoundFlow(args);

    public void TrackMoneyFlow(List<object> args) => ZintraManager.TrackMoneyFlow(args);

    public void TrackItemMoneyFlow(List<object> args) => ZintraManager.TrackItemMoneyFlow(args);

    public void TrackPlayerExpFlow(List<object> args) => ZintraManager.TrackPlayerExpFlow(args);

    public void TrackMutableFlowNew(string jsonStr) => ZintraManager.TrackMutableFlowNew(jsonStr);

    protected override void OnSingletonAwake()
    {
        EngineLog.Write(LogKind.Info, "SDKCTRL Init");
        ZintraManager.Init();
        LoginCtrl.Initialization();
        IsDirectMainClick = true;
        // The game is open again, so reminders left by the last pause or quit are removed.
        PlatformServices.Notifications.ClearDailyNotices();
        SDKPrivilege.Initialization();
        SDKRelatioin.Initialization();
        SDKShare.Initialization();
        HarvaneAPI.Init(ClientConfiguration.SwitchGameId, null);
    }

    protected override void OnUpdate()
    {
        TrevikUtil.Update();
        TARNELReportUtil.Update();
        VoiceSDK.Update();
        // Empties the queue in one frame, including actions that arrive while others run.
        while (queue.TryDequeue(out var action))
            action();
    }

    protected override void OnAppPaused(bool paused)
    {
        SCDebug.Debug("OnApplicationPause=" + paused);
        VoiceSDK.OnApplicationPause(paused);
        LuaManager.Instance.OnApplicationPause(paused);
        if (!paused)
            AdaptIosNineNoCallBack();
        SendNotice(paused);
    }

    protected override void OnAppQuit()
    {
        TrackonLogout();
        SendLocalMsg();
    }

    private static void SendNotice(bool pause)
    {
        if (pause)
            SendLocalMsg();
        else
            PlatformServices.Notifications.ClearDailyNotices();
    }

    /// <summary>The reminders of the coming week.</summary>
    private static void SendLocalMsg()
    {
        // Cleared first because a pause followed by a quit comes here twice; otherwise the
        // reminders would pile up.
        PlatformServices.Notifications.ClearDailyNotices();
        if (!ClientContext.Localization.TryGetString(ReminderTitleText, out var title))
            return;
        var today = GameClock.UtcNow.LocalDateTime.Date;
        // Seven days from today with two hours each make 14 notices, at 12:00 and 18:00 local
        // time.
        for (var day = 0; day < ReminderDays; day++)
            foreach (var hour in reminderHours)
                ZintraManager.SendLocalNotice(today.AddDays(day).AddHours(hour), title, Texts.Get(ReminderText));
    }

    private void initInfo() => user_name = Preferences.GetString(ClientConfiguration.Instance.PrefKeys.CustomAccount);

    private void InitRelation()
    {
        // A sign-in without a platform has no relations to ask for, so those of an earlier account
        // are cleared.
        if (IsTarnelLogin())
            SDKRelatioin.ReqRelationInfo();
        else
            SDKRelatioin.Clear();
    }

    /// <summary>
    /// The values go by place: user id, profile id, rank id. GetUserId may be empty, while a
    /// missing profile gives "0" twice.
    /// </summary>
    private List<object> DescribePlayer() =>
        [GetUserId(), ClientContext.ActiveProfile?.Profile.Id.ToString() ?? "0", ClientContext.ActiveProfile?.Profile.Rank.Id.ToString() ?? "0"];

    /// <summary>A messenger may send the player back without any answer.</summary>
    private void AdaptIosNineNoCallBack()
    {
        // isLogining is used up here, so only the first return after a login request starts the
        // wait.
        if (isLogining)
            StartRoutine(Clear_login_history());
        isLogining = false;
    }

    private IEnumerator Clear_login_history()
    {
        yield return RoutineWait.Seconds(WaitTarnelTime);
        // An answer within 2.5 seconds has cleared isLoginCall and nothing happens. Otherwise the
        // failure is scheduled and its id kept, so that SetLoginCall(false) can still stop it.
        if (isLoginCall)
            taskid = LoginCtrl.DelayMsgReload(LoginCtrl.LoginFailed, 1);
        isLoginCall = false;
    }
}
