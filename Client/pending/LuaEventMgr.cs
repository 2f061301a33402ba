/*
 * CallFunc takes an event with any arguments and does nothing with them.
 */
namespace Pending;

public static class LuaEventMgr { public static void CallFunc(LuaEventDefine id, params object[] args) { } }
