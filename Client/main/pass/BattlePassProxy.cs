/*
 * Sends the player's battle pass requests and writes the server's answers into BattlePassUtil.
 * RegisterCommand has to run first, as it ties the two answer handlers to their commands. An
 * answer to a request goes to OnBattlePassRecive, which picks the case by its module number, while
 * updates of progress and tasks go to OnBattlePassUpdate. Both store the new state before they
 * dispatch an event, so that listening panels read current values.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main;

/// <summary>Asks for all that one can do with the pass, and keeps <see cref="BattlePassUtil"/> as the server says.</summary>
public static class BattlePassProxy
{
    private const string Command = "BATTLE_PASS";
    private const int SeasonOverText = 460004;
    private const string RewardTitle = "获得奖励", CongratulationsText = "恭喜您获得";

    private enum BattlePassCmd
    {
        /// <summary>
        /// The numbers go to the server and come back in its answers. Members without one count on
        /// from the last: BP_TAKE_QUEST_AWARD is 2, BP_BUY_LEVEL 6, BP_REFRESH_TASK 7 and
        /// BP_BUY_VIP 10, so a member put in between can shift those after it.
        /// </summary>
        BP_TAKE_LEVEL_AWARD = 1, BP_TAKE_QUEST_AWARD, BP_EXCHANGE = 5, BP_BUY_LEVEL, BP_REFRESH_TASK, BP_GET_INFO = 9, BP_BUY_VIP, BP_GET_ALL_AWARD = 12,
    }

    public static void RegisterCommand()
    {
        CommonAnswer.AddOnSuccess(Command, OnBattlePassRecive);
        CommonAnswer.AddOnSuccess("BATTLE_PASS_UPDATE", OnBattlePassUpdate);
    }

    public static void SendBpTakeLevelAward(int level, int slot) => Send(BattlePassCmd.BP_TAKE_LEVEL_AWARD, ("level", level), ("idx", slot));

    public static void SendOnExchage(int article, int amount) => Send(BattlePassCmd.BP_EXCHANGE, ("id", article), ("amount", amount));

    /// <param name="count">How many, not which.</param>
    public static void SendBpBuyLevel(int count) => Send(BattlePassCmd.BP_BUY_LEVEL, ("level", count));

    public static void SendBpRefreshTask(int task) => Send(BattlePassCmd.BP_REFRESH_TASK, ("taskId", task));

    public static void SendBpGetInfo() => Send(BattlePassCmd.BP_GET_INFO);

    public static void SendBpBuyVip(int plan) => Send(BattlePassCmd.BP_BUY_VIP, ("id", plan));

    public static void SendGetAllReward() => Send(BattlePassCmd.BP_GET_ALL_AWARD);

    /// <summary>
    /// Outside a season nothing is sent, not even the request for information; the player gets a
    /// notice instead.
    /// </summary>
    private static void Send(BattlePassCmd module, params ReadOnlySpan<(string, JsonNode?)> members)
    {
        if (BattlePassUtil.CheckIsInSeasonTime())
            Module.Send(Command, [("module", (int)module), .. members]);
        else
            MainUI.Say(SeasonOverText);
    }

    private static void OnBattlePassRecive(string result)
    {
        var answer = JsonNode.Parse(result)!;
        int Number(string name) => (int)answer[name]!;
        // Maps and lists come as JSON inside a string, so the caller parses the text a second
        // time.
        string Text(string name) => (string)answer[name]!;
        var reward = MainUI.Screen.CommonReward;
        switch ((BattlePassCmd)Number("module"))
        {
            // The claim is noted before OnClaimed counts, or the reward just taken would still be
            // found as waiting.
            case BattlePassCmd.BP_TAKE_LEVEL_AWARD:
                reward.Show(Number("goodsId"), Number("count"), null);
                BattlePassUtil.UpdateTakeAwardLevels(Number("level"), Number("idx"));
                OnClaimed(EventID.BP_TAKE_LEVEL_AWARD);
                break;
            case BattlePassCmd.BP_TAKE_QUEST_AWARD:
                MainUI.Screen.BackpackShowProductPanel.ShowExp(
                    BattlePassUtil.BpQuestMetas[$"{Number("taskId")}"].exp, FixedTexts.Get(RewardTitle), FixedTexts.Get(CongratulationsText),
                    () => EventManager.Dispath(EventID.BattlePassWeekTaskRefreshPanel));
                break;
            // exchangeCount replaces the stored number, so it has to be the total for the article
            // and not the amount just taken.
            case BattlePassCmd.BP_EXCHANGE:
                BattlePassUtil.BpExchangeData[$"{Number("id")}"] = Number("exchangeCount");
                reward.Show(Number("itemId"), Number("count"), null);
                EventManager.Dispath(EventID.BattlePassExchangePanelRefreshPanel);
                break;
            case BattlePassCmd.BP_BUY_LEVEL:
                BattlePassUtil.BpTakeAwardLevels = ReadClaimed(Text("takeAwardLevels"));
                OnClaimed(EventID.RefreshBattlePassRewardPanel);
                break;
            case BattlePassCmd.BP_REFRESH_TASK:
                ChangeTask(Number("taskId"), JsonMapper.ToObject<BPTaskInfo>(Text("task")), Number("weekRefreshCount"));
                break;
            // SetInfo recounts the rewards itself, so the event is sent without OnClaimed.
            case BattlePassCmd.BP_GET_INFO:
                BattlePassUtil.SetInfo(JsonMapper.ToObject<BattlePassInfo>(result));
                EventManager.Dispath(EventID.RefreshBattlePassInfo);
                break;
            case BattlePassCmd.BP_BUY_VIP:
                MainUI.Screen.BuyBattlePassVipSuccessPanel.Show();
                EventManager.Dispath(EventID.RefreshBattlePassRewardPanel);
                break;
            case BattlePassCmd.BP_GET_ALL_AWARD:
                reward.Show(JsonNode.Parse(Text("awards")), null);
                BattlePassUtil.BpTakeAwardLevels = ReadClaimed(Text("takeAwardLevels"));
                OnClaimed(EventID.BP_TAKE_LEVEL_AWARD);
                break;
        }
    }

    private static Dictionary<string, List<int>> ReadClaimed(string json) => JsonMapper.ToObject<Dictionary<string, List<int>>>(json);

    /// <summary>
    /// Counts first, so that listeners read a fresh FirstNotGetRewardIndex.
    /// </summary>
    private static void OnClaimed(EventID news)
    {
        BattlePassUtil.CheckIsAllRewardGet();
        EventManager.Dispath(news);
    }

    /// <summary>The new task takes the place of the old one in the list, too.</summary>
    private static void ChangeTask(int oldId, BPTaskInfo task, int changes)
    {
        // The setter stores the changes made and the getter adds one: after 3, WeekRefreshCount
        // reads 4.
        BattlePassUtil.WeekRefreshCount = changes;
        // oldId must be in the list, for its index is used directly.
        BattlePassUtil.BpTaskInfos[BattlePassUtil.BpTaskInfos.FindIndex(one => one.id == oldId)] = task;
        EventManager.Dispath(EventID.BattlePassWeekTaskRefreshPanel, new() { ["oldId"] = oldId, ["newId"] = task.id });
    }

    private static void OnBattlePassUpdate(string result)
    {
        // Before the first full info there is no object to write into.
        if (BattlePassUtil.BattlePassInfos == null)
            return;
        var update = JsonNode.Parse(result)!;
        int Number(string name) => (int)update[name]!;
        BattlePassUtil.BpLevel = Number("level");
        BattlePassUtil.BpExp = Number("exp");
        BattlePassUtil.BpNeedExp = Number("needExp");
        BattlePassUtil.BpPoint = Number("point");
        BattlePassUtil.BpVipLevel = Number("vipLevel");
        // The setter caps it at the weekly limit: with a limit of 500, 620 becomes 500.
        BattlePassUtil.BpWeekExp = Number("weekExp");
        foreach (var task in JsonMapper.ToObject<List<BPTaskInfo>>((string)update["tasks"]!))
        {
            // A known task is replaced in its place and a new one goes to the end; tasks that the
            // update leaves out stay.
            if (BattlePassUtil.BpTaskInfos.FindIndex(one => one.id == task.id) is >= 0 and var place)
                BattlePassUtil.BpTaskInfos[place] = task;
            else
                BattlePassUtil.BpTaskInfos.Add(task);
        }
        // Rebuilds the season's levels, over which OnClaimed then counts, so it has to come first.
        BattlePassUtil.UpdateSeasonTime();
        OnClaimed(EventID.RefreshBattlePassRewardPanel);
    }
}
