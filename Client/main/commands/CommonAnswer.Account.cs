/*
 * Takes the server's answers about login, account, bag, talents, phone binding and rewards, and
 * puts their values where the client's other code reads them. AddAccountHandlers ties each command
 * to its handler and has to run before answers can be dispatched to them. Handlers in m_cmdMap
 * receive a value that is already parsed, while those given to AddOnSuccess receive the result as
 * text and parse it themselves where needed. Most of the state lives in static members of other
 * classes, so handlers store first and then raise events or open windows.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.commands;

// Answers about the player's account and belongings.
public sealed partial class CommonAnswer
{
    public const int TeamFightsOnText = 43026;

    private const int UnlockFailedText = 100012;

    /// <summary>
    /// The number of a member is what ends up in ClientContext.AccountExist, from 0 for Absent to 4
    /// for RegistrationClosed, so the order must stay.
    /// </summary>
    private enum AccountState { Absent, Exists, NotInWhiteList, LoginClosed, RegistrationClosed }

    /// <summary>The skills of a plan that the player hasn't changed.</summary>
    public static readonly int[] ids = [1, 2, 3, 4, 5, 6, 7, 8];

    private static void AddAccountHandlers()
    {
        m_cmdMap["LOGIN"] = OnCommonAnswerLogin;
        m_cmdMap["CHECK_ACCOUNT_EXIST"] = OnCommonAnswerCheckAccountExist;
        m_cmdMap["BAG_INFO"] = OnGetBagInfo;
        m_cmdMap["TIPS"] = OnTiPsReceive;
        m_cmdMap["TEAM_FIGHTS_ON"] = OnTeamFightsOn;
        m_cmdMap["TALENT_POINTS"] = OnCommonAnswerExpChanged;
        // Nothing is left to do once the server has accepted the sign.
        AddOnSuccess("SET_SELF_SIGN", _ => { });
        AddOnSuccess("GET_SELF_SIGN", GetSelfSign);
        // The second callback ends the purchase as unpaid; UNLOCK_TECH ends it with what the
        // server says.
        AddOnSuccess("UNLOCK_TECH", UNLOCK_TECH, () => TalentUtils.EndPurchase(isPaid: false));
        AddOnSuccess("BIND_PHONE", BIND_PHONE);
        AddOnSuccess("VERIFY_PHONE", VERIFY_PHONE);
        AddOnSuccess("GET_COMMON_REWARD", GET_COMMON_REWARD);
        AddOnSuccess("RED_POINT", RED_POINT);
    }

    /// <summary>A missing member ends the reading; what stood before it counts.</summary>
    private static void OnCommonAnswerLogin(object parsed)
    {
        var login = AsMap(parsed);
        // The cast unboxes, so the value must be an int exactly; a boxed long or a null would
        // throw and end the reading as a missing member does.
        int Number(string name) => (int)login[name]!;
        string Text(string name) => (string)login[name]!;

        // A missing or empty plan gives the two default ones. Text that isn't valid JSON throws
        // here, before anything else has been taken over.
        var plan = (string?)login.GetValueOrDefault("boostPlan");
        ClientContext.PlanData = string.IsNullOrEmpty(plan) ? CreateDefaultPlans() : JsonNode.Parse(plan);
        if (login.TryGetValue("talentPlan", out var talents))
            TalentUtils.UpdateTalentPlan(talents!.ToString()!);
        // The member is looked up and cast to an array here, before the old list is cleared. Cast
        // is lazy, so the single ids are converted only in AddRange.
        var passed = ((object[])login["passedMissionId"]!).Cast<int>();
        // Those of the account that played before are nothing to this one.
        GUIMainPVEBattleResults.pass_levels.Clear();
        GUIMainPVEBattleResults.pass_levels.AddRange(passed);
        ClientContext.NewMailManager.Initialize(Text("mailUrl"), Number("mailGameId").ToString(), Text("mailKey"), Text("mailSecret"));
        TalentUtils.CurMaxBuildingUnitTalentPoint = Number("buildingTalentPoint");
        TalentUtils.CurMaxFightUnitPointTalentPoint = Number("unitTalentPoint");
        TutorialMgr.TutorialId = Number("finishNewbie");
        BattlePassUtil.BuildInfo(Text("battlepass"));
        GUIMainBattleResult.totalExpInToday = Number("totalExpInToday");
        GUIMainBattleResult.totalExpInWeek = Number("totalExpInWeek");
        BindPhoneUtils.m_bind_time = Number("bindPhoneTime");
        if (login.ContainsKey("phone"))
            BindPhoneUtils.m_phone_number = Text("phone");
        ClientContext.TeamBattleOpen = (bool)login["sKirmishOpen"]!;
        ClientContext.RankId = Number("rankid");
        ClientContext.PVP_COUNT = Number("pvp");
        ClientContext.PV2_COUNT = Number("pv2");
        ClientContext.friendGift = Number("friendGift");
        // Comes last, so the request goes out only after all the members above have been read.
        HeadProxy.SendGetFrameInfo();
    }

    /// <summary>A new level has brought talent points.</summary>
    private static void OnCommonAnswerExpChanged(object parsed)
    {
        var points = AsMap(parsed);
        TalentUtils.CurMaxBuildingUnitTalentPoint = (int)points["build"]!;
        TalentUtils.CurMaxFightUnitPointTalentPoint = (int)points["unit"]!;
        // The page is told after both maxima are stored, as the call hands over no values.
        ClientMainContext.Screen.Research.OnPointsChanged();
    }

    /// <summary>
    /// Plan 1 is the current one. Each plan holds skill1 to skill8 with the values of ids, and its
    /// plan_name.
    /// </summary>
    private static JsonObject CreateDefaultPlans() => new() { ["current_plan"] = 1, ["plan1"] = CreatePlan("自定义方案一"), ["plan2"] = CreatePlan("自定义方案二") };

    private static JsonObject CreatePlan(string name)
    {
        // A new object for each plan: a JsonNode can have only one parent, so one object couldn't
        // stand under both plan1 and plan2.
        var plan = new JsonObject();
        for (var i = 0; i < ids.Length; i++)
            plan["skill" + (i + 1)] = ids[i];
        plan["plan_name"] = name;
        return plan;
    }

    private static void OnCommonAnswerCheckAccountExist(object parsed)
    {
        bool Is(string name) => (bool)AsMap(parsed)[name]!;
        // The first matching arm wins, so the order sets the priority. All four flags are read
        // before that and must be present. With whitelist, login and exist true but registerFlag
        // false the result is Exists, since closed registration matters only to those without an
        // account.
        ClientContext.AccountExist = (int)((Is("inWhiteList"), Is("serverLoginFlag"), Is("exist"), Is("registerFlag")) switch
        {
            (false, _, _, _) => AccountState.NotInWhiteList,
            (_, false, _, _) => AccountState.LoginClosed,
            (_, _, true, _) => AccountState.Exists,
            (_, _, _, false) => AccountState.RegistrationClosed,
            _ => AccountState.Absent,
        });
    }

    private static void OnGetBagInfo(object parsed) => BackpackUtil.UpdateProductInfos((string)AsMap(parsed)["playerItems"]!);

    /// <summary>
    /// Also called directly by UNLOCK_TECH and ShowPhoneVerdict with a text id. An id whose text is
    /// empty shows nothing.
    /// </summary>
    private static void OnTiPsReceive(object textId)
    {
        var text = Texts.Get((int)textId);
        if (!string.IsNullOrEmpty(text))
            MainUI.Say(text);
    }

    private static void OnTeamFightsOn(object isSo)
    {
        ClientContext.IsTeamFightingOn = (bool)isSo;
        // Only switching on brings a notice; switching off just changes the flag.
        if (ClientContext.IsTeamFightingOn)
            NoticeUtils.AddNewNotice(Texts.Get(TeamFightsOnText), time: 8, count: 1);
    }

    private static void GetSelfSign(string sign) => EventManager.Dispath(EventID.GetSign, new() { [nameof(EventID.GetSign)] = sign });

    private static void UNLOCK_TECH(string result)
    {
        // Reaching this handler doesn't mean the unlock went through; the flag inside the answer
        // decides. The purchase is ended in both cases, before the player is told.
        var isPaid = (bool)AsMap(Parse(result))["result"]!;
        TalentUtils.EndPurchase(isPaid);
        if (isPaid)
            EventManager.Dispath(EventID.UnlockTalentPlanItem, null);
        else
            OnTiPsReceive(UnlockFailedText);
    }

    private static void BIND_PHONE(string result)
    {
        // When the server disagrees, its message has been shown already and neither Lua nor the
        // event listeners hear of it.
        if (!ShowPhoneVerdict(AsMap(Parse(result))))
            return;
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.BIND_PHONE_CODE);
        EventManager.Dispath(EventID.GetBindCode, null);
    }

    private static void VERIFY_PHONE(string result)
    {
        var answer = AsMap(Parse(result));
        if (!ShowPhoneVerdict(answer))
            return;
        // Stored before Lua and the listeners are called, so they find the new number.
        BindPhoneUtils.m_phone_number = (string)answer["phone"]!;
        // Serves as the stem of the event names, as in panel_bind_phone_event_id and
        // panel_bind_phone_start.
        var step = BindPhoneUtils.iSudpatePhone ? "panel_change_phone" : "panel_bind_phone";
        // The reward is requested for a first binding, not for a change of number.
        if (!BindPhoneUtils.iSudpatePhone)
            Module.GET_COMMON_REWARD(BindPhoneUtils.bind_phone_id, Reason.GET_BIND_PHONE_REWARD);
        // The number itself is nothing for a log.
        TrevikUtil.TrevikCustomEvent(step + "_event_id", step + "_start", "", ClientContext.ActiveProfile!.Profile.Id.ToString());
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.BIND_PHONE_FINISH);
        EventManager.Dispath(EventID.FinshBindCode, null);
        BindPhoneUtils.RemoveRedId(BindPhoneUtils.DAILY_BIND_PHONE);
    }

    /// <summary>Shows what the server has to say, and tells whether it agreed.</summary>
    private static bool ShowPhoneVerdict(Dictionary<string, object?> answer)
    {
        var isAgreed = (bool)answer["ret"]!;
        // Both members are optional and independent of the verdict, so an answer with msg and
        // strId shows two texts, even when it agrees.
        if (answer.TryGetValue("msg", out var text))
            MainUI.Say((string)text!);
        if (answer.TryGetValue("strId", out var textId))
            OnTiPsReceive(textId!);
        return isAgreed;
    }

    private static void GET_COMMON_REWARD(string result)
    {
        var answer = JsonNode.Parse(result);
        if (answer.Flag("result"))
            Screen.CommonReward.Show(answer!["awards"], null);
    }

    private static void RED_POINT(string result)
    {
        // Text that isn't a whole number counts as id 0. The check below keeps an id from being
        // listed twice.
        var id = int.TryParse(result, out var number) ? number : 0;
        if (!BindPhoneUtils.red_ids.Contains(id))
            BindPhoneUtils.red_ids.Add(id);
    }
}
