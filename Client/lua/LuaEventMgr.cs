/*
 * Keeps one script function for each event and calls it when the client reports that event.
 * Scripts' functions come in through RegisterFunc; CallFunc drops the results that InvokeFunc
 * returns. An event without a function is passed over quietly.
 */
namespace com.stonecrow.vyr.lua;

public enum LuaEventDefine
{
    /// <summary>
    /// Values count up from 1, so PAY_RESULT is 24; 25 is unused and BIND_PHONE_CODE starts again
    /// at 26. An entry inserted in between would shift those after it, and two inserted before
    /// PAY_RESULT would give it the 26 of BIND_PHONE_CODE.
    /// </summary>
    ESCAPE = 1, APPLICATION_QUIT, APPLICATION_PAUSE, LUA_STOP, APPLICATION_FOCUS, SERVER_MSG, ON_VIEW_CHANGE, TACTIC_BOOST_MOVE, UPDATE,
    ACCEPT_CUSTOM_ROOM_INVITE, ON_DAY_UPDATE, ON_TICKET_UPDATE, RECHARGE_FINISH, ON_DAY_UPDATE_ZERO, ON_LEVEL_UP, TACTIC_CARRY_MOVE,
    TACTIC_CARRY_DROP, TACTIC_BOOST_DROP, SHARE_END, REQ_RELATION_END, ON_WAKE_UP, ON_AVATAR_UPDATE, CHAT, PAY_RESULT,
    BIND_PHONE_CODE = 26, BIND_PHONE_FINISH, OPEN_REPORT_AVATAR, ON_DRAG_PAGE_CHANGE, ON_BATTLE_PASS_RED_UPDATE, ON_FRACTION_UPDATE,
    ON_SESSION_RESTORED, ON_Web_Call,
}

/// <summary>What the client tells the scripts of: one function for each event, and the first one stays.</summary>
public sealed class LuaEventMgr
{
    private readonly Dictionary<LuaEventDefine, ScriptFunction> m_functions = [];

    public static LuaEventMgr Instance { get; } = new();

    /// <summary>
    /// A second function for the same event is dropped without a word; to replace one, call
    /// RemoveFunc first.
    /// </summary>
    public void RegisterFunc(LuaEventDefine eventid, ScriptFunction func) => m_functions.TryAdd(eventid, func);

    public void RemoveFunc(LuaEventDefine eventid) => m_functions.Remove(eventid);

    public void RemoveAllListeners() => m_functions.Clear();

    public void CallFunc(LuaEventDefine eventid, params object?[]? arguments) => InvokeFunc(eventid, arguments);

    /// <summary>The function's results; null without a function.</summary>
    public object?[]? InvokeFunc(LuaEventDefine eventid, params object?[]? arguments) => m_functions.GetValueOrDefault(eventid)?.Invoke(arguments ?? []);
}
