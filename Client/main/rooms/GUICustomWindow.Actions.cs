/*
 * Carries out what the player does with the room as a whole: getting ready or starting, leaving,
 * going home for a while, inviting, chatting and passing into battle. Actions such as startPK and
 * ClosePanel only send a message through Module; the page changes when the server's next record
 * reaches UpdateRoomFromServer, or when LeaveRoomSuc runs. UpdateRoomFromServer also calls
 * UpdateKJLanguage and UpdateLabel to redraw the quick messages and the ready button, and with the
 * first record of a room it registers OnGoToBattleReceived. Hooks set by scripts can refuse an
 * invitation, replace the way home and reword messages.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

// What a player does in the room, apart from seats and maps.
public sealed partial class GUICustomWindow
{
    /// <summary>
    /// LongestLine limits what can be typed into the input line; length is how much of a message
    /// AddMsg shows.
    /// </summary>
    private const int LongestLine = 60, length = 15;
    private const int NoRedText = 510008, ComputerFirstText = 510010, NoBlueText = 510011, RankNeededText = 807;
    private const int RulesText = 270000, ComputerRulesText = 290203, UsualRulesText = 290303;
    /// <summary>
    /// The quick messages are runs of consecutive ids: 380001 to 380010 among players, 390001 to
    /// 390010 in rooms with computers.
    /// </summary>
    private const int FirstQuickText = 380001, FirstQuickTextToComputers = 390001, QuickTexts = 10;
    /// <summary>
    /// Each of these passes through FixedTexts.Get before it is shown, so a change here also
    /// changes what is looked up there.
    /// </summary>
    private const string LeaveQuestion = "房主退出房间后,房间将会解散,是否退出?", CalledForMatesText = "已为您招募队友", RoomIsFullText = "队伍已满", SaySomethingText = "点击这里聊天",
        QuickMessageText = "快捷消息", StartText = "开始战斗", CancelReadyText = "取消准备", ReadyText = "准备";

    [FromTemplate] private UISprite m_state_bg = null!;
    [FromTemplate] private UILabel m_state_label = null!, contentLabel = null!, m_tip = null!;
    [FromTemplate] private SceneObject m_startpk = null!;

    /// <summary>Of the word on the golden button, and on the plain one of whoever is ready.</summary>
    [FromTemplate] private Color[] m_stateColors = [];
    [FromTemplate] private InviteTeamCounter m_invite_team_btn = null!;
    [FromTemplate] private UIDropdownScrollList m_popupList = null!;

    /// <summary>
    /// Both stay empty until OnCreated calls FillQuickMessages; UpdateKJLanguage then offers one of
    /// them.
    /// </summary>
    private List<string> m_robot_values = [], m_custom_values = [];

    /// <summary>
    /// Read anew at each use, since the window may be missing or gone; callers test it with IsAlive
    /// first.
    /// </summary>
    private static GUIMainModifyNewChatWindow? TeamChat => Dispatcher.NewChatWindow;

    /// <summary>The owner begins the battle; everybody else says whether they are ready.</summary>
    public void startPK()
    {
        if (IsOwner)
            StartBattle();
        else if (!Pointer.IsSecondClick && GetDataFromProfileId(OwnId) is { } own)
        {
            // The seat still holds the state of the last record, so its opposite is what is asked
            // for. Observers never get here, because GetDataFromProfileId looks only among the
            // fighters.
            bool isReady = own.IsReady;
            Module.SendChangeReady(current_room_id, !isReady);
            Track(isReady ? "panel_camce_prepare_click" : "panel_ready_prepare_click");
        }
    }

    public override void BackPage()
    {
        // Only the owner of a play hall room is asked first, since that room ends with the owner's
        // leaving.
        if (isShowExitTip())
            MainUI.Screen.GUICommonDialog.Show("", FixedTexts.Get(LeaveQuestion), ClosePanel);
        else
            ClosePanel();
    }

    /// <summary>The server's answer leads away from the page.</summary>
    public void ClosePanel()
    {
        if (!IsActive)
            return;
        // Without a room there is no answer to wait for, so the page is cleaned up at once.
        if (!HoldsRoom)
        {
            LeaveRoomSuc();
            return;
        }
        // The room's fields stay as they are after this; LeaveRoomSuc resets them, so
        // current_room_id is still valid for the message and the count.
        ClearTeamChat();
        Module.SendLeaveRoom(current_room_id);
        Track("panel_custom_exit_click", OwnerWord, new() { ["playercount"] = GetRoomPlayerCount(false, true) });
    }

    public override void OnClickHome()
    {
        // A player who is ready, on the bench too, has to take that back before going home. The
        // owner is exempt.
        if (m_ownPlayerData is { IsReady: true } && !IsOwner)
            LuaManager.Instance.ShowTip("CannotTempLeaveRoomInReady");
        else
            (onTempLeaveRoom ?? TempLeaveRoom).Invoke(false);
    }

    /// <summary>Goes away for a while and keeps the room, or comes back to it.</summary>
    public void TempLeaveRoom(bool inRoom)
    {
        // The room id is kept either way, so HoldsRoom stays true and Open can bring the player
        // back with TempLeaveRoom(true).
        Module.SendTempLeaveRoom(current_room_id, inRoom);
        SceneObject.SetActive(inRoom);
        if (inRoom)
            WindowTab.Toggle.Value = true;
        else
            GoHome();
    }

    public void OnReturn(bool isContinue) => Module.SendReturnRoom(isContinue);

    public void ReJoinRoom() => Module.AgreeInvitePlayer(current_room_id, OwnId);

    /// <summary>Calls for team mates in the chat.</summary>
    public void InviteTeam()
    {
        // Without a hook the comparison is null == false, which doesn't hold, so the invitation
        // goes on.
        if (canInviteTeam?.Invoke() == false)
            return;
        if (!TeamChat.IsAlive(out var chat))
        {
            GUIMainWindowHelper.SayNotOpen();
            return;
        }
        // Computers don't count as taking a place, while observers do, which is why the bench adds
        // its own places when it is open. With four fighting places, no bench and three people, 4
        // - 3 + 0 leaves 1 free.
        int free = GetCountByTypeName(currentMapType) - GetRoomPlayerCount(false, true) + (m_obIsOpen ? Module.obCount : 0);
        if (ClientContext.ChatData!.Limitations?.Rank is { } needed && MainUI.Player.Rank.Id < needed.Id)
            MainUI.Screen.DialogWindow.ShowMessage(Texts.Format(RankNeededText, Texts.Expand(needed.Str)));
        else if (free > 0)
        {
            StartSendMSG(chat, current_room_id, MainUI.Player.Name, ConfigName);
            Say(CalledForMatesText);
        }
        else
            Say(RoomIsFullText);
        // Reached after a refusal for rank or a full room as well, so the button reacts to every
        // click that finds the chat open.
        m_invite_team_btn.Activate();
        SDKCtrl.Instance!.TrackCustomEventFlow(
            "recruit", currentMapType.ToString(), GetCountByTypeName(currentMapType).ToString(), (current_mission?.Id ?? NoMission).ToString());
    }

    public void AddMsg(string name, string message, int profileId)
    {
        // Scripts may reword the message; if they return null, the original is shown. The cut
        // comes before the escaping, so it can't split an escape sequence: 20 characters become
        // the first 15 and three dots.
        string text = updateText?.Invoke(message) ?? message;
        // The name doesn't count, or a long one would leave nothing of what was said.
        contentLabel.Text = TextMarkup.Escape($"{name}: {(text.Length > length ? text[..length] + "..." : text)}");
    }

    /// <summary>The line below the map: all that was said, or, without the chat's page, room for one line.</summary>
    public void StartTeamChat()
    {
        Track("panel_open_chat_click", OwnerWord);
        if (TeamChat.IsAlive(out var chat))
        {
            chat.ShowFromCustomRoom(() => MainTracking.Report(CustomEvent.panel_chat_event_id, "panel_exit_chat_click", "customPanel"));
            return;
        }
        // A blank or cancelled line sends nothing.
        MainUI.Screen.InputWindow.Show(
            new(FixedTexts.Get(SaySomethingText), null, true, LongestLine, KeyboardKind.Default, TextValidation.None),
            text =>
            {
                if (!string.IsNullOrWhiteSpace(text))
                    Module.SendMsgInRoomChat(text, current_room_id, false, false);
            });
    }

    public override void OnClickHelp()
    {
        // The play hall brings its own help text, from OnActivated, so it is tested before the
        // computer mode, which can hold in such a room too.
        int text = m_showCustomType == CustomType.config ? configHelpId : IsBotMode() ? ComputerRulesText : UsualRulesText;
        MainUI.Screen.CommonRuleWindow.ShowRule(RulesText, text, () => Track("panel_custom_rule_close_click"));
        Track("panel_custom_rule_open_click", OwnerWord);
    }

    public void ShowErrorCode(string code)
    {
        // Both codes mean that there is no room to return to, so the local one is dropped before
        // the message appears.
        if (code is RoomRefusals.NoRoom or RoomRefusals.RoomIsGone)
            LeaveRoomSuc();
        MainUI.Say(GetErrorStr(code));
    }

    /// <summary>A code that isn't known is shown as it came.</summary>
    public static string GetErrorStr(string code) => code switch
    {
        RoomRefusals.NoRoom => FixedTexts.Get("房间不存在"),
        RoomRefusals.RoomIsGone => FixedTexts.Get("房间不存在,或者已解散"),
        RoomRefusals.Full => FixedTexts.Get("房间人数已满"),
        RoomRefusals.AlreadyInside => FixedTexts.Get("已在房间中"),
        RoomRefusals.NotFree => FixedTexts.Get("不能交换此位置"),
        RoomRefusals.Ready => FixedTexts.Get("您或者对方已经准备，无法进行交换位置"),
        RoomRefusals.NoRight => FixedTexts.Get("您没有权限"),
        RoomRefusals.NotAllReady => FixedTexts.Get("有成员没准备，不能开始战斗"),
        RoomRefusals.Closed => Texts.Get(400010),
        RoomRefusals.NotNow => Texts.Get(200035),
        _ => code,
    };

    /// <summary>The share's tag.</summary>
    public string TrevikShareEvent(string openId)
    {
        string parameter = currentMapType switch
        {
            MapType.Map1V1JF => "customize1v1",
            MapType.Map1V1BOT => "ai1v1",
            MapType.Map2V2 => "customize2v2",
            MapType.Map2V2BOT => "ai2v2",
            MapType.Map3V3JF => "customize3v3",
            MapType.Map3V3BOT => "ai3v3",
            _ => "",
        };
        SDKShare.ShareTrevik("invite", parameter, openId == "online state" ? 0 : openId == "" ? 2 : 1);
        return SDKShare.GetShareMediaTag("invite", parameter);
    }

    public void ShowTips(string text, Action? action)
    {
        if (text == "")
            return;
        m_tip.Text = text;
        // The text is set before copying, so the copy carries it. Each tip flies as its own
        // object, and several can be under way at once.
        var copy = LoomTools.AddChild(m_tip.Transform.Parent!.SceneObject, m_tip.SceneObject)!;
        copy.SetActive(true);
        var flight = copy.GetComponent<TweenPlayer>()!;
        // The end is hooked up before the flight begins; the copy is destroyed first and the
        // action runs afterwards.
        flight.Finished = () =>
        {
            SceneObject.Destroy(copy);
            action.SCSafeInvoke();
        };
        flight.Play(true);
    }

    public void OnGoToBattleReceived(GoToBattleNotification message)
    {
        // NameComputers changes the description inside the message, so it has to run before
        // GoToBattle receives it.
        if (IsBotMode())
            NameComputers(message.Description);
        else
            Module.SendLatestPlayers(GetOtherPlayers());
        onQuitRoom.SCSafeInvoke();
        GUIMainStrategicMapWindow.ReturnFromBattleParams = null;
        MainUI.Map.GoToBattle(message, 0);
    }

    /// <summary>
    /// The fighters of the last record without the player; observers are left out.
    /// </summary>
    public JsonArray GetOtherPlayers() =>
        new([.. GetSeats(false).Where(seat => seat.ProfileId != OwnId).Select(seat => seat.ToJson())]);

    private static void ClearTeamChat()
    {
        if (TeamChat.IsAlive(out var chat))
            chat.ClearTeamData();
    }

    private void StartSendMSG(GUIMainModifyNewChatWindow chat, int roomId, string nickname, string playName)
    {
        // The play hall is tested first, because IsBotMode can be true there as well and would
        // pick the wrong kind of call.
        if (currentMapType == MapType.MapConfig)
            chat.StartSendLobbyMsg(roomId, playName);
        else if (IsBotMode())
            chat.StartSendBotMsg(roomId, nickname);
        else
            chat.StartSendCustomMsg(roomId, nickname);
    }

    private void StartBattle()
    {
        var (red, blue) = (GetDataFromPos(BattleAllianceType.Left, 1), GetDataFromPos(BattleAllianceType.Right, 1));
        // The checks run in order and the first problem wins. Only the first place of each side
        // matters: on the left it needs a person, on the right a computer will do.
        int problem = red == null ? NoRedText : red.IsBot ? ComputerFirstText : blue == null ? NoBlueText : 0;
        if (problem != 0)
        {
            MainUI.Say(Texts.Get(problem));
            return;
        }
        // The drawn map must reach the server before the start does, or the battle would begin
        // with the earlier setting.
        RandomMap();
        Module.SendStartGame(current_room_id);
        Track("panel_start_game_click");
    }

    private void UpdateLabel()
    {
        var own = GetDataFromProfileId(OwnId);
        // An observer who doesn't own the room has no ready state, so the button is left alone.
        // Past this line own is null only for an owner.
        if (!IsOwner && own == null)
            return;
        bool isReady = !IsOwner && own!.IsReady;
        m_state_label.Text = FixedTexts.Get(IsOwner ? StartText : isReady ? CancelReadyText : ReadyText);
        m_state_label.Color = m_stateColors[isReady ? 1 : 0];
        m_state_bg.SpriteName = isReady ? "bth_02" : "bth_01";
        // The button holds a sprite name of its own for its normal state, so both are changed
        // together.
        if (LoomTools.FindInParents<UIButton>(m_state_bg.SceneObject).IsAlive(out var button))
            button.NormalSprite = m_state_bg.SpriteName;
    }

    private void FillQuickMessages()
    {
        m_custom_values = TextsFrom(FirstQuickText);
        m_robot_values = TextsFrom(FirstQuickTextToComputers);
        // Subscribed here because this runs once, from OnCreated; in UpdateKJLanguage the reports
        // would multiply.
        m_popupList.onOpen += isOpen => Track("panel_kj_message_click", isOpen ? "yes" : "no");

        static List<string> TextsFrom(int first) => [.. Enumerable.Range(first, QuickTexts).Select(Texts.Get)];
    }

    private void UpdateKJLanguage()
    {
        var offered = (IsBotMode() ? m_robot_values : m_custom_values).Index().ToDictionary(entry => entry.Index, entry => entry.Item);
        // This runs with every record, so the list is rebuilt only when the room has changed
        // between players and computers.
        if (m_popupList.items.Values.SequenceEqual(offered.Values))
            return;
        // The handler is off during the rebuild, so that filling the list can't count as a choice
        // and send a message. Taking it off first also keeps it from being added twice.
        m_popupList.onChange -= OnItemChange;
        m_popupList.items = offered;
        m_popupList.InitList();
        m_popupList.mLabel.Text = FixedTexts.Get(QuickMessageText);
        m_popupList.onChange += OnItemChange;
    }

    private void OnItemChange()
    {
        Track("panel_send_kj_message", OwnerWord, new() { ["msg"] = m_popupList.value });
        Module.SendMsgInRoomChat(m_popupList.value, current_room_id, false, true);
        // Puts the caption back, so that the list doesn't go on showing the message just sent.
        m_popupList.mLabel.Text = FixedTexts.Get(QuickMessageText);
    }

    private void NameComputers(BattleMissionDescription description)
    {
        foreach (var computer in description.AllianceDescriptions.SelectMany(alliance => alliance.Players).Where(player => !player.User))
        {
            var profile = computer.Profile;
            // The seat's strength is a key of the strength list, whose text becomes the computer's
            // name. One without a seat or a known strength keeps the name it came with.
            if (GetDataFromProfileId(profile.Id) is { } seat && m_bindDropList.items.TryGetValue(seat.Strength, out string? strength))
                profile.Name = strength;
            profile.Avatar.HeadName = FractionUtils.GetComputerHead(profile.Fraction.Id);
            profile.Avatar.Head.Atlas = 0;
        }
    }
}
