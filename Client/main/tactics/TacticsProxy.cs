using System.Text.Json.Nodes;

namespace VYR_Assets.Scenes.Main.Scripts.GUI.Tactics;

/// <summary>A boost as the player carries it into battle. The scripts fill it.</summary>
public sealed class BoostInfo
{
    public int id { get; set; }
    public int boostId { get; set; }
    public int boostlevel { get; set; }
    public string boostname { get; set; } = "";

    /// <summary>0 at the top level.</summary>
    public int nextLevel { get; set; }

    /// <summary>Boost points for each boost step of a battle, separated by ";".</summary>
    public string tacticsCost { get; set; } = "";

    public int firstOrder { get; set; }
    public int showtype { get; set; }
    public int updateTime { get; set; }
    public string updateCur { get; set; } = "";
    public string accCur { get; set; } = "";
}

/// <summary>The player's tactics: which are carried, from the server, and what each is, from the scripts.</summary>
public static class TacticsProxy
{
    private const string Command = "GET_BOOST_INFO";
    private const int Slots = 8;

    private static SortedDictionary<int, BoostInfo>? m_tacidInfoDic, m_boostidInfoDic;

    /// <summary>"carry" holds the tactics' ids under the slots "1" to "8"; 0 and -1 are empty ones. Null before the answer.</summary>
    public static JsonNode? TacticInfoData { get; private set; }

    public static SortedDictionary<int, BoostInfo> TacIdInfoDic => m_tacidInfoDic ??= ReadIndex("BoostHelper.GetTacIDTacticsData");

    public static SortedDictionary<int, BoostInfo> BoostIdInfoDic => m_boostidInfoDic ??= ReadIndex("BoostHelper.GetBoosIDTacticsData");

    public static void RegisterCommand()
    {
        TacticInfoData = null;
        m_tacidInfoDic = m_boostidInfoDic = null;
        CommonAnswer.AddOnSuccess(Command, result => GetBoostInfo(result, null));
    }

    public static void SendGetBoostInfo() => Module.Send(Command);

    public static void GetBoostInfo(string result, string? error) => TacticInfoData = JsonNode.Parse(result);

    /// <summary>For a battle without a logon before it: starts the scripts, and carries the first of these boosts.</summary>
    public static void StartWithoutLogon(IEnumerable<BoostType> boosts)
    {
        ClientContext.Boosts = boosts.ToDictionary(boost => boost.Id);
        var carried = ClientContext.Boosts.Keys.Take(Slots).Select((id, slot) => KeyValuePair.Create((slot + 1).ToString(), (JsonNode?)id));
        TacticInfoData = new JsonObject { ["carry"] = new JsonObject(carried) };
        m_tacidInfoDic = m_boostidInfoDic = null;
        LuaManager.Instance.OnInit();
        LuaManager.Instance.StartHotfix();
        LuaManager.Instance.StartGame();
    }

    private static SortedDictionary<int, BoostInfo> ReadIndex(string function) =>
        LuaManager.Instance.GetLuaEnv()!.Require(function).Call<SortedDictionary<int, BoostInfo>>()!;
}
