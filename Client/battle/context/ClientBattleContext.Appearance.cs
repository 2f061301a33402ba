namespace com.stonecrow.vyr.scenes.battle;

/// <summary>A colour of the minimap, for one kind of side.</summary>
public class BattleSideAppearance
{
    public int id { get; set; }

    public int camptype { get; set; }

    /// <summary>Hexadecimal digits.</summary>
    public string rgbValue { get; set; } = "";
}

/// <summary>What the sides look like.</summary>
public static partial class ClientBattleContext
{
    private const int ColorCount = 6;

    public static List<int> ProfileIds { get; set; } = [];

    /// <summary>The skins that the players have chosen, by profile.</summary>
    public static Dictionary<int, List<SkinMeta>> DicSkinMetas { get; set; } = [];

    public static Dictionary<string, List<FacadeMeta>> DicFacadeMetas { get; set; } = [];

    /// <summary>For the people of the own alliance, by side: whether they have joined the voice chat.</summary>
    public static Dictionary<int, bool> DicVoiceMemberInit { get; set; } = [];

    /// <summary>The minimap's colours by the kind of side; none without their table.</summary>
    public static Dictionary<int, List<BattleSideAppearance>> BattleSideAppearanceDic
    {
        get
        {
            if (field.Count == 0 && ConfigManager.ConfigDictionary.ContainsKey(ConfigManager.minimap_color))
                field = ReadSideAppearances();
            return field;
        }
    } = [];

    /// <summary>The places of the colours in an order that depends on the seed alone.</summary>
    public static List<int> GetColorIndexList(int seed)
    {
        // All clients have to come to the same order.
        var random = new Random(seed);
        var order = Enumerable.Range(0, ColorCount).ToList();
        for (var last = ColorCount - 1; last >= 0; last--)
        {
            var drawn = random.Next(last + 1);
            (order[drawn], order[last]) = (order[last], order[drawn]);
        }
        return order;
    }

    private static Dictionary<int, List<BattleSideAppearance>> ReadSideAppearances()
    {
        ConfigManager.GetConfig<BattleSideAppearance>(ConfigManager.minimap_color, out var rows);
        return rows!.Values.GroupBy(row => row.camptype).ToDictionary(group => group.Key, group => group.ToList());
    }
}
