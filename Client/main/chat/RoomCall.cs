namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A general post that calls players into a custom room: "room¤kind¤text".</summary>
public sealed record RoomCall(int Room, string Kind, string Text)
{
    private const char FieldMark = '¤';
    private const string CustomRoom = "CustomRoom", BotRoom = "BotRoom";

    /// <summary>Null for any other post.</summary>
    public static RoomCall? Read(ChatPost post) =>
        post.Text.Split(FieldMark) is [var room, CustomRoom or BotRoom, var text] fields && int.TryParse(room, out int id) ? new(id, fields[1], text) : null;

    public static string Write(int room, bool hasBots, string text) => $"{room}{FieldMark}{(hasBots ? BotRoom : CustomRoom)}{FieldMark}{text}";

    /// <summary>Asks first when that means to leave another room.</summary>
    public void Join(PublicProfile? caller)
    {
        if (caller == null)
            return;
        if (!GUICustomWindow.isInRoom(MainUI.Player.Id))
            Accept(caller);
        else if (MainUI.Screen.GUIDispatcher.CustomWindow.IsAlive(out var rooms) && rooms.GetRoomId() == Room)
            MainUI.Screen.CommonMessageWindow.ShowMessage(FixedTexts.Get("已在该房间中"));
        else
            MainUI.Screen.DialogWindow.Show(FixedTexts.Get("你已经在房间中,是否进入该房间"), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, answer =>
            {
                if (answer.Result == GUIDialogWindowResult.Ok)
                    Accept(caller);
            });
    }

    private void Accept(PublicProfile caller)
    {
        Module.AgreeInvitePlayer(Room, caller.Id);
        SDKCtrl.Instance!.TrackCustomEventFlow("clickjoin", Kind, "1", new Dictionary<string, object> { ["profileID"] = caller.Id });
    }
}
