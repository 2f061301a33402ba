namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// The page of a room that players hold together. The room itself lives on the server: each record of it replaces the last one,
/// and all that the page shows is drawn from it.
/// </summary>
public sealed partial class GUICustomWindow : GUIMainAbstractWindow
{
    public const int NoRoom = -1;

    private const int Nobody = -1, WholeSide = 3;

    /// <summary>In seconds. The server tells of a new room after its answer.</summary>
    private const float PatienceForRecord = 5;

    [FromTemplate] private UIGrid m_leftGrid = null!, m_rightGrid = null!;
    [FromTemplate] private GUICustomChangePosWindow m_customChangePosWindow = null!;
    [FromTemplate] private GUICustomSelectMapWindow m_customSelMapWindow = null!;
    [FromTemplate] private GUIPlayHallSelectMapWindow m_playHallMapWindow = null!;
    [FromTemplate] private SceneObject m_select_map_btn = null!;
    [FromTemplate] private SceneObject m_obSeat = null!;

    private readonly MessageListeners m_listeners = new();
    private List<MissionDescription> m_missions = [];
    private CustomType m_showCustomType;
    private RoomSeat? m_ownPlayerData;
    private bool m_obIsOpen, isRandom, isJoinRoom;
    private int configType, configHelpId, rankingRoomId;
    private int traningId = Nobody, current_room_owner_id = Nobody, current_room_id = NoRoom, last_count = 1;
    private MapType currentMapType = MapType.Map2V2;
    private MissionDescription? current_mission;

    public enum MapType { Map1V1JF, Map1V1ZL, Map1V1YX, Map1V1BOT, Map2V2, Map2V2BOT, Map3V3JF, Map3V3BOT, Map1V1CL, Map2V2CL, Map3V3CL, MapConfig }

    public enum CustomType { bot, pvp, cl, config }

    public static MapType[] bot_map_types { get; } = [MapType.Map2V2BOT, MapType.Map3V3BOT];
    public static MapType[] pvp_map_types { get; } = [MapType.Map1V1JF, MapType.Map2V2, MapType.Map3V3JF];
    public static MapType[] cl_map_types { get; } = [MapType.Map1V1CL, MapType.Map2V2CL, MapType.Map3V3CL];

    /// <summary>The last record; null without a room.</summary>
    public static RoomRecord? room_info_data { get; private set; }

    /// <summary>A new record has come, or the room is gone.</summary>
    public event Action? Changed;

    // Hooks of scripts.
    public Action? onJoinTeamRoom { get; set; }
    public Action? onQuitRoom { get; set; }
    public Action<bool>? onTempLeaveRoom { get; set; }
    public Func<string, string>? updateText { get; set; }
    public Func<bool>? canInviteTeam { get; set; }

    public string ConfigName { get; private set; } = "";
    public CustomType ShowCustomType => m_showCustomType;
    public MapType GetCurrentMapType => currentMapType;
    public int GetOwnerId => current_room_owner_id;
    public bool IsInRankingRoom => rankingRoomId != 0;

    /// <summary>Whether the player holds a room, in sight or not.</summary>
    public bool HoldsRoom => current_room_id != NoRoom;

    /// <summary>For reports: whether the player owns the room.</summary>
    internal string OwnerWord => IsOwner ? MainTracking.Yes : MainTracking.No;

    /// <summary>How many can fight.</summary>
    public int Size => GetCountByTypeName(currentMapType);

    protected override bool HasHelp => true;

    /// <summary>The room is kept: only its own button leaves it.</summary>
    protected override bool EscapeGoesHome => true;

    private static int OwnId => MainUI.Player.Id;
    private bool IsOwner => current_room_owner_id == OwnId;

    /// <summary>Opens a room of a kind, "pvp" or "bot", or returns to the one that is held.</summary>
    public static void Open(string kind)
    {
        if (!Dispatcher.CustomWindow.IsAlive(out var page))
            GUIMainWindowHelper.SayNotOpen();
        else if (page.HoldsRoom)
            page.TempLeaveRoom(true);
        else
            page.OnActivated((int)Enum.Parse<CustomType>(kind));
    }

    internal static void Track(string parameter, string value = "", Dictionary<string, object>? extra = null) =>
        MainTracking.Report(CustomEvent.panel_custom_event_id, parameter, value, extra);

    public static bool isInRoom(int id) => room_info_data?.Everybody.Any(seat => seat.ProfileId == id) == true;

    /// <summary>0 when there never was one.</summary>
    public int GetRoomId() => HoldsRoom ? current_room_id : rankingRoomId;

    public void SetRankingRoomId(int id) => rankingRoomId = id;

    /// <summary>Opens the page with a new room. One that was joined is kept.</summary>
    public void OnActivated(int showType, List<MissionDescription>? missions = null, int acid = 0, int actype = 0, string modename = "", int helpid = 0)
    {
        if (isJoinRoom)
            return;
        (configType, ConfigName, configHelpId, traningId, m_missions) = (actype, modename, helpid, Nobody, missions ?? []);
        ShowSeat(false, WholeSide);
        SetShowType(showType);
        SendCreateRoom();
    }

    /// <summary>A new room to which somebody is invited as soon as it exists.</summary>
    public void OnTraining(int profileid, int customType)
    {
        traningId = profileid;
        SetShowType(customType);
        SendCreateRoom();
    }

    public void CreateRoomSuc(bool joinRoom)
    {
        isJoinRoom = joinRoom;
        SceneObject.SetActive(true);
        m_bindDropList.SetActive(false);
        CloseMap();
        ClearTeamChat();
        contentLabel.Text = FixedTexts.Get(SaySomethingText);
        // The tab makes it the active page; doing that here too would make the page its own way back.
        WindowTab.Toggle.Value = true;
    }

    /// <summary>What a new room still needs. It goes on while the page is hidden.</summary>
    public void SendChange() => TaskManager.Instance.Create(SendChangeCortinue());

    public void UpdateRoomFromServer(RoomRecord d)
    {
        if (!HoldsRoom)
            m_listeners.Add<GoToBattleNotification>(OnGoToBattleReceived);
        room_info_data = d;
        (current_room_owner_id, current_room_id, currentMapType, isRandom, m_obIsOpen) = (d.OwnerId, d.RoomId, d.MapType, d.IsRandom, d.HasBench);
        m_obSeat.SetActive(m_obIsOpen);
        m_startpk.SetActive(IsOwner || !GetSelfIsOB());
        current_mission = GetMapByTypeAndID(currentMapType, d.MissionId);
        UpdateKJLanguage();
        UpdateTitle();
        UpdateMap();
        UpdateSeat();
        m_customChangePosWindow.ClearMoved();
        UpdateLabel();
        if (IsActive)
            onJoinTeamRoom.SCSafeInvoke();
        m_select_map_btn.SetActive(true);
        TellPlayerCount();
        FractionProxy.EnterCustomRoom(current_room_id);
        Changed?.Invoke();
    }

    public void LeaveRoomSuc()
    {
        m_listeners.Clear();
        isJoinRoom = false;
        room_info_data = null;
        (current_room_id, traningId, current_room_owner_id) = (NoRoom, Nobody, Nobody);
        m_invite_team_btn.Deactivate();
        FractionProxy.ExitRoom();
        Changed?.Invoke();
        if (!IsActive)
            return;
        onQuitRoom.SCSafeInvoke();
        GoHome();
        LuaManager.Instance.HideCustomView();
        SceneObject.SetActive(false);
    }

    public bool GetSelfIsReady() => GetSeats(m_obIsOpen).Any(seat => seat.ProfileId == OwnId && seat.IsReady);

    public bool GetSelfIsOB() => m_obIsOpen && isInRoom(OwnId) && GetDataFromProfileId(OwnId) == null;

    public RoomSeat? GetDataFromPos(BattleAllianceType side, int pos) => room_info_data?.At(side, pos);

    /// <summary>Observers aren't looked for.</summary>
    public RoomSeat? GetDataFromProfileId(int profileId) => GetSeats(false).FirstOrDefault(seat => seat.ProfileId == profileId);

    public int GetRoomPlayerCount(bool withBot, bool withOb) =>
        room_info_data == null ? 1 : GetSeats(m_obIsOpen && withOb).Count(seat => withBot || !seat.IsBot);

    /// <summary>Whether the room ends when the player leaves.</summary>
    public bool isShowExitTip() => currentMapType == MapType.MapConfig && IsOwner;

    protected override void OnCreated()
    {
        FillQuickMessages();
        FillStrengths();
    }

    protected override void OnEnabled() => m_bindDropList.SetCallBack(SelectDiff);

    protected override void OnDestroyed()
    {
        m_listeners.Clear();
        (room_info_data, traningId, current_room_owner_id) = (null, Nobody, Nobody);
    }

    private static IEnumerable<RoomSeat> GetSeats(bool withBench) => (withBench ? room_info_data?.Everybody : room_info_data?.Fighters) ?? [];

    private static int GetCountByTypeName(MapType type) => type switch
    {
        <= MapType.Map1V1BOT => 2,
        MapType.Map2V2 or MapType.Map2V2BOT => 4,
        MapType.Map3V3JF or MapType.Map3V3BOT or MapType.MapConfig => 6,
        _ => 0,
    };

    private static void GoHome()
    {
        var home = Dispatcher.HomeWindow;
        if (home.WindowTab.Toggle.Value)
        {
            home.OnActivated();
            Dispatcher.ActiveWindow = home;
        }
        else
            home.WindowTab.Toggle.Value = true;
    }

    private void SendCreateRoom() => Module.SendCreateRoom(
        GetCountByTypeName(currentMapType), current_mission?.Id ?? NoMission, (int)currentMapType, isRandom, configType, IsBotMode());

    private IEnumerator SendChangeCortinue()
    {
        for (float end = Clock.Time + PatienceForRecord; !HoldsRoom && Clock.Time < end;)
            yield return null;
        if (!HoldsRoom)
            yield break;
        if (currentMapType is MapType.Map1V1BOT or MapType.Map2V2BOT or MapType.Map3V3BOT)
            SendSetting(currentMapType, current_mission, isRandom, true);
        else if (currentMapType == MapType.MapConfig)
            AddComputersOfMode();
        if (traningId != Nobody)
            Module.InvitePlayer(traningId);
    }

    private void AddComputersOfMode()
    {
        (int Places, int Fraction) computers = configType switch { 12 or 19 => (1, 0), ThirdFactionMode => (2, Fraction.EVOLVERS_ID), _ => default };
        for (int place = 1; place <= computers.Places; place++)
            Module.SendAddBot(current_room_id, place, false, computers.Fraction);
    }

    /// <summary>The map window counts observers too, as it does when it opens.</summary>
    private void TellPlayerCount()
    {
        int count = GetRoomPlayerCount(false, true);
        if (count == last_count)
            return;
        last_count = count;
        m_customSelMapWindow.UpdatePlayerCount(count);
    }

}
