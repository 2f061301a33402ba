/*
 * Holds three independent push switches for chat kinds, plus a tester flag.
 */
namespace com.stonecrow.vyr.entities;

public partial class PushParameters : StoneCrowSerializable
{
    public bool AllChatPush { get; set; }
    public bool CommonChatPush { get; set; }
    public bool PrivateChatPush { get; set; }
    public bool Tester { get; set; }
}
