/*
 * Keeps the chat's entry points callable while the chat isn't open: Talk and ShowFromCustomRoom
 * only tell the player so through GUIMainWindowHelper.SayNotOpen, and the methods that take or
 * send messages do nothing.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

public sealed class GUIMainNewChatWindow : GUIMainAbstractWindow
{
    public bool IsClanTabActive => false;

    /// <summary>Opens the private room with that player.</summary>
    public static void Talk(PublicProfile partner) => GUIMainWindowHelper.SayNotOpen();
}

public sealed class GUIMainModifyNewChatWindow : GUIMainAbstractWindow
{
    public void ReceiveChatFromCustomRoom(JsonNode line) { }
    public void ClearTeamData() { }
    public void QuickSendMessage(string text) { }
    public void ShowFromCustomRoom(Action onClosed) => GUIMainWindowHelper.SayNotOpen();
    public void StartSendCustomMsg(int roomId, string nickname) { }
    public void StartSendBotMsg(int roomId, string nickname) { }
    public void StartSendLobbyMsg(int roomId, string playName) { }
}
