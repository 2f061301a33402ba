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
    /// <summary>Blue, cyan, indigo, green and violet for the Confederation; red, orange, yellow, pink and lime for the Resistance.</summary>
    private static readonly int[][] factionColors = [[0, 2, 9, 7, 4], [1, 3, 5, 6, 8]];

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

    /// <summary>
    /// The place in the list of colours for each side, alike for all players. The mission may name them; else a side wears the colour of its
    /// faction, and each further one of that faction the next colour that is near it.
    /// </summary>
    public static Dictionary<int, int> ColorsOf(MissionDescription? mission, IEnumerable<(int SideId, int FractionId)> sides)
    {
        var colors = ClientBattleDescription.ColorsNamedBy(mission);
        if (colors.Count > 0)
            return colors;
        var free = factionColors.Select(near => new Queue<int>(near)).ToArray();
        foreach (var (sideId, fractionId) in sides.OrderBy(side => side.SideId))
        {
            var own = free[fractionId == Fraction.RESISTANCE_ID ? 1 : 0];
            colors[sideId] = (own.Count > 0 ? own : free.MaxBy(rest => rest.Count)!).Dequeue();
        }
        return colors;
    }

    private static Dictionary<int, List<BattleSideAppearance>> ReadSideAppearances()
    {
        ConfigManager.GetConfig<BattleSideAppearance>(ConfigManager.minimap_color, out var rows);
        return rows!.Values.GroupBy(row => row.camptype).ToDictionary(group => group.Key, group => group.ToList());
    }
}
