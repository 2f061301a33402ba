/*
 * Sends the campaign's three requests and turns their answers into state and redrawn views.
 * RegisterCommand has to run before answers can be handled; the Send methods return nothing, and
 * each result arrives later in the matching On method. These write to BattleTabUtil first and then
 * tell the map page or raise an event, because the views read their state from there. A finished
 * battle enters through OnMissionResult, which stores the result and asks for the list of passed
 * missions again.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>Asks the server about the campaign, and claims its rewards.</summary>
public static class BattleTabProxy
{
    private const string CommonInfo = "GET_PROFILE_COMMON_INFO", PassedMissions = "GET_PASS_MISSION", Reward = "GET_MISSION_REWARD";
    private const int CreditsItem = 1, ExperienceItem = 8;
    private const string CannotUseText = "使用失败";

    public static void RegisterCommand()
    {
        Register(CommonInfo, "OnGetMissionCurr", OnGetMissionCurr);
        Register(PassedMissions, "OnGetPvePassMission", OnGetPvePassMission);
        Register(Reward, "OnGetPveMissionReward", OnGetPveMissionReward);
    }

    public static void SendGetMissionCurr() => Module.Send(CommonInfo);

    public static void SendGetPvePassMission() => Module.Send(PassedMissions);

    public static void SendGetPveMissionReward(int missionId, int difficult) => Module.Send(Reward, ("missionId", missionId), ("difficult", difficult));

    /// <summary>The stored result stays the same object, since the page holds on to it.</summary>
    public static void OnMissionResult(MissionResult result)
    {
        // Values are copied into the stored result instead of replacing it; a mission not yet
        // known is added.
        if (ClientMainContext.PVEMissions.Find(mission => mission.Description.Id == result.Description.Id) is { } stored)
        {
            (stored.Stars, stored.StarsHard, stored.Xp, stored.XpHard) = (result.Stars, result.StarsHard, result.Xp, result.XpHard);
            (stored.NextCredits, stored.TotalCredits, stored.Times, stored.Objectives) =
                (result.NextCredits, result.TotalCredits, result.Times, result.Objectives);
        }
        else
        {
            ClientMainContext.PVEMissions.Add(result);
        }
        // Asked for only after the result is stored, since the answer's ids are looked up in
        // PVEMissions and the stars found there decide whether the next mission opens.
        SendGetPvePassMission();
    }

    /// <summary>
    /// Wraps a handler so that a wrong answer can't break the caller: one that isn't a dictionary,
    /// null included, gives the player a message, and a missing key or a value of another type is
    /// logged under the given name. Other exceptions pass through.
    /// </summary>
    private static void Register(string command, string name, Action<Dictionary<string, object>> process) => CommonAnswer.RegisterCommand(command, parsed =>
    {
        try
        {
            if (parsed is Dictionary<string, object> answer)
                process(answer);
            else
                MainUI.Say(FixedTexts.Get(CannotUseText));
        }
        catch (Exception error) when (error is InvalidCastException or KeyNotFoundException)
        {
            SCDebug.Error($"{name} error2:{error}");
        }
    });

    private static void OnGetMissionCurr(Dictionary<string, object> answer)
    {
        // Stored before the event is raised, as listeners such as the lock panel redraw on it.
        BattleTabUtil.CurrMission = (int)answer["totalStars"];
        EventManager.Dispath(EventID.GetMission);
    }

    private static void OnGetPvePassMission(Dictionary<string, object> answer)
    {
        // Counted before the update, which empties and refills the same list. With three missions
        // won and the fourth open the count is 4; winning the fourth opens the fifth and makes it
        // 5, an advance. Winning the campaign's last mission opens nothing, so the count stays and
        // it is no advance.
        int openBefore = BattleTabUtil.OwnPVEMissions.Count;
        BattleTabUtil.UpdateOwnPveMissions((object[])answer["missions"]);
        BattleTabUtil.UpdateNormalHasGetReward((object[])answer["rewards"]);
        BattleTabUtil.UpdateHardHasGetReward((object[])answer["hardRewards"]);
        MainUI.Map.UpdateCampaign(hasAdvanced: BattleTabUtil.OwnPVEMissions.Count > openBefore);
        TutorialMgr.CheckActiveTutorialMeta();
    }

    private static void OnGetPveMissionReward(Dictionary<string, object> answer)
    {
        var (id, isNormal) = ((int)answer["missionId"], (int)answer["difficult"] == 0);
        // A hard reward is only noted. A normal one is also shown as a gift, provided the mission
        // is among the open ones; with an unknown id nothing is noted.
        if (!isNormal)
        {
            BattleTabUtil.AddHardHasGetReward(id);
        }
        else if (BattleTabUtil.GetMissionById(id)?.Description is { } mission)
        {
            BattleTabUtil.AddNormalHasGetReward(id);
            MainUI.Screen.CommonGiftWindow.Show(new JsonArray(Gift(CreditsItem, mission.Credits1), Gift(ExperienceItem, mission.Exp)), MainUI.Map.ShowWhereCampaignStands);
        }
        // The marks and the button are worked out from the claimed lists, so they are refreshed
        // after those have changed.
        MainUI.Map.BattleTab.RefreshRedPoint();
        MainUI.Map.RightPanel.UpdateGoToBattleAction();
        MainUI.Map.SelectMissionPanel.RefreshMissionRedPoint();
    }

    private static JsonObject Gift(int goodsId, int count) => new() { ["goodsId"] = goodsId, ["count"] = count };
}
