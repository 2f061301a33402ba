/*
 * Adds a message call and a Lua access point whose calls have no effects.
 */
namespace Pending;

public static class LogonPending
{
    extension(GUICommonMessage view)
    {
        public void ShowMessage(string text) { }
    }

    extension(LuaManager)
    {
        // Creates a new object at each read, so state can't be carried between calls.
        public static PendingLua Instance => new();
    }
}

public class PendingLua
{
    public string GetI18n(string key) => key;
    public void SendMsgToLua(string name, string data) { }
    public void CloseAllLuaView() { }
    public bool CanSignInOpenSer() => false;
    public void OnApplicationPause(bool paused) { }
    public void OnCreateCalendarEventResult(string moduleId, int id, int err, string eventId) { }
}
