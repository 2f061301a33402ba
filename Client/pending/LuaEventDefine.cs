/*
 * Numbers run from 0 to 4, then jump to 22 and 29.
 */
namespace Pending;

public enum LuaEventDefine { SHARE_END, REQ_RELATION_END, ON_WAKE_UP, PAY_RESULT, ON_Web_Call, ON_AVATAR_UPDATE = 22, ON_DRAG_PAGE_CHANGE = 29 }
