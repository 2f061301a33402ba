/*
 * Holds a separate push flag for each chat setting and one for testers. Setting AllChatPush does
 * not change the other two.
 */
namespace com.stonecrow.vyr.entities;

public partial class PushParameters : PlainRecord
{
    public const sbyte PRIVATE_CHAT = 1;
    public const sbyte COMMON_CHAT = 2;
    public const sbyte ALL_CHAT = 3;

    public bool PrivateChatPush { get; set; }
    public bool CommonChatPush { get; set; }
    public bool AllChatPush { get; set; }
    public bool Tester { get; set; }
}
