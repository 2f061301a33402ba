namespace Pending;

public enum LuaEventDefine { SHARE_END, REQ_RELATION_END, ON_WAKE_UP, PAY_RESULT, ON_Web_Call }
