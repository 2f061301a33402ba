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
}
