using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main;

/// <summary>Asks for all that one can do with the pass, and keeps <see cref="BattlePassUtil"/> as the server says.</summary>
public static class BattlePassProxy
{
    private const string Command = "BATTLE_PASS";

    private enum BattlePassCmd
    {
        BP_TAKE_LEVEL_AWARD = 1, BP_TAKE_QUEST_AWARD, BP_EXCHANGE = 5, BP_BUY_LEVEL, BP_REFRESH_TASK, BP_GET_INFO = 9, BP_BUY_VIP, BP_GET_ALL_AWARD = 12,
    }

    public static void RegisterCommand()
    {
        CommonAnswer.RegisterNewCommand(Command, OnBattlePassRecive);
        CommonAnswer.RegisterNewCommand("BATTLE_PASS_UPDATE", OnBattlePassUpdate);
    }

    public static void SendBpTakeLevelAward(int level, int slot) => Send(BattlePassCmd.BP_TAKE_LEVEL_AWARD, ("level", level), ("idx", slot));

    public static void SendOnExchage(int article, int amount) => Send(BattlePassCmd.BP_EXCHANGE, ("id", article), ("amount", amount));

    /// <param name="count">How many, not which.</param>
    public static void SendBpBuyLevel(int count) => Send(BattlePassCmd.BP_BUY_LEVEL, ("level", count));

    public static void SendBpRefreshTask(int task) => Send(BattlePassCmd.BP_REFRESH_TASK, ("taskId", task));

    public static void SendBpGetInfo() => Send(BattlePassCmd.BP_GET_INFO);

    public static void SendBpBuyVip(int plan) => Send(BattlePassCmd.BP_BUY_VIP, ("id", plan));

    public static void SendGetAllReward() => Send(BattlePassCmd.BP_GET_ALL_AWARD);

    private static void Send(BattlePassCmd module, params ReadOnlySpan<(string, JsonNode?)> members) =>
        Module.Send(Command, [("module", (int)module), .. members]);

    private static void OnBattlePassRecive(string result, string error)
    {
        if (!string.IsNullOrEmpty(error))
        {
            SCDebug.Debug("OnBattlePassRecive: " + error);
            return;
        }
        var answer = JsonNode.Parse(result)!;
        int Number(string name) => (int)answer[name]!;
        string Text(string name) => (string)answer[name]!;
        var info = BattlePassUtil.Info;
        var reward = ClientMainContext.Screen.CommonReward;
        switch ((BattlePassCmd)Number("module"))
        {
            case BattlePassCmd.BP_TAKE_LEVEL_AWARD:
                BattlePassUtil.UpdateTakeAwardLevels(Number("level"), Number("idx"));
                reward.Show(Number("goodsId"), Number("count"), null);
                break;
            case BattlePassCmd.BP_TAKE_QUEST_AWARD:
                reward.Show(BattlePassUtil.ExpProduct, BattlePassUtil.BpQuestMetas[$"{Number("taskId")}"].exp, null);
                break;
            case BattlePassCmd.BP_EXCHANGE:
                info.exchangeData[$"{Number("id")}"] = Number("exchangeCount");
                reward.Show(Number("itemId"), Number("count"), null);
                break;
            case BattlePassCmd.BP_BUY_LEVEL:
                info.takeAwardLevels = JsonMapper.ToObject<Dictionary<string, List<int>>>(Text("takeAwardLevels"));
                break;
            case BattlePassCmd.BP_REFRESH_TASK:
                info.weekRefreshCount = Number("weekRefreshCount");
                info.tasks[info.tasks.FindIndex(task => task.id == Number("taskId"))] = JsonMapper.ToObject<BPTaskInfo>(Text("task"));
                break;
            case BattlePassCmd.BP_GET_INFO:
                BattlePassUtil.SetInfo(JsonMapper.ToObject<BattlePassInfo>(result));
                break;
            case BattlePassCmd.BP_BUY_VIP:
                ShowWhatThePassBrought(info);
                break;
            case BattlePassCmd.BP_GET_ALL_AWARD:
                info.takeAwardLevels = JsonMapper.ToObject<Dictionary<string, List<int>>>(Text("takeAwardLevels"));
                reward.Show(JsonNode.Parse(Text("awards")), null);
                break;
        }
        Announce();
    }

    private static void OnBattlePassUpdate(string result, string error)
    {
        if (BattlePassUtil.BattlePassInfos is not { } info)
            return;
        var update = JsonMapper.ToObject<Dictionary<string, JsonNode>>(result);
        int Number(string name) => (int)update[name];
        (info.level, info.exp, info.needExp, info.point) = (Number("level"), Number("exp"), Number("needExp"), Number("point"));
        (info.vipLevel, info.weekExp) = (Number("vipLevel"), Number("weekExp"));
        info.tasks = JsonMapper.ToObject<List<BPTaskInfo>>((string)update["tasks"]!);
        Announce();
    }

    /// <summary>The gifts of the pass, and its rewards of all levels reached so far.</summary>
    private static void ShowWhatThePassBrought(BattlePassInfo info)
    {
        var plan = BattlePassUtil.BpCostMetas.Find(plan => plan.type == info.vipLevel)!;
        var goods = plan.BpVipIds.Select(id => BattlePassUtil.BpVipMetas[$"{id}"]).Select(gift => (Product: gift.tid, Count: gift.num))
            .Concat(BattlePassUtil.BpCurSeasonLevelMetas.Take(info.level).SelectMany(level => new[] { level.RewardOf(2), level.RewardOf(3) }))
            .Where(good => good.Product != 0).GroupBy(good => good.Product);
        ClientMainContext.Screen.CommonReward.Show(
            [.. goods.Select(good => new Dictionary<string, int> { ["goodsId"] = good.Key, ["count"] = good.Sum(one => one.Count) })], null);
    }

    private static void Announce()
    {
        EventManager.Dispath(EventID.RefreshBattlePassInfo);
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_BATTLE_PASS_RED_UPDATE);
    }
}
