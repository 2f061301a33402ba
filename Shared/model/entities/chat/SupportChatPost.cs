/*
 * Tells the direction of a support post by the FromSupport flag, with no sender profile.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class SupportChatPost : ChatPost
{
    public override int EntityType => EntityTypes.CHAT_SUPPORT_POST;

    public bool Read { get; set; }
    public bool FromSupport { get; set; }
    public bool Special { get; set; }
}
