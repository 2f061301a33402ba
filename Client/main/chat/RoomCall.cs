/*
 * Carries a call into a room inside the text of an ordinary post, and acts on it when it is
 * accepted. Write joins three fields with a mark, and Read takes a post for a call only if it has
 * exactly three, a known kind and a whole number in front. Join sends ranking rooms their own way;
 * the others are accepted at once, or after a question if the player is in a room already.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A general post that calls players into a room: "room¤kind¤text".</summary>
public sealed record RoomCall(int Room, string Kind, string Text)
{
    public const string CustomRoom = "CustomRoom", BotRoom = "BotRoom", Ranking = "ranking", DoubleMatching = "doubleMatching";
    private const string InsideAlreadyText = "已在该房间中", LeaveOtherQuestion = "你已经在房间中,是否进入该房间", InsideRankingText = "你已在该房间中";

    private const char FieldMark = '¤';

    /// <summary>Null for any other post.</summary>
    public static RoomCall? Read(ChatPost post) =>
        post.Text.Split(FieldMark) is [var room, CustomRoom or BotRoom or Ranking or DoubleMatching, var text] fields && int.TryParse(room, out int id)
            ? new(id, fields[1], text)
            : null;

    /// <summary>
    /// Room 12, BotRoom and "hi" give "12¤BotRoom¤hi". The text must not contain the mark itself,
    /// since Read refuses four fields.
    /// </summary>
    public string Write() => string.Join(FieldMark, Room, Kind, Text);

    /// <summary>Asks first when that means to leave another room.</summary>
    public void Join(PublicProfile? caller)
    {
        if (caller == null)
            return;
        if (Kind == Ranking)
            JoinRanking(caller);
        else if (!GUICustomWindow.isInRoom(MainUI.Player.Id))
            Accept(caller);
        else if (Kind != DoubleMatching && MainUI.Screen.GUIDispatcher.CustomWindow.IsAlive(out var rooms) && rooms.GetRoomId() == Room)
            MainUI.Say(FixedTexts.Get(InsideAlreadyText));
        else
            MainUI.Confirm(FixedTexts.Get(LeaveOtherQuestion), () => Accept(caller));
    }

    private void JoinRanking(PublicProfile caller)
    {
        if (LuaManager.Instance.GetRankingRoomId() == Room)
            MainUI.Say(FixedTexts.Get(InsideRankingText));
        else
            Module.AgreeRankingInvite(Room, caller.Id);
    }

    private void Accept(PublicProfile caller)
    {
        // Returns before the tracking report, which covers the other kinds only.
        if (Kind == DoubleMatching)
        {
            LuaManager.Instance.JoinToDoubleMatchRoom(Room);
            return;
        }
        Module.AgreeInvitePlayer(Room, caller.Id);
        MainTracking.Report(CustomEvent.clickjoin, Kind, "1", new() { ["profileID"] = caller.Id });
    }
}
