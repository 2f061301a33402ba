namespace Pending;

<<<<<<< HEAD
public static class LuaEventMgr { public static void CallFunc(LuaEventDefine id, params object[] args) { } }
=======
public class LuaEventMgr { }
>>>>>>> 585da9b (Windows, dialogs, buttons, hints, feed, loading window, lists, tabs, avatars and the event bus)
