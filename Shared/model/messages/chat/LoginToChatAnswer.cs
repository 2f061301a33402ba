using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat;

public partial class LoginToChatAnswer : OutgoingMessage
{
    public override int Type => 1302;

    public List<PublicProfile> Ignored { get; set; }
    public ChatLimitations Limitations { get; set; }
    public List<ChatProfile> PrivateParticipants { get; set; }
    public int UnreadClanPostsAmount { get; set; }
    public int UnreadNews { get; set; }
    public int UnreadSupport { get; set; }
}
