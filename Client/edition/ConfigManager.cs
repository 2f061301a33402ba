using System.Runtime.CompilerServices;

namespace VYR_Assets.Scripts.Config;

/// <summary>The tables of the configuration as JSON texts by their names. Every reading converts anew, so readers keep their rows.</summary>
public static class ConfigManager
{
    public const string ItemConfig = "items";
    public const string FacadeConfig = "facade";
    public const string LoginSignConfig = "seven_day_sign";
    public const string BattlepassVipConfig = "b_vip";
    public const string BattlepassVipCostConfig = "b_vip_cost";
    public const string BattlepassLevelConfig = "b_level";
    public const string BattlepassTimeConfig = "b_week_time";
    public const string BattlepassTaskConfig = "b_quest";
    public const string BattlepassTaskCdtConfig = "b_condition";
    public const string BattlepassQuestRefresh = "b_refresh_cost";
    public const string BattlepassExchange = "b_shop";
    public const string BoostPlanConfig = "boost_plan";
    public const string BattlePassLevelEx = "level_ext";
    public const string GlobalConfig = "global";
    public const string active_quest = "active_quest";
    public const string active_reward = "active_reward";
    public const string region_level = "region_level";
    public const string client_strnew = "client_strnew";
    public const string target_quest = "target_quest";
    public const string target_total = "target_total";
    public const string military_rank = "military_rank";
    public const string InformationConfig = "information";
    public const string season_time = "season_time";
    public const string setuphelp = "setuphelp";
    public const string avatarnew = "avatarnew";
    public const string minimap_color = "minimap_color";
    public const string Skin = "skin";
    public const string battleVoices = "evosoundevent";
    public const string TalentPlans = "talent_plans";

    private const string BundleName = "configjson";

    private static readonly string[] tables =
    [
        ItemConfig, FacadeConfig, LoginSignConfig, BattlepassVipConfig, BattlepassVipCostConfig, BattlepassLevelConfig,
        BattlepassTimeConfig, BattlepassTaskConfig, BattlepassTaskCdtConfig, BattlepassQuestRefresh, BattlepassExchange, BoostPlanConfig,
        BattlePassLevelEx, GlobalConfig, active_quest, active_reward, region_level, client_strnew, target_quest, target_total,
        military_rank, InformationConfig, season_time, setuphelp, avatarnew, minimap_color, Skin, battleVoices, TalentPlans,
    ];

    private static Dictionary<string, GlobalCofigMeta>? m_bpGlobalMetas;
    private static int m_loadedInRun = -1;

    public static Dictionary<string, string> ConfigDictionary { get; } = [];

    /// <summary>The bundle, while its tables are being read.</summary>
    public static AssetBundle? AbConfigJson { get; set; }

    public static bool hasInit => m_loadedInRun == GameLoop.Run;

    /// <summary>Calls back once the tables are there; at once if they are. Callers that come together share one load.</summary>
    public static void InitConfig(Action? callback, Action<Exception>? onFailed = null)
    {
        if (hasInit)
        {
            callback?.Invoke();
            return;
        }
        ResourceMgr.Instance.LoadBundleAsync(BundleName, bundle => OnBundleLoaded(bundle, callback, onFailed), onFailed);
    }

    /// <exception cref="FileNotFoundException">The bundle lacks a table.</exception>
    public static void LoadAllConfig()
    {
        if (AbConfigJson == null)
            return;
        foreach (var key in tables)
        {
            var table = AbConfigJson.Load<TextAsset>(key);
            if (table == null)
                throw new FileNotFoundException("There is no table '" + key + "'.");
            AddConfig(key, table.Text);
        }
        AbConfigJson.Unload(true);
        AbConfigJson = null;
    }

    public static void AddConfig(string key, string json)
    {
        ConfigDictionary[key] = json;
        if (key == GlobalConfig)
            m_bpGlobalMetas = null;
    }

    /// <summary>The table's text; null, and an error in the log, without it.</summary>
    public static void GetConfig(string key, out string? json)
    {
        json = ConfigDictionary.GetValueOrDefault(key);
        if (string.IsNullOrEmpty(json))
            SCDebug.Error("GetConfigError key = " + key);
    }

    /// <summary>The whole table as one value, array or list. A missing table raises an error.</summary>
    public static void GetConfig<T>(string key, out T value)
    {
        GetConfig(key, out string? json);
        value = JsonMapper.ToObject<T>(json!);
    }

    /// <summary>The rows by their keys. A missing table raises an error.</summary>
    [OverloadResolutionPriority(1)]
    public static void GetConfig<T>(string key, out Dictionary<string, T> rows)
    {
        GetConfig(key, out string? json);
        rows = JsonMapper.ToObject<Dictionary<string, T>>(json!);
    }

    /// <summary>The rows by their keys. Each learns its key as its field <c>id</c>.</summary>
    public static Dictionary<string, T> GetNumberedRows<T>(string key)
    {
        GetConfig<T>(key, out var rows);
        var number = typeof(T).GetField("id")!;
        foreach (var (id, row) in rows)
            number.SetValue(row, int.Parse(id));
        return rows;
    }

    public static GlobalCofigMeta? GetGlobalConfigByID(string id)
    {
        if (m_bpGlobalMetas == null)
            GetConfig(GlobalConfig, out m_bpGlobalMetas);
        return m_bpGlobalMetas.GetValueOrDefault(id);
    }

    /// <summary>Tables come from the bundle alone.</summary>
    public static string LoadFromLocal(string filename) => "";

    private static void OnBundleLoaded(AssetBundle bundle, Action? callback, Action<Exception>? onFailed)
    {
        try
        {
            if (!hasInit)
            {
                AbConfigJson = bundle;
                LoadAllConfig();
                m_loadedInRun = GameLoop.Run;
            }
        }
        catch (FileNotFoundException error)
        {
            onFailed?.Invoke(error);
            throw;
        }
        callback?.Invoke();
    }
}

/// <summary>A setting of the table of general settings.</summary>
public class GlobalCofigMeta
{
    public string id { get; set; } = "";

    public string description { get; set; } = "";

    public string param { get; set; } = "";
}
