using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat;

public partial class LoginToChatAnswer : OutgoingMessage
{
    public override int Type => MessageTypes.CHAT_LOGIN_ANSWER;
    public override int RequestType => MessageTypes.CHAT_LOGIN_REQUEST;

    public ChatLimitations Limitations { get; set; }
    [Text(TextKind.Size)] public List<ChatProfile> PrivateParticipants { get; set; }
    [Text(TextKind.Id)] public List<PublicProfile> Ignored { get; set; }
    public int UnreadSupport { get; set; }
    public int UnreadNews { get; set; }
    [Text(TextKind.Hidden)] public int UnreadClanPostsAmount { get; set; }
}
