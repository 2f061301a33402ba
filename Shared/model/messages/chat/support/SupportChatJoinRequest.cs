/*
 * Asks to join the support chat; the type alone carries the request.
 */
namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatJoinRequest : Message
{
    public override int Type => MessageTypes.SUPPORT_CHAT_JOIN_REQUEST;
}
