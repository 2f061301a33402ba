/*
 * Handles the server's answers about custom rooms, ranked rooms and world war matches, and turns
 * them into calls on the room page, messages or Lua events. Updates and matches arrive parsed
 * through m_cmdMap, while OnRoomOperation and OnRankingOperation take the result and error as text
 * and branch on the module number in the answer. The room page may not exist, so RoomPage and
 * ShownRoomId are asked before it is used. Errors of both kinds meet in ShowRoomError, and chat
 * lines in ShowChatLine.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.commands;

// Answers about rooms: those of players, of ranked battles, and of the world war's matches.
public sealed partial class CommonAnswer
{
    private const int AllTimeUnits = 100;
    private const string InvitationDeclinedText = "{0}拒绝了你的邀请", WaitForSearchText = "由于您最近有未确认对局的行为\n{0}后可参与匹配";

    /// <summary>
    /// System.Text.Json leaves out public fields unless told otherwise, so those of MatchPlayer
    /// would keep their defaults.
    /// </summary>
    private static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    /// <summary>
    /// The last room record accepted, stored even while there is no page to show it.
    /// </summary>
    public static RoomRecord? room_update_data { get; private set; }

    /// <summary>Null until the page exists, and outside the main scene.</summary>
    private static GUICustomWindow? RoomPage => Screen == null ? null : Screen.GUIDispatcher.CustomWindow;

    private static int ShownRoomId => RoomPage == null ? GUICustomWindow.NoRoom : RoomPage.GetRoomId();

    private static void AddRoomHandlers()
    {
        m_cmdMap["ROOM_PVP_UPDATE"] = OnCommonAnswerRoomPVPUpdate;
        m_cmdMap["WW_MATCH"] = OnWwMatchReceive;
    }

    private static void OnCommonAnswerRoomPVPUpdate(object parsed)
    {
        var update = AsMap(parsed);
        // Updates of clan rooms are dropped, and so are those without content or whose content is
        // the JSON text null. A missing clanRoom counts as false.
        if (update.GetValueOrDefault("clanRoom") is true || !update.TryGetValue("content", out var content) || JsonNode.Parse((string)content!) is not { } record)
            return;
        room_update_data = new(record);
        if (RoomPage != null)
            RoomPage.UpdateRoomFromServer(room_update_data);
    }

    private static void OnWwMatchReceive(object parsed)
    {
        var match = AsMap(parsed);
        // The players are a JSON text inside the parsed answer and need a second parse.
        var players = JsonSerializer.Deserialize<List<MatchPlayer>>((string)match["players"]!, withFields)!;
        Screen.GUIDispatcher.StrategicMapWindow.GUIMainBattleMatchPanel.RefreshPanel((int)match["roomId"]!, (int)match["startTime"]!, players);
    }

    private static void OnRoomOperation(string result, string error)
    {
        // Answers for clan rooms are dropped together with their errors.
        if (JsonNode.Parse(result) is not { } answer || answer.Flag("clanRoom"))
            return;
        var module = answer.Number("module");
        // An error comes before any module. The next three cases work without a room page; the
        // rest change the page and are dropped when there is none.
        if (!string.IsNullOrEmpty(error))
            ShowRoomError(answer, error);
        else if (module == Module.WW_ROOM_CHECK)
            OnMatchChecked(answer);
        else if (module == Module.ROOM_REFUSE_INVITE)
            MainUI.Say(FixedTexts.Format(InvitationDeclinedText, answer.Text("name")));
        else if (module == Module.ROOM_INVITE)
            ShowInvitation(answer);
        else if (RoomPage != null)
            ApplyRoomOperation(RoomPage, module, answer);
    }

    private static void ApplyRoomOperation(GUICustomWindow page, int module, JsonNode answer)
    {
        switch (module)
        {
            case Module.ROOM_CREATE:
                // False after creating a room, true after joining or returning to one.
                page.CreateRoomSuc(false);
                page.SendChange();
                break;
            case Module.ROOM_CHANGE_SET:
                page.CloseMap();
                break;
            case Module.ROOM_JOIN:
                EventManager.Dispath(EventID.JoinCustomRoom, null);
                page.CreateRoomSuc(true);
                LuaEventMgr.Instance.CallFunc(LuaEventDefine.ACCEPT_CUSTOM_ROOM_INVITE);
                break;
            case Module.ROOM_REMOVE:
                page.LeaveRoomSuc();
                LuaManager.Instance.ShowTip("RankingKicked");
                break;
            case Module.ROOM_CHANGE_WITH_OTHER:
                page.ShowChangeNotify(answer.Number("roomId"), answer.Number("sendProfile"), answer.Text("name"));
                break;
            case Module.ROOM_CHANGE_WITH_OTHER_REFUSE:
                page.ShowDenyChangePos(answer.Text("name"), answer.Number("profile"));
                break;
            case Module.ROOM_CHAT:
                var (profile, _, content) = ShowChatLine(page, answer);
                // In a ranking room the line goes to the chat only, without a bubble.
                if (!page.IsInRankingRoom)
                    page.ShowChatBubble(profile, content);
                break;
            // A missing continue counts as yes. Only an explicit false falls through to the next
            // case, which leaves the room as ROOM_LEAVE does.
            case Module.ROOM_RETURN when answer["continue"] == null || answer.Flag("continue"):
                page.CreateRoomSuc(true);
                break;
            case Module.ROOM_RETURN or Module.ROOM_LEAVE:
                page.LeaveRoomSuc();
                break;
        }
    }

    private static void OnRankingOperation(string result, string error)
    {
        if (JsonNode.Parse(result) is not { } answer)
        {
            // A server without ranked play refuses whatever is asked of it.
            MainUI.Hint(error);
            return;
        }
        var module = answer.Number("module");
        // Checked before the error, so a silent request stays silent even when it is refused.
        if (module == Module.RankingSilent)
            return;
        if (!string.IsNullOrEmpty(error))
        {
            // That a room is gone is held back only while the player is in another one. With room
            // 12 shown, such an error for room 7 is dropped; for room 12, or with no room shown,
            // it appears.
            if (error != RoomRefusals.RoomIsGone || ShownRoomId == GUICustomWindow.NoRoom || ShownRoomId == answer.Number("roomId"))
                ShowRoomError(answer, error);
        }
        else if (module == Module.RankingChat && RoomPage != null)
        {
            // Other modules need nothing here when they succeed. Lua gets the line with the name,
            // and outside a ranking room a second time without it.
            var (profile, name, content) = ShowChatLine(RoomPage, answer);
            LuaEventMgr.Instance.CallFunc(LuaEventDefine.CHAT, profile, name, content);
            if (!RoomPage.IsInRankingRoom)
                LuaEventMgr.Instance.CallFunc(LuaEventDefine.CHAT, profile, content);
        }
    }

    private static void ShowRoomError(JsonNode answer, string error)
    {
        // A shown room other than NoRoom implies that the page exists. Errors about another room
        // appear as a general message instead of on the page.
        if (ShownRoomId != GUICustomWindow.NoRoom && ShownRoomId == answer.Number("roomId"))
            RoomPage!.ShowErrorCode(error);
        else
            MainUI.Say(GUICustomWindow.GetErrorStr(error));
    }

    private static void ShowInvitation(JsonNode answer) => Screen.CustomInviteWindow.ShowInviteNotify(
        answer.Number("roomId"), answer.Number("sendProfile"), answer.Text("name"), answer.Number("head"),
        answer.Text("headname"), answer.Flag("isPve"), false, answer.Text("missionName"));

    /// <summary>
    /// Adds the line to the chat window, if that is alive, and to the room page, and returns its
    /// parts so that callers needn't read them again.
    /// </summary>
    private static (int Profile, string Name, string Content) ShowChatLine(GUICustomWindow page, JsonNode answer)
    {
        var (profile, name, content) = (answer.Number("profile"), answer.Text("name"), answer.Text("content"));
        if (Screen.GUIDispatcher.NewChatWindow.IsAlive(out var chat))
            chat.ReceiveChatFromCustomRoom(answer);
        page.AddMsg(name, content, profile);
        return (profile, name, content);
    }

    /// <summary>Who didn't confirm a match has to wait before the next search.</summary>
    private static void OnMatchChecked(JsonNode answer)
    {
        if (answer.Flag("canMatch"))
        {
            EventManager.Dispath(EventID.WWRegionInfoStartMatch, null);
            return;
        }
        // The end time less the server's present time: an end at 1000 with the server at 940
        // leaves 60, which goes into the message as a readable duration.
        var secondsLeft = answer.Number("endTime") - Utils.GetServerTicks();
        MainUI.Say(FixedTexts.Format(WaitForSearchText, Utils.GetRemainTime(secondsLeft, AllTimeUnits)));
    }
}
