/*
 * Draws the seats of both sides and the bench from the last record and turns clicks on them into
 * requests to move, swap, remove a player or change a computer's strength. UpdateSeat works out
 * how many seats each side has, and AddSeat, ShowSide and ShowBench fill them and note the
 * player's own seat in m_ownPlayerData. The click handlers read the current record again and only
 * send messages, so a seat changes its occupant when the next record comes. The strength list is
 * one shared control that SwitchDiff opens at a seat and SelectDiff answers for.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui;

// Who sits where, and what one can do to a seat.
public sealed partial class GUICustomWindow
{
    /// <summary>
    /// A value of configType, for which AddComputersOfMode adds two computers of
    /// Fraction.EVOLVERS_ID.
    /// </summary>
    public const int ThirdFactionMode = 18;
    private const string OtherIsReadyText = "只能向没有准备的玩家发起交换位置!", SwapDeclinedText = "{0}拒绝了和你交换位置", RemoveTitle = "踢出房间",
        RemoveQuestion = "玩家[00B8D0]{0}[-]将被你踢出房间,确定继续吗?";

    private const int SlotsOfMission = 6;

    /// <summary>As the server numbers it; the other two sides have the same numbers here.</summary>
    private const int Bench = 3;

    private const int FirstStrengthText = 46001, Strengths = 3;
    /// <summary>
    /// In a mission's AutoAI, "-1" closes the slot at that position.
    /// </summary>
    private const string ReservedForNobody = "-1", CannotSwapWhileReady = "准备状态不能交换位置";
    private static readonly Vector3 placeOfStrengths = new(0, 150, 0);

    /// <summary>
    /// Reused for each opening of the strength list. SwitchDiff writes the keys "botId" and
    /// "difficulty" and SelectDiff reads them back, so they have to match.
    /// </summary>
    private readonly Dictionary<string, object?> diffDics = [];

    /// <summary>In the order of their places.</summary>
    [FromTemplate] private GUICustomRoomSeat[] leftButtons = [], rightButtons = [], obButtons = [];
    [FromTemplate] private UIBindDropList m_bindDropList = null!;

    private IEnumerable<GUICustomRoomSeat> AllSeats => leftButtons.Concat(rightButtons).Concat(obButtons);

    public GUICustomRoomSeat? GetSeatByProfile(int profileId) => AllSeats.FirstOrDefault(seat => seat.ProfileId == profileId);

    public void ShowChatBubble(int profileId, string text)
    {
        if (GetSeatByProfile(profileId).IsAlive(out var seat))
            seat.ShowChatBubble(text);
    }

    public void ShowChangeNotify(int roomId, int sendProfileId, string name) => m_customChangePosWindow.ShowChangeNotify(roomId, sendProfileId, name);

    public void ShowDenyChangePos(string name, int profileId)
    {
        MainUI.Say(FixedTexts.Format(SwapDeclinedText, TextMarkup.Escape(name)));
        // Ends the waiting that ClickSeat began on that seat, so that it can be asked again.
        if (GetSeatByProfile(profileId).IsAlive(out var seat))
            seat.HideWaitConfirmObj();
    }

    private void UpdateSeat()
    {
        bool isReady = GetSelfIsReady();
        if (currentMapType == MapType.MapConfig)
            ShowByAlliances(isReady);
        else if (GetCountByTypeName(currentMapType) is > 0 and var count)
            ShowSeat(isReady, count / 2);
        // Comes last, since the seats have been shown or hidden by then and the grids have to
        // close the gaps.
        m_leftGrid.Reposition();
        m_rightGrid.Reposition();
    }

    /// <summary>
    /// Equal sides without settings for single slots. OnActivated uses it too, before there is any
    /// record.
    /// </summary>
    private void ShowSeat(bool selfReady, int count) => AddSeat(selfReady, count, count, [], "", "");

    /// <summary>A mission of the play hall names the team of each of its slots, and those that are kept for computers.</summary>
    private void ShowByAlliances(bool selfReady)
    {
        List<(string Name, int Count)> alliances = [];
        Dictionary<string, List<int>> positionTypes = [];
        string[] names = Split(current_mission?.Alliance, "Mission Alliance!=6"), reserved = Split(current_mission?.AutoAI, "Mission AutoAI!=6");
        foreach (string name in names.Distinct())
        {
            // Slots are matched by position: the third value of AutoAI belongs to the third name
            // of Alliance. A value beyond the last name belongs to nobody and drops out.
            var slots = reserved.Where((_, slot) => names.ElementAtOrDefault(slot) == name).ToList();
            // With names a,a,a,b,b,b and AutoAI -1,0,-1,-1,1,2, team a has one open seat with [0]
            // and team b two with [1, 2]. Closed slots are dropped, so an index here counts open
            // seats, not slots. A value that isn't a number throws.
            positionTypes[name] = [.. slots.Where(value => value != ReservedForNobody).Select(value => int.Parse(value, CultureInfo.InvariantCulture))];
            alliances.Add((name, names.Count(one => one == name) - slots.Count(value => value == ReservedForNobody)));
        }
        // With a single team the seats stay as they are; with none, or more than two, the room is
        // drawn as three against three.
        if (alliances.Count == 1)
            SCDebug.Error("Allicance Count == 1");
        else if (alliances.Count != 2)
            ShowSeat(selfReady, WholeSide);
        else
        {
            // The bigger team goes to the left. On a tie the one named first in the mission does.
            var (first, second) = alliances[0].Count >= alliances[1].Count ? (alliances[0], alliances[1]) : (alliances[1], alliances[0]);
            AddSeat(selfReady, first.Count, second.Count, positionTypes, first.Name, second.Name);
        }
    }

    private static string[] Split(string? text, string complaint)
    {
        if (string.IsNullOrEmpty(text))
            return [];
        string[] parts = text.Split(',');
        // A wrong number of parts is only logged, so callers have to cope with lists shorter or
        // longer than six.
        if (parts.Length != SlotsOfMission)
            SCDebug.Error(complaint);
        return parts;
    }

    private void AddSeat(
        bool selfReady, int countLeft, int countRight, Dictionary<string, List<int>> positionTypes, string leftAlliance, string rightAlliance)
    {
        // Cleared before the seats are read, and NoteOwn sets it again. Without this, a player who
        // is no longer seated would keep the old seat, and OnClickHome would go by its ready
        // state.
        m_ownPlayerData = null;
        ShowSide(leftButtons, BattleAllianceType.Left, selfReady, countLeft, positionTypes.GetValueOrDefault(leftAlliance, []));
        ShowSide(rightButtons, BattleAllianceType.Right, selfReady, countRight, positionTypes.GetValueOrDefault(rightAlliance, []));
        if (m_obIsOpen)
            ShowBench(selfReady);
    }

    private void ShowSide(GUICustomRoomSeat[] seats, BattleAllianceType side, bool selfReady, int count, List<int> positionTypes)
    {
        bool openFrac3 = room_info_data is { HasThirdFaction: true };
        // The index starts at 0 but places at 1, hence index + 1 wherever a place is meant.
        foreach (var (index, seat) in seats.Index())
        {
            seat.SetActive(index < count);
            // Seats beyond the end of positionTypes get 0, the default of int.
            seat.InitData(
                side == BattleAllianceType.Left, index + 1, selfReady, IsBotMode(), IsOwner, currentMapType == MapType.MapConfig,
                positionTypes.ElementAtOrDefault(index), configType);
            // A hidden seat gets no data, whatever the record holds for its place.
            var data = index < count ? GetDataFromPos(side, index + 1) : null;
            if (data is { IsBot: true })
            {
                seat.SetBot(data, m_bindDropList.items.GetValueOrDefault(data.Strength, ""), openFrac3, Kick, SwitchDiff);
                continue;
            }
            // Only index and side are kept for the click; who sits there is looked up when it
            // comes, as the record may have changed.
            seat.OnClickAction = () => ClickSeat(index, side);
            seat.SetData(data, current_room_owner_id, selfReady, openFrac3, Kick);
            NoteOwn(data);

            void Kick() => OnKick(index, side);
        }
    }

    private void ShowBench(bool selfReady)
    {
        foreach (var (index, seat) in obButtons.Index())
        {
            var data = GetDataFromPos(BattleAllianceType.OB, index + 1);
            seat.InitObData(index + 1, selfReady);
            seat.OnClickAction = () => ClickSeat(index, BattleAllianceType.OB);
            seat.SetActive(true);
            seat.SetObData(data, current_room_owner_id, selfReady, () => OnKick(index, BattleAllianceType.OB));
            NoteOwn(data);
        }
    }

    private void NoteOwn(RoomSeat? data)
    {
        // For an empty seat the left side is null, which equals no id.
        if (data?.ProfileId == OwnId)
            m_ownPlayerData = data;
    }

    /// <summary>Moves to an empty place, or asks who sits there to swap.</summary>
    private void ClickSeat(int index, BattleAllianceType side)
    {
        var other = GetDataFromPos(side, index + 1);
        // Clicking one's own seat does nothing.
        if (room_info_data == null || other?.ProfileId == OwnId)
            return;
        if (other is { IsReady: true })
            Say(OtherIsReadyText);
        else if (GetSelfIsReady())
            Say(CannotSwapWhileReady);
        else if (other == null)
        {
            // The bench goes out as 3 rather than as its own value in the enum; the two sides are
            // cast as they are.
            Module.SendChangeEmpityPos(current_room_id, side == BattleAllianceType.OB ? Bench : (int)side, index + 1);
            Track("panel_change_seat_click", OwnerWord);
        }
        else if (GetSeatByProfile(other.ProfileId) is { IsInWaitConfirm: false } seat)
        {
            // Marks the seat as waiting, so that further clicks on it don't repeat the request.
            seat.StartTickWaitConfirmTime();
            Module.SendChangeWithOtherPos(current_room_id, other.ProfileId);
            Track("panel_change_seat_click", OwnerWord);
        }
    }

    private void OnKick(int index, BattleAllianceType side)
    {
        if (!IsOwner || GetDataFromPos(side, index + 1) is not { } other)
            return;
        // A computer is removed without a question.
        if (other.IsBot)
        {
            Module.KickPlayer(current_room_id, other.ProfileId);
            return;
        }
        string text = FixedTexts.Format(RemoveQuestion, TextMarkup.Escape(other.Name));
        // The player is fixed when the question opens: if the seats change before the answer, this
        // one is still removed and not whoever sits there now.
        MainUI.Screen.GUICommonDialog.Show(FixedTexts.Get(RemoveTitle), text, () =>
        {
            Module.KickPlayer(current_room_id, other.ProfileId);
            Track("panel_sure_remove_player_click");
        });
    }

    private void FillStrengths()
    {
        // The keys 0 to 2 are the strengths as the seats hold them, with the texts 46001 to 46003;
        // ShowSide and NameComputers look them up here.
        m_bindDropList.items = Enumerable.Range(0, Strengths).ToDictionary(index => index, index => Texts.Get(FirstStrengthText + index));
        m_bindDropList.InitList();
        m_bindDropList.HideList();
    }

    private void SwitchDiff(int botProfile, int difficulty, Transform parent)
    {
        (diffDics["botId"], diffDics["difficulty"]) = (botProfile, difficulty);
        m_bindDropList.OpenParam(diffDics, parent, placeOfStrengths, difficulty);
    }

    private void SelectDiff(Dictionary<string, object?>? parameters)
    {
        // Without both numbers it isn't known which computer is meant, so nothing is sent.
        if (parameters?.GetValueOrDefault("botId") is not int botId || parameters.GetValueOrDefault("difficulty") is not int difficulty)
            return;
        // The list was opened under the seat's own transform, so the seat is found among its
        // parents. The arrow is reset even if the choice stays the same.
        if (LoomTools.FindInParents<GUICustomRoomSeat>(m_bindDropList.SceneObject).IsAlive(out var seat))
            seat.ResetArrow();
        int chosen = m_bindDropList.GetCurIndex();
        SCDebug.Debug($"botId= {botId} curdiff={chosen}");
        // Compared with the strength at the time of opening, so choosing the same one again sends
        // nothing.
        if (chosen != difficulty)
            Module.MOdifyBotDiff(current_room_id, chosen, botId);
    }
}
