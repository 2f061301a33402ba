/*
 * Finds the missions that fit a kind of game, picks one, sends the choice to the server and shows
 * it. The state is currentMapType, isRandom and current_mission: SetShowType fills them through
 * InitData before a room is created, and each record then overwrites them in UpdateRoomFromServer,
 * which goes on to UpdateTitle and UpdateMap. When the owner picks a map, OnMapSelect only sends
 * the setting and leaves these fields to the next record. RandomMap is the exception: it draws a
 * mission and stores it just before the battle starts.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

// What is played in the room, and on which map.
public sealed partial class GUICustomWindow
{
    /// <summary>
    /// Inside this class the plain name Random means this text, which is why the number generator
    /// is written as System.Random.
    /// </summary>
    public const string Random = "随机";
    private const string OwnerChoosesMapText = "只有房主才能修改地图!";

    /// <summary>
    /// Goes to the server in place of an id when there is no mission.
    /// </summary>
    private const int NoMission = -1;
    private const string ComputerTitle = "人机模式", Title = "自定义模式";

    [FromTemplate] private UILabel m_title = null!, m_mapTypeName = null!, m_mapName = null!;
    [FromTemplate] private BattlefieldPicture m_minimap = null!;

    /// <summary>
    /// The types without a case are looked up by their number in the training missions, so the
    /// order of MapType matters: Map1V1JF is 0, Map1V1ZL 1 and Map1V1YX 2. In that case the result
    /// is the configuration's own list and mustn't be changed, while the other cases build a new
    /// one.
    /// </summary>
    public static List<MissionDescription> GetAllMapsByType(MapType type)
    {
        var missions = type switch
        {
            MapType.Map1V1BOT => Find(mission => mission is { Type: MissionDescription.TYPE_PVP_BOT, Credits3: 0 }),
            MapType.Map2V2 => Find(mission => mission is { Type: MissionDescription.TYPE_PVP, Players: MissionPlayersConfiguration.CONFIGURATION2x2 }),
            MapType.Map2V2BOT => FindAgainstComputers(MissionPlayersConfiguration.CONFIGURATION2x2),
            MapType.Map3V3JF => Find(mission => mission is { Type: MissionDescription.TYPE_PVP_3v3, Players: MissionPlayersConfiguration.CONFIGURATION2x1 }),
            MapType.Map3V3BOT => FindAgainstComputers(MissionPlayersConfiguration.CONFIGURATION2x1),
            MapType.Map1V1CL => Find(mission => mission.Type == MissionDescription.CLAN_COMPETITION_1v1),
            MapType.Map2V2CL => Find(mission => mission.Type == MissionDescription.CLAN_COMPETITION_2v2),
            MapType.Map3V3CL => Find(mission => mission.Type == MissionDescription.CLAN_COMPETITION_3v3),
            _ => ClientMainContext.SkirmishUserConfiguration.TrainingMissionsByType.GetValueOrDefault((int)type, []),
        };
        // An empty list is logged but still returned; GetMapByTypeAndRandom turns it into null.
        if (missions.Count == 0)
            SCDebug.Error("MISCOUNT==0");
        return missions;

        static List<MissionDescription> Find(Predicate<MissionDescription> fits) => ClientMainContext.Missions.FindAll(fits);

        static List<MissionDescription> FindAgainstComputers(int players) =>
            Find(mission => mission is { Type: MissionDescription.TYPE_PVP_MULTI_BOT, Credits3: 0 } && mission.Players == players);
    }

    /// <summary>
    /// The play hall searches all missions, since its rooms aren't tied to one type. The comparison
    /// relies on the order of MapType: the clan types, from Map1V1CL on, yield null.
    /// </summary>
    public static MissionDescription? GetMapByTypeAndID(MapType type, int missionId) => type switch
    {
        MapType.MapConfig => ClientMainContext.Missions.Find(mission => mission.Id == missionId),
        < MapType.Map1V1CL => GetAllMapsByType(type).Find(mission => mission.Id == missionId),
        _ => null,
    };

    public static string GetFightTypeName(MapType type) => FixedTexts.Get(type switch
    {
        MapType.Map1V1JF => "交锋模式(1v1)",
        MapType.Map1V1ZL => "占领模式(1v1)",
        MapType.Map1V1YX => "演习模式(1v1)",
        MapType.Map1V1BOT => ComputerTitle,
        MapType.Map2V2 => "交锋模式(2v2)",
        MapType.Map2V2BOT => "人机模式(2v2)",
        _ => "",
    });

    /// <summary>
    /// Breaks the line before the size, for labels of two lines, and unlike GetFightTypeName also
    /// covers 3v3 and the clan types.
    /// </summary>
    public static string GetMapTypeName(MapType type) => FixedTexts.Get(type switch
    {
        MapType.Map1V1JF => "交锋模式\n(1v1)",
        MapType.Map1V1ZL => "占领模式\n(1v1)",
        MapType.Map1V1YX => "演习模式\n(1v1)",
        MapType.Map1V1BOT => "人机练习\n(1v1)",
        MapType.Map2V2 => "交锋模式\n(2v2)",
        MapType.Map2V2BOT => "人机练习\n(2v2)",
        MapType.Map3V3JF => "交锋模式\n(3v3)",
        MapType.Map3V3BOT => "人机练习\n(3v3)",
        MapType.Map1V1CL => "战队赛\n(1v1)",
        MapType.Map2V2CL => "战队赛\n(2v2)",
        MapType.Map3V3CL => "战队赛\n(3v3)",
        _ => "",
    });

    public static string GetMapTypeVSName(MapType type) => type switch
    {
        MapType.Map1V1JF or MapType.Map1V1ZL or MapType.Map1V1YX => "1v1",
        MapType.Map2V2 => "2v2",
        _ => "",
    };

    public static string GetRelationTypeName(RelationShip relation) => FixedTexts.Get(relation switch
    {
        RelationShip.Friends => "好友",
        RelationShip.Clan => "战队",
        RelationShip.Latest => "最近",
        RelationShip.Nearby => "附近",
        _ => "",
    });

    /// <summary>
    /// Has to run before SendCreateRoom, which reads the fields set here, and for config after
    /// m_missions is filled. The number is the position in CustomType, so 0 gives 3v3 against
    /// computers; cl falls through to Map2V2.
    /// </summary>
    public void SetShowType(int kind)
    {
        m_showCustomType = (CustomType)kind;
        InitData(m_showCustomType switch
        {
            CustomType.bot => MapType.Map3V3BOT,
            CustomType.pvp => MapType.Map3V3JF,
            CustomType.config => MapType.MapConfig,
            _ => MapType.Map2V2,
        });
    }

    /// <summary>
    /// For MapConfig the answer comes from current_mission, so that has to be set first. An AutoAI
    /// of "-1,-1,0,0,-1,-1" gives false and "-1,-1,0,1,-1,-1" true, as only values above 0 count.
    /// </summary>
    public bool IsBotMode() => IsBotMode(currentMapType);

    /// <summary>In a room of the play hall the mission says for which seats it brings computers.</summary>
    public bool IsBotMode(MapType type) =>
        type is MapType.Map1V1BOT or MapType.Map2V2BOT or MapType.Map3V3BOT
        || (currentMapType == MapType.MapConfig && (current_mission?.AutoAI ?? "").Split(',').Any(part => int.TryParse(part, out int value) && value > 0));

    /// <summary>The button below the map.</summary>
    public void ChangeMap()
    {
        Track("panel_change_map_click");
        if (!IsOwner)
            Say(OwnerChoosesMapText);
        else if (currentMapType == MapType.MapConfig)
            m_playHallMapWindow.Show(false, m_missions, OnMapSelect);
        else
            m_customSelMapWindow.Show(
                currentMapType, GetRoomPlayerCount(false, true), current_mission, isRandom, OnMapSelect, IsBotMode() ? CustomType.bot : CustomType.pvp, m_obIsOpen);
    }

    public void CloseMap()
    {
        // Goes by currentMapType just as ChangeMap does, so both reach the same window only while
        // the type stays the same.
        if (currentMapType == MapType.MapConfig)
            m_playHallMapWindow.CloseMap();
        else
            m_customSelMapWindow.CloseMap();
    }

    private static void Say(string text) => MainUI.Say(FixedTexts.Get(text));

    private void InitData(MapType type)
    {
        currentMapType = type;
        // A play hall mode with exactly one mission leaves nothing to chance and uses it directly.
        // With three, isRandom is true and one is drawn; with none, it is true as well and the
        // mission is null.
        isRandom = type != MapType.MapConfig || m_missions.Count != 1;
        current_mission = isRandom ? GetMapByTypeAndRandom(type, null) : m_missions[0];
    }

    private MissionDescription? GetMapByTypeAndRandom(MapType type, MissionDescription? mission)
    {
        if (mission != null)
            return mission;
        var candidates = type == MapType.MapConfig ? m_missions : GetAllMapsByType(type);
        // Each candidate is equally likely: Next(3) yields 0, 1 or 2, never 3.
        return candidates.Count == 0 ? null : candidates[System.Random.Shared.Next(candidates.Count)];
    }

    /// <summary>Without a mission the map is left to chance. The next record tells what has become of it.</summary>
    private void OnMapSelect(MapType type, MissionDescription? mission) =>
        SendSetting(type, GetMapByTypeAndRandom(type, mission), mission == null, IsBotMode(type));

    private void RandomMap()
    {
        // A map that was picked has already been sent, so there is nothing to draw.
        if (!isRandom)
            return;
        // Stored before sending, because IsBotMode reads the mission's AutoAI in a play hall room.
        current_mission = GetMapByTypeAndRandom(currentMapType, null);
        SendSetting(currentMapType, current_mission, true, IsBotMode());
    }

    /// <summary>
    /// The count is for both sides together, so Map2V2 sends 4.
    /// </summary>
    private void SendSetting(MapType type, MissionDescription? mission, bool random, bool isPve) =>
        Module.SendChangeSetting(current_room_id, GetCountByTypeName(type), mission?.Id ?? NoMission, random, (int)type, isPve);

    private void UpdateMap()
    {
        m_mapTypeName.Text = GetFightTypeName(currentMapType);
        // While the map is random the drawn mission is hidden from both the name and the picture,
        // although current_mission holds one.
        var shown = isRandom ? null : current_mission;
        m_mapName.Text = isRandom ? FixedTexts.Get(Random) : shown == null ? "" : ClientMainContext.LocalizationContext.GetLocalizedMission(shown).Name;
        m_minimap.Show(shown);
    }

    private void UpdateTitle()
    {
        // ShowTitle needs the top bar, so if that doesn't exist yet, the title is handed to
        // InitTopBar as its callback.
        if (m_wifiBatteryMoney == null)
            InitTopBar(ShowTitle);
        else
            ShowTitle();
    }

    private void ShowTitle()
    {
        // Needs a record in the play hall, so UpdateRoomFromServer stores it before calling
        // UpdateTitle.
        string title = currentMapType == MapType.MapConfig ? room_info_data!.MissionName : IsBotMode() ? ComputerTitle : Title;
        // The name outlives the title: InviteTeam passes it on as the name of the game when
        // calling for mates from a play hall room.
        if (title != "")
            ConfigName = title;
        m_title.Text = FixedTexts.Get(ConfigName);
        m_wifiBatteryMoney!.GetComponent<BindLuaClass>()!.CallFunction("SetTitleFromCS", m_title.Text);
    }
}
